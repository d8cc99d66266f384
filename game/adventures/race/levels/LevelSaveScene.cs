namespace Leaflock.Game.Scripts.UI.LevelSelection;

/// <summary>Which game a saved map belongs to.</summary>
public enum LevelSaveScene { None = 0, BeachRace = 1 }

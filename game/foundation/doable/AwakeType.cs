namespace Leaflock.Game.Pallumera.Doable;

/// <summary>When a node begins by itself.</summary>
public enum AwakeType { None, Once, OnEnable }

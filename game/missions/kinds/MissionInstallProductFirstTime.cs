namespace Leaflock.Game;

/// <summary>Lets the player choose a first piece of furniture and put it up. Only declared.</summary>
public abstract class MissionInstallProductFirstTime : MissionBase;

namespace Leaflock.Game;

/// <summary>Asks the player to put up a piece that was bought. Only declared.</summary>
public abstract class MissionInstallFromPanel : MissionBase;

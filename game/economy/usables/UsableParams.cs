namespace Leaflock.Game;

/// <summary>How the player gets to use an item.</summary>
public class UsableParams;

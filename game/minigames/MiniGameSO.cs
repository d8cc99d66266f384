namespace Leaflock.Game;

/// <summary>Describes a mini-game that the player can pick. Not built yet: it tells nothing.</summary>
public sealed class MiniGameSO;

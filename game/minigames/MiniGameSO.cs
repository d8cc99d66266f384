namespace Leaflock.Game;

/// <summary>Describes a mini-game that the player can pick.</summary>
public sealed class MiniGameSO;

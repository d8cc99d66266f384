namespace Leaflock.Game;

/// <summary>Describes a shelf. So far there is nothing to say.</summary>
public sealed class ShelfSO;

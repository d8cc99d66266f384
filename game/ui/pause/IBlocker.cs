namespace Leaflock.Game;

/// <summary>Anything that can hold the game's own pause, known by itself alone.</summary>
public interface IBlocker;

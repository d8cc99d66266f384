namespace Leaflock.Game.TicTacToe;

/// <summary>Three cells in a line, by their numbers.</summary>
public readonly record struct CompareLines(int id1, int id2, int id3);

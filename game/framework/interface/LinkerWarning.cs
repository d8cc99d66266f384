namespace Leaflock.Game;

/// <summary>Marks a component that content should rather use under its linked name.</summary>
public readonly struct LinkerWarning;

namespace Leaflock.Game.Pallumera.Doable;

/// <summary>Whether a node counts in the world or in its object's parent.</summary>
public enum Space { World, Self }

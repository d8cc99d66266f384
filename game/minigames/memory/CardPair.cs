namespace Leaflock.Game.MemoryCards;

/// <summary>Two places with the same picture.</summary>
public sealed record CardPair(SceneObject transform1, SceneObject transform2, int typeId, Picture catdImage);

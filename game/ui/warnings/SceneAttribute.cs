namespace Leaflock.Game;

/// <summary>Marks a field that names a scene.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SceneAttribute : Attribute;

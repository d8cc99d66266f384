namespace Leaflock.Game;

/// <summary>Marks a text that names a scene.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SceneNameAttribute : Attribute;

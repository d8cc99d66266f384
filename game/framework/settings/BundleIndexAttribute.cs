namespace Leaflock.Game;

/// <summary>Marks a number that names a bundle.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class BundleIndexAttribute : Attribute;

namespace Leaflock.Game;

/// <summary>Names the preference under which all records of this kind are saved.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CollectionKeyAttribute(string key) : Attribute
{
    public string Key { get; } = key;
}

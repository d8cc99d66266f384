namespace Leaflock.Host;

/// <summary>Makes a field that isn't public part of a record's text. Public ones are, unless marked as not serialized.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SavedAttribute : Attribute;

namespace Leaflock.Game.ButtonEditor;

/// <summary>Marks a method for which an authoring tool may show a button.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class EditorButtonAttribute(string name) : Attribute
{
    public string name = name;
}

namespace Leaflock.Game.CameraScaler;

/// <summary>Marks a method for which an authoring tool may show a button.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CameraEditorButton(string name) : Attribute
{
    public string name = name;
}

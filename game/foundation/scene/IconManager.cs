namespace Leaflock.Game;

/// <summary>Marks objects in an authoring tool; the game shows no such marks.</summary>
public sealed class IconManager
{
    public void DrawIcon(SceneObject gameObject, int idx) { }

    public void RemoveIcon(SceneObject gameObject) { }
}

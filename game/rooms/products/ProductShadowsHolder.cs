/*
 * Collects the direct children whose names contain "Shadow", unless shadows were assigned
 * beforehand, and switches them on or off together.
 */
namespace Leaflock.Game;

/// <summary>The shadows of a piece of furniture.</summary>
public sealed class ProductShadowsHolder : Component
{
    internal SceneObject[] _shadows = [];

    protected override void OnConfigure()
    {
        if (_shadows.Length == 0)
            _shadows = [.. Owner.Children.Where(static child => child.Name.Contains("Shadow"))];
    }

    public void SwithShadows(bool on)
    {
        foreach (SceneObject shadow in _shadows)
            shadow.Active = on;
    }
}

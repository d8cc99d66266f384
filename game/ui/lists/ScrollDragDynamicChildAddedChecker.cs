/*
 * Compares the children with a remembered copy on each frame and raises OnHierarchyChanged when
 * their number, identity or order differs; those found on the first frame are only remembered.
 */
namespace Leaflock.Game;

/// <summary>Tells when items come into a list or leave it.</summary>
public sealed class ScrollDragDynamicChildAddedChecker : Component
{
    private readonly List<SceneObject> _children = [];

    public event Action? OnHierarchyChanged;

    protected override void OnFirstFrame() => Remember();

    protected override void OnFrame()
    {
        if (IsSame())
            return;

        // Remembered before the event, so what a handler changes shows as a new difference on the
        // next frame.
        Remember();
        OnHierarchyChanged?.Invoke();
    }

    private bool IsSame()
    {
        if (_children.Count != Owner.Children.Count)
            return false;
        for (int i = 0; i < _children.Count; i++)
            if (_children[i] != Owner.Children[i])
                return false;
        return true;
    }

    private void Remember()
    {
        _children.Clear();
        _children.AddRange(Owner.Children);
    }
}

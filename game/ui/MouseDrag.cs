/*
 * Passes a drag on to its subscribers: other code calls the Tell methods, and each raises its
 * event with this component, at the end also with the colliders it was given.
 */
namespace Leaflock.Game;

/// <summary>Follows the finger.</summary>
public class MouseDrag : BlockerMonoBase
{
    public delegate void Action(MouseDrag _mouseDrag);

    public delegate void Action2(MouseDrag _mouseDrag, Collider[] _hits);

    public event Action? OnTouchDragUpdate;
    public event Action? OnDragStart;
    public event Action2? OnDragEnd;

    internal void TellStart() => OnDragStart?.Invoke(this);

    internal void TellUpdate() => OnTouchDragUpdate?.Invoke(this);

    internal void TellEnd(Collider[] hits) => OnDragEnd?.Invoke(this, hits);
}

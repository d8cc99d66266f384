namespace Leaflock.Game;

/// <summary>Lets the player pick up furniture that stands in a room. Not built yet: it stays.</summary>
public sealed class ProductGridPlacerMouseDrag : BlockerMonoBase
{
    internal StartDragType _startDragType;

    public static event Action<ProductGridPlacerMouseDrag>? OnSEndDrag;

    public enum StartDragType { DragAfterHold, DragImmediate }

    public void SetStartDragType(StartDragType type) => _startDragType = type;

    private void Tell() => OnSEndDrag?.Invoke(this);
}

namespace Leaflock.Game;

/// <summary>Gives a circle below it the look of a mission.</summary>
public sealed class WishDragZoneHolder : Component
{
    internal DragZoneType _dragZoneType;
    internal WishDragZone? _wishDragZone;

    public WishDragZone? WishDragZone => _wishDragZone;

    protected override void OnConfigure() => _wishDragZone ??= Owner.GetBelow<WishDragZone>(alsoInactive: true);

    protected override void OnInitialized() => _wishDragZone?.SetZoneConfig(_dragZoneType);
}

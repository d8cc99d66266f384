using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// The view moves to this circle when somebody begins there. For circles of missions: at ordinary ones the view follows the
/// person already.
/// </summary>
public sealed class WishDragZoneCamFocus : Component
{
    internal WishDragZone _wishDragZone = null!;
    internal float _deltaYfocus;

    protected override void OnConfigure() => _wishDragZone ??= Owner.Get<WishDragZone>()!;

    protected override void OnEnabled() => _wishDragZone.OnLaunch += Focus;

    protected override void OnDisabled() => _wishDragZone.OnLaunch -= Focus;

    private void Focus(WishDragZone zone, LocationPerson person)
    {
        if (DragZonesShowABTest.Remote_AB_targets_click != WishDragZone.AlwaysShown)
            CameraObserve.Instance.Alive()?.LookAt(zone.Owner.Place + new Vector2(0, _deltaYfocus), Owner);
    }
}

namespace Leaflock.Game;

/// <summary>Lights up the circle of a mission from its start until somebody begins there.</summary>
public sealed class TutorForMissionDragZone : Component, IInitMissionPreload
{
    internal MissionBase _missionBase = null!;
    private WishBase? _wishBase;
    private WishDragZone? _dragZone;

    protected override void OnConfigure() => _missionBase ??= Owner.Get<MissionBase>()!;

    protected override void OnEnabled() => _missionBase.OnMissionStart += HandleStart;

    protected override void OnDisabled()
    {
        _missionBase.OnMissionStart -= HandleStart;
        if (_wishBase is not null)
            _wishBase.OnStarted -= HandleWishStarted;
    }

    public void InitPreloads(List<SceneObject>? preloads)
    {
        MissionPlace place = MissionPlace.In(preloads);
        (_wishBase, _dragZone) = (place.Wish, place.Zone);
        if (_wishBase is not null)
            _wishBase.OnStarted += HandleWishStarted;
    }

    private void HandleStart(MissionBase mission)
    {
        _dragZone.Alive()?.ShowDragZone();
        _dragZone.Alive()?.LaunchActivityDragZone();
    }

    private void HandleWishStarted(WishBase wish)
    {
        wish.OnStarted -= HandleWishStarted;
        _dragZone.Alive()?.DisableActivityDragZone();
        _dragZone.Alive()?.HideDragZone();
    }
}

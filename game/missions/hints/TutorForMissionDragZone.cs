/*
 * Shows a mission's circle at the start and hides it when its activity begins or the mission ends.
 * InitPreloads must run before the start, because it finds the circle that HandleStart lights;
 * without one, nothing is shown. Both ways of ending meet in Dim.
 */
namespace Leaflock.Game;

/// <summary>Lights up the circle of a mission from its start until somebody begins there, or until it is done in another way.</summary>
public sealed class TutorForMissionDragZone : Component, IInitMissionPreload
{
    internal MissionBase _missionBase = null!;
    private WishBase? _wishBase;
    private WishDragZone? _dragZone;

    protected override void OnConfigure() => _missionBase ??= Owner.Get<MissionBase>()!;

    protected override void OnEnabled()
    {
        _missionBase.OnMissionStart += HandleStart;
        _missionBase.OnMissionEnd += HandleEnd;
    }

    protected override void OnDisabled()
    {
        _missionBase.OnMissionStart -= HandleStart;
        _missionBase.OnMissionEnd -= HandleEnd;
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
        // The circle is kept from loading time and may have been destroyed since, so it is checked
        // at each use.
        _dragZone.Alive()?.ShowDragZone();
        _dragZone.Alive()?.LaunchActivityDragZone();
    }

    private void HandleWishStarted(WishBase wish)
    {
        // Only the first beginning matters, as the circle isn't lit again before the next mission
        // start.
        wish.OnStarted -= HandleWishStarted;
        Dim();
    }

    private void HandleEnd(MissionBase mission) => Dim();

    private void Dim()
    {
        _dragZone.Alive()?.DisableActivityDragZone();
        _dragZone.Alive()?.HideDragZone();
    }
}

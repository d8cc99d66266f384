/*
 * Moves the camera to a mission's circle at the moment picked by _focusType. Take keeps the holder
 * it was given last and, in OnDragZoneLauch mode, also listens to that holder's circle;
 * InitMissionBase listens to the mission only in OnMissionStart mode. Both handlers end in Focus,
 * which reads the kept holder. _focusType must be set before the Init calls, since they decide by
 * it what to listen to.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The view moves to a mission's circle: when the mission starts, or when somebody begins there.</summary>
public sealed class FocusCamOnDragZone : Component, IInitMissionPreload, IInitPreloadObj
{
    private const int CirclesAreTapped = 2;

    public enum FocusType { OnDragZoneLauch, OnMissionStart }

    internal FocusType _focusType;
    internal WishDragZoneHolder? _wishDragZoneHolder;
    internal float _deltaYdeltaShift = 1;
    internal bool _useScale;
    internal float _targetScaleSize = 8;
    /// <summary>
    /// The circles listened to, kept so that StopHearing can let go of them even after
    /// _wishDragZoneHolder has moved on to another holder.
    /// </summary>
    private readonly List<WishDragZone> _heard = [];
    private MissionBase? _missionBase;

    protected override void OnDestroyed() => StopHearing();

    public void InitSO(MissionSO missionConfig) => Take(Owner.Get<WishDragZoneHolder>());

    public void InitMissionBase(MissionBase missionBase)
    {
        if (_focusType != FocusType.OnMissionStart)
            return;

        _missionBase = missionBase;
        missionBase.OnMissionStart += HandleStart;
    }

    public void InitPreloads(List<SceneObject>? preloads)
    {
        foreach (SceneObject thing in preloads ?? [])
            Take(thing.Get<WishDragZoneHolder>());
    }

    private void Take(WishDragZoneHolder? holder)
    {
        if (holder is null)
            return;

        _wishDragZoneHolder = holder;
        if (_focusType != FocusType.OnDragZoneLauch || holder.WishDragZone is not { } zone)
            return;

        _heard.Add(zone);
        zone.OnLaunch += HandleLaunch;
    }

    private void HandleLaunch(WishDragZone zone, LocationPerson person)
    {
        // A circle counts once. It is let go of even in the tapping variant, where the view stays
        // put.
        zone.OnLaunch -= HandleLaunch;
        if (DragZonesShowABTest.Remote_AB_targets_click != CirclesAreTapped)
            Focus();
    }

    private void HandleStart(MissionBase mission)
    {
        mission.OnMissionStart -= HandleStart;
        Focus();
    }

    private void Focus()
    {
        // A circle at (4, 2) with a shift of 1 is looked at as (4, 3). Without _useScale the size
        // goes in as null.
        if (_wishDragZoneHolder?.WishDragZone.Alive() is { } zone)
            CameraObserve.Instance.Alive()?.LookAt(zone.Owner.Place + new Vector2(0, _deltaYdeltaShift), Owner, _useScale ? _targetScaleSize : null);
    }

    private void StopHearing()
    {
        if (_missionBase is not null)
            _missionBase.OnMissionStart -= HandleStart;
        foreach (WishDragZone zone in _heard)
            zone.OnLaunch -= HandleLaunch;
    }
}

/*
 * Plays a hand that demonstrates dragging a parent to the mission's circle, tapping the circle, or
 * both. InitPreloads finds the activity and the circle and must come before the start; HandleStart
 * then calls LaunchTutorial, which picks a routine by the test variant and stateFinger. The
 * activity's events and the mission's end take the hand away through DisableFinger, and an abort
 * in the tapping variant brings it back. _tutorialAwaiter holds the running routine so that it can
 * be stopped.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>What the hand shows in the variant in which circles are tapped.</summary>
public enum StateFinger { None, Drag, Click, DragAndClick }

/// <summary>A hand shows how one of the parents is brought to the circle of a mission, until somebody begins there.</summary>
public sealed class TutorForMissionFinger : Component, IInitMissionPreload
{
    private const int CirclesAreTapped = 2;
    private const float FirstDelay = 0.1f;

    internal MissionBase _missionBase = null!;
    internal FingerDragNDrop? _fingerDragNDrop;
    internal FingerMakeClick? _fingerMakeClick;
    internal bool _needSmallDelayForFirstStart;
    internal StateFinger stateFinger = StateFinger.DragAndClick;
    /// <summary>
    /// The pause between two drags shown by IeDrag, counted from the launch of one to the launch of
    /// the next.
    /// </summary>
    private readonly Wait _delayForFinger = Wait.Seconds(6);
    private WishBase? _wishBase;
    private WishDragZone? _dragZone;
    private Routine? _tutorialAwaiter;

    private static bool IsClickVariant => DragZonesShowABTest.Remote_AB_targets_click == CirclesAreTapped;

    protected override void OnConfigure()
    {
        _missionBase ??= Owner.Get<MissionBase>()!;
        _fingerDragNDrop ??= Owner.Get<FingerDragNDrop>();
        _fingerMakeClick ??= Owner.Get<FingerMakeClick>();
    }

    protected override void OnEnabled()
    {
        _missionBase.OnMissionStart += HandleStart;
        _missionBase.OnMissionEnd += HandleEnd;
    }

    protected override void OnDisabled()
    {
        _missionBase.OnMissionStart -= HandleStart;
        _missionBase.OnMissionEnd -= HandleEnd;
        StopHearing();
        DisableFinger();
    }

    public void InitPreloads(List<SceneObject>? preloads)
    {
        MissionPlace place = MissionPlace.In(preloads);
        // The old activity has to be let go of before the field is overwritten; afterwards its
        // handlers could no longer be removed, and it would go on steering the hand.
        StopHearing();
        (_wishBase, _dragZone) = (place.Wish, place.Zone);
        if (_wishBase is null)
            return;

        _wishBase.OnStarted += HandleWishStarted;
        _wishBase.OnAborted += HandleWishAborted;
        _wishBase.OnCompleted += HandleWishCompleted;
    }

    /// <summary>
    /// Outside the tapping variant stateFinger is ignored and the hand drags, even when it is set
    /// to None. In the tapping variant None starts no routine.
    /// </summary>
    public void LaunchTutorial() => _tutorialAwaiter = (IsClickVariant ? stateFinger : StateFinger.Drag) switch
    {
        StateFinger.Drag => Run(IeDrag()),
        StateFinger.Click => Run(IeClick()),
        StateFinger.DragAndClick => Run(IeDragAndClick()),
        _ => null,
    };

    public void LaunchFingerDrag()
    {
        // Copied into an array once, so that the length tested and the people played are the same
        // list. A parent who isn't there is left out, and with neither there the hand doesn't
        // play.
        SceneObject[] persons = [.. CreatePersonsList()];
        if (persons.Length > 0 && _dragZone.IsAlive())
            _fingerDragNDrop?.Play(persons, _dragZone.Owner, loopsCount: 1);
    }

    public void LaunchFingerClick()
    {
        // A tap that is still playing is ended before a new one begins, and also when the circle
        // is gone and no new one follows.
        _fingerMakeClick?.Stop();
        if (_dragZone.IsAlive())
            _fingerMakeClick?.Play(_dragZone.Owner, DragZoneClickAutoMoveABTest.ShownTap);
    }

    public void DisableFinger()
    {
        _fingerDragNDrop?.Stop();
        _fingerMakeClick?.Stop();
        // Without this IeDrag would bring the hand back within six seconds.
        Stop(_tutorialAwaiter);
    }

    /// <summary>The parents in any order; the hand takes them by their middle.</summary>
    public IEnumerable<SceneObject> CreatePersonsList() =>
        new[] { CharacterType.Mama, CharacterType.Papa }
            .Select(LocPersonsHolder.Get).OfType<LocationPerson>()
            .Select(static person => person.Body)
            .ShuffleIE();

    private IEnumerator IeDrag()
    {
        while (true)
        {
            LaunchFingerDrag();
            yield return _delayForFinger;
        }
    }

    private IEnumerator IeClick()
    {
        yield return null;
        LaunchFingerClick();
    }

    private IEnumerator IeDragAndClick()
    {
        yield return null;
        // The tap is passed on as a callback, so the hand first shows the way with one parent and
        // then taps the circle. If no parent or no circle is there, neither is shown.
        if (CreatePersonsList().FirstOrDefault() is { } person && _dragZone.IsAlive())
            _fingerDragNDrop?.Play(person, _dragZone.Owner, LaunchFingerClick);
    }

    private void StopHearing()
    {
        if (_wishBase is null)
            return;

        _wishBase.OnStarted -= HandleWishStarted;
        _wishBase.OnAborted -= HandleWishAborted;
        _wishBase.OnCompleted -= HandleWishCompleted;
    }

    private void HandleStart(MissionBase mission)
    {
        // The flag is not cleared, so the delay applies to each start and not just the first.
        if (_needSmallDelayForFirstStart)
            this.Wait(FirstDelay, LaunchTutorial);
        else
            LaunchTutorial();
    }

    /// <summary>The player may have tapped the dirt away, and nobody ever begins.</summary>
    private void HandleEnd(MissionBase mission) => DisableFinger();

    private void HandleWishStarted(WishBase wish) => DisableFinger();

    private void HandleWishAborted(WishBase wish)
    {
        // In the dragging variant an abort doesn't bring the hand back. In the tapping variant it
        // is stopped before it is launched, so that two routines never run side by side.
        if (!IsClickVariant)
            return;

        DisableFinger();
        LaunchTutorial();
    }

    private void HandleWishCompleted(WishBase wish)
    {
        // A last clearing away for the tapping variant, where an abort may have brought the hand
        // back.
        if (IsClickVariant)
            DisableFinger();
    }
}

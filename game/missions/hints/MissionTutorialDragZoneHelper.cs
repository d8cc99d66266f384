/*
 * Makes a mission's circle glow when a stretch passes without a drag. The mission's start hooks up
 * the drag controller and runs IeWatch, which wakes every half second and counts _currentTimer
 * down; the drag handlers pause and rewind that count through the shared flags. The mission's end,
 * or disabling, stops the routine and the listening.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Lights up the circle of a mission whenever the player hasn't carried anybody for a while.</summary>
public sealed class MissionTutorialDragZoneHelper : Component
{
    private const float Step = 0.5f;
    private static readonly Wait _step = Wait.Seconds(Step);

    internal MissionBase _mission = null!;
    internal bool _autoShowTutorialHelper;

    /// <summary>Seconds.</summary>
    internal float _tutorialTimer = 3;
    /// <summary>
    /// Begins at 0, not at _tutorialTimer, so the first glow comes at the first check, about half a
    /// second after the start. The full wait applies only after a drag.
    /// </summary>
    private float _currentTimer;
    private bool _dragStarted;
    private bool _helperShowed;
    private Routine? _watching;
    private WishDragController? _drags;

    private WishDragZone? Zone => MissionPlace.In(_mission.Preloads).Zone;

    protected override void OnConfigure() => _mission ??= Owner.Get<MissionBase>()!;

    protected override void OnEnabled()
    {
        _mission.OnMissionStart += HandleStart;
        _mission.OnMissionEnd += HandleEnd;
    }

    protected override void OnDisabled() => StopHearing();

    private void HandleStart(MissionBase mission)
    {
        _mission.OnMissionStart -= HandleStart;
        _drags = WishDragController.Instance.Alive();
        if (!_autoShowTutorialHelper || _drags is null)
            return;

        // Cleared so that enabling the component again and starting once more doesn't set up a
        // second watch.
        _autoShowTutorialHelper = false;
        _drags.OnDragStarted += HandleDragStarted;
        _drags.OnDragEnded += HandleDragEnded;
        _watching = Run(IeWatch());
    }

    private IEnumerator IeWatch()
    {
        yield return null;
        while (true)
        {
            yield return _step;
            if (_dragStarted || _helperShowed)
                continue;

            // From 3 the sixth check reaches 0 and the seventh shows the glow: 3 to 3.5 seconds
            // after the drop.
            if (_currentTimer <= 0)
                Show();
            else
                _currentTimer -= Step;
        }
    }

    private void Show()
    {
        _helperShowed = true;
        Zone?.Glow(true);
    }

    /// <summary>Whoever carries somebody sees all circles, and has understood.</summary>
    private void HandleDragStarted(LocationPerson person) => _dragStarted = true;

    private void HandleDragEnded(LocationPerson person, Collider[] hits, WishDragZone? zone) =>
        (_dragStarted, _helperShowed, _currentTimer) = (false, false, _tutorialTimer);

    private void HandleEnd(MissionBase mission)
    {
        StopHearing();
        // StopHearing leaves this flag alone, so it still tells whether a glow has to be put out.
        if (_helperShowed)
            Zone?.Glow(false);
    }

    private void StopHearing()
    {
        _mission.OnMissionStart -= HandleStart;
        _mission.OnMissionEnd -= HandleEnd;
        Stop(_watching);
        if (_drags is null)
            return;

        _drags.OnDragStarted -= HandleDragStarted;
        _drags.OnDragEnded -= HandleDragEnded;
    }
}

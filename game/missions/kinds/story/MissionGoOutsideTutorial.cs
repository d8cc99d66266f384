/*
 * Leads the player through two taps, first on the location panel's button and then on the garden
 * button. IEProcess waits for a quiet moment, blocks the other controls, and moves the dark mask
 * and the finger from one button to the next. It doesn't end the mission after that; the click on
 * the garden button does. What was blocked is kept in _taken, so that both the click and
 * AbortMission can give it back through Release.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The way into the garden: the screen darkens round the button, and a hand shows what to tap. Once for ever.</summary>
public sealed class MissionGoOutsideTutorial : MissionBase
{
    private const string Reason = "Mission Go Outside Tutorial IEProcess";
    private const float HoleScale = 5;
    private const float HandScale = 50;
    private const int HandOrder = 2000;
    private static readonly Vector2 _below = new(0, -25);

    /// <summary>
    /// Seconds between blocking the controls and showing the hole, not from the start of the
    /// mission.
    /// </summary>
    internal float _timerToStart = 10;
    internal FingerMakeClickLocal _fingerMakeClick = null!;
    private readonly List<BlockerMonoBase> _taken = [];
    private Fader? _fader;
    private Routine? _iEProcess;
    private Kelmo_Tutorials.FingerTutorial? _fingerTutorial;
    private ChangeLocationPanel? _panel;
    private UILocationButton? _garden;

    /// <summary>Whoever carries somebody, turns a chair or chooses a shop is let finish it.</summary>
    private static bool IsPlayerFree => Stage.Current.Input is { MouseHeld: false, Touches.Count: 0 }
        && !ProductSelectionService.IsFurnishing && Stage.Current.Find<SupermarketPanel>() is not { IsShown: true };

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _fingerMakeClick ??= Owner.Get<FingerMakeClickLocal>()!;
    }

    protected override void OnDestroyed() => StopListening();

    public override void AbortMission()
    {
        // The routine is stopped before anything is given back, or it could go on to block or
        // darken again.
        Stop(_iEProcess);
        Busy = false;
        StopListening();
        _fader?.UnFade();
        Release();
        UIGlobalMissionsButtonPanel.Instance.Alive()?.Come();
        EndMissionLogic();
    }

    public override void ForceExecute() { }

    protected override bool CanBeStartedLogic(out string reason)
    {
        bool isPassed = MissionSO?.IsPassedOnce() == true;
        reason = isPassed ? "Is Passed Once" : "OK : Is not Passed";
        return !isPassed;
    }

    protected override void StartMissionLogic() => _iEProcess = Run(IEProcess());

    protected override void EndMissionLogic()
    {
        CameraObserve.Instance.Alive()?.RemoveBlocker(Owner);
        _fingerMakeClick.Stop();
        // Null until IEProcess has found the panel, so an early abort stops here.
        if (_panel.Alive() is not { } panel)
            return;

        panel.RemoveBlockerOnSwithButton(Owner);
        panel.MakeSwitchButtonClickable();
    }

    private IEnumerator IEProcess()
    {
        yield return Wait.EndOfFrame;
        _fader = Fader.Instance;

        // In one variant a button leads straight there, and nothing has to be shown.
        _panel = ChangeLocationPanel.Instance.Alive() is { Owner.IsActive: true } shown ? shown : null;
        _garden = _panel?.GetLocationButton(Scenes.OutDoors);
        // If one of the three is missing there is no way to show, so the mission ends before a
        // control is blocked.
        if (_fader is null || _panel is null || _garden is null)
        {
            EndMission();
            yield break;
        }

        // Both must hold at the same moment, so a drag under way isn't cut off by the blockers
        // that follow.
        yield return Wait.Until(() => IsPlayerFree && _panel.IsWithinReach);
        TakeAll();
        yield return Wait.Seconds(_timerToStart);

        _fader.SetVisibleMaskToPosition(_panel.ButtonsRectTransform, HoleScale, MaskFormType.Circle);
        UIGlobalMissionsButtonPanel.Instance.Alive()?.Hide();
        PointTo(_panel.ButtonsRectTransform);
        yield return Wait.Until(() => _panel.PanelIsOpen);

        // From now on it stays open.
        _panel.AddBlockerOnSwithButton(Owner, Reason);
        _panel.MakeSwitchButtonClickable(false);
        // Listened to from here on, once the panel is open; this click is what ends the mission.
        _garden.OnClickToSwitchScene += UilButtonOnClickToSwitchScene;
        _fingerMakeClick.Stop();
        yield return Wait.Seconds(0.5f);

        _fader.SetVisibleMaskToPosition(_garden.MyRectTransform, HoleScale, MaskFormType.Circle);
        // The routine is over after this, while the mission goes on until the click.
        PointTo(_garden.MyRectTransform);
    }

    private void TakeAll()
    {
        _panel!.SetShopButtonOn(false);
        UIProductCollectionPanel.Instance.Alive()?.Hide();
        UIGlobalMissionsPanel.Instance.Alive()?.Hide();
        Take(UIProductCollectionPanel.Instance);
        Take(UIGlobalMissionsPanel.Instance);
        Take(CameraObserve.Instance);
        Take(TouchZoomController.Instance);
        Take(CommonInputServiceHandler.Instance);
        Take(UIGlobalMissionsButtonPanel.Instance);
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
        {
            Take(person);
            // A person's drag takes a blocker of its own and may be missing; Take passes over
            // null.
            Take(person.MouseDrag);
        }
    }

    private void Take(BlockerMonoBase? part)
    {
        if (!part.IsAlive())
            return;

        part.AddBlocker(Owner, Reason);
        _taken.Add(part);
    }

    private void Release()
    {
        foreach (BlockerMonoBase part in _taken)
            part.Alive()?.RemoveBlocker(Owner, Reason);
        // Emptied so that a second Release finds no blockers to remove.
        _taken.Clear();
        _panel.Alive()?.SetShopButtonOn(true);
    }

    private void PointTo(Area button)
    {
        _fingerMakeClick.Play(button.Owner, _below);
        // Fetched anew for each button, as the finger must be moved under the one now pointed at.
        _fingerTutorial = _fingerMakeClick.FingerTutorial;
        _fingerTutorial?.ChangeParent(button.Owner);
        _fingerTutorial?.ChangeFingerSortingGroup("UI", HandOrder);
        _fingerTutorial?.ChangeLayer("UI");
        _fingerTutorial?.SetAutoScale(HandScale, HandScale);
    }

    private void UilButtonOnClickToSwitchScene(UILocationButton button)
    {
        // Off first, so another tap can't end the mission a second time.
        StopListening();
        _fingerMakeClick.Stop();
        Release();
        EndMission();
    }

    private void StopListening()
    {
        // Still null if the mission is aborted or destroyed before the button was found.
        if (_garden is not null)
            _garden.OnClickToSwitchScene -= UilButtonOnClickToSwitchScene;
    }
}

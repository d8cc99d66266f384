using System.Collections;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Game.Scripts.AB_FurnitureTarget;

namespace Leaflock.Game.AB_Console;

/// <summary>A hand shows how somebody of the family is brought to the console.</summary>
public sealed class ConsoleFinger : Component
{
    private static readonly CharacterType[] _members = [CharacterType.Mama, CharacterType.Papa, CharacterType.Tavi, CharacterType.Oskolan];

    /// <summary>Turns in which a lost player can't see the console. Then the view goes back to it.</summary>
    private const int Patience = 5;

    /// <summary>Turns without anybody who could be taken there. Then somebody is called.</summary>
    private const int Loneliness = 1;

    internal FingerMakeClick? _fingerMakeClick;
    internal FingerDragNDrop? _fingerDragNDrop;
    internal StateFinger stateFinger = StateFinger.DragAndClick;
    internal WishDragZone? _dragZoneConsole;
    internal float _delayLaunchFinger;
    private static readonly Wait _turn = Wait.Seconds(1);
    private readonly Wait _delayForFinger = Wait.Seconds(6);
    private Routine? _tutorialAwaiter;

    internal static bool IsPlayerTouching => Stage.Current.Input.Touches.Count > 0;

    private static IEnumerable<LocationPerson> Members => _members.Select(LocPersonsHolder.Get).OfType<LocationPerson>();

    private static bool IsItsTurn => PlayerWatch.Instance.WantsHand && !FingerManager.IsAnyShown;

    private bool IsDragging => _fingerDragNDrop?.FingerTutorial is { IsPlaying: true };

    protected override void OnConfigure()
    {
        _fingerMakeClick ??= Owner.Get<FingerMakeClick>();
        _fingerDragNDrop ??= Owner.Get<FingerDragNDrop>();
    }

    public void LaunchTutorial(WishDragZone wishDragZone, float delayLaunch)
    {
        Stop(_tutorialAwaiter);
        (_dragZoneConsole, _delayLaunchFinger) = (wishDragZone, delayLaunch);
        _tutorialAwaiter = stateFinger switch
        {
            StateFinger.Drag => Run(IeDrag()),
            StateFinger.Click => Run(IeClick()),
            StateFinger.DragAndClick => Run(IeDragAndClick()),
            _ => null,
        };
    }

    public void DisableFinger()
    {
        _fingerMakeClick?.Stop();
        _fingerDragNDrop?.Stop();
        Stop(_tutorialAwaiter);
    }

    /// <summary>For whoever asks by a tap. A hint that runs already says the same.</summary>
    internal void ShowOnce(WishDragZone wishDragZone)
    {
        if (IsDragging)
            return;

        _dragZoneConsole = wishDragZone;
        if (FindFamily(alsoBeside: true) is [var person, ..])
            Show(person);
    }

    /// <summary>In any order, but last those who stand beside the console: the player has just brought them there.</summary>
    private LocationPerson[] FindFamily(bool alsoBeside) =>
        [.. Members.Where(CanBeTaken).Where(person => alsoBeside || !IsBeside(person)).ShuffleIE().OrderBy(IsBeside)];

    /// <summary>Who walks would be gone before a small finger comes.</summary>
    private static bool CanBeTaken(LocationPerson person) => person is { IsWithinReach: true, Movement.IsOnItsWay: false };

    private bool IsBeside(LocationPerson person) => _dragZoneConsole!.DistanceTo(person.Owner.Place) < RoomHand.LeastWay;

    private void Show(LocationPerson person)
    {
        PlayerWatch.Instance.NoteShown(person.Body);
        _fingerDragNDrop?.Play([person.Body], _dragZoneConsole!.Owner, loopsCount: 1);
    }

    private IEnumerator IeDrag()
    {
        yield return Wait.Seconds(_delayLaunchFinger);
        for (int lost = 0; _dragZoneConsole.IsAlive(); lost++)
        {
            SceneObject console = _dragZoneConsole.Owner;
            if (!IsItsTurn)
            {
                lost = 0;
            }
            else if (console.IsReachable() && FindFamily(alsoBeside: lost > Patience) is { Length: > 0 } family)
            {
                yield return IeShow(family, console);
                lost = 0;
            }
            else if (PlayerWatch.Instance.IsLost)
            {
                if (lost > Loneliness && console.IsReachable())
                    Members.Where(person => !IsBeside(person)).CallTo(console.Place);
                else if (lost > Patience && CameraObserve.Instance.Alive() is { Blocked: false } view)
                {
                    view.LookAt(view.GetClampCameraPosition(console.Place), Owner);
                    lost = 0;
                }
            }

            yield return _turn;
        }
    }

    /// <summary>One after another, as far as they are still there by then, until the player does something.</summary>
    private IEnumerator IeShow(LocationPerson[] family, SceneObject console)
    {
        CameraObserve.Instance.Alive()?.StopFollowing();
        foreach (LocationPerson person in family)
        {
            if (!CanBeTaken(person) || !console.IsReachable())
                continue;

            Show(person);
            yield return Wait.While(() => IsDragging && console.IsReachable() && !IsPlayerTouching);
            _fingerDragNDrop?.Stop();
            if (IsPlayerTouching)
                yield break;
        }

        yield return _delayForFinger;
    }

    private IEnumerator IeClick()
    {
        yield return IeAwaitTurn();
        ShowTap();
    }

    private IEnumerator IeDragAndClick()
    {
        yield return IeAwaitTurn();
        if (_dragZoneConsole.IsAlive() && FindFamily(alsoBeside: false) is [var person, ..])
            _fingerDragNDrop?.Play(person.Body, _dragZoneConsole.Owner, ShowTap);
        else
            ShowTap();
    }

    private IEnumerator IeAwaitTurn()
    {
        yield return Wait.Seconds(_delayLaunchFinger);
        yield return Wait.Until(static () => IsItsTurn);
    }

    private void ShowTap()
    {
        // It would begin anew by itself, beside the tap.
        _fingerDragNDrop?.Stop();
        if (_dragZoneConsole.IsAlive())
            _fingerMakeClick?.Play(_dragZoneConsole.Owner, DragZoneClickAutoMoveABTest.ShownTap);
    }
}

using System.Collections;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game.AB_Console;

/// <summary>A hand shows how somebody of the family is brought to the console.</summary>
public sealed class ConsoleFinger : Component
{
    private static readonly CharacterType[] _members = [CharacterType.Mama, CharacterType.Papa, CharacterType.Tavi, CharacterType.Oskolan];

    /// <summary>Turns in which nobody touches anything and the console can't be seen. Then the view goes back to it.</summary>
    private const int Patience = 8;

    /// <summary>Turns without anybody who could be taken there. Then somebody is called.</summary>
    private const int Loneliness = 2;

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

    private static bool HasToWait => IsPlayerTouching || FingerManager.IsAnyShown;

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
        if (FindFamily().FirstOrDefault() is { } person)
            _fingerDragNDrop?.Play([person.Body], wishDragZone.Owner, loopsCount: 1);
    }

    /// <summary>In any order.</summary>
    private static LocationPerson[] FindFamily() => [.. Members.Where(CanBeTaken).ShuffleIE()];

    /// <summary>Who walks would be gone before a small finger comes.</summary>
    private static bool CanBeTaken(LocationPerson person) => person is { IsWithinReach: true, Movement.IsWalking: false };

    private IEnumerator IeDrag()
    {
        yield return Wait.Seconds(_delayLaunchFinger);
        for (int idle = 0; _dragZoneConsole.IsAlive(); idle++)
        {
            SceneObject console = _dragZoneConsole.Owner;
            LocationPerson[] family = FindFamily();

            if (HasToWait)
            {
                idle = 0;
            }
            else if (console.IsReachable() && family.Length > 0)
            {
                yield return IeShow(family, console);
                idle = 0;
            }
            else if (idle > Loneliness && console.IsReachable())
            {
                Members.CallTo(console.Place);
            }
            else if (idle > Patience && CameraObserve.Instance.Alive() is { Blocked: false } view)
            {
                view.LookAt(view.GetClampCameraPosition(console.Place), Owner);
                idle = 0;
            }

            yield return _turn;
        }
    }

    /// <summary>One after another, as far as they are still there by then.</summary>
    private IEnumerator IeShow(LocationPerson[] family, SceneObject console)
    {
        CameraObserve.Instance.Alive()?.StopFollowing();
        foreach (LocationPerson person in family)
        {
            if (IsPlayerTouching || !CanBeTaken(person) || !console.IsReachable())
                continue;

            _fingerDragNDrop?.Play([person.Body], console, loopsCount: 1);
            yield return Wait.While(() => IsDragging && console.IsReachable());
            _fingerDragNDrop?.Stop();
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
        if (FindFamily().FirstOrDefault() is { } person && _dragZoneConsole.IsAlive())
            _fingerDragNDrop?.Play(person.Body, _dragZoneConsole.Owner, ShowTap);
        else
            ShowTap();
    }

    private IEnumerator IeAwaitTurn()
    {
        yield return Wait.Seconds(_delayLaunchFinger);
        yield return Wait.While(static () => HasToWait);
    }

    private void ShowTap()
    {
        // It would begin anew by itself, beside the tap.
        _fingerDragNDrop?.Stop();
        if (_dragZoneConsole.IsAlive())
            _fingerMakeClick?.Play(_dragZoneConsole.Owner, DragZoneClickAutoMoveABTest.ShownTap);
    }
}

using System.Collections;
using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>
/// Shows whoever waits the next step: in the story what it waits for, then towards a furnished room. What comes next is told
/// by the state of the game alone; then the view goes there. Who has furnished a room knows how it goes, and is left in peace.
/// </summary>
public abstract class LeadingHand : Component
{
    internal const string LearntKey = "HasFurnishedRoom";

    /// <summary>At games, jobs and places that somebody has opened himself.</summary>
    private protected const float LongLook = 7;
    private const float Patience = 4, EdgeShare = 0.3f, Little = 0.05f;

    /// <summary>Until the panels of a new scene have pushed one another into place, and the view stands still.</summary>
    private const float Arrival = 2;
    private const int Taps = 3;

    /// <summary>The view's way and a panel that slides in, in turns.</summary>
    private const int LongestWay = 6;
    private static readonly Wait _turn = Wait.Seconds(0.5);
    private readonly FingerMakeClick _tap = new() { _abortOnClick = true };
    private readonly FingerDragNDrop _drag = new() { _abortOnClick = true, _dragTime = 1.3f };
    private readonly SceneObject _spot = new("Spot");
    private WishDragController? _drags;
    private double _watchedUntil;

    /// <summary>Other hands leave it to this one. Once play is free, it has nothing to lead to where rooms don't say what they lack.</summary>
    internal static bool IsNeeded => FurnitureVariant.LeadsToFurniture && (FurnitureVariant.HasTargets || !IsFreePlay) && !Prefs.Has(LearntKey);

    /// <summary>Seconds without a touch.</summary>
    private protected float Idle { get; private set; } = -Arrival;

    private protected static bool IsFreePlay => Prefs.GetInt(GameLoopBehaviour.GameLoopKey) != 0;

    private protected virtual bool Leads => IsNeeded;

    /// <summary>From how near all this is shown. None keeps the present view.</summary>
    private protected virtual float? ViewSize => null;

    private bool IsItsTurn => Idle >= Patience && Clock.Now >= _watchedUntil && !ProductSelectionService.IsFurnishing && !FingerManager.IsAnyShown;

    protected override void OnInitialized()
    {
        Owner.Add(_tap);
        Owner.Add(_drag);
        Owner.Children.Add(_spot);
    }

    protected override void OnFirstFrame()
    {
        if (!Leads)
            return;

        _drags = WishDragController.Instance.Alive();
        if (_drags is not null)
            _drags.OnWishStarted += HandleBegun;
        Run(IeLead());
    }

    protected override void OnFrame() => Idle = Stage.Current.Input.Touches.Count > 0 ? 0 : Idle + Clock.Delta;

    protected override void OnDestroyed()
    {
        if (_drags is not null)
            _drags.OnWishStarted -= HandleBegun;
    }

    /// <summary>The best first. The others are for when that can't be shown.</summary>
    internal abstract IEnumerable<HandStep> FindSteps();

    /// <summary>The green button, while it hangs down.</summary>
    private protected static HandStep Ok => new(MoveButtonOnRope.Instance.Alive()?._myButton.Owner);

    /// <summary>Of what the player has opened over the picture, like the choice of games.</summary>
    private protected static SceneObject? FindClose() =>
        Stage.Current.FindAll<UIButtonHidePanel>().Find(static button => button._panel.IsShown && button.Owner.IsReachable())?.Owner;

    /// <summary>A place of the world that is to be tapped.</summary>
    private protected HandStep TapAt(Vector2 place) => new(place, () => FindSpot(place) is { } spot ? (spot, null) : null);

    /// <summary>Something to point at, if a finger reaches the place.</summary>
    private protected SceneObject? FindSpot(Vector2 place)
    {
        _spot.Place = place;
        return _spot.IsReachable() ? _spot : null;
    }

    /// <summary>At the side from where the hand comes: so it hides little of what it points at.</summary>
    private static Vector2 Beside(SceneObject what)
    {
        if (what.Get<Area>() is not { ScreenBounds: var bounds } || Camera.Main is not { } camera)
            return default;

        float most = bounds.Width * EdgeShare, aside = Math.Clamp(Stage.Current.Device.Screen.X / 2 - bounds.Center.X, -most, most);
        return camera.ToWorld(bounds.Center + new Vector2(aside, 0)) - camera.ToWorld(bounds.Center);
    }

    /// <summary>The view goes along with whoever was put to something, and the player wants to see how it begins.</summary>
    private void HandleBegun(LocationPerson person, WishDragZone zone, WishBase wish) => _watchedUntil = Clock.Now + LongLook;

    private IEnumerator IeLead()
    {
        while (Leads)
        {
            yield return _turn;
            if (!IsItsTurn)
                continue;

            foreach (HandStep step in FindSteps().ToArray())
            {
                if (step.Find() is null && TurnView(step))
                {
                    for (int i = 0; i < LongestWay && IsItsTurn && step.Find() is null; i++)
                        yield return _turn;
                    yield return _turn; // it is seen before it has come to rest
                }

                if (!IsItsTurn)
                    break;
                if (step.Find() is not var (what, goal))
                    continue;

                yield return IeShow(what, goal);
                break;
            }
        }
    }

    /// <summary>True when it is worth waiting: also where the view is there already, a panel may still slide in.</summary>
    private bool TurnView(HandStep step)
    {
        if (step.View is not { } place || CameraObserve.Instance.Alive() is not { Blocked: false } view)
            return false;

        float size = ViewSize ?? view.Camera.Size;
        Vector2 goal = view.GetClampCameraPosition(place, size);
        if (Vector2.Distance(goal, view.Owner.Place) > Little || Math.Abs(size - view.Camera.Size) > Little)
            view.LookAt(goal, Owner, ViewSize);
        return true;
    }

    private IEnumerator IeShow(SceneObject what, SceneObject? goal)
    {
        // It would go along with whoever was put to something last, and leave with him when he gets up.
        CameraObserve.Instance.Alive()?.StopFollowing();
        if (goal is null)
            _tap.Play(what, Beside(what), Taps);
        else
            _drag.Play([what, what], goal, loopsCount: 1); // the second time it is understood
        FingerHint hand = goal is null ? _tap : _drag;
        hand.FingerTutorial!.OnComplete(hand.Stop); // it would go on by itself, and by then something else may be next
        WishDragZone? circle = goal?.Get<WishDragZone>();
        circle?.Glow(true);
        yield return Wait.While(() => hand.FingerTutorial!.IsPlaying && what.IsReachable() && (goal is null || goal.IsReachable()));
        hand.Stop();
        circle.Alive()?.Glow(false);
        Idle = 0;
    }
}

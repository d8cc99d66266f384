using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game.Scripts.AB_FurnitureTarget;

/// <summary>
/// Shows whoever waits the next step: in the story what it waits for, then towards a furnished room. What comes next is told
/// by the state of the game alone; then the view goes there. Who has furnished a room knows how it goes, and is left in peace.
/// </summary>
public abstract partial class LeadingHand : Component
{
    internal const string LearntKey = "HasFurnishedRoom";

    /// <summary>At what somebody has opened himself, from when he first rests there.</summary>
    private const float LongLook = 5;

    /// <summary>Until the panels of a new scene have pushed one another into place, and the view stands still.</summary>
    private const float Arrival = 2;

    private readonly FingerMakeClick _tap = new() { _abortOnClick = true };
    private readonly FingerDragNDrop _drag = new() { _abortOnClick = true, _dragTime = 1.3f };
    private readonly SceneObject _spot = new("Spot");
    private PlayerWatch _player = null!;
    private (SceneObject? Way, double Since) _look;

    /// <summary>Other hands leave it to this one. Once play is free, it has nothing to lead to where rooms don't say what they lack.</summary>
    internal static bool IsNeeded => !Prefs.Has(LearntKey) && (!IsFreePlay || FurnitureVariant.LeadsToFurniture && FurnitureVariant.HasTargets);

    private protected virtual bool Leads => IsNeeded;

    internal static bool IsFreePlay => Prefs.GetInt(GameLoopBehaviour.GameLoopKey) != 0;

    /// <summary>The green button, while it hangs down.</summary>
    private protected static HandStep Ok => new(MoveButtonOnRope.Instance.Alive()?._myButton.Owner);

    /// <summary>From how near all this is shown. None keeps the present view.</summary>
    private protected virtual float? ViewSize => null;

    private bool IsItsTurn => _player.WantsHand && !ProductSelectionService.IsFurnishing && !FingerManager.IsAnyShown;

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

        _player = PlayerWatch.Instance;
        _player.Idle = -Arrival;
        Run(IeLead());
    }

    /// <summary>The best first. The others are for when that can't be shown.</summary>
    internal abstract IEnumerable<HandStep> FindSteps();

    /// <summary>None of them can be shown, wherever the view goes.</summary>
    private protected virtual void Prepare() { }

    /// <summary>Of what the player has opened over the picture, like the choice of games.</summary>
    private protected static SceneObject? FindClose() =>
        Stage.Current.FindAll<UIButtonHidePanel>().Find(static button => button._panel.IsShown && button.Owner.IsReachable())?.Owner;

    /// <summary>The way out of where he is by his own wish, once he has had time to look at it. Whoever taps about there has found nothing to do.</summary>
    private protected IEnumerable<HandStep> LeaveAfterLook(SceneObject? way)
    {
        if (way != _look.Way)
            _look = (way, Clock.Now);
        return way is not null && Clock.Now - _look.Since > LongLook ? [new HandStep(way)] : [];
    }

    /// <summary>A place of the world that is to be tapped.</summary>
    private protected HandStep TapAt(Vector2 place) => new(place, () => FindSpot(place) is { } spot ? (spot, null) : null);

    /// <summary>Something to point at, if a finger reaches the place.</summary>
    private protected SceneObject? FindSpot(Vector2 place)
    {
        _spot.Place = place;
        return _spot.IsReachable() ? _spot : null;
    }
}

using System.Numerics;

namespace Leaflock.Game;

// How a person feels the finger.
public sealed partial class LocationPerson : IBeganOnMe, IClickAsButtonOnMe, IClickAsButtonNotOnMe, IHoldOnMoreThanHalfSecOnMe, IMoved, IEnded
{
    private const int PressIsHarmless = 2;

    /// <summary>From a tapped place to the circle beside it, round the furniture.</summary>
    private const float LongestWay = 4;
    internal const string GroundLayer = "Ground";
    private const int NoFinger = -1;

    /// <summary>To each side of where it points.</summary>
    internal const float FingerWidth = 0.2f;
    private readonly List<Collider> _underFinger = [];
    private int _finger = NoFinger;

    /// <summary>From the feet to where the finger took hold.</summary>
    private Vector2 _grip;

    public bool IsWithinReach => Body.IsReachable() && StandsFree;

    /// <summary>Behind a wardrobe a finger would get hold of the wardrobe, and a small one doesn't aim well.</summary>
    internal bool StandsFree
    {
        get
        {
            Stage.Current.Physics.Near(Body.Place, FingerWidth, _underFinger);
            return _underFinger is [var top, ..] && top.Owner == Owner;
        }
    }

    /// <summary>Whoever holds it puts it down later.</summary>
    internal bool IsInHand => _mouseDrag is { IsDraggingNow: true } || MouseDrag.IsDown(_finger);

    public void BeganOnMe(FingerData fingerData)
    {
        fingerData.Meant = Owner;
        if (Blocked)
            return;

        _finger = fingerData.fingerId;
        _grip = fingerData.worldPos - Owner.Place;
        if (_targetsClick == PressIsHarmless)
            return;

        TryAbortWish();
        StandStill();
        OnBeganOnMe?.Invoke(this);
    }

    public void ClickAsButtonOnMe(FingerData fingerData)
    {
        if (Blocked)
            return;

        // It may have sat down under a finger that was there before: that one's end puts it back on its feet.
        _finger = fingerData.fingerId;
        OnClickAsButtonOnMe?.Invoke(this);
    }

    public void HoldOnMoreThanHalfSecOnMe(FingerData fingerData)
    {
        if (!Blocked)
            OnHoldOnMeMoreHalfSec?.Invoke(this);
    }

    public void Moved(FingerData fingerData)
    {
        // One that pushes the house or carries somebody else only passes by; a quick one has left the person already.
        if (Blocked || _finger != fingerData.fingerId || _mouseDrag is not { IsDraggingNow: false, Blocked: false } drag)
            return;

        // A quick finger is far away by the time that its first move is told.
        Owner.Place = fingerData.worldPos - _grip;
        drag.SetEnableDisableDrag(true, isUseMouseUpEvents: false);
        drag.SimulateMouseDown(_finger);
    }

    public void Ended(FingerData fingerData)
    {
        if (_finger != fingerData.fingerId)
            return;

        _finger = NoFinger;

        // It was called from a sofa or a swing, and then nobody carried it off. On its feet it makes way for furniture again.
        // The baby in its cot was only tapped.
        if (CurrentWish is null && !_isSeated && _mouseDrag is not { IsDraggingNow: true })
            SwitchWalker(true);
    }

    public void ClickAsButtonNotOnMe(FingerData fingerData)
    {
        if (ActiveSelected
            && fingerData.Meant is null
            && _inputListener?.InputService is { } input
            && input.TryGetRaycastTop(out SceneObject? hit, Owner, _walkLayerIgnore)
            && hit!.Layer == GroundLayer)
            TryMove(fingerData.worldPos);
    }

    /// <summary>Sends it to a place, and to the activity that waits there.</summary>
    public void TryMove(Vector2 target)
    {
        if (!_navControl || Busy || IsBusyMoving)
            return;

        Movement.MoveToBySpeedByNavmesh(target);
        SentTo = target;
        if (WishDragController.Instance.Alive()?.TryToFindClosestWishDragZone(target) is { } zone && IsInSameRoom(target, zone))
            WishWaypointLauncher.Instance?.LaunchWithByWaypointClick(this, zone, target, zone.ThresholdDistance);
    }

    /// <summary>Behind a wall, near as it looks, waits something that the player didn't mean.</summary>
    private static bool IsInSameRoom(Vector2 target, WishDragZone zone)
    {
        FloorPath way = new();
        return Stage.Current.Floor.Path(target, zone.Owner.Place, way) && way.Length < LongestWay;
    }

    private void StandStill()
    {
        Movement.StopMovement();
        if (Movement.NavMeshAgent is { } agent)
            agent.Enabled = false;
    }
}

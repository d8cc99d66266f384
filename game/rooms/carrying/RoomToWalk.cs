using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// After furniture was moved: nobody stands in it, nobody stays walled in, and circles wait that lie under it.
/// </summary>
public sealed class RoomToWalk : Component
{
    private const string Reason = "covered by furniture";
    private const float Step = 0.1f;

    /// <summary>A circle of which this much is free can still be stood on.</summary>
    private const float HalfCircle = 0.25f;

    /// <summary>Who was just put there may be about to do something.</summary>
    private const float Patience = 3;

    private static readonly string[] _hops = ["SFX_hop_1", "SFX_hop_2", "SFX_hop_3"];

    private readonly FloorPath _path = new();
    private float _waited;

    public static RoomToWalk? Instance { get; private set; }

    private static Host.Floor Floor => Stage.Current.Floor;

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled() => Floor.OnChanged += CheckCircles;

    protected override void OnFrame()
    {
        _waited += Clock.Delta;
        if (_waited < Patience)
            return;

        _waited = 0;
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            if (IsIdle(person) && Floor.Nearest(person.Owner.Place, Step, out _))
                LetOut(person, person.Owner.Place);
    }

    protected override void OnDisabled() => Floor.OnChanged -= CheckCircles;

    /// <summary>Something has come to stand there, and counts from now on.</summary>
    public void MakeWay(List<FloorBlock> blocks)
    {
        Floor.Bake();
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
        {
            if (!IsOnFeet(person))
                continue;

            Vector2 place = person.Owner.Place, front = place;
            while (blocks.Exists(block => Covers(block, front)))
                front.Y -= Step; // behind a wardrobe nobody would be seen
            bool isInTheWay = front != place;
            if (isInTheWay || IsCutOff(person))
                person.TryAbortWish();
            if (isInTheWay || IsIdle(person))
                LetOut(person, front);
        }
    }

    /// <summary>Neither in somebody's hand nor on a piece of furniture.</summary>
    private static bool IsOnFeet(LocationPerson person) =>
        person.IsAlive() && person is { IsRunning: true, Character.CharacterMovement.NavMeshAgent.IsRunning: true };

    private static bool IsIdle(LocationPerson person) =>
        IsOnFeet(person) && person is { Busy: false, Blocked: false, IsBusyMoving: false, CurrentWish: null }
        && person.Character.CharacterMovement is { NavMeshAgent.HasPath: false, MovementTweener: not { IsGoing: true } };

    private static void LetOut(LocationPerson person, Vector2 place)
    {
        if (!Floor.NearestOpen(place, out Vector2 free) || Vector2.Distance(free, person.Owner.Place) <= Step)
            return;

        AudioControllerBase.PlayRandom(_hops).Group(StreamGroup.FX).Start();
        person.Character.CharacterMovement.StopMovement();
        if (person.Owner.Get<CharacterLanding>() is { } landing)
            landing.HopTo(free);
        else
            person.Owner.Place = free;
    }

    /// <summary>On the way to something that it can't reach any more.</summary>
    private bool IsCutOff(LocationPerson person) =>
        person.Character.CharacterMovement.NavMeshAgent is { HasPath: true } walker && !walker.CanReach(walker.Destination, _path);

    private static bool Covers(FloorBlock block, Vector2 place)
    {
        Vector2 point = block.Owner.ToLocal(place);
        bool isLeft = false, isRight = false;
        for (int i = 0; i < block.Outline.Length; i++)
        {
            Vector2 side = block.Outline[(i + 1) % block.Outline.Length] - block.Outline[i], way = point - block.Outline[i];
            float turn = side.X * way.Y - side.Y * way.X;
            isLeft |= turn > 0;
            isRight |= turn < 0;
        }

        return !(isLeft && isRight);
    }

    private void CheckCircles()
    {
        foreach (WishDragZone zone in WishDragController.Instance.Alive()?.WishDragZones ?? [])
        {
            // Nobody has to walk to a console.
            bool isCovered = zone.Wish is not WishConsole && !Floor.Nearest(zone.Owner.Place, HalfCircle, out _);
            Block(zone, isCovered);
            if (zone.Wish is { } wish)
                Block(wish, isCovered);
        }
    }

    private void Block(BlockerMonoBase what, bool isBlocked)
    {
        if (isBlocked)
            what.AddBlocker(Owner, Reason);
        else
            what.RemoveBlocker(Owner, Reason);
    }
}

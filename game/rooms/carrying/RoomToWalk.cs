using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// After furniture was moved: nobody stands in it, nobody stays shut in where there is nothing to do, and circles wait that lie under it.
/// </summary>
public sealed class RoomToWalk : Component
{
    private const string Reason = "covered by furniture";
    private const float Step = 0.1f;

    /// <summary>A circle of which this much is free can still be stood on.</summary>
    private const float HalfCircle = 0.25f;

    /// <summary>Who was just put there may be about to do something.</summary>
    private const float Patience = 3;

    /// <summary>So near hardly anybody takes up anything by itself.</summary>
    private const float AtHand = 2;

    /// <summary>Over a piece of furniture or two; and between the spots that are tried.</summary>
    private const float LongestHop = 2.5f, BetweenSpots = 0.25f;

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
            if (RoomForFaces.IsWaiting(person) && !person.IsRestingNow && Floor.RoomAt(person.Owner.Place) < 1 && !HasAnythingToDo(person))
                LeadOut(person);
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
            while (blocks.Exists(block => block.IsBetween(front, front)))
                front.Y -= Step; // behind a wardrobe nobody would be seen
            bool isInTheWay = front != place;
            if (isInTheWay || IsCutOff(person))
                person.TryAbortWish();
            if (isInTheWay && Floor.Nearest(front, float.MaxValue, out Vector2 free))
                Hop(person, free);
        }
    }

    /// <summary>Neither in somebody's hand nor on a piece of furniture.</summary>
    private static bool IsOnFeet(LocationPerson person) =>
        person.IsAlive() && person is { IsRunning: true, Character.CharacterMovement.NavMeshAgent.IsRunning: true };

    private static void Hop(LocationPerson person, Vector2 place)
    {
        AudioControllerBase.PlayRandom(_hops).Group(StreamGroup.FX).Start();
        person.Character.CharacterMovement.StopMovement();
        if (person.Owner.Get<CharacterLanding>() is { } landing)
            landing.HopTo(place);
        else
            person.Owner.Place = place;
    }

    /// <summary>Something that it takes up by itself, elsewhere than where it stands; also what somebody else does just now.</summary>
    private bool HasAnythingToDo(LocationPerson person)
    {
        foreach (WishDragZone zone in WishDragController.Instance.Alive()?.WishDragZones ?? [])
            if (zone.Owner.Get<WishRegistrator>()?.wishBase is { } wish && (wish.IsInUseNow || wish.CanBeStarted(person, out _))
                && person.Movement.NavMeshAgent.LengthTo(zone.Owner.Place, _path) is > AtHand and < FloorExtensions.NoWay)
                return true;
        return false;
    }

    /// <summary>Over the furniture to the nearest spot with more room, never through a wall. If there is none, it looks again from a step further.</summary>
    private static void LeadOut(LocationPerson person)
    {
        Vector2 start = person.Owner.Place;
        float room = Floor.RoomAt(start);
        FloorBlock[] walls = [.. Stage.Current.FindAll<FloorBlock>().Where(static block => block.IsRunning && block.Owner.GetAbove<ProductGO>() is null)];
        for (float distance = BetweenSpots; distance <= LongestHop; distance += BetweenSpots)
            for (float angle = 0; angle < MathF.Tau; angle += BetweenSpots / distance)
            {
                Vector2 spot = start + distance * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
                if (!Floor.Contains(spot) || Floor.RoomAt(spot) <= room || WishExit.LeadsOut(spot) || Array.Exists(walls, wall => wall.IsBetween(start, spot)))
                    continue;

                Hop(person, spot);
                return;
            }

        person.TryStroll(start + FloorExtensions.Sides[Dice.Range(0, FloorExtensions.Sides.Length)]);
    }

    /// <summary>On the way to something that it can't reach any more.</summary>
    private bool IsCutOff(LocationPerson person) =>
        person.Character.CharacterMovement.NavMeshAgent is { HasPath: true } walker && !walker.CanReach(walker.Destination, _path);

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

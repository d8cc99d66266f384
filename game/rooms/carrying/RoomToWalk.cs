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

    /// <summary>So near nobody takes up anything by itself.</summary>
    private const float AtHand = 1;

    /// <summary>From a piece to where people can stand beside it; and between the spots that are tried there.</summary>
    private const float Beside = 0.25f, BetweenSpots = 0.3f;

    /// <summary>Over a bed.</summary>
    private const float LongestHop = 3.5f;
    private const float WallThickness = 0.06f;

    private static readonly string[] _hops = ["SFX_hop_1", "SFX_hop_2", "SFX_hop_3"];

    private readonly FloorPath _path = new();

    /// <summary>Until furniture is moved.</summary>
    private List<(Vector2 From, Vector2 To)>? _waysOut;
    private float _waited;

    public static RoomToWalk? Instance { get; private set; }

    private static Host.Floor Floor => Stage.Current.Floor;

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled() => Floor.OnChanged += HandleFloorChanged;

    protected override void OnFrame()
    {
        _waited += Clock.Delta;
        if (_waited < Patience)
            return;

        _waited = 0;
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            if (IsIdle(person) && Floor.Nearest(person.Owner.Place, Step, out Vector2 place) && !IsOpen(place) && !HasAnythingToDo(person))
                LeadOut(person);
    }

    protected override void OnDisabled() => Floor.OnChanged -= HandleFloorChanged;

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
            if (isInTheWay && Floor.Nearest(front, float.MaxValue, out Vector2 free))
                Hop(person, free);
        }
    }

    /// <summary>Neither in somebody's hand nor on a piece of furniture.</summary>
    private static bool IsOnFeet(LocationPerson person) =>
        person.IsAlive() && person is { IsRunning: true, Character.CharacterMovement.NavMeshAgent.IsRunning: true };

    private static bool IsIdle(LocationPerson person) =>
        IsOnFeet(person) && person is { Busy: false, Blocked: false, IsBusyMoving: false, CurrentWish: null }
        && person.Character.CharacterMovement is { NavMeshAgent.HasPath: false, MovementTweener: not { IsGoing: true } };

    /// <summary>Whether nobody is shut in there.</summary>
    private static bool IsOpen(Vector2 place) => Floor.Contains(place) && Floor.NearestOpen(place, out Vector2 open) && open == place;

    private static void Hop(LocationPerson person, Vector2 place)
    {
        AudioControllerBase.PlayRandom(_hops).Group(StreamGroup.FX).Start();
        person.Character.CharacterMovement.StopMovement();
        if (person.Owner.Get<CharacterLanding>() is { } landing)
            landing.HopTo(place);
        else
            person.Owner.Place = place;
    }

    /// <summary>Something else than where it stands; also what somebody else does just now.</summary>
    private bool HasAnythingToDo(LocationPerson person)
    {
        foreach (WishDragZone zone in WishDragController.Instance.Alive()?.WishDragZones ?? [])
            if (zone.Wish is { } wish && (wish.IsInUseNow || wish.CanBeStarted(person, out _)) && person.Movement.NavMeshAgent.LengthTo(zone.Owner.Place, _path) is > AtHand and < FloorExtensions.NoWay)
                return true;
        return false;
    }

    /// <summary>To the piece of furniture that shuts somebody in, and over it.</summary>
    private void LeadOut(LocationPerson person)
    {
        foreach ((Vector2 from, Vector2 to) in _waysOut ??= FindWaysOut())
        {
            if (!Floor.Path(person.Owner.Place, from, _path) || !_path.IsComplete)
                continue;

            if (Vector2.Distance(from, person.Owner.Place) > Beside)
                person.TryStroll(from);
            else
                Hop(person, to);
            return;
        }
    }

    /// <summary>From wherever somebody may be shut in, over one piece of furniture, the shortest first: never through a wall.</summary>
    private static List<(Vector2 From, Vector2 To)> FindWaysOut()
    {
        List<(Vector2 From, Vector2 To)> ways = [];
        ILookup<bool, FloorBlock> blocks = Stage.Current.FindAll<FloorBlock>().ToLookup(static block => block.Owner.GetAbove<ProductGO>() is not null);
        foreach (FloorBlock furniture in blocks[true])
        {
            ILookup<bool, Vector2> spots = SpotsBeside(furniture).Where(Floor.Contains).ToLookup(IsOpen);
            foreach (Vector2 from in spots[false])
            {
                IEnumerable<Vector2> near = spots[true].Where(to => Vector2.Distance(from, to) < LongestHop).OrderBy(to => Vector2.Distance(from, to));
                foreach (Vector2 to in near.Where(to => !IsAnyBetween(blocks[false], from, to)).Take(1))
                    ways.Add((from, to));
            }
        }

        return [.. ways.OrderBy(static way => Vector2.Distance(way.From, way.To))];
    }

    private static bool IsAnyBetween(IEnumerable<FloorBlock> walls, Vector2 from, Vector2 to)
    {
        for (float done = 0; done < 1; done += WallThickness / Vector2.Distance(from, to))
            if (walls.Any(wall => Covers(wall, Vector2.Lerp(from, to, done))))
                return true;
        return false;
    }

    private static IEnumerable<Vector2> SpotsBeside(FloorBlock block)
    {
        Vector2[] corners = [.. block.Outline.Select(corner => Vector2.Transform(corner, block.Owner.Flat))];
        Vector2 middle = corners.Aggregate(Vector2.Add) / corners.Length;
        for (int i = 0; i < corners.Length; i++)
        {
            Vector2 corner = corners[i], side = corners[(i + 1) % corners.Length] - corner;
            Vector2 outwards = Vector2.Normalize(new Vector2(side.Y, -side.X));
            if (Vector2.Dot(outwards, corner - middle) < 0)
                outwards = -outwards;
            for (float along = 0; along <= side.Length(); along += BetweenSpots)
                yield return corner + Vector2.Normalize(side) * along + outwards * Beside;
        }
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

    private void HandleFloorChanged()
    {
        _waysOut = null;
        CheckCircles();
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

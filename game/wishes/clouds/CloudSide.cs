using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lets a cloud float to where, over its person, it covers nobody's head and no other cloud.</summary>
public sealed class CloudSide : Component
{
    private const float Pace = 5, Patience = 1, Tolerance = 0.5f;

    /// <summary>A cloud over a cloud is a pity, one beyond the edge of the picture is worse, one over a head the worst.</summary>
    private const float HeadCounts = 10, EdgeCounts = 3, StrangerCounts = 1;

    internal CloudWish _cloud = null!;
    internal Picture? _right;
    internal Picture? _left;

    /// <summary>The cloud's body: its middle above the tail, and half its size.</summary>
    internal Vector2 _middle, _half;

    /// <summary>Half the size of a head with its hair, whose middle lies above the neck.</summary>
    internal Vector2 _head = new(0.47f, 0.52f);
    internal float _headAboveNeck = 0.45f;

    /// <summary>Half the size of the ring over a busy person, and how far it is above the head.</summary>
    internal Vector2 _ring = new(0.7f, 0.85f);
    internal float _ringAboveHead = 1.35f;

    /// <summary>
    /// Aside in shares of the ordinary way, less than 0 on the other side, and up or down from the ordinary height. The
    /// nearest to its head come first.
    /// </summary>
    internal Vector2[] _places =
    [
        new(1, 0), new(-1, 0), new(2.8f, -0.17f), new(-2.8f, -0.17f), new(1, 0.6f), new(-1, 0.6f), new(2.8f, 0.5f), new(-2.8f, 0.5f),
        new(4.8f, -0.35f), new(-4.8f, -0.35f), new(1, 1.2f), new(-1, 1.2f), new(4.8f, 0.6f), new(-4.8f, 0.6f),
    ];

    private int _chosen;
    private float _better;
    private Vector2 _place;
    private bool _wasShown;

    protected override void OnConfigure() => _cloud ??= Owner.Get<CloudWish>()!;

    /// <summary>From the feet, for this frame.</summary>
    public Vector2 Choose(CharacterCloudHolder holder)
    {
        Vector2 feet = holder.Owner.Place, ordinary = holder._delta;
        int best = 0;
        float least = float.MaxValue;
        for (int i = 0; i < _places.Length && least > 0; i++)
            if (Hides(feet + Place(ordinary, i)) is var hidden && hidden < least)
                (best, least) = (i, hidden);

        // Away from a head at once; back when nobody passes there any more.
        bool isUrgent = !_wasShown || Hides(feet + Place(ordinary, _chosen)) > least + Tolerance;
        _better = best == _chosen ? 0 : _better + Stage.Current.Clock.Delta;
        if (isUrgent || _better > Patience)
            _chosen = best;

        Float(Place(ordinary, _chosen));
        return _place;
    }

    /// <summary>Right over somebody else it would seem to be his thought.</summary>
    private bool SeemsToBeOf(LocationPerson person, Vector2 head, Vector2 tail) =>
        person != _cloud.locationPerson && Rect.Around(head + new Vector2(0, 2 * _head.Y), 2 * _head).Contains(tail);

    private Vector2 Place(Vector2 ordinary, int i) => new(ordinary.X * _places[i].X, ordinary.Y + _places[i].Y);

    private void Float(Vector2 goal)
    {
        // It appears where it belongs.
        float step = _wasShown ? Pace * Stage.Current.Clock.Delta : float.MaxValue;
        _place = new Vector2(Utils.MoveTowards(_place.X, goal.X, step), Utils.MoveTowards(_place.Y, goal.Y, step));
        _wasShown = true;
        _cloud.cloudBaseSprite.Picture = _place.X < 0 ? _left : _right;
    }

    protected override void OnEnabled() => _cloud.OnShowCloud += Reappear;

    protected override void OnDisabled() => _cloud.OnShowCloud -= Reappear;

    private void Reappear() => _wasShown = false;

    /// <summary>How much of heads, rings and other clouds it would cover there.</summary>
    private float Hides(Vector2 tail)
    {
        float hidden = EdgeCounts * Outside(Rect.Around(tail + _middle, 2 * _half));
        List<LocationPerson> people = LocPersonsHolder.GetAll();
        for (int i = 0; i < people.Count; i++)
        {
            LocationPerson person = people[i];
            if (!person.IsAlive() || !person.Owner.IsActive)
                continue;

            if (person.Character.BoneFollowerHolder?.GetPositionOfHeadBoneFollower() is { } neck)
                hidden += Hides(tail, person, new Vector2(neck.X, neck.Y + _headAboveNeck));
            if (person.Character.CloudWish is { IsActive: true } other && other != _cloud)
                hidden += Common(tail, other.Owner.Place + _middle, _half);
        }

        return hidden;
    }

    private float Hides(Vector2 tail, LocationPerson person, Vector2 head)
    {
        bool hasRing = person.CurrentWish is { WishCustomParam.wishStartType: WishStartType.Regular };
        return (SeemsToBeOf(person, head, tail) ? StrangerCounts : 0) + HeadCounts * Common(tail, head, _head) + (hasRing ? Common(tail, head + new Vector2(0, _ringAboveHead), _ring) : 0);
    }

    /// <summary>How much of it no window shows.</summary>
    private static float Outside(Rect cloud)
    {
        Rect seen = cloud.Common(Camera.Main!.View);
        return cloud.Width * cloud.Height - seen.Width * seen.Height;
    }

    /// <summary>The area that the cloud shares with something.</summary>
    private float Common(Vector2 tail, Vector2 middle, Vector2 half)
    {
        Vector2 common = _half + half - Vector2.Abs(tail + _middle - middle);
        return common is { X: > 0, Y: > 0 } ? Math.Min(common.X, 2 * half.X) * Math.Min(common.Y, 2 * half.Y) : 0;
    }
}

using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lets a cloud float to the side of its person on which it covers no face and no other cloud.</summary>
public sealed class CloudSide : Component
{
    private const float Pace = 3, Patience = 1, Sinking = 0.3f, Tolerance = 0.1f;

    /// <summary>A cloud over a cloud is a pity, one over a face is worse.</summary>
    private const float FaceCounts = 10;

    internal CloudWish _cloud = null!;
    internal Picture? _right;
    internal Picture? _left;

    /// <summary>The cloud's body: its middle above the tail, and half its size.</summary>
    internal Vector2 _middle, _half;

    /// <summary>Half the size of a face, whose middle lies above the neck.</summary>
    internal Vector2 _face = new(0.36f, 0.38f);
    internal float _faceAboveNeck = 0.35f;

    /// <summary>Half the size of the ring over a busy person, and how far it is above the face.</summary>
    internal Vector2 _ring = new(0.7f, 0.85f);
    internal float _ringAboveFace = 1.45f;

    /// <summary>Ways aside, in shares of the ordinary one, the best first. Less than 0 is the other side.</summary>
    internal float[] _ways = [1, -1, 2.8f, -2.8f, 4.8f, -4.8f];
    private int _chosen;
    private float _better;
    private float _way;
    private bool _wasShown;

    protected override void OnConfigure() => _cloud ??= Owner.Get<CloudWish>()!;

    /// <summary>From the feet, for this frame.</summary>
    public Vector2 Choose(CharacterCloudHolder holder)
    {
        Vector2 feet = holder.Owner.Place, ordinary = holder._delta;
        int best = 0;
        float least = float.MaxValue;
        for (int i = 0; i < _ways.Length && least > 0; i++)
            if (Hides(feet + Place(ordinary, ordinary.X * _ways[i])) is var hidden && hidden < least)
                (best, least) = (i, hidden);

        // Away from a face at once; back when nobody passes there any more.
        bool isUrgent = !_wasShown || Hides(feet + Place(ordinary, ordinary.X * _ways[_chosen])) > least + Tolerance;
        _better = best == _chosen ? 0 : _better + Stage.Current.Clock.Delta;
        if (isUrgent || _better > Patience)
            _chosen = best;

        Float(ordinary.X * _ways[_chosen]);
        return Place(ordinary, _way);
    }

    /// <summary>Farther aside it sinks a little, so that it stays at its head.</summary>
    private static Vector2 Place(Vector2 ordinary, float x) => new(x, ordinary.Y - Sinking * (Math.Abs(x) - Math.Abs(ordinary.X)));

    private void Float(float goal)
    {
        // It appears where it belongs.
        _way = _wasShown ? Utils.MoveTowards(_way, goal, Pace * Stage.Current.Clock.Delta) : goal;
        _wasShown = true;
        _cloud.cloudBaseSprite.Picture = _way < 0 ? _left : _right;
    }

    protected override void OnEnabled() => _cloud.OnShowCloud += Reappear;

    protected override void OnDisabled() => _cloud.OnShowCloud -= Reappear;

    private void Reappear() => _wasShown = false;

    /// <summary>How much of faces, rings and other clouds it would cover there.</summary>
    private float Hides(Vector2 tail)
    {
        float hidden = 0;
        List<LocationPerson> people = LocPersonsHolder.GetAll();
        for (int i = 0; i < people.Count; i++)
        {
            LocationPerson person = people[i];
            if (!person.IsAlive() || !person.Owner.IsActive)
                continue;

            if (person.Character.BoneFollowerHolder?.GetPositionOfHeadBoneFollower() is { } neck)
                hidden += Hides(tail, person, new Vector2(neck.X, neck.Y + _faceAboveNeck));
            if (person.Character.CloudWish is { IsActive: true } other && other != _cloud)
                hidden += Common(tail, other.Owner.Place + _middle, _half);
        }

        return hidden;
    }

    private float Hides(Vector2 tail, LocationPerson person, Vector2 face)
    {
        bool hasRing = person.CurrentWish is { WishCustomParam.wishStartType: WishStartType.Regular };
        return FaceCounts * Common(tail, face, _face) + (hasRing ? Common(tail, face + new Vector2(0, _ringAboveFace), _ring) : 0);
    }

    /// <summary>The area that the cloud shares with something.</summary>
    private float Common(Vector2 tail, Vector2 middle, Vector2 half)
    {
        Vector2 common = _half + half - Vector2.Abs(tail + _middle - middle);
        return common is { X: > 0, Y: > 0 } ? Math.Min(common.X, 2 * half.X) * Math.Min(common.Y, 2 * half.Y) : 0;
    }
}

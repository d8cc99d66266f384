/*
 * Simulates a hanging rope by Verlet integration: no velocity is stored, it follows from a point's
 * place and its oldPos. Each physics step swings the free points, then goes over all links 50
 * times to bring them back towards their length. The first point is moved by neither, so whoever
 * moves it drags the others through the links. OnFrame hands the places to the line.
 */
using System.Numerics;

namespace Leaflock.Game.Oru_Tessal;

/// <summary>A rope of beads or pennants. Whoever moves its first point pulls the others along.</summary>
public sealed class Rope : Component
{
    private const int Corrections = 50;
    private const float NoWay = 1e-5f, Slack = 0.99f;

    /// <summary>Without it, a rope would swing for minutes.</summary>
    private const float Calming = 0.98f;

    /// <summary>How far it pulls a point each second, in each step.</summary>
    internal Vector2 _gravityVector;
    internal float _ropeSegmentLength = 0.25f;
    internal float _maxTensionLength = 1;
    internal float _lineWidth = 0.1f;
    internal float _maxSpeed = 5;
    internal bool _ignoreRotation = true;

    /// <summary>The one on which it hangs goes first.</summary>
    internal List<SceneObject> _ropeTransforms = [];
    internal List<SceneObject> _ignoredPoints = [];
    private readonly List<RopeSegment> _ropeSegments = [];
    private Line _lineRenderers = null!;

    public float Length => _ropeSegmentLength * _ropeTransforms.Count;

    public IReadOnlyList<RopeSegment> RopeSegments => _ropeSegments;

    /// <summary>They stay where somebody put them.</summary>
    public List<SceneObject> IgnoredPoints { get => _ignoredPoints; set => _ignoredPoints = value; }

    public void SetSortingOrder(int order) => _lineRenderers.Order = order;

    protected override void OnInitialized()
    {
        _lineRenderers = Owner.Get<Line>()!;
        _lineRenderers.InWorldSpace = true;
        for (int i = 0; i < _ropeTransforms.Count; i++)
        {
            // Hangs the points straight down, 0.2475 apart for a length of 0.25. They are placed
            // before RopeSegment notes oldPos, so the rope begins at rest.
            _ropeTransforms[i].Position = Owner.Position - new Vector3(0, _ropeSegmentLength * Slack * i, 0);
            _ropeSegments.Add(new RopeSegment(_ropeTransforms[i]));
        }
    }

    protected override void OnPhysicsStep()
    {
        for (int i = 1; i < _ropeSegments.Count; i++)
            if (!_ignoredPoints.Contains(_ropeSegments[i].ropeTransform))
                Swing(i);
        for (int i = 0; i < Corrections; i++)
            ApplyConstraint();
    }

    protected override void OnFrame()
    {
        (_lineRenderers.Width, _lineRenderers.EndWidth) = (_lineWidth, _lineWidth);
        _lineRenderers.Points.Clear();
        foreach (RopeSegment segment in _ropeSegments)
            _lineRenderers.Points.Add(segment.ropeTransform.Place);
    }

    private void Swing(int index)
    {
        RopeSegment segment = _ropeSegments[index];
        SceneObject point = segment.ropeTransform;
        Vector3 place = point.Position;
        // This is the way of one step, not of a second, and _maxSpeed limits the same. At 5, a
        // point that went 8 goes on with 5, one that went 2 with 1.96.
        Vector2 velocity = new(place.X - segment.oldPos.X, place.Y - segment.oldPos.Y);
        if (velocity.Length() >= _maxSpeed)
            velocity = Vector2.Normalize(velocity) * _maxSpeed;
        else
            velocity *= Calming;

        point.Position = place + new Vector3(velocity + _gravityVector * (float)Clock.PhysicsStep, 0);
        if (!_ignoreRotation)
            Face(point, _ropeSegments[0].ropeTransform.Place);
        // The place before the move. Corrections change only Position afterwards, so they count as
        // velocity in the next step.
        segment.oldPos = place;
        // RopeSegment is a struct: without writing the copy back, the new oldPos would be lost.
        _ropeSegments[index] = segment;
    }

    private static void Face(SceneObject point, Vector2 anchor)
    {
        Vector2 way = anchor - point.Place;
        way = way.Length() <= NoWay ? default : Vector2.Normalize(way);
        // Atan2 counts from the x axis, hence the 90 degrees: a point straight below the anchor
        // gets 0.
        point.WorldAngle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - 90;
    }

    private void ApplyConstraint()
    {
        float length = Math.Abs(_ropeSegmentLength);
        for (int i = 0; i + 1 < _ropeSegments.Count; i++)
        {
            SceneObject a = _ropeSegments[i].ropeTransform, b = _ropeSegments[i + 1].ropeTransform;
            Vector3 way = a.Position - b.Position;
            float distance = way.Length();
            // Points on one spot give no direction, and the division below would fail.
            if (distance <= NoWay)
                continue;

            // Slightly stretched links are corrected more gently. With length 0.25 and
            // _maxTensionLength 1, a distance of 0.5 gives tension 0.4 and a change 0.1 long; from
            // 1.25 on, tension is 1. A link that is too short gives a negative factor and is
            // pushed apart.
            float tension = Math.Clamp(distance / (length + _maxTensionLength), 0, 1);
            Vector3 change = tension * (distance - length) / distance * way;
            // The first point never yields, so its neighbour takes the whole change. Beside an
            // ignored point the other still takes half, and later passes go on from there.
            float share = i == 0 ? 1 : 0.5f;
            if (i > 0 && !_ignoredPoints.Contains(a))
                a.Position -= change * share;
            if (!_ignoredPoints.Contains(b))
                b.Position += change * share;
        }
    }
}

/*
 * Builds, draws and removes a chain of bodies between a start and an end body. _isInitialized says
 * whether there is a rope: while it is set, GenerateRope does nothing and the ends can't be
 * exchanged, so a new end needs DeleteRope, then the setter, then GenerateRope. SpawnPoints makes
 * the chain and ties its last body to the spring on the end body. In each late frame the line is
 * filled anew from the start, the living bodies and the end.
 */
using System.Numerics;

namespace Leaflock.Game.Pallumera;

/// <summary>A rope that swings between two bodies: a chain of small bodies on springs, drawn as one line.</summary>
public sealed partial class Rope2D : Component
{
    internal Line? _renderer;
    internal Body? _startRigidbody;

    /// <summary>From the start to the end, without these.</summary>
    internal Body[] _pointsRigidbodies = [];
    internal Body? _endRigidbody;
    internal float _ropeStrength = 1;
    internal float _damping = 1;
    internal float m_segmentWeightMultiplier = 1;
    internal float _segmentsPerUnit = 1;
    internal float _drag = 1;
    internal float _angularDrag = 1;
    internal bool _spawnPointsOnAwake;
    internal bool _useLocalSpace;
    internal bool _beautifyRope;
    internal Spring? _endJoint;
    private bool _hasMaterialInstance;
    private bool _isInitialized;

    public bool spawnPointsOnAwake => _spawnPointsOnAwake;

    /// <summary>Does nothing while there is one.</summary>
    public void GenerateRope()
    {
        if (_isInitialized)
            return;

        // Without an end this returns before _isInitialized is set, so GenerateRope can be called
        // again once there is one.
        SpawnPoints();
        if (_beautifyRope)
            UpdateMaterialHeight();
    }

    public void DeleteRope()
    {
        // This lets the ends be set again and stops OnLateFrame from drawing, which is why the
        // line has to be emptied here.
        _isInitialized = false;
        _renderer?.Points.Clear();
        foreach (Body point in _pointsRigidbodies)
            if (point.IsAlive())
                point.Owner.Destroy();
        _pointsRigidbodies = [];

        // A short one has no parts; what hung on it would go on hanging on nothing.
        if (_endJoint.IsAlive())
            _endJoint.Enabled = false;
    }

    /// <summary>Only between two ropes.</summary>
    public void SetStartRigidbody(Body? rigidbody)
    {
        if (!_isInitialized)
            _startRigidbody = rigidbody;
    }

    public void SetEndRigidbody(Body? rigidbody)
    {
        if (_isInitialized)
            return;

        _endRigidbody = rigidbody;
        FindEndJoint();
    }

    /// <summary>
    /// Reaches only the bodies between the ends. The state isn't stored, so bodies spawned later
    /// don't take it over. Kinematic leaves velocity and spin as they are, Static sets both to
    /// zero.
    /// </summary>
    public void SetRopeState(RopeBodyType type)
    {
        foreach (Body point in _pointsRigidbodies)
        {
            if (!point.IsAlive())
                continue;

            point.IsKinematic = type != RopeBodyType.Dynamic;
            if (type == RopeBodyType.Static)
                (point.Velocity, point.Spin) = (default, 0);
        }
    }

    /// <summary>Repeats the texture along the rope, so that a long one isn't a stretched one.</summary>
    public void UpdateMaterialHeight()
    {
        if (_renderer?.Texture is not { Bounds: { Width: > 0, Height: > 0 } texture } || !HasEnd)
            return;

        // The repeating texture is taken once; later calls change only the tiling.
        if (!_hasMaterialInstance)
            (_renderer.Texture, _hasMaterialInstance) = (_renderer.Texture.Repeating, true);
        float length = _useLocalSpace ? LocalSpan().Length() : (_endRigidbody!.Owner.Place - Owner.Place + _endJoint!.Anchor).Length();
        // A length of 5 with a texture 100 wide and 20 high gives 5 * 20 / 100 * 4 = 4 repeats.
        // The length is the straight way at the time of the call, so an end that moves later
        // changes nothing until the next call.
        _renderer.Tiling = new Vector2(length * texture.Height / texture.Width * 4, 1);
    }

    protected override void OnInitialized()
    {
        _renderer ??= Owner.Get<Line>() ?? Owner.Add(new Line());
        if (_endJoint is null)
            FindEndJoint();
        // Must agree with the space in which OnLateFrame adds its points.
        _renderer.InWorldSpace = !_useLocalSpace;
        // Where nothing is spawned, bodies that are already in the array count as the rope. With
        // none, GenerateRope may still make one.
        if (_spawnPointsOnAwake)
            SpawnPoints();
        else
            _isInitialized = _pointsRigidbodies.Length > 0;
        if (_beautifyRope)
            UpdateMaterialHeight();
    }

    protected override void OnLateFrame()
    {
        if (!_isInitialized || !_renderer.IsAlive())
            return;

        // Emptied before the end is checked, so that a rope whose end is gone vanishes instead of
        // staying as last drawn.
        _renderer.Points.Clear();
        if (!HasEnd)
            return;

        _renderer.Points.Add(StartPoint());
        foreach (Body point in _pointsRigidbodies)
            if (point.IsAlive())
                _renderer.Points.Add(_useLocalSpace ? point.Owner.LocalPlace : point.Owner.Place);
        _renderer.Points.Add(EndPoint());
    }

    /// <summary>
    /// LocalSpan, WorldSpan and EndPoint use both without checking them, so this has to be asked
    /// first.
    /// </summary>
    private bool HasEnd => _endRigidbody.IsAlive() && _endJoint.IsAlive();

    /// <summary>
    /// In local space the start is the zero point, unless the start body sits on another object
    /// below the owner.
    /// </summary>
    private Vector2 StartPoint()
    {
        if (!_startRigidbody.IsAlive())
            return _useLocalSpace ? default : Owner.Place;
        if (!_useLocalSpace)
            return _startRigidbody.Owner.Place;
        return _startRigidbody.Owner != Owner && _startRigidbody.Owner.IsBelow(Owner) ? _startRigidbody.Owner.LocalPlace : default;
    }

    private Vector2 EndPoint()
    {
        SceneObject end = _endJoint!.Owner;
        if (!_useLocalSpace)
            return end.ToWorld(_endJoint.Anchor);

        // The anchor is turned and scaled with the end body: an anchor of (1, 0) at 90 degrees and
        // scale 2 adds (0, 2) to the end's local place.
        Matrix3x2 turn = Matrix3x2.CreateRotation(float.DegreesToRadians(_endRigidbody!.Owner.WorldAngle));
        return end.LocalPlace + Vector2.Transform(_endJoint.Anchor, turn) * end.LocalScale.X;
    }

    /// <summary>
    /// For a missing or destroyed body the former joint stays in the field; HasEnd is false all the
    /// same, because it asks for the body too.
    /// </summary>
    private void FindEndJoint()
    {
        // A new one holds nothing yet: switched on, it would pull the end away.
        if (_endRigidbody.IsAlive())
            _endJoint = _endRigidbody.Owner.Get<Spring>() ?? _endRigidbody.Owner.Add(new Spring { Enabled = false });
    }
}

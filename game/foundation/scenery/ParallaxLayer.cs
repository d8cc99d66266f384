using System.Numerics;

namespace Leaflock.Game.Pallumera.Parallax;

public enum UpdateType : byte { EveryFrame = 0, AfterFrames = 1, PhysicsStep = 2 }

public enum Axis : byte { X = 0, Y = 1, Z = 2 }

/// <summary>Scenery without an end: it rides with the camera, and a plane that has gone by comes back on the other side.</summary>
public sealed class ParallaxLayer : Component
{
    /// <summary>A plane is fetched a little before its neighbour's edge can be seen.</summary>
    private const float InTime = 0.95f;

    internal Camera? _camera;

    /// <summary>In the order in which they stand along the axis.</summary>
    internal Visual[] _renderers = [];

    internal UpdateType _updateType = UpdateType.AfterFrames;

    /// <summary>1 keeps the planes where they are in the world, 0 takes them along with the camera.</summary>
    internal float _speed = 1;

    internal Vector3 _offset;
    internal Axis _moveAxis;
    private Vector3 cameraExtents;

    /// <summary>The planes stand in a ring: after the last comes the first.</summary>
    public Visual? GetRenderer(int index) =>
        _renderers.Length == 0 ? null : _renderers[(index % _renderers.Length + _renderers.Length) % _renderers.Length];

    protected override void OnInitialized()
    {
        if (!_camera.IsAlive())
        {
            Log.Error("Camera not found!", this);
        }
        else if (_renderers.Length == 0)
        {
            Log.Warn("Parallax sprites not found!", this);
            Enabled = false;
        }
    }

    protected override void OnFrame() => MovePlanes(UpdateType.EveryFrame);

    protected override void OnLateFrame() => MovePlanes(UpdateType.AfterFrames);

    protected override void OnPhysicsStep() => MovePlanes(UpdateType.PhysicsStep);

    private void MovePlanes(UpdateType moment)
    {
        if (moment != _updateType || !_camera.IsAlive())
            return;
        if (Array.Exists(_renderers, static plane => !plane.IsAlive()))
            _renderers = [.. _renderers.Where(static plane => plane.IsAlive())];

        Vector3 camera = _camera.Owner.Position;
        cameraExtents = camera - new Vector3(_camera.ToWorld(default), camera.Z);
        int axis = (int)_moveAxis;
        float moved = camera[axis] - (Owner.Position[axis] - _offset[axis]);
        if (moved != 0 && _renderers.Length > 0)
        {
            Shift(-_speed * moved);
            Recycle(axis, Math.Sign(moved));
        }

        Owner.Position = camera + _offset;
    }

    private void Shift(float by)
    {
        foreach (Visual plane in _renderers)
            Place(plane, plane.Owner.LocalPosition, by);
    }

    /// <param name="way">1 when the camera goes towards growing numbers, -1 when it goes back.</param>
    private void Recycle(int axis, int way)
    {
        int leading = 0;
        for (int i = 1; i < _renderers.Length; i++)
            if (way * (At(i, axis) - At(leading, axis)) > 0)
                leading = i;

        // The layer stands beside the camera by its offset, so the view's edge lies that much nearer on one side.
        float half = HalfSize(_renderers[leading], axis);
        bool isSeen = cameraExtents[axis] - way * _offset[axis] > way * At(leading, axis) + InTime * half;
        if (!isSeen) // nor in a window without a size
            return;

        Visual next = GetRenderer(leading + way)!;
        Place(next, _renderers[leading].Owner.LocalPosition, way * (half + HalfSize(next, axis)));
    }

    private void Place(Visual plane, Vector3 from, float by)
    {
        from[(int)_moveAxis] += by;
        plane.Owner.LocalPosition = from;
    }

    private float At(int plane, int axis) => _renderers[plane].Owner.LocalPosition[axis];

    /// <summary>Pictures are flat: they have no depth.</summary>
    private static float HalfSize(Visual plane, int axis) => axis < 2 ? plane.Bounds.Size[axis] / 2 : 0;
}

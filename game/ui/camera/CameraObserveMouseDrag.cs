using System.Numerics;

namespace Leaflock.Game;

/// <summary>Whoever carries something to the edge of the picture takes the picture along.</summary>
public sealed class CameraObserveMouseDrag : BlockerMonoBase
{
    internal CameraObserve _cameraObserve = null!;
    internal Camera _cam = null!;
    internal float edgeThreshold = 0.15f;
    internal float edgeThresholdYTop = 0.25f;
    internal float _speed = 2;
    private Vector3 cameraOffset;
    private readonly List<MouseDrag> _carried = [];

    protected override void OnConfigure()
    {
        _cameraObserve ??= Owner.Get<CameraObserve>()!;
        _cam ??= Owner.Get<Camera>()!;
    }

    protected override void OnEnabled()
    {
        MouseDrag.OnSTouchDown += HandleDown;
        MouseDrag.OnSTouchDrag += HandleDrag;
    }

    protected override void OnLateFrame()
    {
        // Looked up, not told: a thing that vanishes in mid-air says nothing, and another hand may still carry something.
        if (_carried.RemoveAll(static drag => !drag.IsAlive() || drag is not { IsRunning: true, IsDraggingNow: true }) > 0 && _carried.Count == 0)
            _cameraObserve.EnableDisable(true);

        // With two hands at work, the one that is done first sets the view free.
        else if (_carried.Count > 0 && _cameraObserve.Enabled)
            _cameraObserve.EnableDisable(false);
    }

    protected override void OnDisabled()
    {
        MouseDrag.OnSTouchDown -= HandleDown;
        MouseDrag.OnSTouchDrag -= HandleDrag;
        if (_carried.Count == 0)
            return;

        _carried.Clear();
        _cameraObserve.EnableDisable(true);
    }

    private void HandleDown(MouseDrag drag)
    {
        if (Blocked || drag._leavesViewAlone)
            return;

        if (!_carried.Contains(drag))
            _carried.Add(drag);
        _cameraObserve.EnableDisable(false);
        cameraOffset = Owner.Position - drag.Owner.Position;
    }

    private void HandleDrag(MouseDrag drag)
    {
        if (Blocked || drag._leavesViewAlone)
            return;

        Vector2 seen = _cam.ToViewport(drag.Owner.Place);
        Vector3 place = Owner.Position, goal = Vector3.Lerp(place, drag.Owner.Position + cameraOffset, Math.Clamp(Clock.Delta * _speed, 0, 1));
        Owner.Position = place with
        {
            X = Outwards(place.X, goal.X, seen.X < edgeThreshold, seen.X > 1 - edgeThreshold),
            Y = Outwards(place.Y, goal.Y, seen.Y < edgeThreshold, seen.Y > 1 - edgeThresholdYTop),
        };
        _cameraObserve.UpdatePosition(Clock.Delta);
    }

    /// <summary>Only over the edge that was reached: a way to the right must not end in the sky.</summary>
    private static float Outwards(float at, float goal, bool atLowEdge, bool atHighEdge) =>
        atLowEdge ? Math.Min(at, goal) : atHighEdge ? Math.Max(at, goal) : at;
}

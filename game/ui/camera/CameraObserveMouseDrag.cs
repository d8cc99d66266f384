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
    private MouseDrag? _carried;

    protected override void OnConfigure()
    {
        _cameraObserve ??= Owner.Get<CameraObserve>()!;
        _cam ??= Owner.Get<Camera>()!;
    }

    protected override void OnEnabled()
    {
        MouseDrag.OnSTouchDown += HandleDown;
        MouseDrag.OnSTouchDrag += HandleDrag;
        MouseDrag.OnSTouchUp += HandleUp;
    }

    protected override void OnLateFrame()
    {
        // A thing that vanishes or is taken away in mid-air tells nobody; the house must not stay fixed then.
        if (_carried is not null && !(_carried.IsAlive() && _carried is { IsRunning: true, IsDraggingNow: true }))
            GiveBack();
    }

    protected override void OnDisabled()
    {
        MouseDrag.OnSTouchDown -= HandleDown;
        MouseDrag.OnSTouchDrag -= HandleDrag;
        MouseDrag.OnSTouchUp -= HandleUp;
        if (_carried is not null)
            GiveBack();
    }

    private void HandleDown(MouseDrag drag)
    {
        if (Blocked)
            return;

        _carried = drag;
        _cameraObserve.EnableDisable(false);
        cameraOffset = Owner.Position - drag.Owner.Position;
    }

    private void HandleDrag(MouseDrag drag)
    {
        if (Blocked)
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

    private void HandleUp(MouseDrag drag, Collider[] hits)
    {
        if (!Blocked)
            GiveBack();
    }

    private void GiveBack()
    {
        _carried = null;
        _cameraObserve.EnableDisable(true);
    }
}

/*
 * Joins the parts of one figure. OnEnabled subscribes to them and sets all of them back to the
 * start, so switching the object on again begins the figure afresh. A touch on the start zone lets
 * the pointer follow, and its moves pull the pointer line. Each reached point lengthens the
 * progress line, and the last one stops the pointer and raises OnComplete.
 */
using System.Numerics;
using Leaflock.Game.TrickGestureSpace;

namespace Leaflock.Game.Minigame2;

using Point = Leaflock.Game.TrickGestureSpace.Point;
using Pointer = Leaflock.Game.TrickGestureSpace.Pointer;
using Particles = Leaflock.Game.TrickGestureSpace.Particles;

/// <summary>A figure of points that a finger traces.</summary>
public sealed class TrickGesture : Component
{
    internal PointsController pointsController = null!;
    internal ProgressLine progressLine = null!;
    internal PointerLine pointerLine = null!;
    internal Particles particles = null!;
    internal Pointer pointer = null!;
    internal StartTouch startTouch = null!;
    internal SceneObject startPosition = null!;

    public event Action? OnComplete;

    public Pointer Pointer => pointer;

    /// <summary>Also its own object: that is what <see cref="Hide"/> switches off.</summary>
    public TrickGesture Show()
    {
        if (Owner.Parent is { } parent)
            parent.Active = true;
        Owner.Active = true;
        return this;
    }

    public TrickGesture Hide()
    {
        // The parent stays on, although Show may have switched it on.
        Owner.Active = false;
        return this;
    }

    protected override void OnEnabled()
    {
        pointer.OnMove += PointerMoved;
        startTouch.OnTouchStart += BeginTracing;
        startTouch.OnTouchUp += EndTracing;
        pointsController.OnPointComplete += PointComplete;
        pointsController.OnAllPointsComplete += AllPointsComplete;
        Initialize();
    }

    protected override void OnDisabled()
    {
        pointer.OnMove -= PointerMoved;
        startTouch.OnTouchStart -= BeginTracing;
        startTouch.OnTouchUp -= EndTracing;
        pointsController.OnPointComplete -= PointComplete;
        pointsController.OnAllPointsComplete -= AllPointsComplete;
    }

    private void Initialize()
    {
        Vector3 start = startPosition.Position;
        // The points come before the pointer, whose target is read from GetCurrentPoint and needs
        // the filled array.
        pointsController.Initialize();
        progressLine.Initialize(start);
        pointerLine.Initialize(start);
        pointer.Initialize(start);
        pointer.UpdateTargetPoint(pointsController.GetCurrentPoint.GetPosition);
        particles.Hide();
        startTouch.isTouch = false;
        startTouch.Enable();
        startTouch.Show();
    }

    private void PointerMoved(Vector3 place) => pointerLine.UpdateTargetPosition(place);

    private void BeginTracing()
    {
        pointer.Active();
        startTouch.Hide();
    }

    private void EndTracing()
    {
        // Reached points stay reached: the pointer only halts, and the next touch on the zone goes
        // on from there.
        pointer.MoveDisable();
        startTouch.Show();
    }

    private void PointComplete(Point point)
    {
        progressLine.AddPoint(point);
        pointerLine.UpdateStartPosition(point.GetPosition);
        // The controller has counted on already, so this is the following point. The pointer uses
        // it only as its resting place in Disable.
        pointer.UpdateTargetPoint(pointsController.GetCurrentPoint.GetPosition);
    }

    private void AllPointsComplete()
    {
        // No OnPointComplete comes for the last point, so the line is lengthened here.
        progressLine.AddPoint(pointsController.GetCurrentPoint);
        startTouch.Disable();
        pointer.Disable();
        particles.Show();
        OnComplete?.Invoke();
    }
}

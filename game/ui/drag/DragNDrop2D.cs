/*
 * Carries a piece through three eased movements: to the finger, home, or to a target. A press
 * starts the first; when it has arrived, IeMove enters the piece in m_DraggedItem, and from then
 * on OnFrame holds it at the finger. Letting go or MoveToTarget ends that through EndDrag and
 * starts the next movement. Each piece runs one movement at a time, named by _movement, and Move
 * stops the old one before it starts another.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.ToolIC;

/// <summary>A piece that eases to the finger, follows it, and eases home or to its target. Only one follows at a time.</summary>
public class DragNDrop2D : Component, IPointerDown, IPointerUp
{
    internal Camera? m_Camera;
    internal bool m_Interactable = true;
    internal bool m_BackToDefaultPosition = true;
    internal MovementAnimation m_MovementAnimation = new();
    private static DragNDrop2D? m_DraggedItem;
    /// <summary>
    /// Only marks made here are listed, so positions chosen from outside aren't destroyed with the
    /// piece.
    /// </summary>
    private readonly List<SceneObject> _ownMarks = [];
    private Routine? m_MovementCoroutine;
    private Movements? _movement;
    private Pointer? _finger;

    public delegate void DragEvent(DragNDrop2D item);

    public static event DragEvent? OnBeginDragStatic;
    public static event DragEvent? OnEndDragStatic;
    public static event DragEvent? OnPointerUpStatic;

    public event DragEvent? OnBeginDrag;

    /// <summary>It is home again.</summary>
    public event DragEvent? OnEndDrag;
    public event DragEvent? OnMovementToTargetComplete;
    public event DragEvent? OnPointerUpEvent;

    public enum Movements { ToTouch, ToDefault, ToTarget }

    public bool Interactable { get => m_Interactable; set => m_Interactable = value; }
    public bool BackToDefaultPosition { get => m_BackToDefaultPosition; set => m_BackToDefaultPosition = value; }

    /// <summary>Where it is beside the finger.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>A mark of its own where it stands, unless chosen.</summary>
    public SceneObject? DefaultPosition { get; set; }

    public SceneObject? TargetPosition { get; set; }
    public bool IsDragged { get; private set; }

    /// <summary>Where the finger let go. A quick one is ahead of the piece.</summary>
    public Vector2 DroppedAt { get; private set; }

    protected override void OnInitialized()
    {
        m_Camera ??= Camera.Main;
        DefaultPosition ??= Mark(" Default Position");
        TargetPosition ??= Mark(" Target Position");
    }

    protected override void OnFrame()
    {
        // During the easing to the finger IsDragged is already true but m_DraggedItem isn't this
        // piece yet, so only the routine places it.
        if (m_DraggedItem == this && IsDragged)
            Owner.Position = PlaceAtFinger();
    }

    protected override void OnDisabled()
    {
        // Must be read first, as the next lines clear both values. A piece on its way to the
        // target doesn't count and stays where it is.
        bool isAway = IsDragged || _movement == Movements.ToDefault;
        IsDragged = false;
        _finger = null;
        StopMovementCoroutine();

        // It would keep all others from being taken.
        if (m_DraggedItem == this)
            m_DraggedItem = null;
        // The glide has been stopped, so the piece jumps home, and OnEndDrag isn't raised.
        if (isAway && m_BackToDefaultPosition && DefaultPosition.IsAlive())
            Owner.Position = DefaultPosition.Position;
    }

    protected override void OnDestroyed()
    {
        // The marks stand in the scene, not below the piece, and would outlive it.
        foreach (SceneObject mark in _ownMarks)
            mark.Destroy();
    }

    public void OnPointerDown(Pointer pointer)
    {
        Log.Write("do if", this);
        // A destroyed piece left in the static field fails IsAlive and so blocks nobody.
        if (!m_Interactable || m_DraggedItem.IsAlive() || IsDragged)
            return;

        Log.Write("in if", this);
        _finger = pointer;
        // Set before the events, so that a listener's EndDrag or MoveToTarget can clear it and the
        // check below leaves that choice alone.
        IsDragged = true;
        OnBeginDrag?.Invoke(this);
        OnBeginDragStatic?.Invoke(this);
        if (IsDragged) // a listener may have sent it away
            Move(Movements.ToTouch);
    }

    public void OnPointerUp(Pointer pointer)
    {
        // Other fingers are ignored, and after MoveToTarget the release raises nothing, because
        // IsDragged is already false.
        if (!IsDragged || pointer != _finger)
            return;

        // Offset is included: a finger at (3, 1) with an offset of (0, 1) gives (3, 2).
        DroppedAt = PlaceAtFinger().AsVector2();
        EndDrag();
        if (m_BackToDefaultPosition)
            Move(Movements.ToDefault);
        // Raised after the way home has begun, so a listener that calls MoveToTarget replaces it.
        // The other way round, the glide home would win.
        OnPointerUpEvent?.Invoke(this);
        OnPointerUpStatic?.Invoke(this);
    }

    public void MoveToTarget()
    {
        EndDrag();
        Move(Movements.ToTarget);
    }

    /// <summary>Whoever follows the finger stops, also another piece.</summary>
    public void EndDrag()
    {
        IsDragged = false;
        StopMovementCoroutine();
        m_DraggedItem = null;
    }

    public void StopMovementCoroutine()
    {
        // A movement stopped here raises none of its completion events.
        _movement = null;
        Stop(m_MovementCoroutine);
    }

    private void Move(Movements movement)
    {
        StopMovementCoroutine();
        // Comes after the stop, which sets the field to null.
        _movement = movement;
        m_MovementCoroutine = Run(IeMove(movement));
    }

    private IEnumerator IeMove(Movements movement)
    {
        Vector3 from = Owner.Position;
        for (float t = 0; t < 1;)
        {
            // With a duration of 0.5 and frames of 0.125 seconds, t runs 0.25, 0.5, 0.75, 1. A
            // duration of zero or less arrives in a single step.
            t = m_MovementAnimation.Duration > 0 ? t + Clock.Delta / m_MovementAnimation.Duration : 1;
            float share = m_MovementAnimation.Curve.At(Math.Clamp(t, 0, 1));
            // The start is fixed but the goal is asked anew each step, so the piece also catches
            // up with a finger that moves.
            Owner.Position = from + (Goal(movement) - from) * share;
            yield return null;
        }

        // Cleared before the events: a listener may start a new movement, whose entry would
        // otherwise be wiped out.
        _movement = null;
        switch (movement)
        {
            case Movements.ToTouch:
                m_DraggedItem = this;
                break;
            case Movements.ToDefault:
                OnEndDrag?.Invoke(this);
                OnEndDragStatic?.Invoke(this);
                break;
            case Movements.ToTarget:
                OnMovementToTargetComplete?.Invoke(this);
                break;
        }
    }

    /// <summary>
    /// If the mark is gone, the goal is the piece's own place: it stands still for the duration and
    /// still reports its arrival.
    /// </summary>
    private Vector3 Goal(Movements movement) => movement switch
    {
        Movements.ToTouch => PlaceAtFinger(),
        Movements.ToDefault => DefaultPosition.Alive()?.Position ?? Owner.Position,
        _ => TargetPosition.Alive()?.Position ?? Owner.Position,
    };

    /// <summary>
    /// Depth is kept, and without a finger or a camera the piece stays where it is.
    /// </summary>
    private Vector3 PlaceAtFinger()
    {
        Vector3 now = Owner.Position;
        return _finger is not null && (m_Camera.Alive() ?? Camera.Main) is { } camera
            ? new Vector3(camera.ToWorld(_finger.Place) + Offset, now.Z)
            : now;
    }

    /// <summary>Not below it, or it would move along.</summary>
    private SceneObject Mark(string name)
    {
        SceneObject mark = new(Owner.Name + name);
        Stage.Current.Scene.Children.Add(mark);
        mark.Position = Owner.Position;
        _ownMarks.Add(mark);
        return mark;
    }
}

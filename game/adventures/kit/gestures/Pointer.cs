/*
 * Moves an object after the finger while a figure is traced. Each physics step calls whatever
 * MoveMethod holds: Follow after Active, an empty action after MoveDisable, so no step has to ask
 * whether it is on. Initialize comes first, since it finds the body and camera without which
 * Follow does nothing. OnMove passes each new place on.
 */
using System.Numerics;

namespace Leaflock.Game.TrickGestureSpace;

/// <summary>Trails the finger through a figure.</summary>
public sealed class Pointer : TouchManager
{
    /// <summary>Points know it by the name of its object.</summary>
    public const string ObjectName = "Pointer";

    private static readonly Action _rest = static () => { };

    /// <summary>Share of the way to the finger, a second.</summary>
    internal float moveSpeed = 12;
    internal SceneObject startTouch = null!;
    internal Camera? mainCamera;
    private Body? thisRigidbody;
    private Vector3 startPosition;
    private Vector3 targetPointPosition;
    private Action MoveMethod = _rest;

    public event Action<Vector3>? OnMove;

    public bool isTouched { get; private set; }

    public void Initialize(Vector3 newStartPosition)
    {
        thisRigidbody ??= Owner.Get<Body>();
        mainCamera = mainCamera.Alive() ?? Camera.Main;
        startPosition = newStartPosition;
        Refresh();
    }

    public void Active() => (MoveMethod, isTouched) = (Follow, true);

    public void MoveDisable() => (MoveMethod, isTouched) = (_rest, false);

    /// <summary>It stops where the figure ends.</summary>
    public void Disable()
    {
        MoveDisable();
        // The pointer leaves the finger and jumps to the place last given to UpdateTargetPoint.
        Owner.Position = targetPointPosition;
    }

    public void Refresh()
    {
        MoveDisable();
        Owner.Position = startPosition;
    }

    public void UpdateTargetPoint(Vector3 pointPosition) => targetPointPosition = pointPosition;

    protected override void OnPhysicsStep() => MoveMethod();

    private void Follow()
    {
        if (!thisRigidbody.IsAlive() || mainCamera.Alive() is not { } camera)
            return;

        Vector2 place = Owner.Place, target = camera.ToWorld(Stage.Current.Input.MousePlace);
        // Covers a share of what is left: a step of 0.02 s at speed 12 gives 0.24 of the way. The
        // upper bound of 1 keeps a long step from overshooting the finger.
        place += (target - place) * Math.Clamp((float)Clock.PhysicsStep * moveSpeed, 0, 1);
        Owner.Place = place;
        OnMove?.Invoke(new Vector3(place, 0));
    }
}

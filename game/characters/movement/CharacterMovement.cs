using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// Moves a person: over the floor and round the furniture, or straight to where an activity wants it. Whoever changes from
/// one to the other calls <see cref="StopMovement"/> first.
/// </summary>
public abstract class CharacterMovement : Component
{
    private const float SearchRadius = 100;

    internal MovementType _defaultType;
    internal List<MovementParam> _movementParams = [];
    internal Walker? _navMeshAgent;

    /// <summary>Where the person is walking to, for whoever looks for a fault.</summary>
    internal Vector2 debugTargetMoveVector3;
    private protected SceneObject debugGOTargetPoint = null!;

    private readonly FloorPath _path = new();
    private Characters.Character _character = null!;
    private MovementParam? _currentMovementParam;
    private bool _isWalking;

    /// <summary>With the place it goes to.</summary>
    public event Action<Vector2>? OnMovementStarted;

    public event Action? OnMovementUpdate;

    public event Action? OnMovementCompleted;

    public event Action? OnMovementStopped;

    public Tween? MovementTweener { get; protected set; }

    /// <summary>Lets motions carry the person along; activities switch it on and off.</summary>
    public SkeletonRootMotion? SkeletonRootMotion { get; set; }

    public Characters.Character Character => _character;
    public Walker? NavMeshAgent => _navMeshAgent;

    /// <summary>True from the start of a walk to its arrival. Stopping doesn't end it: poll it only after starting a walk.</summary>
    public bool IsWalking => _isWalking;

    /// <summary>False for whoever was stopped, by a purchase or by a finger; he still counts as walking.</summary>
    public bool IsOnItsWay => IsWalking && (_navMeshAgent is { HasPath: true, IsStopped: false } || MovementTweener is { IsGoing: true });

    public MovementParam? CurMovementParam => _currentMovementParam;

    /// <summary>The walker's own speed, before anything changed it.</summary>
    public float DefNavmeshSpeed { get; private set; }

    protected float AnimMultiplyer => _currentMovementParam?.AnimMultiplyer ?? 1;
    protected float TweenSpeed => _currentMovementParam?.Speed ?? DefNavmeshSpeed;
    protected CharacterAnimations Animations => _character.CharacterAnimations;

    protected override void OnConfigure()
    {
        _navMeshAgent ??= Owner.Get<Walker>();
        SkeletonRootMotion ??= Owner.Get<SkeletonRootMotion>();
    }

    protected override void OnInitialized()
    {
        _character = Owner.Get<Characters.Character>()!;
        DefNavmeshSpeed = _navMeshAgent?.Speed ?? 0;
        SetMovementType(_defaultType);
        debugGOTargetPoint = new SceneObject($"_debugTargetPersonPoint_[{Owner.Name}]");
        Stage.Current.Scene.Children.Add(debugGOTargetPoint);
    }

    public abstract Tween? MoveTo(Vector2 target, float duration, Action? onComplete = null);

    public abstract Tween? MoveTo(SceneObject target, float duration, Action? onComplete = null);

    /// <param name="passed">Told the index of each point on the way.</param>
    public abstract Tween? MoveByPath(Vector2[] path, float duration, Action? onComplete = null, float speed = 1, Action<int>? passed = null);

    public abstract Tween? MoveByPathBySpeed(Vector2[] path, float speed = 1, Action? onComplete = null);

    public abstract Tween? MoveToBySpeed(Vector2 target, float speed = 1, Action? onComplete = null);

    public abstract Tween? MoveToBySpeed(SceneObject target, float speed = 1, Action? onComplete = null);

    /// <summary>Walks round everything that stands in the way. Only <see cref="IsWalking"/> and the events tell its end.</summary>
    public abstract Tween? MoveToBySpeedByNavmesh(Vector2 target, float speed = 1, Action? onComplete = null);

    public virtual void StopMovement() => OnMovementStopped?.Invoke();

    /// <summary>Lets the motion itself carry the person.</summary>
    public virtual void MoveToByRoot(Vector2 target) { }

    /// <summary>Changes nothing when the person doesn't know that way to walk.</summary>
    public void SetMovementType(MovementType type)
    {
        if (_movementParams.Find(param => param.MovementType == type) is not { } found)
            return;

        if (_navMeshAgent is not null)
            _navMeshAgent.Speed = found.Speed;
        Animations.SetMovementSpeedMultiplyer(found.AnimMultiplyer);
        _currentMovementParam = found;
    }

    public void RefreshRotation(Vector2 target) => LookAside(target.X >= Owner.Place.X);

    public void RefreshRotationReverse(Vector2 target) => LookAside(target.X < Owner.Place.X);

    /// <summary>On a seat that is turned round, right is left.</summary>
    public void RefreshRotationLookAt(bool onRightSide) => Owner.LocalTurn = Owner.LocalTurn with { Y = onRightSide ? 0 : 180 };

    public Vector2 FindClosestPointOnNavMesh(Vector2 point)
    {
        Host.Floor floor = Stage.Current.Floor;
        return floor.Nearest(point, SearchRadius, out Vector2 found) || floor.ClosestEdge(point, out found, out _) ? found : point;
    }

    public void PlaceNavOnNearest(Vector2 point) => Owner.Place = FindClosestPointOnNavMesh(point);

    public bool IsAnActiveAgentThatHasBeenPlacedOnANavMesh() => _navMeshAgent is { IsOnFloor: true };

    public bool IsTargetPointReachable(Vector2 point) =>
        IsAnActiveAgentThatHasBeenPlacedOnANavMesh() && Stage.Current.Floor.Path(Owner.Place, point, _path) && _path.IsComplete;

    public void SetWalking(bool walking) => _isWalking = walking;

    public void ApplyStartedMovement(Vector2 target) => OnMovementStarted?.Invoke(target);

    public void ApplyMovementUpdate() => OnMovementUpdate?.Invoke();

    public void ApplyMovementCompleted() => OnMovementCompleted?.Invoke();

    private void LookAside(bool right) => RefreshRotationLookAt(right != (Owner.Parent?.IsTurnedRound ?? false));
}

/*
 * Two components listen to a person's MouseDrag while they are enabled, and share no state.
 * CharacterRagdollDrag turns the sideways movement between two drag updates into an eased value
 * from -1 to 1 and plays it as an AnimDrag. CharMouseDragNavMeshCtrlr only writes to the log.
 */
namespace Leaflock.Game;

/// <summary>A carried person swings behind the finger.</summary>
public sealed class CharacterRagdollDrag : Component
{
    private const float Still = 0.05f;
    private const float Smoothing = 6;

    internal MouseDrag _mouseDrag = null!;
    internal float _amplitude = 1;
    private float _prevPos;
    private ICharacterAnimations _characterAnimations = null!;
    private float _targetPos;

    protected override void OnConfigure() => _mouseDrag ??= Owner.Get<MouseDrag>()!;

    protected override void OnInitialized() => _characterAnimations = Owner.Get<ICharacterAnimations>()!;

    protected override void OnEnabled()
    {
        _mouseDrag.OnDragStart += HandleStart;
        _mouseDrag.OnTouchDragUpdate += HandleMove;
        _mouseDrag.OnDragEnd += HandleEnd;
    }

    protected override void OnDisabled()
    {
        _mouseDrag.OnDragStart -= HandleStart;
        _mouseDrag.OnTouchDragUpdate -= HandleMove;
        _mouseDrag.OnDragEnd -= HandleEnd;
    }

    /// <summary>
    /// Without this the first update would measure from where the last drag ended and swing the
    /// person for a move that it never made.
    /// </summary>
    private void HandleStart(MouseDrag drag) => _prevPos = Owner.Place.X;

    private void HandleMove(MouseDrag drag)
    {
        float moved = _prevPos - Owner.Place.X;
        float facing = Owner.LocalTurn.Y % 360 == 0 ? 1 : -1;
        // moved is positive to the left. A move to the right aims at 1 for an unturned person and
        // at -1 for one turned by 180, and less than 0.05 either way aims at 0.
        float goal = moved < -Still ? facing : moved is > -Still and < Still ? 0 : -facing;
        // Goes part of the way to the goal: a frame of 0.02 s covers 0.12 of what is left. The
        // clamp keeps a long frame from overshooting.
        _targetPos += (goal - _targetPos) * Math.Clamp(Clock.Delta * Smoothing, 0, 1);
        _characterAnimations.Play(new AnimDrag(_targetPos), isLoop: false);
        _prevPos = Owner.Place.X;
    }

    private void HandleEnd(MouseDrag drag, Collider[] hits) => _characterAnimations.Play(new AnimDrag(false), isLoop: false);
}

/// <summary>Notes when a carried person leaves the floor.</summary>
public sealed class CharMouseDragNavMeshCtrlr : Component
{
    private Walker? _navMeshAgent;
    private MouseDrag? _mouseDrag;

    protected override void OnInitialized() => (_navMeshAgent, _mouseDrag) = (Owner.Get<Walker>(), Owner.Get<MouseDrag>());

    protected override void OnEnabled()
    {
        if (_mouseDrag is not null)
            _mouseDrag.OnTouchDragUpdate += HandleMove;
    }

    protected override void OnDisabled()
    {
        if (_mouseDrag is not null)
            _mouseDrag.OnTouchDragUpdate -= HandleMove;
    }

    private void HandleMove(MouseDrag drag)
    {
        // A person without a Walker counts as off the floor too, and the line is written again on
        // each such update.
        if (_navMeshAgent is not { IsOnFloor: true })
            Log.Write("<color=red>Message</color>", this);
    }
}

/*
 * Plays table motions on the rig of a panel's figure element. Commands, talk and the return to
 * standing throw, while the other requests are ignored.
 */
namespace Leaflock.Game;

/// <summary>A person in a panel: plays single motions from its table and follows no commands.</summary>
public sealed class CharacterAnimationUI : CharacterAnimations
{
    private FigureElement? _skeleton;

    /// <summary>
    /// The element must sit on the same object. If it is missing, PlayAnimation shows nothing but
    /// still returns the duration.
    /// </summary>
    protected override void OnInitialized() => _skeleton = Owner.Get<FigureElement>();

    public override float PlayAnimation(AnimType type, bool isLoop) => _animSO.PlayOn(_skeleton?.Rig, type, isLoop);

    /// <summary>
    /// JoyRandom of the base class goes through here, so it throws too.
    /// </summary>
    public override float Play(Anim command, bool isLoop = false) => throw new NotSupportedException("A person in a panel follows no commands");

    public override void Talking(bool talking) => throw new NotSupportedException("A person in a panel doesn't talk");

    public override void ResetToIdleImmediate() => throw new NotSupportedException("A person in a panel has no state to go back to");

    public override void ResetTrigger() { }

    public override void SetRequiredSubState(AnimSubState subState, bool enter) { }

    /// <summary>
    /// Empty because the base class calls it on each frame, in a panel as well.
    /// </summary>
    public override void ApplyUpdateVelocity(float input) { }

    public override void SetMovementSpeedMultiplyer(float value) { }

    public override void SetMovementAnimation(MovementType type) { }

    public override void StopLoopAction() { }

    public override void SetWalking(bool walk) { }

    public override void SetAnimatorSpeed(float speed) { }
}

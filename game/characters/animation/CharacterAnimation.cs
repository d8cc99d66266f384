/*
 * Plays motions straight on a figure's rig, using the table's motion names and ignoring the
 * entries' animator values. Requests that only an animator could fulfil either throw or do
 * nothing.
 */
namespace Leaflock.Game.Base;

/// <summary>A figure without an animator, as scenery and simple games have it: plays single motions from its table.</summary>
public sealed class CharacterAnimation : CharacterAnimations
{
    internal Figure? _skeleton;

    /// <summary>
    /// A figure that was set beforehand is kept; otherwise one below the owner is taken, even if it
    /// is inactive.
    /// </summary>
    protected override void OnConfigure() => _skeleton ??= Owner.GetBelow<Figure>(alsoInactive: true);

    /// <summary>
    /// Without a figure nothing moves, yet the entry's duration is still returned. Without a table
    /// or entry the answer is 0.
    /// </summary>
    public override float PlayAnimation(AnimType type, bool isLoop) => _animSO.PlayOn(_skeleton?.Rig, type, isLoop);

    /// <summary>Only for commands that need no animator.</summary>
    public override float Play(Anim command, bool isLoop = false) => command.Play(null!);

    public override void ResetTrigger() => throw new NotSupportedException("There is no animator whose trigger could be reset");

    public override void SetWalking(bool walk) => throw new NotSupportedException("There is no animator that walks");

    public override void ResetToIdleImmediate() => throw new NotSupportedException("There is no animator to go back to standing");

    public override void Talking(bool talking) { }

    public override void SetRequiredSubState(AnimSubState subState, bool enter) { }

    /// <summary>
    /// The base class calls this on each frame, so it has to stay quiet instead of throwing.
    /// </summary>
    public override void ApplyUpdateVelocity(float input) { }

    public override void SetMovementSpeedMultiplyer(float value) { }

    public override void SetMovementAnimation(MovementType type) { }

    public override void StopLoopAction() { }

    public override void SetAnimatorSpeed(float speed) { }
}

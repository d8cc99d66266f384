/*
 * Turns requests into parameters of an animator, whose graph then picks the motion. Requests come
 * as an Anim command, which sets the parameters itself, or as a kind of animation, whose table
 * entry says what to set. Both ways cancel the last command first. The base class smooths the
 * walking speed and hands it over on each frame through ApplyUpdateVelocity. While the component
 * is enabled, a routine keeps changing a random offset.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Moves a person of the house: commands set numbers and switches, the person's graph turns them into motion.</summary>
public sealed class CharacterAnimator : CharacterAnimations
{
    private const string Movement = PersonGraph.Movement;

    private static readonly int _subStateIndex = Animator.Hash("SubStateIndex");
    private static readonly int _subStateBool = Animator.Hash("SubStateBool");
    private static readonly int _movementInput = Animator.Hash("MovementInput");
    private static readonly int _movementSpeedMultiplyer = Animator.Hash("MovementSpeedMultiplyer");
    private static readonly int _talking = Animator.Hash("Talking");
    private static readonly int _randomOffset = Animator.Hash("RandomOffset");
    private static readonly int _actionLoop = Animator.Hash("ActionLoop");
    private static readonly int _actionTriggerIndex = Animator.Hash("ActionTriggerIndex");
    private static readonly int _action = Animator.Hash("Action");
    private static readonly int _shakeHead = Animator.Hash(PersonGraph.ShakeHead);
    private static readonly int _walking = Animator.Hash("Walking");
    /// <summary>
    /// Shared by all persons, so the endless routine makes no new wait objects.
    /// </summary>
    private static readonly Wait[] _pauses = [Wait.Seconds(7), Wait.Seconds(8), Wait.Seconds(9)];

    /// <summary>A factor on the rate of this person's steps.</summary>
    internal float multiplyerCorrector = 1;
    internal Animator _animator = null!;
    internal SkeletonSlotsDisabler? _slotsDisabler;
    private Anim? _lastAnim;
    private Routine? _offsets;

    public Animator Animator => _animator;

    /// <summary>
    /// False when the animator has no graph.
    /// </summary>
    public override bool IsActing => _animator.Graph is { State: not Movement };

    protected override void OnConfigure()
    {
        _animator ??= Owner.Get<Animator>()!;
        _slotsDisabler ??= Owner.Get<SkeletonSlotsDisabler>();
    }

    protected override void OnInitialized()
    {
        // Random values from the start, so that people made together don't move in step.
        _animator.SetFloat(_randomOffset, Dice.Share());
        (_animator.Graph as PersonGraph)?.StartMovementAt(Dice.Share());
    }

    protected override void OnEnabled() => _offsets = Run(IeKeepOutOfStep());

    protected override void OnDisabled() => Stop(_offsets);

    public override float Play(Anim command, bool isLoop = false)
    {
        // The old command must end before the new one sets anything, or its Cancel could undo the
        // new values. isLoop isn't read here; the command decides.
        _lastAnim?.Cancel();
        _lastAnim = command;
        return command.Play(_animator);
    }

    public override float PlayAnimation(AnimType type, bool isLoop)
    {
        // Happens even if the table has no such entry. The command stays in _lastAnim and is
        // cancelled again by the next request, so Cancel must bear repeated calls.
        _lastAnim?.Cancel();
        if (_animSO?.GetAnimationItemSO(type) is not { } item)
            return 0;

        if (item.UseBool)
            _animator.SetBool(item.AnimatorBoolName, item.AnimatorBoolValue);
        if (item.UseFloat)
            _animator.SetFloat(item.AnimatorFloatName, item.AnimatorFloatValue);
        if (item.UseInteger)
            _animator.SetInt(item.AnimatorIntegerName, item.AnimatorIntegerValue);
        if (item.UseTrigger)
            _animator.SetTrigger(item.AnimatorTriggerName);
        return item.Duration;
    }

    /// <summary>
    /// Puts the action number to -1; the trigger parameter itself isn't touched.
    /// </summary>
    public override void ResetTrigger() => _animator.SetInt(_actionTriggerIndex, -1);

    public override void SetRequiredSubState(AnimSubState subState, bool enter)
    {
        // The number is written before the switch, so the place is known when the switch turns on.
        _animator.SetInt(_subStateIndex, (int)subState);
        _animator.SetBool(_subStateBool, enter);
    }

    public override void ApplyUpdateVelocity(float input) => _animator.SetFloat(_movementInput, input);

    public override void Talking(bool talking) => _animator.SetBool(_talking, talking);

    /// <summary>
    /// The clamp applies to the product: a corrector of 1.2 and a value of 1.5 give 1.8, which
    /// becomes 1.5.
    /// </summary>
    public override void SetMovementSpeedMultiplyer(float value) =>
        _animator.SetFloat(_movementSpeedMultiplyer, Math.Clamp(multiplyerCorrector * value, 0.5f, 1.5f));

    public override void SetMovementAnimation(MovementType type)
    {
        string name = type.ToString();
        foreach (AnimationItemSO item in _animSO?.Anims ?? [])
        {
            // Compared by name because the two enums number their members differently: run_1 is 1
            // in MovementType but not in AnimType.
            if (item.AnimType.ToString() != name)
                continue;

            PlayAnimation(item.AnimType, isLoop: false);
            return;
        }

        Log.Error($"НЕ НАЙДЕН КЛИП ={name} name={Owner.Name}", this);
    }

    public override void StopLoopAction() => _animator.SetBool(_actionLoop, false);

    public override void ShakeHead() => _animator.SetTrigger(_shakeHead);

    public override void SetWalking(bool walk) => _animator.SetBool(_walking, walk);

    public override void ResetToIdleImmediate()
    {
        // Goes to the state directly instead of waiting for a transition. The last command isn't
        // cancelled here; that happens at the next Play or PlayAnimation.
        _animator.Play(Movement);
        _animator.SetBool(_actionLoop, false);
        _animator.SetBool(_action, false);
        _slotsDisabler?.DisableSlots();
    }

    public override void SetAnimatorSpeed(float speed) => _animator.Speed = speed;

    /// <summary>People who came together drift apart again.</summary>
    private IEnumerator IeKeepOutOfStep()
    {
        // Has no end of its own; OnDisabled stops it.
        while (true)
        {
            // The upper bound is excluded, as the index below needs too, so the draws 1 to 5 give
            // 0.2 to 1 in steps of 0.2.
            _animator.SetFloat(_randomOffset, Dice.Range(1, 6) * 0.2f);
            yield return _pauses[Dice.Range(0, _pauses.Length)];
        }
    }
}

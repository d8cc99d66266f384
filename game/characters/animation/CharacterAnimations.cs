namespace Leaflock.Game;

/// <summary>Somebody who follows commands.</summary>
public interface ICharacterAnimations
{
    float Play(Anim command, bool isLoop);
}

/// <summary>How everybody makes a person move. The body follows the wanted walking speed softly.</summary>
public abstract class CharacterAnimations : Component, ICharacterAnimations
{
    private const float Smoothing = 6;

    internal AnimationSO? _animSO;
    private float _targetMovementInput;
    private float _movementInput;

    public event Action<AnimEventType>? OnAnimationEvent;

    /// <summary>0 stands, 1 walks.</summary>
    public float MovementInput => _movementInput;

    public AnimationSO? AnimationSO => _animSO;

    /// <summary>Does something else than stand or walk.</summary>
    public virtual bool IsActing => false;

    protected override void OnFrame()
    {
        _movementInput += (_targetMovementInput - _movementInput) * Math.Clamp(Clock.Delta * Smoothing, 0, 1);
        ApplyUpdateVelocity(_movementInput);
    }

    public virtual void SetVelocity(float value, bool immediate = false)
    {
        _targetMovementInput = Math.Clamp(value, 0, 1);
        if (immediate)
            _movementInput = value;
    }

    /// <summary>"No", without leaving off with what it does.</summary>
    public virtual void ShakeHead() { }

    public virtual float JoyRandom() => Play(new AnimRandomJoy(), isLoop: false);

    public virtual float IdleRandom(bool isLoop) => 0;

    public abstract void ResetTrigger();

    public abstract float PlayAnimation(AnimType type, bool isLoop);

    /// <summary>The seconds to wait for it, or 0.</summary>
    public abstract float Play(Anim command, bool isLoop = false);

    public abstract void SetRequiredSubState(AnimSubState subState, bool enter);

    public abstract void ApplyUpdateVelocity(float input);

    public abstract void Talking(bool talking);

    public abstract void SetMovementSpeedMultiplyer(float value);

    public abstract void SetMovementAnimation(MovementType type);

    public abstract void StopLoopAction();

    public abstract void SetWalking(bool walk);

    /// <summary>Drops whatever the person does and lets it stand.</summary>
    public abstract void ResetToIdleImmediate();

    /// <summary>0 freezes the person.</summary>
    public abstract void SetAnimatorSpeed(float speed);

    public float GetAnimDuration(AnimType type) => _animSO?.GetAnimationItemSO(type)?.Duration ?? 0;

    public void InvokeEvent(AnimEventType type) => OnAnimationEvent?.Invoke(type);
}

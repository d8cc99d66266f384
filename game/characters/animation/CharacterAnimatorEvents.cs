/*
 * Translates the names that an animator calls during a motion into AnimEventType values and raises
 * them on the person's CharacterAnimations. While enabled, it listens to the animator on the same
 * object; Call picks the method by name, and that method raises the event. Listeners subscribe to
 * OnAnimationEvent and needn't know the time line's spelling.
 */
namespace Leaflock.Game;

/// <summary>Hands on what a motion's time line calls. The methods are named as the calls are.</summary>
public sealed class CharacterAnimatorEvents : Component
{
    internal CharacterAnimations _animations = null!;
    private Animator? _animator;

    protected override void OnConfigure() => _animations ??= Owner.Get<CharacterAnimations>()!;

    protected override void OnEnabled()
    {
        // Kept in a field so that OnDisabled unsubscribes from the same animator. Without that
        // pairing, a second enabling would raise events twice.
        _animator = Owner.Get<Animator>();
        if (_animator is not null)
            _animator.OnEvent += Call;
    }

    protected override void OnDisabled()
    {
        if (_animator is not null)
            _animator.OnEvent -= Call;
    }

    public void coffe() => _animations.InvokeEvent(AnimEventType.TakeCupOfCoffee);

    public void props_plus() => _animations.InvokeEvent(AnimEventType.PropsPlus);

    public void props_minus() => _animations.InvokeEvent(AnimEventType.PropsMinus);

    public void barbecue_pluse() => _animations.InvokeEvent(AnimEventType.BarbecuePlus);

    public void barbecue_minus() => _animations.InvokeEvent(AnimEventType.BarbecueMinus);

    /// <summary>
    /// The three ball calls all raise HitBall, so a listener can't tell them apart.
    /// </summary>
    public void hitBallFront() => _animations.InvokeEvent(AnimEventType.HitBall);

    public void hitBallTop() => _animations.InvokeEvent(AnimEventType.HitBall);

    public void hit_ball_top2() => _animations.InvokeEvent(AnimEventType.HitBall);

    public void PoolSwimBack() => _animations.InvokeEvent(AnimEventType.SwimEnd);

    public void UnderWaterAction() => _animations.InvokeEvent(AnimEventType.UnderWaterUponDive);

    public void PlayFirstSplash() => _animations.InvokeEvent(AnimEventType.PlayFirstSplash);

    public void PlaySecondSplash() => _animations.InvokeEvent(AnimEventType.PlaySecondSplash);

    private void Call(string name)
    {
        // The cases use nameof, so renaming a method also changes the name it answers to, and
        // motions that call the old name would go unheard. A name without a case is ignored
        // silently, so a new time line call needs both a method and a case.
        switch (name)
        {
            case nameof(coffe): coffe(); break;
            case nameof(props_plus): props_plus(); break;
            case nameof(props_minus): props_minus(); break;
            case nameof(barbecue_pluse): barbecue_pluse(); break;
            case nameof(barbecue_minus): barbecue_minus(); break;
            case nameof(hitBallFront): hitBallFront(); break;
            case nameof(hitBallTop): hitBallTop(); break;
            case nameof(hit_ball_top2): hit_ball_top2(); break;
            case nameof(PoolSwimBack): PoolSwimBack(); break;
            case nameof(UnderWaterAction): UnderWaterAction(); break;
            case nameof(PlayFirstSplash): PlayFirstSplash(); break;
            case nameof(PlaySecondSplash): PlaySecondSplash(); break;
        }
    }
}

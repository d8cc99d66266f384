/*
 * Turns calls from the scene into triggers and bools on the mother's Animator, which MomGraph
 * reads in its Step. The way back is the animator's event: when the timeline calls "DisableKid",
 * the baby handed over in AnimateTakeKid is hidden.
 */
namespace Leaflock.Game;

/// <summary>What only the mother does, and only in the old flat: she takes the crying baby out of its cot.</summary>
public sealed class MomAnimator : Component
{
    internal static readonly int Wow = Animator.Hash("Wow");
    internal static readonly int Talk = Animator.Hash("Talk");
    internal static readonly int Walking = Animator.Hash("Walking");
    internal static readonly int TakeKid = Animator.Hash("TakeKid");
    internal static readonly int IdleWithKid = Animator.Hash("IdleWithKid");

    private Animator _animator = null!;
    private YelvikaPerson? _yelvika;

    protected override void OnInitialized() => _animator = Owner.Get<Animator>()!;

    protected override void OnEnabled() => _animator.OnEvent += HandleTimeLine;

    protected override void OnDisabled() => _animator.OnEvent -= HandleTimeLine;

    public void AnimateWow() => _animator.SetTrigger(Wow);

    /// <summary>
    /// A bool, not a trigger: it holds until StopTalking.
    /// </summary>
    public void AnimateTalking() => _animator.SetBool(Talk, true);

    public void StopTalking() => _animator.SetBool(Talk, false);

    public void AnimateWalking() => _animator.SetBool(Walking, true);

    public void StopWalking() => _animator.SetBool(Walking, false);

    public void AnimateIdleWithKid()
    {
        // While Walking is set, MomGraph puts the movement input to 1 in every step, so it is
        // cleared before she stands with the baby.
        StopWalking();
        _animator.SetTrigger(IdleWithKid);
    }

    public void AnimateTakeKid(YelvikaPerson yelvika)
    {
        // Kept before the trigger is set, because the timeline event carries only a name and
        // DisableKid does nothing without a baby.
        _yelvika = yelvika;
        StopWalking();
        _animator.SetTrigger(TakeKid);
    }

    /// <summary>From here on the baby is drawn on her arm.</summary>
    public void DisableKid() => _yelvika.Alive()?.Disable();

    private void HandleTimeLine(string call)
    {
        // The timeline's text must equal the method's name, so renaming the method means renaming
        // the event too.
        if (call == nameof(DisableKid))
            DisableKid();
    }
}

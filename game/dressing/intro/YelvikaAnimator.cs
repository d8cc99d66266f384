/*
 * Switches the baby from sleep to crying: the sleep particles stop, the Cry bool is set for
 * YelvikaGraph to read, and a sequence straightens and lifts the owner.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lets the baby sleep, and wake up crying.</summary>
public sealed class YelvikaAnimator : Component
{
    internal static readonly int Cry = Animator.Hash("Cry");

    private const float Shift = 0.35f, Rise = 0.3f;

    internal Particles _sleepParticleSystem = null!;
    private Animator _animator = null!;

    protected override void OnInitialized() => _animator = Owner.Get<Animator>()!;

    public void AnimateCry()
    {
        _sleepParticleSystem.Stop();
        _animator.SetBool(Cry, true);
        // The height is worked out at the call: from 1 it rises to 1.3, after 0.6 seconds of
        // waiting and 0.35 of turning.
        CorrectionTweenSequence();
    }

    /// <summary>It sits up, higher than it lay.</summary>
    public Sequence CorrectionTweenSequence() => new Sequence(Owner).Wait(0.6f)
        .Then(Owner.TurnTo(Vector3.Zero, Shift))
        .Then(Owner.MoveYTo(Owner.LocalPlace.Y + Rise, Shift, local: true));
}

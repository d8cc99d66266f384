namespace Leaflock.Game;

/// <summary>Begins somewhere in the middle of its motion.</summary>
public sealed class RandomStartAnimator : Component
{
    private Animator _animator = null!;

    protected override void OnFirstFrame()
    {
        _animator = Owner.Get<Animator>()!;
        _animator.Seek(Dice.Share());
    }
}

/*
 * Ties the baby's crying to its sound: both methods use the same sound data, so that Disable stops
 * just what StartCrying began.
 */
namespace Leaflock.Game;

/// <summary>The baby in its cot.</summary>
public sealed class YelvikaPerson : Component
{
    internal YelvikaAnimator _animator = null!;
    internal CutSceneSoundProvider _soundProvider = null!;

    public void StartCrying()
    {
        _animator.AnimateCry();
        AudioLauncher.PlaySound(_soundProvider.ChildCryingSoundData);
    }

    /// <summary>Somebody has taken it out.</summary>
    public void Disable()
    {
        Owner.Active = false;
        AudioLauncher.StopSound(_soundProvider.ChildCryingSoundData);
    }
}

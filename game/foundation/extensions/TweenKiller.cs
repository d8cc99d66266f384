/*
 * Collects tweens and, when the component is destroyed, ends those still going; KillIfValid passes
 * over the finished ones, so they may stay listed.
 */
namespace Leaflock.Game;

/// <summary>Takes tweens along when it goes.</summary>
public sealed class TweenKiller : Component
{
    private readonly List<Tween> _tweens = [];

    public void Cache(Tween tween) => _tweens.Add(tween);

    protected override void OnDestroyed()
    {
        foreach (Tween tween in _tweens)
            tween.KillIfValid();
    }
}

/*
 * Shrinks the target to nothing while its particle effects play, and clears the effects away on
 * reset.
 */
namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>A log breaks into splinters and splashes.</summary>
public sealed class HitItemAnimation : Animation
{
    private const float Shrinking = 0.15f;

    internal Particles? destrotEffect;

    public override void Play()
    {
        target.ScaleTo(0, Shrinking).Eased(Ease.Linear);
        effect?.Play();
        destrotEffect?.Play();
    }

    public override void ResetAnimation()
    {
        // A shrink still under way would go on after the reset.
        target.KillTweens();
        effect?.Stop(clear: true);
        destrotEffect?.Stop(clear: true);
    }
}

/*
 * Starts one endless routine on the first frame that waits, plays the particles, lets them run and
 * stops them. The delay comes first, so nothing flies at once.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lets its particles fly now and then.</summary>
public sealed class RandomStartParticles : Component
{
    /// <summary>Shortest and longest, in seconds.</summary>
    internal Vector2 _randomDurationParticle, _randomDelay;
    private Particles _particleSystem = null!;

    protected override void OnFirstFrame()
    {
        _particleSystem = Owner.Get<Particles>()!;
        Run(IePlay());
    }

    private IEnumerator IePlay()
    {
        while (true)
        {
            // Drawn anew each round, so neither pauses nor bursts settle into a rhythm.
            float delay = Dice.Range(_randomDelay.X, _randomDelay.Y), duration = Dice.Range(_randomDurationParticle.X, _randomDurationParticle.Y);
            yield return Wait.Seconds(delay);
            _particleSystem.Play();
            yield return Wait.Seconds(duration);
            _particleSystem.Stop();
        }
    }
}

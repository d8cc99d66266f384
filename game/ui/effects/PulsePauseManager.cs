/*
 * Runs an endless double beat on its owner in real time from enabling until disabling.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Beats twice and rests, also while the game is paused.</summary>
public sealed class PulsePauseManager : Component
{
    private const float BeatTime = 0.2f;

    internal Vector3 _curentScale;
    private Vector3 _scale;
    private Routine? _start;
    private Tween? _beat;

    protected override void OnEnabled()
    {
        TakeScale();
        _start = Run(IeStart());
    }

    protected override void OnDisabled()
    {
        Stop(_start);
        _beat.KillIfValid();
        TakeScale();
    }

    /// <summary>
    /// A zero _curentScale counts as not set and gives a scale of one.
    /// </summary>
    private void TakeScale() => _scale = _curentScale == default ? Vector3.One : _curentScale;

    private IEnumerator IeStart()
    {
        double end = Clock.RealNow + 1;
        // Waits one real second at most, and less if the game is paused meanwhile.
        yield return Wait.Until(() => Clock.RealNow >= end || PauseManager.IsPaused);

        // Four steps of 0.2 seconds and a rest of 2 make a lap of 2.8.
        _beat = new Sequence(Owner)
            .Then(ScaleTo(1.2f)).Then(ScaleTo(1)).Then(ScaleTo(1.1f)).Then(ScaleTo(1)).Wait(2)
            .Loops(-1).RealTime();
    }

    private Tween ScaleTo(float scale) => Owner.ScaleTo(_scale * scale, BeatTime);
}

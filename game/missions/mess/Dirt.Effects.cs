/*
 * Draws attention to a piece of dirt and sees it off. PlayTutorial starts either the pooled
 * sparkle or the scale pulse, and StopHint ends whichever is running. RemoveDirt calls StopHint
 * first and then PlayClearPFX, which borrows a smoke effect and hands it back after SmokeTime.
 * Both effects are fetched by SpawnPFX and returned by StopClearPFX.
 */
using System.Numerics;

namespace Leaflock.Game;

// How it draws the eye, and how it goes.
public partial class Dirt
{
    internal const string PFX_POOL = "2D_SmokePuff_Dirt";
    internal const string PFX_TUTORIAL_POOL = "PFX_Tutorial";
    private const string SFX_CLEAR_DIRT = "SFX_Clear_Dirt";
    private const float SmokeTime = 1;
    private const float PulseTime = 0.4f;
    private const int Pulses = 4;
    private const float PulseRest = 2;

    private Sequence? _scaleSequence;
    private Vector3 _restingScale;
    private Pool? _pool;
    private Pool? _tutorialPool;
    private Particles? _tutorialPooledPfx;

    private void PlayClearPFX()
    {
        Particles? smoke = SpawnPFX(_pool ??= PoolManager.GetPoolByName(PFX_POOL));

        // Several often go at once: one wipe is enough for all.
        AudioControllerBase.Play([SFX_CLEAR_DIRT]).Group(StreamGroup.FX).AllowDuplicate(false).Start();
        this.Wait(SmokeTime, () => StopClearPFX(smoke));
    }

    /// <summary>
    /// One sparkle at a time: while one is held, a further call spawns nothing.
    /// </summary>
    private void PlayPFXTutorial() => _tutorialPooledPfx ??= SpawnPFX(_tutorialPool ??= PoolManager.GetPoolByName(PFX_TUTORIAL_POOL));

    private void StopPFXTutorial()
    {
        StopClearPFX(_tutorialPooledPfx);
        // Forgotten, else the next hint would find it still held and show nothing.
        _tutorialPooledPfx = null;
    }

    private void StopHint()
    {
        IsPointedOut = false;
        // Only Pulse fills _restingScale, so without a running pulse it must not be written back.
        if (_scaleSequence.IsActiveTween())
        {
            _scaleSequence!.Kill();
            Owner.LocalScale = _restingScale;
        }

        if (_playTutorialPFX)
            StopPFXTutorial();
    }

    /// <summary>Built once: what was cleared away and came back isn't pointed out again.</summary>
    private void Pulse()
    {
        if (_scaleSequence is not null)
            return;

        _restingScale = Owner.LocalScale;
        _scaleSequence = new Sequence(Owner);
        // Four passes of 0.4 s and a rest of 2 s make a round of 3.6 s; the even number ends it at
        // the resting scale.
        _scaleSequence.Then(Owner.ScaleTo(_scaleVector, PulseTime).Loops(Pulses, LoopKind.BackAndForth)).Wait(PulseRest).Loops(-1);
    }

    private Particles? SpawnPFX(Pool? pool)
    {
        if (pool?.GetPooledObject<Particles>() is not { } particle)
            return null;

        particle.Owner.SetParent(Owner);
        particle.Owner.Position = _dirt.Owner.Position;
        particle.Owner.Active = true;
        particle.Play();
        return particle;
    }

    /// <summary>Back to its pool.</summary>
    private static void StopClearPFX(Particles? particle)
    {
        // The pool may have given none, or it may have been destroyed during the wait.
        if (!particle.IsAlive())
            return;

        particle.Stop(clear: true);
        particle.Owner.Active = false;
        particle.Owner.SetParent(null);
        particle.Owner.LocalScale = Vector3.One;
    }
}

/*
 * Fades one image in and out to hide the screen, and is reached through Instance, which is set
 * once the template spawned by Init is initialised. The alpha is moved by tweens from Fade, by the
 * routine kept in _ieFader or by the sequence kept in _sequence. Methods that return a number
 * start at once and give the length of the fade, so that a caller can wait for it. Those that
 * return an IEnumerator do nothing until they are run.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>The game's own cover over the whole screen. Hides what changes within a scene.</summary>
public sealed class FakeFade : Component
{
    private const string TemplatePath = "UI/CanvasFakeFade";

    internal Image _image = null!;
    private Sequence? _sequence;
    private Routine? _ieFader;

    public static FakeFade Instance { get; private set; } = null!;

    /// <summary>Once, before the first scene.</summary>
    public static void Init() => Resources.Template<FakeFade>(TemplatePath)!.Spawn(Stage.Current.Kept);

    public float DoFadeOnly(float duration) => Fade(1, duration).Duration;

    public float DoUnfadeOnly(float duration) => Fade(0, duration).Duration;

    public float DoFadeIn(float duration) => StartFader(IeFade(_image, duration, 1), duration);

    public float DoFadeOut(float duration)
    {
        // IeFade starts from whatever alpha it finds, so without this a clear image would go from
        // 0 to 0 and never cover anything.
        _image.SetColorA(1);
        return StartFader(IeFade(_image, duration, 0), duration);
    }

    /// <param name="middle">Called when nothing can be seen.</param>
    public float DoFade(Action? middle, float duration) => StartFader(IeFadeInOut(duration, middle), duration);

    public float DoFade(Action? middle, Action? after, float duration)
    {
        // An earlier sequence would go on changing the alpha of the same image.
        _sequence.KillIfValid();
        // With a duration of 2 the screen darkens for one second, middle is called, it clears for
        // another second, and after is called.
        _sequence = new Sequence(Owner).Then(Fade(1, duration / 2)).Call(() => middle?.Invoke())
            .Then(Fade(0, duration / 2)).Call(() => after?.Invoke());
        return _sequence.Duration;
    }

    /// <summary>Covers the screen while something is under way.</summary>
    public async void DoAwaitFade(Task taskToWait, float fadeDuration, Action? onComplete = null)
    {
        // Not awaited, so the covering and the task go on side by side.
        Fade(1, fadeDuration / 2);
        try
        {
            await taskToWait;
        }
        catch (Exception error)
        {
            // Whatever failed, the player must see his game again.
            Log.Caught(error, "What the screen was covered for has failed", this);
            // The callback stands for success only; after a failure the screen is uncovered
            // without it.
            onComplete = null;
        }

        Uncover(fadeDuration, onComplete);
    }

    /// <summary>To be run by the caller.</summary>
    public IEnumerator DoRoutineFade(Routine? routine, float fadeDuration, Action? onComplete = null) => IeCover(routine, fadeDuration, onComplete);

    /// <summary>To be run by the caller.</summary>
    public IEnumerator DoYieldFade(Wait yield, float fadeDuration, Action? onComplete = null) => IeCover(yield, fadeDuration, onComplete);

    /// <summary>At an even pace, frame by frame.</summary>
    public static IEnumerator IeFade(Image sprite, float duration, float targetA)
    {
        // Read when the routine first runs, not when IeFade is called, so an alpha set in between
        // counts.
        float start = sprite.Tint.A;
        // From 0 to 1 in 2 seconds, the alpha after half a second is 0.25. A duration of 0 skips
        // the loop, and with it the division, and goes straight to the target.
        for (float elapsed = 0; elapsed < duration; elapsed += Clock.Delta)
        {
            sprite.SetColorA(start + Math.Clamp(elapsed / duration, 0, 1) * (targetA - start));
            yield return null;
        }

        // The loop ends without having drawn the full share of 1, so the exact target is set here.
        sprite.SetColorA(targetA);
    }

    public IEnumerator IeFadeInOut(float duration, Action? middle)
    {
        yield return IeFade(_image, duration * 0.5f, 1);
        middle?.Invoke();
        yield return IeFade(_image, duration * 0.5f, 0);
    }

    protected override void OnInitialized() => Instance = this;

    private Tween Fade(float alpha, float seconds) => _image.FadeTo(alpha, seconds).CacheTween(this);

    private void Uncover(float fadeDuration, Action? onComplete) => Fade(0, fadeDuration / 2).OnComplete(onComplete);

    private float StartFader(IEnumerator steps, float duration)
    {
        // Both the routine before and a running sequence have to go, or they would set the alpha
        // against the new steps.
        Stop(_ieFader);
        _ieFader = Run(steps);
        _sequence.KillIfValid();
        return duration;
    }

    /// <summary>
    /// Half of fadeDuration goes into covering and half into uncovering; the time spent on the wait
    /// comes on top.
    /// </summary>
    private IEnumerator IeCover(object? wait, float fadeDuration, Action? onComplete)
    {
        Fade(1, fadeDuration / 2);
        yield return wait;
        Uncover(fadeDuration, onComplete);
    }
}

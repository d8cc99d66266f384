/*
 * Keeps its own progress, changes it in each frame in which a key is held, and hands it to the
 * bar. Holding E fills an empty bar in about 3.3 seconds.
 */
namespace Leaflock.Game;

/// <summary>Moves a bar by keys: E fills it, W empties it.</summary>
public sealed class UIProgressbarTest : Component
{
    internal UIProgressbar _uIProgressbar = null!;
    private float _progress;

    protected override void OnConfigure() => _uIProgressbar ??= Owner.Get<UIProgressbar>()!;

    protected override void OnFrame()
    {
        Input input = Stage.Current.Input;
        if (input.Held(Key.E))
            SetProgress(_progress + 0.3f * Clock.Delta);
        if (input.Held(Key.W))
            SetProgress(_progress - 0.02f);
    }

    private void SetProgress(float progress)
    {
        // Without the limit, a key held at the end would pile up a surplus.
        _progress = Math.Clamp(progress, 0, 1);
        _uIProgressbar.SetValue(_progress);
    }
}

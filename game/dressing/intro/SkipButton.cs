/*
 * Passes the button's clicks on to whoever listens to OnClick and then reports the click, while
 * the owner swells and shrinks without end.
 */
namespace Leaflock.Game;

/// <summary>Ends the scene in the old flat for whoever has seen enough.</summary>
public sealed class SkipButton : Component
{
    private const float SmallScale = 0.75f;

    internal Button _button = null!;

    public event Action? OnClick;

    protected override void OnEnabled() => _button.OnClick += Click;

    protected override void OnFirstFrame() => AnimateIdleScale();

    protected override void OnDisabled() => _button.OnClick -= Click;

    public void Click()
    {
        // Listeners run first, so the report goes out only after all of them have returned.
        OnClick?.Invoke();
        FrameworkHooks.ReportFirstLaunch("SkipClick");
    }

    public void Disable() => Owner.Active = false;

    public void AnimateIdleScale() => Owner.ScaleTo(SmallScale, 1).Loops(-1, LoopKind.BackAndForth).Eased(Ease.QuadInOut);
}

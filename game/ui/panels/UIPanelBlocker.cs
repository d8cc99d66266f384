/*
 * Follows the start of its panel's show and hide, not their end, so the dimming runs alongside the
 * slide. What happens while this is disabled is missed.
 */
namespace Leaflock.Game;

/// <summary>Dims what lies behind a shown panel, and keeps fingers off it.</summary>
public sealed class UIPanelBlocker : Component
{
    private const float FadeTime = 0.5f;

    internal Image _imageBlocker = null!;
    internal float _colorAEnabled = 0.5f;
    internal UIPanelBase _panelUIBase = null!;
    private Tween? _fade;

    protected override void OnConfigure() => _panelUIBase ??= Owner.Get<UIPanelBase>()!;

    /// <summary>
    /// Until the first show the image must let touches through.
    /// </summary>
    protected override void OnInitialized() => _imageBlocker.CatchesTouches = false;

    protected override void OnEnabled()
    {
        _panelUIBase.OnStartShowPanel += HandleShow;
        _panelUIBase.OnStartHidePanel += HandleHide;
    }

    protected override void OnDisabled()
    {
        _panelUIBase.OnStartShowPanel -= HandleShow;
        _panelUIBase.OnStartHidePanel -= HandleHide;
    }

    private void HandleShow() => Fade(_colorAEnabled, blocks: true);

    private void HandleHide() => Fade(0, blocks: false);

    private void Fade(float alpha, bool blocks)
    {
        // A hide may come during the fade in; two fades would pull at the same alpha.
        _fade.KillIfValid();
        _fade = _imageBlocker.FadeTo(alpha, FadeTime);
        // Takes effect at once, so after a hide what lies behind can be touched while still
        // dimmed.
        _imageBlocker.CatchesTouches = blocks;
    }
}

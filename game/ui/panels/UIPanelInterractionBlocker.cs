/*
 * Switches an image on when the panel on the same object starts to hide and off when it starts to
 * show. It listens to the panel only while enabled itself, and without a living image all of this
 * does nothing.
 */
namespace Leaflock.Game;

/// <summary>Keeps fingers off something as long as a panel is hidden.</summary>
public sealed class UIPanelInterractionBlocker : Component
{
    internal Image? _blocker;
    internal float _alphaOfBlocker;
    internal UIPanelBase _panel = null!;

    public bool IsBlockerInStock => _blocker.IsAlive();

    protected override void OnConfigure() => _panel ??= Owner.Get<UIPanelBase>()!;

    protected override void OnInitialized()
    {
        if (!IsBlockerInStock)
            return;

        // The alpha is set once; from here on only Enabled changes, beginning with off.
        _blocker!.SetColorA(_alphaOfBlocker);
        _blocker!.Enabled = false;
    }

    protected override void OnEnabled()
    {
        _panel.OnStartHidePanel += Block;
        _panel.OnStartShowPanel += Unblock;
    }

    protected override void OnDisabled()
    {
        _panel.OnStartHidePanel -= Block;
        _panel.OnStartShowPanel -= Unblock;
    }

    private void Block() => Enable(true);

    private void Unblock() => Enable(false);

    private void Enable(bool enable)
    {
        if (IsBlockerInStock)
            _blocker!.Enabled = enable;
    }
}

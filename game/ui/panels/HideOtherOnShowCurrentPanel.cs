namespace Leaflock.Game;

/// <summary>Makes its panel part of a group of which only one is shown.</summary>
public sealed class HideOtherOnShowCurrentPanel : Component
{
    internal UIPanelBase _panel = null!;

    public event Action<HideOtherOnShowCurrentPanel>? OnStartShow;

    public void Hide()
    {
        if (_panel.IsShown)
            _panel.Hide();
    }

    protected override void OnConfigure() => _panel ??= Owner.Get<UIPanelBase>()!;

    protected override void OnEnabled() => _panel.OnStartShowPanel += Tell;

    protected override void OnDisabled() => _panel.OnStartShowPanel -= Tell;

    private void Tell() => OnStartShow?.Invoke(this);
}

namespace Leaflock.Game;

/// <summary>Part of a panel that rests as long as the panel is away.</summary>
public sealed class OnlyWhileShown : Component
{
    internal UIPanelBase _panel = null!;
    internal SceneObject _content = null!;

    protected override void OnInitialized() => Follow();

    protected override void OnEnabled()
    {
        _panel.OnStartShowPanel += Follow;
        _panel.OnPanelHiddenFully += Follow;
    }

    protected override void OnDisabled()
    {
        _panel.OnStartShowPanel -= Follow;
        _panel.OnPanelHiddenFully -= Follow;
    }

    private void Follow() => _content.Active = _panel.IsShown;
}

namespace Leaflock.Game;

/// <summary>The pause button makes way for this panel.</summary>
public sealed class UIPanelPauseCanvasHider : Component
{
    private UIPanelBase _uIPanelBase = null!;

    protected override void OnInitialized() => _uIPanelBase = Owner.Get<UIPanelBase>()!;

    protected override void OnEnabled()
    {
        _uIPanelBase.OnStartShowPanel += HidePause;
        _uIPanelBase.OnStartHidePanel += ShowPause;
    }

    protected override void OnDisabled()
    {
        _uIPanelBase.OnStartShowPanel -= HidePause;
        _uIPanelBase.OnStartHidePanel -= ShowPause;
    }

    private static void HidePause() => PauseCanvas.Instance?.Hide();

    private static void ShowPause()
    {
        // Another such panel may have opened over this one.
        if (!Stage.Current.FindAll<UIPanelPauseCanvasHider>().Exists(static other => other._uIPanelBase.IsShown))
            PauseCanvas.Instance?.Show();
    }
}

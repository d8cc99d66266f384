namespace Leaflock.Game;

/// <summary>Brings the coin counter onto the screen and takes it away.</summary>
public sealed class PanelCoinsSystem : UIPanelBase
{
    internal bool _ignoreSingletone;

    public static PanelCoinsSystem? Instance { get; private set; }

    protected override void OnInitialized()
    {
        if (!_ignoreSingletone)
            Instance = this;
        base.OnInitialized();
    }

    protected override void PanelStartShowing() { }

    protected override void PanelShown() { }

    protected override void PanelHidden() { }
}

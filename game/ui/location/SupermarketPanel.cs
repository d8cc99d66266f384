namespace Leaflock.Game;

/// <summary>The way to the shop; the inventory makes room for it.</summary>
public class SupermarketPanel : UIPanelBase
{
    internal SwitchButton _switchButton = null!;

    public static event Action? OnStartShowing;
    public static event Action? OnHidden;

    protected override void PanelStartShowing() => OnStartShowing?.Invoke();

    protected override void PanelHidden()
    {
        _switchButton.MakeClickable(true);
        OnHidden?.Invoke();
    }
}

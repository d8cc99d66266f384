namespace Leaflock.Game;

public class UIButtonClosePanel : UIButtonBase
{
    internal UIPanelBase _uIPanelBase = null!;

    public static event Action? OnClick;

    public override void ButtonPressed()
    {
        _uIPanelBase.Hide();
        OnClick?.Invoke();
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();

        // The panel above is known only when the whole tree hangs together.
        _uIPanelBase ??= Owner.GetAbove<UIPanelBase>()!;
    }
}

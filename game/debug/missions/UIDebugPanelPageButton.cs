namespace Leaflock.Game;

/// <summary>Turns to its page. The page chosen last is open again in the next game; at first there is none.</summary>
public sealed class UIDebugPanelPageButton : UIButtonBase
{
    public const string PrefsName = "UIDebugPanelPageButton";

    internal UIDebugPanelPage _uIDebugPanelPage = null!;

    /// <summary>All that lie beside the buttons.</summary>
    internal List<UIDebugPanelPage> _allPages = [];

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _allPages = Owner.Parent!.GetAllBelow<UIDebugPanelPage>(alsoInactive: true);
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        _uIDebugPanelPage.Owner.Active = Prefs.GetString(PrefsName) == Owner.Name;
    }

    public override void ButtonPressed()
    {
        foreach (UIDebugPanelPage page in _allPages)
            page.Owner.Active = page == _uIDebugPanelPage;
        Prefs.SetString(PrefsName, Owner.Name);
    }
}

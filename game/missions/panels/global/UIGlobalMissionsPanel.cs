/*
 * Shows the list of tasks as pages with tabs. A press on a tab reaches ActivatePage, which stores
 * the choice in Prefs and hands over to ShowPage. ShowPage alone changes the view and leaves the
 * stored choice untouched, so ShowLastPage can return to it. Showing and hiding the panel also
 * drives the blocking image and brings the button panel back.
 */
namespace Leaflock.Game;

/// <summary>Everything there is to do: on one page the jobs of the house, on the other what is to be bought.</summary>
public sealed class UIGlobalMissionsPanel : UIPanelBase
{
    /// <summary>
    /// The page is stored under this key as a number, so reordering PageType would make old choices
    /// point to another page.
    /// </summary>
    public const string IDLastShownPageGlobMis = "LastShownPageGlobMis";

    internal List<UIPageBase> _pages = [];
    internal UIGlobalMissionsButtonPanel? _globalMissionsButtonPanel;
    internal List<UIButtonSwitchPage> _pageSwitchers = [];

    /// <summary>Keeps fingers off what lies behind.</summary>
    internal Image _blockImage = null!;

    public static UIGlobalMissionsPanel? Instance { get; private set; }

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _blockImage ??= Owner.Get<Image>()!;
        // Inactive ones count too, because ShowPage itself switches off the pages that are not
        // chosen.
        if (_pages.Count == 0)
            Owner.GetAllBelow(alsoInactive: true, _pages);
        if (_pageSwitchers.Count == 0)
            Owner.GetAllBelow(alsoInactive: true, _pageSwitchers);
    }

    protected override void OnInitialized()
    {
        Instance = this;
        base.OnInitialized();
    }

    protected override void OnEnabled() => _pageSwitchers.ForEach(tab => tab.OnSelected += E_OnSelected);

    /// <summary>
    /// A stored 0 opens Missions and a 1 opens ShoppingMissions.
    /// </summary>
    protected override void OnFirstFrame() => ActivatePage((PageType)Prefs.GetInt(IDLastShownPageGlobMis));

    protected override void OnDisabled() => _pageSwitchers.ForEach(tab => tab.OnSelected -= E_OnSelected);

    public T? GetPage<T>() where T : UIPageBase => _pages.OfType<T>().FirstOrDefault();

    public void ActivatePage(PageType pageType)
    {
        Prefs.SetInt(IDLastShownPageGlobMis, (int)pageType);
        ShowPage(pageType);
    }

    /// <summary>The one that the player chose.</summary>
    internal void ShowLastPage() => ShowPage((PageType)Prefs.GetInt(IDLastShownPageGlobMis));

    /// <summary>Without remembering it.</summary>
    internal void ShowPage(PageType pageType)
    {
        foreach (UIButtonSwitchPage tab in _pageSwitchers)
            if (tab.PageType == pageType)
                tab.Activate();
            else
                tab.Deactivate();
        foreach (UIPageBase page in _pages)
            if (page.PageType == pageType)
                page.Activate();
            else
                page.Deactivate();
    }

    protected override void PanelShown()
    {
        // Reads IsShown instead of assuming true, so a panel hidden again meanwhile does not leave
        // fingers blocked.
        _blockImage.Enabled = IsShown;
        // Finished purchases are played only while their page can be seen; otherwise they wait for
        // a tap on its tab.
        if (GetPage<UIShoppingMissionsPage>() is { } shopping && shopping._page.Owner.IsActive)
            shopping.TryToAnimateCompletedMission();
    }

    protected override void PanelHidden()
    {
        // Opened again meanwhile, it is still in front.
        if (IsShown)
            return;

        _blockImage.Enabled = false;
        _globalMissionsButtonPanel?.Show();
    }

    private void E_OnSelected(PageType pageType) => ActivatePage(pageType);
}

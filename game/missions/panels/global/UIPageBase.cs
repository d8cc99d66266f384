namespace Leaflock.Game;

/// <summary>Two things there are to do: jobs at home, and shopping.</summary>
public enum PageType { Missions, ShoppingMissions }

/// <summary>A page of the panel that shows everything there is to do.</summary>
public abstract class UIPageBase : Component
{
    internal PageType _pageType;
    internal Area _page = null!;

    public PageType PageType => _pageType;

    public void Activate() => _page.Owner.Active = true;

    public void Deactivate() => _page.Owner.Active = false;
}

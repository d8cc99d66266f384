/*
 * Shows an icon for each wanted product and ties it to its shop and its mission. The first frame
 * takes the missions already in the buffer, and OnMissionAdded brings later ones through the same
 * Add and Link. Links of completed missions are collected until the panel opens on this page or
 * its tab is tapped; then they are animated and their missions deleted from the buffer. OnFrame
 * watches for the moment the page becomes empty or filled.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>What the family has set out to buy. A tap leads to the shop that sells it. With nothing to buy nothing leads here.</summary>
public sealed class UIShoppingMissionsPage : UIPageBase
{
    private const float Step = 0.5f;

    internal UIButtonSwitchPage _buttonSwitchPage = null!;
    internal SceneObject _parent = null!;

    /// <summary>The picture on the tab.</summary>
    internal SceneObject _sign = null!;
    private readonly List<ProductSO> _wantedProductSOs = [];
    /// <summary>
    /// Links whose icon was already completed when it was made. RemoveCompletedMissionsFromBuffer
    /// empties the list.
    /// </summary>
    private readonly List<ShoppingMissionUIGO> _completedShoppingMissions = [];
    private readonly List<ShoppingMissionUIGO> _shopMisUIGOs = [];
    private ShoppingMissionBufferController _buffer = null!;

    protected override void OnFirstFrame()
    {
        _buffer = ShoppingMissionBufferController.Instance;
        // Needs _buffer, and covers the missions already there; the subscription below brings in
        // only later ones.
        InitRefresh();
        _buttonSwitchPage.OnSelected += HandleSelection;

        // The story sends the family shopping while the house is open.
        _buffer.OnMissionAdded += Add;
    }

    protected override void OnFrame()
    {
        bool isEmpty = _parent.Children.Count == 0;
        // True only when the sign contradicts the contents, so the work is done once per change.
        // With the sign on and no icons left, both sides are true.
        if (_sign.Active == isEmpty)
        {
            _sign.Active = _buttonSwitchPage.Owner.Active = !isEmpty;
            UIGlobalMissionsPanel.Instance!.ShowLastPage();
        }

        // The stored page may be this one, so an empty page is left again at once. ShowPage does
        // not store that, and the player's choice returns with the next icon.
        if (isEmpty && _page.Owner.Active)
            UIGlobalMissionsPanel.Instance!.ShowPage(PageType.Missions);
    }

    protected override void OnDestroyed()
    {
        _buttonSwitchPage.OnSelected -= HandleSelection;
        // Still null when the page is destroyed before its first frame.
        if (_buffer is not null)
            _buffer.OnMissionAdded -= Add;
    }

    public void InitRefresh() => _buffer.Missions.ForEach(Add);

    public void Add(ShoppingMissionSO shoppingMissionSO)
    {
        foreach (ProductSO product in shoppingMissionSO.GetWantedProductSO())
        {
            _wantedProductSOs.Add(product);
            // A product without an icon stays in the wanted list but gets no link.
            if (product.ProductUIGO?.Spawn(_parent) is { } icon)
                Link(icon, product, shoppingMissionSO);
        }
    }

    public void Refresh() => _shopMisUIGOs.ForEach(static link => link.Refresh());

    /// <summary>
    /// The type is not looked at, since the event comes from this page's own tab.
    /// </summary>
    public void HandleSelection(PageType pageType) => TryToAnimateCompletedMission();

    public void TryToAnimateCompletedMission()
    {
        if (_completedShoppingMissions.Count > 0)
            Run(ShowCompletedMissionCoroutine());
    }

    public void RemoveCompletedMissionsFromBuffer()
    {
        // Called once per icon, so a mission with two completed icons is passed twice.
        foreach (ShoppingMissionUIGO completed in _completedShoppingMissions)
            _buffer.DeleteMission(completed.ShoppingMissionSO);
        _completedShoppingMissions.Clear();
    }

    private void Link(ProductUIGO icon, ProductSO product, ShoppingMissionSO mission)
    {
        icon.Init(product);
        icon.MarkMission();

        // Dragged out it leads to the shop as well: pulled into the room it would be paid for, and gone with the next start.
        icon.InitIgnoreClick().InitDisableCreate().InitImageShopLogo(true).DisableUsableButLeaveVisual();
        icon.Owner.Add(new UIShopTargetSwitchScene()).Init(product);
        // Has to come before the check of icon.Completed below, which decides whether the link
        // will be animated.
        if (mission.IsMissionCompleted())
            icon.MarkCompleted();
        ShoppingMissionUIGO link = icon.Owner.Add(new ShoppingMissionUIGO()).Init(icon, mission);
        if (icon.Completed)
            _completedShoppingMissions.Add(link);
        _shopMisUIGOs.Add(link);
    }

    private IEnumerator ShowCompletedMissionCoroutine()
    {
        // Copied first, because the next call clears the list. As that happens before the first
        // wait, a tap during the animation finds nothing to play twice.
        Queue<ShoppingMissionUIGO> completed = new(_completedShoppingMissions);
        RemoveCompletedMissionsFromBuffer();
        while (completed.TryDequeue(out ShoppingMissionUIGO? link))
        {
            link.AnimateMissionCompleted();
            yield return Wait.Seconds(Step);
        }
    }
}

/*
 * Starts the scene's services, lifts the blocks on shop and exit, and tells waiting parts of the
 * interface to appear. Until free play has begun once, OnInitialized keeps the shop button and
 * location panel blocked; the saved GameLoopKey skips that in later games. StateStartedLogic
 * writes the key, launches everything, then unblocks. The inventory follows in a routine of its
 * own.
 */
using System.Collections;
using Leaflock.Game.Scripts.AB_FurnitureTarget;

namespace Leaflock.Game;

/// <summary>Free play: the family lives, wants things, and everything is open to the player. Never ends.</summary>
public sealed class GameLoopBehaviour : LevelStateBase
{
    public const string GameLoopKey = "GameLoopIsActive";
    public const string EndLoadGameLoopKey = "EndLoadGameLoopKey";
    private const int WithOtherPanels = 2;
    internal const float ViewSize = 7;
    private const float PanelDelay = 1.5f;

    internal AdsCoinsService? _adsCoinsService;
    internal MissionsController? _missionsController;
    internal ChangeLocationPanel? _changeLocationPanel;
    internal UIButtonShowPanelShopTarget? _showShopButton;
    internal ClickablePopupManager? _clickablePopupManager;
    internal UIProductCollectionPanel? _productCollectionPanel;
    internal InitFurnitureTarget? _initFurnitureTarget;

    /// <summary>
    /// Static, so listeners stay attached beyond their scene unless they unsubscribe, as
    /// ComesWithFreePlay does.
    /// </summary>
    public static event Action? OnLaunchStateGameLoopBehaviour;

    protected override void OnInitialized()
    {
        // Whoever has played freely once may always leave.
        if (Prefs.Has(GameLoopKey))
            return;

        _showShopButton?.AddBlocker(Owner, "GameLoop isn't active");
        _changeLocationPanel?.AddBlocker(Owner, "GameLoop isn't active");
    }

    public override bool CanBeStared(out string reason)
    {
        reason = "Free choice for player";
        return true;
    }

    protected override void StateStartedLogic()
    {
        // Comes first: a ComesWithFreePlay initialised from here on finds the key and stays
        // visible instead of waiting for an event that may be over.
        Prefs.SetInt(GameLoopKey, 1);
        LaunchElements();
        _showShopButton?.RemoveBlocker(Owner, "GameLoop is active");
        _changeLocationPanel?.RemoveBlocker(Owner, "GameLoop is active");
    }

    public override void EndStateLogic() { }

    private void LaunchElements()
    {
        // An inventory still open from an earlier step is closed; ShowProductPanel runs 1.5
        // seconds later.
        if (_productCollectionPanel is { IsShown: true } inventory)
            inventory.Hide();
        _clickablePopupManager?.Launch();
        WishController.Instance.Alive()?.Launch();
        UIPanelMiniGames.Instance.Alive()?.ShowButton(true);
        Base.CameraController.Instance.Alive()?.Size(ViewSize, 0, null, Ease.Linear);
        if (_missionsController is not null)
            Run(_missionsController.IELaunch());
        _initFurnitureTarget?.Launch();
        _adsCoinsService?.SpawnCoins();
        Run(ShowProductPanel());
        OnLaunchStateGameLoopBehaviour?.Invoke();
    }

    private IEnumerator ShowProductPanel()
    {
        yield return Wait.Seconds(PanelDelay);
        // Only the value 2 leads to the other panels; any other shows the inventory.
        if (GameRemoteConfig.GetValue(ConfigKey.AB_Furniture_fix) == WithOtherPanels)
            ProductPanelChangeLogicHideABTest.Instance.Alive()?.InitChangePanels();
        else
            _productCollectionPanel?.Show();
        // In a first game this key follows GameLoopKey by 1.5 seconds, so the earlier key alone
        // doesn't prove that the panels were reached.
        Prefs.SetInt(EndLoadGameLoopKey, 1);
        yield return null;
    }
}

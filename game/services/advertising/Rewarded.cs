/*
 * Turns the closing of a panel in _refPanels into an offer: if a rewarded advertisement is loaded,
 * _panelRewarded opens and an action that adds the coins is kept. OnRewardedComplete runs that
 * action and hides the panel; a panel that hides earlier drops it. Other callers can offer a
 * reward of their own through the static methods, which do nothing without a living Instance.
 */
namespace Leaflock.Game;

/// <summary>Offers ten coins for an advertisement whenever one of its panels closes.</summary>
public sealed class Rewarded : Component
{
    private const int Coins = 10;

    internal PanelRewarded _panelRewarded = null!;
    internal List<UIPanelBase> _refPanels = [];
    /// <summary>
    /// Null while nothing is on offer, so an advertisement completed for somebody else pays nothing
    /// here.
    /// </summary>
    private Action? _successAction;

    public static Rewarded? Instance { get; private set; }

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled()
    {
        AdsManager.OnRewardedComplete += AdsManager_OnRewardedComplete;
        _panelRewarded.OnStartHidePanel += ForgetReward;
        foreach (UIPanelBase panel in _refPanels)
            panel.OnStartHidePanel += OfferCoins;
    }

    protected override void OnDisabled()
    {
        AdsManager.OnRewardedComplete -= AdsManager_OnRewardedComplete;
        _panelRewarded.OnStartHidePanel -= ForgetReward;
        // Expects the same panels as at enabling; one taken out of the list meanwhile would keep
        // its handler.
        foreach (UIPanelBase panel in _refPanels)
            panel.OnStartHidePanel -= OfferCoins;
    }

    /// <summary>Offers nothing that can't be had.</summary>
    public static void TryShowPanel(Action? onSuccess)
    {
        if (AdsManager.IsAdReady(AdKind.Rewarded))
            ShowPanel(onSuccess);
    }

    public static void ShowPanel(Action? onSuccess) => Instance.Alive()?.Show(onSuccess);

    public void Show(Action? onSuccess)
    {
        _panelRewarded.Show();

        // A blocked panel stays away, and then there is nothing to be earned.
        _successAction = _panelRewarded.IsShown ? onSuccess : null;
    }

    private static void OfferCoins() => TryShowPanel(static () => CoinsSystem.Instance.Alive()?.AddCoins(Coins, true));

    private void ForgetReward() => _successAction = null;

    private void AdsManager_OnRewardedComplete()
    {
        Log.Write("<color=black>AdsManager_OnRewardedComplete</color>");
        // Pays before hiding, because ForgetReward clears the action when the panel starts to
        // hide.
        _successAction?.Invoke();
        _panelRewarded.Hide();
    }
}

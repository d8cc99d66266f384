/*
 * Prepares the global state that the panels depend on, then builds the three panels and a room
 * with one trigger for each. Advertisements and the saved gifts are set up before the panels are
 * built. The triggers capture the panels and look up most components only when tapped.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>The choice of shops, the gift of the day and the offer of coins, for a game that has advertisements.</summary>
internal static class ShopPanels
{
    private const string Gifts = "DailyReward_SavedData";

    public static readonly Template<SceneObject> Template = new("Scenes/ShopPanels", static () =>
    {
        // Replaces the mediation for the whole program, with rewarded advertisements as the only
        // format.
        Mediation.Current = new LocalMediation { Formats = AdTypeFlags.Rewarded };
        // Writes the starting state only when nothing is saved, so gifts collected in an earlier
        // run stay collected.
        if (!Prefs.Has(Gifts))
            JsonData.Save(Gifts, FourthDay());
        SceneObject choice = ShopChoice.Build(), gift = DailyGift.Build(), coins = FewCoins.Build();
        choice.Get<SupermarketPanel>()!._switchButton = new SwitchButton();
        // The trigger's own action is empty: its work comes from the switch button, the same
        // object the panel holds, added on the next line.
        SceneObject ways = PanelGallery.Trigger(4, "places", static () => { });
        ways.Components.Add(choice.Get<SupermarketPanel>()!._switchButton);
        WakesInFreePlay sleeper = gift.Get<WakesInFreePlay>()!;
        return PanelGallery.Room("ShopPanels",
            Coins.Counter(),
            PanelGallery.Trigger(0, "shop", () => choice.Get<UIPanelBase>()!.Show()),
            PanelGallery.Trigger(1, "gift", () => sleeper._asleep.Active = true),
            PanelGallery.Trigger(2, "coin", () => coins.Get<UIAdsPanel>()!.ShowPanel()),
            ways, choice, gift, coins);
    });

    /// <summary>
    /// Days 1 and 2 are collected; day 3 is open but not collected, so it is the one left to take.
    /// </summary>
    private static DailyRewardDataContainer FourthDay() => new()
    {
        DailyRewardData = [Taken(1), Taken(2), new DailyRewardData { Day = 3, Open = true }],
        DailyRewardSavedData = new DailyRewardSavedData { FirstLaunch = false, CurrentDay = 3 },
    };

    private static DailyRewardData Taken(int day) => new() { Day = day, Open = true, Collected = true };
}

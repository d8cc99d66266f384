/*
 * Plays the game with the testers' switches turned on and checks what they leave in the coins,
 * boosters, missions and room tools. Each test owns a GameRun, opens a scene, turns debugging on
 * through Buffer.EnableDebug or the hidden menu, and lets time pass with Run before it taps a
 * switch by its label. Results are read from the stores as well as from the labels, so that the
 * two cannot drift apart. Other tests prove the reverse, that without debugging the tools are
 * absent.
 */
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Buffer = Leaflock.Game.Buffer;

namespace Leaflock.Tests;

public sealed class SwitchesTests
{
    [Fact]
    public void A_tester_gets_coins_and_boosters_and_loses_them_down_to_none()
    {
        using GameRun run = new();
        // The house runs for a second without debugging first, so the switch is proved absent
        // before it is proved to work.
        run.Open("HouseInside");
        run.Run(1);
        Assert.DoesNotContain("Coins +1000", run.Texts);

        Buffer.EnableDebug();
        run.Run(0.1f);
        run.Tap("Coins +1000");
        Assert.Equal((1000, "1000"), (CoinsDataStore.LoadCoins(), CoinsSystem.Instance!._coinsText!.Text));
        run.Tap("Boosters +10");
        Assert.Equal(10, RewardedBooster.GetCount());

        // Leaves 4 of the 1000 coins, fewer than the 10 the switch takes, so the balance must stop
        // at 0 and not at -6.
        CoinsDataStore.RemoveCoins(996);
        run.Tap("Coins -10");
        // The first tap brings 10 boosters to 0, the second must leave them there.
        run.Tap("Boosters -10");
        run.Tap("Boosters -10");
        Assert.Equal((0, "0", 0), (CoinsDataStore.LoadCoins(), CoinsSystem.Instance._coinsText.Text, RewardedBooster.GetCount()));
    }

    /// <summary>While the counter still runs up to what was earned before.</summary>
    [Fact]
    public void The_counter_stops_at_the_new_balance()
    {
        using GameRun run = new();
        run.Open("HouseInside");
        Buffer.EnableDebug();
        run.Run(0.1f);
        // The counter gets only 0.2 seconds for these 50 before 1000 more arrive. It must end at
        // 50 + 1000 = 1050, whatever it showed at the tap.
        CoinsSystem.Credit(50);
        run.Run(0.2f);
        run.Tap("Coins +1000");
        run.Run(2);
        Assert.Equal("1050", CoinsSystem.Instance!._coinsText!.Text);
    }

    [Fact]
    public void Clearing_begins_the_house_like_on_its_first_day()
    {
        string[] firstDay;
        // The block disposes of the first run before the second begins, and only the names of what
        // stood in the house outlive it.
        using (GameRun fresh = new(fromBeginning: true))
        {
            Buffer.EnableDebug();
            fresh.Open("HouseInside");
            fresh.Run(3);
            firstDay = House(fresh);
        }

        using GameRun run = new();
        run.Open("HouseInside");
        Buffer.EnableDebug();
        run.Run(3);
        // Gives the clearing something to clear: 20 coins credited and 5 lying in the room that
        // nobody has picked up.
        CoinsSystem.Credit(20);
        CoinsController.Instance!.SpawnCoins(run.Find("Mama").Place, 5, immediatelyPickUp: false);
        run.Run(0.5f);
        run.Tap("Clear all and reload");
        CoinsSystem.Credit(7); // still paid by the house that goes
        SceneObject old = run.Stage.Scene;
        // The new scene is again the house, so a changed name cannot tell when it has come. The
        // object itself is compared.
        run.Until(() => run.Stage.Scene != old && !SceneLoaderBase.IsLoadingLevel());
        run.Run(3);

        Assert.Equal(firstDay, House(run));
        // Both the balance and the coins still owed must be 0, or the 7 credited after the tap
        // would reach the new house.
        Assert.Equal((0, 0), (CoinsDataStore.LoadCoins(), Prefs.GetInt("COINS_OWED")));
        Assert.Empty(MissionCollection.GetParams().savableParams);
    }

    [Fact]
    public void The_tools_of_the_rooms_stay_as_they_were_switched()
    {
        using GameRun run = new();
        run.Open("HouseInside");
        Buffer.EnableDebug();
        run.Run(0.1f);
        Assert.Empty(run.Stage.FindAll<DebugRoomRoot>());

        run.Tap("Room tools");
        int shown = run.Stage.FindAll<DebugRoomRoot>().Count;
        Assert.Equal(run.Stage.FindAll<DebugRoomRoot>(alsoInactive: true).Count, shown);
        // Debugging is not enabled again here: the switched state has to survive the reopening by
        // itself.
        run.Open("HouseInside");
        run.Run(0.1f);
        Assert.Equal(shown, run.Stage.FindAll<DebugRoomRoot>().Count);
    }

    [Theory]
    [InlineData("MainMenu")]
    [InlineData("HouseInside")]
    [InlineData("OutDoors")]
    [InlineData("SeaBattle")]
    public void Players_have_no_tools(string scene)
    {
        using GameRun run = new();
        run.Open(scene);
        run.Run(1);

        // The places for tools may exist for players too, but they have to be empty.
        Assert.All(run.Stage.FindAll<DebugOnly>(), static place => Assert.Empty(place.Owner.Children));
        Assert.Empty(run.Stage.FindAll<DebugRoomRoot>(alsoInactive: true));
        Assert.False(run.Find("Skip voice").IsActive);

        Buffer.EnableDebug();
        run.Run(0.1f);
        Assert.True(run.Find("Skip voice").IsActive);
        Assert.DoesNotContain(run.Stage.FindAll<Label>(), static label => label.IsClipped);
    }

    [Fact]
    public void Who_has_opened_the_hidden_menu_finds_the_tools_in_the_house()
    {
        using GameRun run = new();
        run.Open("MainMenu");
        // Opening the window stands in for EnableDebug, and its effect must last into the next
        // scene.
        HiddenInformation.ShowWindow("MainMenu");
        run.Run(0.2f);
        run.Open("HouseInside");
        run.Run(0.1f);
        Assert.Contains("Coins +1000", run.Texts);
    }

    [Theory]
    [InlineData("IslandWay")]
    [InlineData("TreasureMap")]
    [InlineData("SeaBattle")]
    [InlineData("WaterGun")]
    public void An_adventure_can_be_ended_at_once(string scene)
    {
        using GameRun run = new();
        run.Open(scene);
        Buffer.EnableDebug();
        run.Run(2);
        run.Tap("Show results");
        run.Run(4);
        // The panel counts as open once its scale has reached 1.
        Assert.Equal(1, run.Find("Results/Panel").LocalScale.X);
    }

    [Fact]
    public void The_last_call_for_something_to_come_counts()
    {
        using GameRun run = new();
        Resources.Add(SwitchesGallery.Template);
        run.Open("SwitchesGallery");
        DebugSoonPanel panel = DebugSoonPanel.Instance!;
        // Calls come at 0 and 1.5 seconds. At 3 the panel must still be shown, so the end of the
        // first call may not hide it; at 4.5, three seconds after the last call, it must be gone.
        panel.Show();
        run.Run(1.5f);
        panel.Show();
        run.Run(1.5f);
        Assert.True(panel.IsShown);
        run.Run(1.5f);
        Assert.False(panel.IsShown);
    }

    /// <summary>Without what a change of scene adds to each.</summary>
    private static string[] House(GameRun run) =>
        [.. run.Stage.Scene.GetAllBelow<Component>().Where(static part => part is not EventSystem).Select(static part => part.Owner.Name).Distinct().Order()];
}

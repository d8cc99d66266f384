/*
 * Plays a tester's whole way from the main menu to an adventure by taps and typed text, once on a
 * first day and once later. The code opens the hidden menu, whose debugger brings tools to the
 * house; these give coins, boosters and a furnished kitchen and lead to the island. After each
 * change of scene Arrive waits until the cover is gone, since taps before that are lost. The time
 * limit is measured on the game's clock.
 */
using System.Globalization;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Whoever has the code has all of the game at hand soon, by taps alone.</summary>
public sealed class TestersWayTests
{
    private const float TwoMinutes = 120;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_tester_is_rich_has_a_furnished_kitchen_and_sails_off_within_two_minutes(bool isFirstDay)
    {
        // The test sets its own code, from 1000 to 9998 since the upper bound is excluded, so it
        // does not depend on the built-in one.
        string code = Random.Shared.Next(1000, 9999).ToString(CultureInfo.InvariantCulture);
        using GameRun run = new(fromBeginning: isFirstDay);
        HiddenInformation.passValue = code;
        run.Open("MainMenu");
        run.Run(1);
        double start = run.Stage.Clock.Now;

        run.Tap("Settings button");
        run.Run(0.5f);
        for (int i = 0; i < 6; i++)
            run.Tap("Version");
        run.Tap("InputField");
        run.Stage.Input.PutText(code);
        run.Run(0.1f);
        Press(run, "Enter");
        run.Run(0.3f);
        Press(run, "Scene debugger");
        Press(run, "Close");
        run.Arrive("MainMenu");

        run.Tap("Play");
        run.Run(2);
        run.Arrive("CutScene");
        run.Tap("Skip");
        run.Until(() => run.Stage.Find<DebugButtonAllDebug>() is { Owner.IsActive: true }, 60);
        run.Arrive("HouseInside");
        // The starting balance may differ between the two cases, so only the gain is compared.
        int coins = CoinsDataStore.LoadCoins();
        Press(run, "Coins +1000");
        Assert.Equal(coins + 1000, CoinsDataStore.LoadCoins());
        Press(run, "Boosters +10");
        Assert.Contains("Now 10", run.Texts);

        Press(run, "Room tools");
        run.Run(0.5f);
        Press(run, "Kitchen3");
        run.Run(4);
        List<ProductSO?> standing = [.. RoomDecorController.Instance!.ProductGOs.Select(static piece => piece.ProductSO)];
        // Other furniture may stand there as well, but no product of the kitchen set may be
        // missing.
        Assert.All(Leaflock.Content.RoomSets.Of(RoomType.Kitchen).Products, product => Assert.Contains(product, standing));

        Press(run, "Scenes");
        Press(run, "Adventures");
        Press(run, "IslandWay");
        run.Arrive("IslandWay");
        Assert.InRange(run.Stage.Clock.Now - start, 0, TwoMinutes);
    }

    /// <summary>Only what can be seen and read.</summary>
    private static void Press(GameRun run, string text)
    {
        // Checked before each press, so a cut-off label is found on whichever screen it appears.
        Assert.DoesNotContain(run.Stage.FindAll<Label>(), static label => label.IsRunning && label.IsClipped);
        run.Press(text);
        run.Run(0.2f);
    }
}

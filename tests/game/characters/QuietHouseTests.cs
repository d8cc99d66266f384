using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Characters;

public sealed class QuietHouseTests
{
    [Theory]
    [InlineData("1")]
    [InlineData("2")] // circles that stand, clouds that know the way, and rooms that say what they lack
    public void A_family_that_only_stands_about_leaves_no_garbage(string variant)
    {
        using GameRun game = new();
        foreach (ConfigKey key in new[] { ConfigKey.AB_targets_click, ConfigKey.AB_find_task, ConfigKey.AB_furniture_target, ConfigKey.AB_Furniture_fix })
            Variant.Choose(key, variant);
        CoinsDataStore.AddCoins(1); // nobody needs to be shown how to begin
        game.Open("HouseInside");
        game.Stage.Find<WishController>()!.Destroy(); // it would give them ideas
        game.Stage.Find<MissionsController>()!.AddBlocker(null, "so would this one");
        game.Run(12); // everything has been used once
        Assert.Equal(0, game.GarbageOf(600));
    }
}

/*
 * Checks how the one price of the variant shop climbs with the pieces bought and falls when some
 * are given back. Purchases are told through the static PurchasedState and returns straight to the
 * test object, so that object must first stand in an opened scene, which Open sees to. What was
 * bought reaches a second run through a shared PreferenceStore.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Economy;

/// <summary>In a variant of the shop everything costs the same, and more with each few pieces.</summary>
public sealed class PriceUpTests
{
    /// <summary>
    /// The price rises at 5, 10, 15 and 20 pieces. Giving back isn't the mirror of buying: six
    /// bought and one returned leaves five at 10, while five reached by buying cost 15.
    /// </summary>
    [Theory]
    [InlineData("", 10)]
    [InlineData("++++", 10)]
    [InlineData("+++++", 15)]
    [InlineData("++++++++++", 18)]
    [InlineData("+++++++++++++++", 20)]
    [InlineData("++++++++++++++++++++", 22)]
    [InlineData("+++++-", 10)] // the step is taken back
    [InlineData("++++++-", 10)]
    [InlineData("+++++++-", 15)]
    [InlineData("++++++++++-", 15)]
    [InlineData("+++--+++", 10)]
    [InlineData("+--+++++", 15)] // what was given back before the first step never makes a piece cheaper
    public void The_price_follows_what_is_bought_and_given_back(string course, int price)
    {
        using GameRun game = new();
        PriceUpABTest test = Open(game);
        foreach (char step in course)
        {
            if (step == '+')
                PurchasedState.TellBought();
            else
                test.CalculateDecreasePrice();
        }

        Assert.Equal(price, test.Price);
    }

    [Fact]
    public void The_variant_is_off_and_its_price_is_kept_when_the_player_looks_away()
    {
        PreferenceStore kept = new();
        using (GameRun first = new(preferences: kept))
        {
            PriceUpABTest test = Open(first);
            Assert.False(test.IsEnable_ABTest_PriceUp());
            for (int i = 0; i < 5; i++)
                PurchasedState.TellBought();
            first.Stage.SetFocus(false);
            first.Run(0.1f);
        }

        using GameRun second = new(preferences: kept);
        Assert.Equal(15, Open(second).Price);
    }

    private static PriceUpABTest Open(GameRun game)
    {
        PriceUpABTest test = new();
        Resources.Add(new Template<SceneObject>("Scenes/Till", () => new SceneObject("Till") { Components = { test } }));
        game.Open("Till");
        return test;
    }
}

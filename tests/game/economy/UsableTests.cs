/*
 * Tries out one usable item under different payment types, purses and check states. Open builds a
 * shop window whose item carries the rules for several types at once, so the given type decides
 * which of them takes effect. The tests then call TryToUse and Refresh and compare successes,
 * remaining coins and the visible price. Coins are handed out after the scene has run for a while,
 * so an item is always first met with its services at hand.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Economy;

/// <summary>What an item costs, who may use it, and what its price tag says.</summary>
public sealed class UsableTests
{
    /// <summary>
    /// The enum is private, so a public test method can't take it as a parameter; the rows pass its
    /// names as text instead.
    /// </summary>
    private enum Answer { None, Free, ForAPrice, TooDear }

    /// <summary>
    /// Bought once, 35 coins pay 30 on the first try and the other two are free, leaving 5. Paid
    /// each time, 25 coins cover two tries at 10 and the third fails with 5 left. The price stays
    /// visible as long as the next use would cost coins.
    /// </summary>
    [Theory]
    [InlineData(UsableType.UnlockedByDefault, 30, 0, 2, 0, false)]
    [InlineData(UsableType.ForVirtualCoins, 30, 25, 0, 25, true)]
    [InlineData(UsableType.ForVirtualCoins, 30, 35, 3, 5, false)] // bought once
    [InlineData(UsableType.ForVirualCoinsMultiple, 10, 25, 2, 5, true)] // paid each time
    [InlineData(UsableType.ForStars, 10, 25, 0, 25, false)] // nobody's business
    [InlineData(UsableType.ForRewarded, 10, 25, 0, 25, false)] // nobody shows advertisements
    public void Three_tries_succeed_as_often_as_they_are_paid(UsableType type, int price, int coins, int successes, int left, bool showsPrice)
    {
        using GameRun game = new();
        Usable usable = Open(game, type, price, coins);

        // The first use comes before anybody has refreshed it.
        int used = 0, tries = type == UsableType.UnlockedByDefault ? 2 : 3;
        for (int i = 0; i < tries; i++)
            usable.TryToUse(() => used++, null);
        // Refreshed after the tries, so the tag has to show the state they led to: a bought item
        // no longer has a price.
        usable.Refresh();
        game.Run(0.1f);

        Assert.Equal((successes, left), (used, CoinsDataStore.LoadCoins()));
        // Both badges are in the scene in each case, so a price written on the wrong one as well
        // would give two texts and fail.
        Assert.Equal(showsPrice ? [$"{price}"] : [], game.Texts.Where(static text => text.Length > 0));
    }

    [Theory]
    [InlineData(UsableCheckState.Normal, 25, nameof(Answer.TooDear), 0)]
    [InlineData(UsableCheckState.Normal, 30, nameof(Answer.ForAPrice), 0)]
    [InlineData(UsableCheckState.Disabled, 0, nameof(Answer.Free), 1)]
    [InlineData(UsableCheckState.DisabledCheckButVisualEnabled, 0, nameof(Answer.None), 1)]
    public void A_price_that_does_not_count_is_not_asked_for(UsableCheckState state, int coins, string expected, int successes)
    {
        using GameRun game = new();
        Usable usable = Open(game, UsableType.ForVirtualCoins, 30, coins);
        usable.SetUsableState(state);

        Answer answer = Answer.None;
        usable.Refresh(() => answer = Answer.Free, () => answer = Answer.ForAPrice, () => answer = Answer.TooDear);
        int used = 0;
        // A try in the normal state could spend the coins, and the check below expects the purse
        // untouched in all rows.
        if (state != UsableCheckState.Normal)
            usable.TryToUse(() => used++, null);

        Assert.Equal((expected, successes, coins), (answer.ToString(), used, CoinsDataStore.LoadCoins()));
    }

    [Fact]
    public void What_was_bought_is_free_after_a_restart()
    {
        // The store outlives the first game, which is closed before the second one starts. With no
        // coins in the second, the use can succeed just because the purchase was remembered.
        PreferenceStore kept = new();
        using (GameRun first = new(preferences: kept))
            Open(first, UsableType.ForVirtualCoins, 30, 30).TryToUse(null, null);

        using GameRun second = new(preferences: kept);
        bool isUsed = false;
        Open(second, UsableType.ForVirtualCoins, 30, 0).TryToUse(() => isUsed = true, null);
        Assert.True(isUsed);
    }

    private static Usable Open(GameRun game, UsableType type, int price, int coins)
    {
        SceneObject once = Badge(out Label onceText), often = Badge(out Label oftenText);
        SceneObject item = new("Item")
        {
            Components =
            {
                new Area(), new Button(), new Usable(), new Priced { GivenType = type, GivenPrice = price }, new UnlockedByDefaultRule(), new ForADSRewardedRule(),
                new VirtualCoinsRuleVariantUI { _goImage = once, _textMesh = onceText },
                new ForVirualCoinsMultipleRuleVariantUI { _sprite = often.Get<Image>()!, _text = oftenText },
            },
            Children = { once, often },
        };
        // The template hands out this very item, which is why the caller can work on the object it
        // gets back.
        Resources.Add(new Template<SceneObject>("Scenes/Shop window", () => new SceneObject("Shop window") { Components = { new Canvas() }, Children = { item } }));
        game.Open("Shop window");
        game.Run(5.5f); // the services come a moment later
        CoinsDataStore.AddCoins(coins);
        return item.Get<Usable>()!;
    }

    private static SceneObject Badge(out Label text)
    {
        text = new Label();
        return new SceneObject("Badge") { Components = { new Image() }, Children = { new SceneObject("Price") { Components = { text } } } };
    }

    /// <summary>
    /// Stands in for a shop item with a price and type chosen by the test. The Id is the same in
    /// each game, so the item after a restart counts as the one bought before.
    /// </summary>
    private sealed class Priced : Component, IUsableItem, IPrice
    {
        public UsableType GivenType { get; init; }
        public int GivenPrice { get; init; }
        public UsableType UsableType => GivenType;
        public string Id => "Thing";
        public int Price => GivenPrice;
    }
}

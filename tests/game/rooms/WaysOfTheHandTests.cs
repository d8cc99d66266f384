/*
 * Checks where the leading hand points in a duel, in the story and in the house, and which step it
 * picks first. Some tests watch the picture of the hand on the screen, through Hand or an Obedient
 * player; others ask RoomHand.FindSteps directly and needn't wait for the hand. Each test makes
 * its own GameRun, and sets variants, coins and stored keys before the scene opens, so that they
 * hold from its first frame.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

/// <summary>What the hand points at, and when.</summary>
public sealed class WaysOfTheHandTests
{
    /// <summary>
    /// Null while no running image named Hand exists. The point is the centre of its parent's area
    /// on the screen, measured as in PlaceOf, so that both can be compared.
    /// </summary>
    private static Vector2? Hand =>
        Stage.Current.FindAll<Image>().Find(static image => image.Owner.Name == "Hand" && image.IsRunning)?.Owner.Parent!.Get<Area>()!.ScreenBounds.Center;

    /// <summary>Back and home lie beside it.</summary>
    [Fact]
    public void Before_and_after_a_duel_it_points_at_what_goes_on()
    {
        using GameRun game = new();
        Prefs.Delete(LeadingHand.LearntKey);
        Game.Buffer.MiniGameSO = TapDuel.Row.Value;
        Resources.Add(TapDuel.Template);
        game.Open(nameof(Scenes.MiniGameBase));
        AssertPointsAt(game, "Choice/Play");

        game.Player.StartDuel(TapDuel.Row.Value);
        TapDuelPlayer winner = game.Find<TapDuelPlayer>("Ball 1");
        game.Until(() => winner.MayTap);
        for (int i = 0; i < 3; i++)
            winner.Tap();
        AssertPointsAt(game, "Result/Next");
    }

    /// <summary>Also where rooms never say what they lack.</summary>
    [Theory]
    [InlineData("1")]
    [InlineData("2")]
    public void In_the_story_it_shows_every_box(string guides)
    {
        using GameRun game = new(fromBeginning: true);
        foreach (ConfigKey key in ExternalServices.Guides)
            Variant.Choose(key, guides);
        game.Open("HouseInside");
        Obedient child = new(game);
        while (game.Stage.Clock.Now < 240 && !Stage.Current.FindAll<MovingBox>().TrueForAll(static box => box.Done))
            child.Play();
        // TrueForAll holds for an empty list too, so the count also proves that there were boxes.
        Assert.Equal(5, Stage.Current.FindAll<MovingBox>().Count(static box => box.Done));
        Assert.True(child.Alone < 30, $"Alone for {child.Alone:0} s");
    }

    /// <summary>The wardrobe costs 18, but in a variant everything costs the same.</summary>
    [Theory]
    [InlineData("1", 0, 10, true)]
    [InlineData("2", 0, 10, true)]
    [InlineData("2", 15, 10, false)]
    [InlineData("2", 15, 15, true)]
    public void It_counts_what_the_shop_really_asks(string variant, int price, int coins, bool isEnough)
    {
        using GameRun game = new();
        Prefs.Delete(LeadingHand.LearntKey);
        Variant.Choose(ConfigKey.AB_Price_up, variant);
        // 0 stands for no stored price: the key is left alone and the variant decides.
        if (price > 0)
            Prefs.SetInt("price", price);
        CoinsDataStore.AddCoins(coins);
        game.Open("HouseInside");
        game.Run(6);
        // A second part in the first step found means too few coins: 10 at a price of 15 leave
        // one, 15 don't.
        Assert.Equal(isEnough, Stage.Current.Find<RoomHand>()!.FindSteps().First().Find() is not (_, not null));
    }

    /// <summary>Sheets and boxes take twice as long, and whoever goes out before has worked for nothing. In the kitchen there is but one job.</summary>
    [Theory]
    [InlineData("ParentsSheets/Circle")]
    [InlineData("HallwayBoxes/Circle")]
    public void It_leads_first_to_what_soon_makes_a_room_clean(string nearest)
    {
        using GameRun game = new();
        AfterStory.LeaveJobs();
        Prefs.Delete(LeadingHand.LearntKey);
        game.Open("HouseInside");
        game.Run(1);
        // The view is put on a longer job, so that nearness speaks against the kitchen.
        Camera.Main!.Owner.Place = game.Find(nearest).Place;
        Assert.Equal("KitchenCrumbs", Stage.Current.Find<RoomHand>()!.FindSteps().First().Find()?.Goal?.Parent!.Name);
    }

    /// <summary>Who follows a hand that slides along with a panel drags.</summary>
    [Fact]
    public void It_waits_until_a_panel_has_come_to_rest()
    {
        using GameRun game = new();
        Prefs.Delete(LeadingHand.LearntKey);
        CoinsDataStore.AddCoins(60);
        game.Open("HouseInside");
        game.Until(static () => Hand is not null);
        // The shape nearest to the hand is taken for the one it shows, and followed through all
        // rounds.
        SceneObject shape = Stage.Current.FindAll<ProductUIGOSilhouette>().MinBy(static shape => Vector2.Distance(PlaceOf(shape.Owner), Hand!.Value))!.Owner;
        UIPanelBase panel = shape.GetAbove<UIPanelBase>()!;
        // The panel comes back after 2.6 s, 2.7 s and so on, so that its slide meets the hand's
        // waiting at different moments.
        for (float away = 2.6f; away < 3.2f; away += 0.1f)
        {
            game.Until(static () => Hand is null);
            panel.Hide();
            game.Run(away);
            panel.Show();
            game.Until(static () => Hand is not null);
            Vector2 place = PlaceOf(shape);
            game.Run(0.5f);
            // Up to 3 pixels are allowed in the half second; a panel still sliding would carry the
            // shape farther.
            Assert.InRange(Vector2.Distance(place, PlaceOf(shape)), 0, 3);
        }
    }

    private static Vector2 PlaceOf(SceneObject shape) => shape.Get<Area>()!.ScreenBounds.Center;

    private static void AssertPointsAt(GameRun game, string name)
    {
        game.Until(static () => Hand is not null);
        game.Run(0.5f);
        Assert.InRange(Vector2.Distance(Hand!.Value, game.PlaceOf(name)), 0, 60);
    }
}

using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Somebody who was told nothing.</summary>
public sealed class FirstPlayTests
{
    [Fact]
    public void From_the_first_start_taps_and_drags_alone_earn_coins_that_are_still_there_the_next_day()
    {
        PreferenceStore store = new();
        using (GameRun game = new(preferences: store))
        {
            game.Open("InitScene");
            game.Until(() => game.Stage.Scene.Name == "MainMenu" && !SceneLoaderBase.IsLoadingLevel());
            game.Run(1);
            game.Tap("Play");
            game.Until(() => game.Stage.Scene.Name == "CutScene" && !SceneLoaderBase.IsLoadingLevel());
            game.Run(1);
            game.Tap("Skip");
            game.Until(() => game.Stage.Scene.Name == "HouseInside" && !SceneLoaderBase.IsLoadingLevel());
            game.Run(1);
            Assert.Equal("0", game.Text("Coin counter/Number"));

            game.Bring("Mama", "LowShelf");
            game.Until(() => Coin(game) is not null, 40);
            game.Run(1);
            game.Tap(Camera.Main!.ToScreen(Coin(game)!.Owner.Place));
            game.Run(3);
            Assert.Equal("2", game.Text("Coin counter/Number"));
        }

        using GameRun next = new(preferences: store);
        next.Open("HouseInside");
        Assert.Equal("2", next.Text("Coin counter/Number"));
    }

    [Fact]
    public void A_hand_shows_newcomers_what_to_do_until_they_did_it()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        Assert.NotNull(game.Stage.Find<Finger>(alsoInactive: true)); // made behind the cover, as its making would be seen
        game.Until(() => IsHandShown(game), 4);
        game.Bring("Mama", "LowShelf");
        for (int i = 0; i < 50; i++)
        {
            game.Run(0.2f);
            Assert.False(IsHandShown(game));
        }

        game.Open("HouseInside");
        Assert.Throws<TimeoutException>(() => game.Until(() => IsHandShown(game), 5));
    }

    [Fact]
    public void That_hand_spares_who_looks_elsewhere_or_has_dragged_while_another_one_led()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Drag(new Vector2(200, 700), new Vector2(1000, 100));
        Assert.Throws<TimeoutException>(() => game.Until(() => IsHandShown(game), 6));

        Prefs.Delete(LeadingHand.LearntKey);
        game.Open("HouseInside");
        game.Run(1);
        game.Bring("Mama", "LowShelf");
        game.Run(1);
        Prefs.SetInt(LeadingHand.LearntKey, 1);
        game.Open("HouseInside");
        Assert.Throws<TimeoutException>(() => game.Until(() => IsHandShown(game), 6));
    }

    [Fact]
    public void A_house_left_alone_lives_on_and_nobody_gets_stuck()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        Dictionary<LocationPerson, int> begun = LocPersonsHolder.GetAll().ToDictionary(static person => person, static _ => 0);
        foreach (LocationPerson person in begun.Keys)
            person.OnWishStarted += (who, _) => begun[who]++;

        RunFast(game, 300);
        int objects = Count(game.Stage.Scene), routines = game.Stage.Routines.Count;
        RunFast(game, 300);

        Assert.All(begun, static person => Assert.InRange(person.Value, 3, 12));

        // Who has just ended something gathers itself for a moment.
        foreach (LocationPerson person in begun.Keys)
            game.Until(() => !person.Busy || person.CurrentWish is { IsInUseNow: true }, longest: 1);
        Assert.InRange(Count(game.Stage.Scene), 0, objects + 12); // a few coins may lie about
        Assert.InRange(game.Stage.Routines.Count, 0, routines + 20);
        Assert.True(CoinsDataStore.LoadCoins() > 10);
    }

    private static bool IsHandShown(GameRun game) => game.Stage.Find<Finger>() is not null;

    private static SceneCoin? Coin(GameRun game) => game.Stage.FindAll<SceneCoin>().FirstOrDefault();

    private static void RunFast(GameRun game, float seconds)
    {
        const float LongFrame = 0.05f;
        for (float time = 0; time < seconds; time += LongFrame)
            game.Stage.Frame(LongFrame);
    }

    private static int Count(SceneObject tree) => 1 + tree.Children.Sum(Count);
}

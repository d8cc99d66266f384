/*
 * Checks when the way out of the house opens and that people stay where they were put when the
 * scene changes. WhenItBegins runs the house on a given store and notes whether the way was
 * blocked at the moment free play began. Leave sets somebody down, and Go and Arrive change scenes
 * and wait for loading to end.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests.Missions;

/// <summary>The house wakes in steps, and the garden lies behind it.</summary>
public sealed class FreePlayTests
{
    [Fact]
    public void Nobody_leaves_before_free_play_has_begun_for_the_first_time()
    {
        // Both calls share the store, so the second one is a player whose free play has begun
        // before.
        PreferenceStore store = new();
        Assert.Equal("blocked", WhenItBegins(store));
        Assert.Equal("open", WhenItBegins(store));
    }

    [Fact]
    public void House_and_garden_keep_everybody_where_they_were_left()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        game.Run(1);
        Vector2 atHome = Leave(game, "Mama", new Vector2(-1, -7.4f));
        Go(game, "OutDoors");
        Vector2 inGarden = Leave(game, "Papa", new Vector2(-3, -6));

        game.Player.Press(Key.Escape);
        Arrive(game, "HouseInside");
        Assert.Equal(0, Vector2.Distance(atHome, game.Find("Mama").Place), 0.1f);
        Go(game, "OutDoors");
        Assert.Equal(0, Vector2.Distance(inGarden, game.Find("Papa").Place), 0.1f);
    }

    private static string WhenItBegins(PreferenceStore store)
    {
        string places = "";
        using GameRun game = new(preferences: store);
        // The handler is attached before the scene opens and notes the state at the event itself.
        // By the later assertions the way is open in both cases.
        GameLoopBehaviour.OnLaunchStateGameLoopBehaviour += () => places = ChangeLocationPanel.Instance!.Blocked ? "blocked" : "open";
        game.Open("HouseInside");
        game.Run(2);
        Assert.True(WishController.Instance!.IsLaunched);
        Assert.Equal((1, 1), (Prefs.GetInt(GameLoopBehaviour.GameLoopKey), Prefs.GetInt(GameLoopBehaviour.EndLoadGameLoopKey)));
        Assert.False(ChangeLocationPanel.Instance!.Blocked);
        return places;
    }

    /// <summary>Puts somebody down who then stays.</summary>
    private static Vector2 Leave(GameRun game, string person, Vector2 place)
    {
        // Without activities nobody walks off by themselves. The returned place is where the
        // person really stands, which may differ from the one asked for.
        game.TakeActivitiesAway();
        game.Bring(person, place);
        game.Run(0.8f);
        return game.Person(person).StandingPlace;
    }

    private static void Go(GameRun game, string scene)
    {
        game.Run(1); // until the picture has cleared
        game.Tap("Way to " + scene.ToLowerInvariant());
        Arrive(game, scene);
    }

    private static void Arrive(GameRun game, string scene)
    {
        // The name alone is not enough, since loading may still be going on when the new scene is
        // already current.
        game.Until(() => game.Stage.Scene.Name == scene && !SceneLoaderBase.IsLoadingLevel());
        game.Run(0.1f);
    }
}

/*
 * Drives the game through all the listed places in a shuffled order, pressing at random in each,
 * and checks after every return that nothing was left behind. Go loads a place, Touch plays one
 * random gesture, ComeHome finds the way back to the house, and PlayAtHome proves that somebody
 * can still be carried there. The helpers draw from one Random, so the order of their calls
 * belongs to the test: one more draw changes everything that follows it. Clothes and Music read
 * the state that the checks compare.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests.Framework;

/// <summary>One long session of a child who presses whatever there is: from one game to the next, and home again each time.</summary>
public sealed class JourneyTests
{
    /// <summary>
    /// At most this many: the loop ends early when a touch leads to the main menu.
    /// </summary>
    private const int TouchesPerGame = 45;

    private static readonly string[] _places =
        ["OutDoors", "MiniGameBase", "GolfMiniGame", .. EveryAdventureTests.Names];

    [Theory]
    [InlineData(4)]
    [InlineData(7)]
    public void From_wherever_a_child_has_played_wildly_it_comes_home_and_plays_on(int seed)
    {
        using GameRun game = new(seed);
        // The same seed goes to the game and to the dice, so that a session that failed can be
        // played again.
        Random dice = new(seed);
        SoundLog heard = new(game.Stage);
        ConsoleGallery.Complete(RoomType.Hall, RoomType.Kitchen);
        game.Open("HouseInside");
        game.Run(5);
        // Taken before the first game and compared after each, so a costume that someone brings
        // home from a game is noticed.
        Dictionary<string, string> clothes = Clothes();

        foreach (string place in _places.OrderBy(_ => dice.Next()).ToArray())
        {
            Go(game, place, dice);

            // In the main menu it would switch the music off.
            for (int i = 0; i < TouchesPerGame && game.Stage.Scene.Name != "MainMenu"; i++)
                Touch(game, dice);
            ComeHome(game, place);

            Assert.Equal(clothes, Clothes());
            Assert.Equal(1, game.Stage.Clock.Scale);
            // Single fails on silence as well as on two pieces playing at once.
            Assert.Equal("Q&X Cafe Music 1", Assert.Single(Music(game, heard)));
            Assert.True(Stage.Current.FindAll<Game.Kelmo_Tutorials.Finger>().Count < 2, $"Two hands after {place}");
            PlayAtHome(game, place);
        }
    }

    private static void Go(GameRun game, string place, Random dice)
    {
        // This scene plays whichever duel lies in the buffer, so one is drawn before it loads.
        if (place == nameof(Scenes.MiniGameBase))
            Game.Buffer.MiniGameSO = DuelList.All.Value.MiniGamesSO[dice.Next(DuelList.All.Value.MiniGamesSO.Count)];
        // A touch in the last place may have started a load, which has to end before the next is
        // asked for.
        game.Until(static () => !SceneLoaderBase.IsLoadingLevel());
        AdditiveLoader.Instance!.LoadScene(place);
        game.Until(() => game.Stage.Scene.Name == place);
        game.Run(1.5f);
    }

    /// <summary>Mostly at what answers, with up to three fingers; some swipe, and some hammer.</summary>
    private static void Touch(GameRun game, Random dice)
    {
        // In two of three cases the finger stays where it began, which makes a tap; otherwise a
        // second place is drawn and it swipes there.
        Vector2 from = Somewhere(game, dice), to = dice.Next(3) == 0 ? Somewhere(game, dice) : from;
        int fingers = dice.Next(1, 4);
        for (int step = 0; step <= 6; step++)
        {
            // Step 0 begins, steps 1 to 5 move and step 6 ends, all fingers together and 12 apart.
            TouchPhase phase = step == 0 ? TouchPhase.Began : step == 6 ? TouchPhase.Ended : TouchPhase.Moved;
            for (int finger = 0; finger < fingers; finger++)
                game.Stage.Input.PutFinger(finger, phase, Vector2.Lerp(from, to, step / 6f) + new Vector2(finger * 12, 0));
            game.Player.Frames(1);
        }

        game.Run(dice.NextSingle() * 1.5f);
    }

    private static Vector2 Somewhere(GameRun game, Random dice)
    {
        Vector2 screen = game.Stage.Device.Screen;
        // Half the draws aim at controls, whose places are on the screen already, and half at
        // colliders, which the camera has to convert from the world.
        List<Vector2> targets = dice.Next(2) == 0
            ? [.. Stage.Current.FindAll<Control>().Select(control => game.Player.PlaceOf(control.Owner))]
            : [.. Stage.Current.FindAll<Collider>().Select(static solid => Camera.Main!.ToScreen(solid.Center))];
        targets.RemoveAll(place => !new Rect(Vector2.Zero, screen).Contains(place));
        // One draw in five goes anywhere on the screen, as do all when nothing that answers is in
        // view.
        return dice.Next(5) == 0 || targets.Count == 0 ? screen * new Vector2(dice.NextSingle(), dice.NextSingle()) : targets[dice.Next(targets.Count)];
    }

    /// <summary>A pause menu or a panel may take the first press.</summary>
    private static void ComeHome(GameRun game, string from)
    {
        // There already, and some panel may be open.
        game.Until(static () => !SceneLoaderBase.IsLoadingLevel());
        // Whoever is at home already is sent to the main menu, so that every round enters the
        // house anew.
        if (game.Stage.Scene.Name == "HouseInside")
            AdditiveLoader.Instance!.LoadScene("MainMenu");
        game.Run(2);
        // Up to six tries with 3 seconds each, since a press may only close a panel. In the main
        // menu Escape would ask about leaving the game, so Play is tapped there.
        for (int i = 0; i < 6 && game.Stage.Scene.Name != "HouseInside"; i++)
        {
            if (game.Stage.Scene.Name == "MainMenu")
                game.Tap("Play");
            else
                game.Player.Press(Key.Escape);
            game.Player.WaitUntil(() => game.Stage.Scene.Name == "HouseInside", 3);
        }

        Assert.True(game.Stage.Scene.Name == "HouseInside", $"{from} led to {game.Stage.Scene.Name}, and no way home");
        game.Run(5);
    }

    private static void PlayAtHome(GameRun game, string from)
    {
        // Into the middle of the hall, away from panels. Who stands before him may be taken in his place.
        Vector2 hall = HousePlan.ToWorld(17.6f, 17.8f), beside = hall + new Vector2(1, -1);
        LocationPerson tavi = game.Person("Tavi");
        // A wish could still hold him or lead him away, so it is ended before he is set down in
        // the hall and the camera is moved over him.
        tavi.TryAbortWish();
        tavi.Movement.PlaceNavOnNearest(hall);
        Camera.Main!.Owner.Place = hall;
        game.Player.Frames(2);
        game.Carry("Tavi", beside);
        // Asks for anyone, not just Tavi, and has to come before LetGo, which ends the carrying.
        Assert.True(LocPersonsHolder.GetAll().Any(static person => person.MouseDrag!.IsDraggingNow), $"After {from} nobody can be carried");
        game.Player.LetGo(Camera.Main!.ToScreen(beside));
    }

    /// <summary>
    /// Each person's skins joined into one text, by name. Two people of the same name would make
    /// ToDictionary throw.
    /// </summary>
    private static Dictionary<string, string> Clothes() =>
        LocPersonsHolder.GetAll().ToDictionary(static person => person.Owner.Name, static person => string.Join(", ", person.Owner.GetBelow<Figure>()!.Rig!.Skins));

    /// <summary>
    /// Counts a sound as playing if its end lies ahead or less than 0.1 seconds back in real time,
    /// which leaves some room at the seam of a loop.
    /// </summary>
    private static IEnumerable<string> Music(GameRun game, SoundLog heard) =>
        heard.Lines.Where(line => line.End > game.Stage.Clock.RealNow - 0.1 && line.Name.Contains("Music")).Select(static line => line.Name);
}

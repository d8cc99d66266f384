/*
 * Tests the menu of small games and the button that opens it, in house and garden. A test calls
 * Open to load a scene and let it settle, then taps by name and looks at the panel, the scene or
 * the tiles. Menu and Tiles search the stage anew at each use, so they give the present state,
 * also after a change of scene. Settings that must hold from the start, such as screen size or
 * variant, are made before Open.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Party;

/// <summary>The choice of games, in house and garden.</summary>
public sealed class GamesMenuTests : IDisposable
{
    private readonly GameRun _game = new();

    private UIPanelMiniGames Menu => _game.Stage.Find<UIPanelMiniGames>()!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_button_calls_until_it_is_found_and_comes_back_when_the_menu_goes()
    {
        Open(Scenes.HouseInside);
        Assert.True(_game.Find("Games button/Sparkles").IsActive);

        _game.Tap("Open games");
        // A hasty second tap must neither close the menu again nor open it twice.
        _game.Tap("Open games");
        _game.Run(1);
        Assert.True(Menu.IsShown);
        Assert.False(_game.Find("Pause menu").IsActive);
        Assert.True(Prefs.Has("ClickForMiniGameButton"));

        _game.Tap("Games/Home");
        _game.Run(1.5f);
        Assert.False(Menu.IsShown);
        Assert.True(_game.Find("Pause menu").IsActive);
        // The garden is another scene, yet the sparkles stay off there: that the button was found
        // is kept in the preferences.
        Open(Scenes.OutDoors);
        Assert.False(_game.Find("Games button/Sparkles").IsActive);
        _game.Tap("Open games");
        _game.Run(1);
        Assert.True(Menu.IsShown);
    }

    [Fact]
    public void In_the_pause_the_button_goes_with_all_its_sparkles()
    {
        Open(Scenes.HouseInside);
        Particles sparkles = _game.Find<Particles>("Games button/Sparkles");
        Canvas screen = sparkles.Owner.GetAbove<Canvas>()!;
        // Sparkles count as seen only if there are some and they overlap the canvas; either a
        // stopped effect or one moved off the screen will do for the pause.
        bool AreSeen() => sparkles.Count > 0 && screen.Bounds.Overlaps(sparkles.Bounds);
        Assert.True(AreSeen());

        _game.Tap("Pause");
        _game.Run(1);
        Assert.False(AreSeen());

        _game.Tap("Go on");
        _game.Run(2);
        Assert.True(AreSeen());
    }

    [Theory]
    [InlineData(Scenes.HouseInside)]
    [InlineData(Scenes.OutDoors)]
    public void A_picture_leads_to_its_game_and_the_way_home_to_where_the_player_was(Scenes home)
    {
        Open(home);
        _game.Tap("Open games");
        _game.Run(1);

        // Two fingers at once: the first one counts.
        _game.Tap("Games/tictactoe");
        // The tap on the second picture comes with no time in between and must not replace the
        // first choice.
        _game.Tap("Games/memory");
        _game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.MiniGameBase);
        _game.Run(1);
        Assert.Equal(MiniGameType.TicTacToe, Game.Buffer.MiniGameSO!.miniGameType);

        _game.Tap("Back to games");
        _game.Run(1.5f);
        _game.Tap("Games/Home");
        // The player returns to the scene the menu was opened in, which is why both homes are
        // tried.
        _game.Until(() => SceneLoader.GetCurrentScene() == home);
    }

    [Fact]
    public void While_an_opponent_is_chosen_the_game_is_drawn_with_all_its_parts_and_no_other()
    {
        Open(Scenes.HouseInside);
        _game.Tap("Open games");
        _game.Run(1);
        List<string> drawn = [];
        // Stands in for the preparing of scenes: it notes the path asked for and hands back a
        // function that gives 1 at every call.
        _game.Stage.PrepareScene = expected =>
        {
            drawn.Add(expected.Path);
            return static () => 1;
        };
        _game.Tap("Games/memory");
        _game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.MiniGameBase);
        _game.Run(0.5f);

        // Sorted, because the order of the requests doesn't matter. A path asked for twice or a
        // part of another game would still fail.
        Assert.Equal(["MiniGames/Memory", "MiniGames/Memory/Card", "Scenes/MiniGameBase"], drawn.Order());
    }

    [Theory]
    [InlineData(800, 1280)]
    [InlineData(1024, 768)]
    [InlineData(1280, 800)]
    [InlineData(2560, 1080)]
    [InlineData(3840, 1080)]
    public void The_row_has_no_gap_however_far_it_is_pushed(int width, int height)
    {
        _game.Stage.Device.Screen = new Vector2(width, height);
        Open(Scenes.HouseInside);
        _game.Tap("Open games");
        _game.Run(1.5f);
        Vector2 middle = _game.PlaceOf("Games/Frame");
        bool goesRound = _game.Stage.Find<InfiniteScroll>()!.Enabled;
        // Up to 1280 wide the row must go round; on the two wider screens it may also stand still.
        Assert.True(goesRound || width > 1280);
        // The first look is at the untouched row. Three pushes to the left and six to the right
        // follow, so the row is tried on both sides of its start.
        foreach (int way in (int[])[0, -1, -1, -1, 1, 1, 1, 1, 1, 1])
        {
            if (way != 0)
                _game.Drag(middle, middle + new Vector2(way * width * 0.3f, 0), 0.5f);
            _game.Run(2);
            float[] places = [.. Tiles().Select(static tile => tile.ScreenBounds.Center.X).Order()];
            // The distance between the two leftmost tiles is the measure for all other neighbours,
            // with half a unit of tolerance.
            float pitch = places[1] - places[0];
            Assert.All(places.Zip(places.Skip(1)), pair => Assert.Equal(pitch, pair.Second - pair.First, 0.5f));
            // A row that goes round must also reach both edges to within 30. With a width of 1280
            // and a pitch of 200, the leftmost centre may lie at 130 at most and the rightmost at
            // 1150 at least.
            if (goesRound)
                Assert.True(places[0] - pitch / 2 <= 30 && places[^1] + pitch / 2 >= width - 30, $"{places[0]} to {places[^1]}");
        }
    }

    [Theory]
    [InlineData("1", false, true)]
    [InlineData("2", false, false)]
    [InlineData("2", true, false)]
    public void Where_consoles_stand_in_the_rooms_golf_is_played_there(string variant, bool comesLate, bool isThere)
    {
        if (!comesLate)
            Variant.Choose(ConfigKey.AB_console, variant);
        Open(Scenes.HouseInside);
        // In the late case the scene is already running when the variant arrives, and the menu
        // opened afterwards must still follow it.
        if (comesLate)
            Variant.Choose(ConfigKey.AB_console, variant);
        _game.Tap("Open games");
        _game.Run(2);

        Assert.Equal(isThere, Tiles().Exists(static tile => tile.Owner.Name == "golf"));
    }

    private List<Area> Tiles() => _game.Stage.FindAll<UIMiniGameButton>().ConvertAll(static button => button.RectTransform);

    private void Open(Scenes scene)
    {
        _game.Open(scene.ToString());
        _game.Run(3);
    }
}

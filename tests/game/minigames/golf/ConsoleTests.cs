/*
 * Plays the golf scene from the choice of an opponent to the result or the way back. The
 * constructor puts Memory into the static buffer before it opens the scene, so the tests also show
 * that the scene ignores that choice. They then act through the Player helper and the GolfPlay
 * extensions, and Dispose ends the run.
 */
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.MiniGolf;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>The console's own scene: golf, and nothing else to choose.</summary>
public sealed class ConsoleTests : IDisposable
{
    private readonly GameRun _game = new();

    public ConsoleTests()
    {
        Game.Buffer.MiniGameSO = DuelList.All.Value.GetGamePerType(MiniGameType.Memory);
        _game.Open(nameof(Scenes.GolfMiniGame));
        _game.Run(0.6f);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Golf_is_played_whatever_was_chosen_in_the_menu_and_pays_like_at_the_party()
    {
        _game.Player.ChooseOpponent(0);
        // Shoot waits for the first player's turn, so the computer's shots pass in between.
        for (int hole = 0; hole < 3; hole++)
            _game.Shoot(true, true);

        _game.Until(() => _game.Find<UIMiniGameWinPanel>("Result").IsShown);
        Assert.Equal(33.4f, ExperienceSaveManager.LoadResult().experience, 1);
        _game.Player.PlayAgain();
        _game.Shoot(true, true);
        _game.Until(() => _game.Text("Score 1") == "1");
    }

    [Fact]
    public void Back_leads_to_the_choice_of_an_opponent_and_leaves_no_game_behind_it()
    {
        for (int round = 0; round < 3; round++)
        {
            _game.Player.ChooseOpponent(round == 1 ? 1 : null);
            // Leaves after 0.5, 2.5 and 4.5 seconds, so the game is broken off at different
            // moments, in the second round against the computer.
            _game.Run(0.5f + round * 2);
            Assert.NotNull(_game.Stage.Find<MiniGame_Golf>());
            _game.Tap("Way back/Back");
            _game.Run(1);
            Assert.True(_game.Stage.Find<UIChoiceOfOpponentPanel>()!.IsShown);
            Assert.Null(_game.Stage.Find<MiniGame_Golf>());
            Assert.Null(_game.Stage.Find<MiniGolfLevel>());
        }
    }

    [Theory]
    [InlineData("Choice/Home")]
    [InlineData("Result/Next")]
    public void The_way_home_leads_where_the_player_came_from(string button)
    {
        // The result needs a finished game, so one is started and ended by hand.
        if (button == "Result/Next")
        {
            _game.Player.ChooseOpponent(null);
            _game.Run(1);
            _game.Stage.Find<MiniGame_Golf>()!.SetGameEnd();
            _game.Run(2);
        }

        _game.Tap(button);
        _game.Until(static () => SceneLoader.GetCurrentScene() == Scenes.HouseInside);
    }
}

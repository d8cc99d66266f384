using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Gets a player to the garden party and into a duel, by the buttons that a child uses.</summary>
internal static class DuelRun
{
    /// <param name="game">The name of its type, or "Tap" for the one that is made for trying.</param>
    public static MiniGameBase StartDuel(this TestPlayer player, string game, float? level = null) =>
        game == "Tap" ? player.StartDuel(TapDuel.Row.Value, level) : player.StartDuel(Enum.Parse<MiniGameType>(game), level);

    /// <param name="level">Of the computer, from 0 to 1; none plays against a friend.</param>
    public static MiniGameBase StartDuel(this TestPlayer player, MiniGameType game, float? level = null)
    {
        MiniGameSO? chosen = DuelList.All.Value.MiniGamesSO.Find(row => row.miniGameType == game);
        return player.StartDuel(chosen ?? throw new ArgumentException($"There is no duel {game}"), level);
    }

    public static MiniGameBase StartDuel(this TestPlayer player, MiniGameSO game, float? level = null)
    {
        if (player.Stage.Find<GameLoaderStateMachine>() is null)
        {
            Game.Buffer.MiniGameSO = game;
            player.Open(nameof(Scenes.MiniGameBase));
        }
        else if (player.Stage.Find<UIChoiceOfOpponentPanel>() is not { IsShown: true })
        {
            player.ChooseAnother(game);
        }

        // In tests the scene may have opened before anybody chose.
        Game.Buffer.MiniGameSO = game;
        player.Wait(0.6);
        player.ChooseOpponent(level);

        // Until then the panel is still on its way out, under the fingers.
        player.WaitUntil(() => player.Find("Way back/Back").IsActive, 1);
        return player.Stage.Find<MiniGameBase>()!;
    }

    /// <summary>On the panel that asks for one.</summary>
    public static void ChooseOpponent(this TestPlayer player, float? level)
    {
        player.Tap(level is null ? "Choice/Friend" : "Choice/Computer");
        if (level is { } wanted)
            player.Drag(player.PlaceOf("Level/Knob"), PlaceOnWay(player.Find<Slider>("Level"), wanted));
        player.Tap("Choice/Play");
    }

    /// <summary>As soon as the winner's panel has come. A small hand presses twice.</summary>
    public static void PlayAgain(this TestPlayer player)
    {
        UIMiniGameWinPanel panel = player.Find<UIMiniGameWinPanel>("Result");
        player.WaitUntil(() => panel.IsShown, 1);
        player.Wait(1);
        player.Tap("Result/Again");
        player.Tap("Result/Again");
        player.WaitUntil(() => !panel.IsShown, 3);
    }

    private static void ChooseAnother(this TestPlayer player, MiniGameSO game)
    {
        if (!player.Stage.Find<UIPanelMiniGames>()!.IsShown)
        {
            player.Tap("Way back/Back");
        }

        player.Wait(1);

        // Its picture may be beyond the edge of the row.
        player.Stage.Scene.GetAllBelow<UIMiniGameButton>().Find(tile => tile.MiniGameSO == game)!.Button.Click();
    }

    private static Vector2 PlaceOnWay(Slider slider, float value)
    {
        Rect way = slider.Knob!.Owner.Parent!.Get<Area>()!.ScreenBounds;
        return new Vector2(way.Min.X + way.Width * value + 0.5f, way.Center.Y);
    }
}

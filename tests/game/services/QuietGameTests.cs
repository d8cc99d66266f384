/*
 * Walks through three scenes under each of three network states and makes sure that the game never
 * bothers the player or reaches outside. Boxes and covers are looked for every second, because
 * they could come and go; requests, opened links and the reminder file are checked once at the
 * end, because they would remain.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class QuietGameTests
{
    [Fact]
    public void The_game_asks_nothing_sends_nothing_and_waits_for_nothing_with_or_without_a_network()
    {
        using GameRun game = new();
        List<string> opened = [];
        game.Stage.Device.OpenLink = opened.Add;
        foreach (Network network in (Network[])[Network.Local, Network.None, Network.Mobile])
        {
            game.Stage.Device.Network = network;
            foreach (Scenes scene in (Scenes[])[Scenes.MainMenu, Scenes.HouseInside, Scenes.OutDoors])
            {
                // Only the very first round has no scene yet and opens one; after that the game
                // changes scenes as a player would, also from the garden back to the menu under
                // the next network.
                if (game.Stage.Scene.Name.Length == 0)
                    game.Open(scene.ToString());
                else
                    SceneLoader.SwitchToScene(scene);
                game.Until(() => game.Stage.Scene.Name == scene.ToString() && !SceneLoaderBase.IsLoadingLevel(), 4);
                for (int second = 0; second < 12; second++)
                {
                    game.Run(1);
                    Assert.False(WarningPanel.IsShown);
                    Assert.DoesNotContain(game.Stage.FindAll<NoInternetPlug>(), static cover => cover.plug.Active);
                }
            }
        }

        Assert.Empty(game.Network.Asked);
        Assert.Empty(opened);
        Assert.False(game.Stage.Files.Exists("reminders.json"));
    }
}

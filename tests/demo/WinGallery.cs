/*
 * Lets the end of a duel be seen without playing one. The panel's MiniGameOverService is given by
 * hand what a game would give it: a score service, settings and a restart that does nothing. Each
 * button then calls GameOver with a fixed result: a win for either side or a draw.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Three ways for a duel to end, on a button each.</summary>
internal static class WinGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/WinGallery", static () =>
    {
        SceneObject result = WinPanel.Build(new MiniGameOverService()), score = new("Score"), count = new("Count") { Components = { new Image() } };
        MiniGameOverService over = result.Get<MiniGameOverService>()!;
        SceneObject[] sides = [Side(), Side()];
        // The same instance goes onto the Screen below, so that it is also a component of the
        // scene.
        over._uIMiniGameService = new UIMiniGameService
        {
            _playerPanel1 = sides[0].Get<UIMiniGamePlayerPanel>()!, _playerPanel2 = sides[1].Get<UIMiniGamePlayerPanel>()!,
            _scorePanel = score, _playerScore1 = new Label(), _playerScore2 = new Label(), _countdownImage = count.Get<Image>()!,
        };
        // The labels exist only as fields until they are given objects: the first sits on the
        // score itself, the second on a child.
        score.Components.Add(over._uIMiniGameService._playerScore1);
        score.Children.Add(new SceneObject("Second") { Components = { over._uIMiniGameService._playerScore2 } });
        (over._gameSettings, over._restartGame) = (new MiniGameSettings(), static () => { });
        SceneObject gallery = new("WinGallery")
        {
            Children =
            {
                new("Camera") { Components = { new Camera { Size = 7 } } }, Effects.Player(), SceneParts.Rewards(), new("Coins") { Components = { new CoinsController() } },
                new("Screen") { Components = { new Canvas(), over._uIMiniGameService }, Children = { score, count, sides[0], sides[1], Coins.Counter() } }, result,
            },
        };
        (string Name, int One, int Two, float Won)[] ends = [("First wins", 3, 1, 33.4f), ("Second wins", 1, 3, 10.02f), ("Level", 6, 6, 25)];
        for (int i = 0; i < ends.Length; i++)
        {
            (string name, int one, int two, float won) = ends[i];
            // The values are taken apart inside the loop, so each button keeps its own result. The
            // three stand at -140, 0 and 140 from the middle.
            gallery.Find("Screen")!.Children.Add(Ui.Button(name, "button-star", Area.At(0.5f, 0.5f, (i - 1) * 140, 0, 100, 106),
                () => over.GameOver(new MiniGameResult { player1Score = one, player2Score = two, experience = won })));
        }

        return gallery;
    });

    /// <summary>
    /// The service needs both player panels, but they aren't to be seen: at -200 from the left edge
    /// and 100 wide, they lie outside the window.
    /// </summary>
    private static SceneObject Side()
    {
        Area area = Area.At(0, 0, -200, 0, 100, 100);
        return new SceneObject("Side") { Components = { area, new UIMiniGamePlayerPanel { _panelObj = area } } };
    }
}

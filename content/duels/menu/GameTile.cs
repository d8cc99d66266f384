using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The card of a game in the menu: a picture of its things, and its name for those who read.</summary>
internal static class GameTile
{
    public const float Wide = 296, Tall = 362;

    /// <param name="name">Its drawing is "game-name", its text "game_name".</param>
    public static Template<SceneObject> Of(string name) => new("MiniGames/Tile-" + name, () => new SceneObject(name)
    {
        Components = { Area.At(0.5f, 0.5f, 0, 0, Wide, Tall), new Image("ui/tile"), new Button(), new ButtonClickSound(), new UIMiniGameButton() },
        Children =
        {
            new("Picture") { Components = { Area.At(0.5f, 1, 0, -152, 280, 280), new Image("game-" + name) { CatchesTouches = false } } },
            Ui.Localized("Name", "game_" + name, Area.At(0.5f, 0, 0, 46, Wide - 40, 44), 26),
        },
    });
}

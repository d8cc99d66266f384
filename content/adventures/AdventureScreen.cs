using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What lies over the picture in every adventure: the purse, the ways home.</summary>
internal static class AdventureScreen
{
    /// <summary>In the upper left corner.</summary>
    public static SceneObject Purse() => Purse(Area.At(0, 1, 24, -18, 184, 66, new Vector2(0, 1)));

    public static SceneObject Purse(Area place)
    {
        Area icon = Area.At(0, 0.5f, 31, 0, 52, 56);
        SceneObject number = Ui.Text("Number", "0", Area.At(1, 0.5f, -22, 2, 84, 44, new Vector2(1, 0.5f)));
        return new SceneObject("Purse")
        {
            Components = { place, new Image("ui/coin-counter") { CatchesTouches = false }, new BalanceCounter { counter = number.Get<Label>()!, icon = icon } },
            Children = { Ui.Picture("Coin", "coin", icon), number },
        };
    }

    /// <summary>Escape and the pause menu's house lead home at any moment. Earned coins come along.</summary>
    public static void LeadHome(SceneObject scene)
    {
        scene.Components.Add(new SwitchBackToScene { target_scene = Scenes.HouseInside });
        scene.Children.Add(PauseMenu.Build(Scenes.HouseInside));
    }
}

using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.CameraScaler;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What every adventure has: a camera, the purse, the ways home.</summary>
internal static class AdventureScreen
{
    /// <summary>Half the height of a picture as it was drawn.</summary>
    public const float Half = 4;

    /// <summary>Width by height. A higher window shows as much from side to side, and more sky and ground.</summary>
    public const float Narrowest = 4 / 3f;

    /// <summary>From here on a window shows no more than was drawn: the middle between the two shapes that are framed by hand.</summary>
    public const float Framed = (Narrowest + Wide) / 2;

    private const float Wide = 16 / 9f;

    /// <summary>A camera that shows more above or below in a narrow window, so that nobody at the sides is cut off.</summary>
    /// <param name="narrow">Half the height of what a window of 4:3 shows.</param>
    /// <param name="narrowMiddle">Where it then looks.</param>
    /// <param name="middle">Where it looks otherwise.</param>
    public static SceneObject View(Color background, float narrow, Vector2 narrowMiddle, Vector2 middle = default)
    {
        static CameraAspectRatioStats Framing(float aspect, float size, Vector2 place) =>
            new() { aspectRatio = aspect, mainCamera_scale = size, mainCamera_pos = new Vector3(place, -10) };

        return new SceneObject("Camera")
        {
            LocalPosition = new Vector3(0, 0, -10),
            Components =
            {
                new Camera { Size = Half, Background = background, Narrowest = Narrowest },
                new CameraAutoScaler
                {
                    isPlayOnStart = true, _followsWindow = true,
                    cameraAspectRatioStats = [Framing(Narrowest, narrow, narrowMiddle), Framing(Wide, Half, middle)],
                },
            },
        };
    }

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
        scene.Children.Add(PauseMenu.Build());
    }
}

using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What a light wind moves in the main menu: never so much that it draws the eye from the button.</summary>
internal static class MenuWind
{
    /// <summary>A cloud slows down towards its goal, so that lies well beyond the edge.</summary>
    private const float Outside = 380;

    /// <summary>It spends three fifths of them in the picture: 40 to 90 seconds from edge to edge.</summary>
    private const float QuickFlight = 68, SlowFlight = 150;

    /// <summary>The land covers all below.</summary>
    private const float SkyLow = 0.62f, SkyHigh = 0.95f;

    private const float TwigSize = 0.7f;

    public static SceneObject Clouds(int order)
    {
        SceneObject leftTop = Corner(0, SkyHigh), leftBottom = Corner(0, SkyLow), rightTop = Corner(1, SkyHigh), rightBottom = Corner(1, SkyLow);
        return new SceneObject("Clouds")
        {
            Components =
            {
                // By its width alone: then the edges stay where they are for a flying cloud, whatever becomes of the window.
                new Canvas { Order = order, Match = 0, CatchesTouches = false },
                new CloudsController
                {
                    _minDelay = 6, _maxDelay = 15, _minDuration = QuickFlight, _maxDuration = SlowFlight, _probabilityRight = 0.8f, _minScale = 0.7f, _maxScale = 1.2f,
                    _borderLT = leftTop, _borderLB = leftBottom, _borderRT = rightTop, _borderRB = rightBottom,
                },
            },
            Children =
            {
                leftTop, leftBottom, rightTop, rightBottom,
                Cloud("menu-cloud", 150, 78), Cloud("menu-cloud-long", 228, 84), Cloud("menu-cloud", 120, 62), Cloud("menu-cloud-long", 190, 70),
                Cloud("menu-cloud", 170, 88), Cloud("menu-cloud-long", 228, 84), Cloud("menu-cloud", 135, 70), Cloud("menu-cloud", 150, 78),
            },
        };
    }

    /// <summary>Reaches in from an upper corner, with two apples that swing a little after it.</summary>
    public static SceneObject Twig(bool isLeft)
    {
        float phase = isLeft ? 0 : 2.4f, side = isLeft ? 1 : -1;
        return new SceneObject("Twig")
        {
            LocalScale = new Vector3(side * TwigSize, TwigSize, 1),
            Components = { Area.At(isLeft ? 0 : 1, 1, side * -66, isLeft ? -26 : -18, 0, 0) },
            Children =
            {
                new SceneObject("Sway")
                {
                    Components = { Area.At(0.5f, 0.5f, 0, 0, 0, 0), new CyclicalMovement { _deltaVector = new Vector3(3, 5, 0), _timeOffSet = phase } },
                    Children =
                    {
                        Apple(118, -74, phase + 5.2f), Apple(222, -106, phase + 4.1f),
                        Ui.Picture("Leaves", "menu-twig", Area.At(0.5f, 0.5f, 145, -30, 490, 300)),
                    },
                },
            },
        };
    }

    private static SceneObject Corner(float side, float height) =>
        new("Corner") { Components = { Area.At(side, height, side == 0 ? -Outside : Outside, 0, 0, 0) } };

    private static SceneObject Cloud(string picture, float wide, float high)
    {
        SceneObject cloud = Ui.Picture("Cloud", picture, Area.At(0, SkyHigh, -Outside, 0, wide, high));
        cloud.Get<Image>()!.Tint = Color.White.Fade(0.93f);
        cloud.Components.Add(new Cloud());
        return cloud;
    }

    private static SceneObject Apple(float x, float y, float phase)
    {
        SceneObject apple = Ui.Picture("Apple", "menu-apple", Area.At(0.5f, 0.5f, x, y, 60, 82));
        apple.Components.Add(new CyclicalMovement { _ofSetPosition = new Vector3(x, y, 0), _deltaVector = new Vector3(5, 1, 0), _timeOffSet = phase });
        return apple;
    }
}

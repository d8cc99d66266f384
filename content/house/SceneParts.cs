using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Base;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Small objects that many scenes need.</summary>
public static class SceneParts
{
    /// <summary>Without it nothing in the world of a scene feels a finger.</summary>
    public static SceneObject Touches() => new("Touches") { Components = { new CommonInputServiceHandler { _enableInput = true, _useMobileInput = true } } };

    /// <summary>Pays who has watched an advertisement.</summary>
    public static SceneObject Rewards() => new("Rewards") { Components = { new AdsHandler() } };

    /// <summary>Draws everything with a depth from back to front.</summary>
    public static SceneObject Depth() => new("Depth") { Components = { new IsoSpriteSortingManager { SortingType = SortingType.SortingGroup } } };

    public static SceneObject Lawn(Vector2 middle) => Ground("lawn", middle);

    /// <summary>Reaches farther than any view.</summary>
    public static SceneObject Ground(string tile, Vector2 middle) => new("Ground", middle.X, middle.Y)
    {
        Components = { new Sprite(tile) { SortingLayer = "Ground", Order = -1, Size = HousePlan.LawnTile * new Vector2(10, 8), Tiled = true } },
    };

    /// <summary>What lies over the picture of a place where the family lives.</summary>
    /// <param name="panels">Cover all the rest when they are shown.</param>
    public static SceneObject Screen(SceneObject inventory, SceneObject places, params SceneObject[] panels)
    {
        SceneObject screen = new("Screen") { Components = { new Canvas() }, Children = { inventory, Coins.Counter(), Panels.PackCollected.BuildTree(), FinishNowPanel.Build() } };

        // In a narrow window its rope hangs behind the cards.
        screen.Children.Add(MissionPanels.Ok());
        foreach (SceneObject panel in MissionPanels.Build())
            screen.Children.Add(panel);
        screen.Children.Add(places);
        foreach (SceneObject panel in panels)
            screen.Children.Add(panel);
        return screen;
    }

    /// <summary>A camera that can be pushed and zoomed as long as it sees nothing beyond an area.</summary>
    /// <param name="farthest">Half the height of the largest view.</param>
    public static SceneObject PushedCamera(Vector2 place, float size, Rect area, float farthest = 12)
    {
        Sprite borders = new() { Size = area.Size, Enabled = false };
        CameraZoom zoom = new() { boundaryMin = area.Min, boundaryMax = area.Max, camOverdragMargin = 0, camZoomMax = farthest };
        return new SceneObject("View")
        {
            Children =
            {
                new("Borders", area.Center.X, area.Center.Y) { Components = { borders } },
                new("Camera")
                {
                    LocalPosition = new Vector3(place, -10),
                    Components =
                    {
                        new Camera { Size = size },
                        new CameraObserve
                        {
                            Borders = borders, LeftOffset = 0, RightOffset = 0, UpOffset = 0, DownOffset = 0, camOverdragMargin = 1,
                            InertiaReduse = 0.94f,
                        },
                        new TouchZoomController(),
                        zoom,

                        // Farther away a wide window would show nothing but more lawn.
                        new CameraZoomCustom { camZoomMax = Math.Max(zoom.camZoomMax, area.Height / 2) },
                        new CameraController { _cameraZoom = zoom },

                        // Slow enough to see where the person could be put down.
                        new CameraObserveMouseDrag { _speed = 0.5f },
                    },
                },
            },
        };
    }
}

/*
 * Builds one scene whose moving parts are tied together by objects made first in the builder and
 * then shared. The camera goes to each strip and rock, which shift against it, and follows the
 * boat sideways. The arrow buttons start a long tween on the boat through Sail. The home button
 * only starts the fade, and the boat is put back by the handler of OnFaded. The barrel's movement
 * component is both part of the barrel and the thing its button switches.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.Pallumera.Parallax;
using Leaflock.Host;
using IslandLayer = Leaflock.Game.Oru_Tessal_IslandWay.Utility.ParallaxLayer;

namespace Leaflock.Demo;

/// <summary>
/// A boat on a river: hills and woods slide past without an end, rocks by their depth. The arrows send the boat off, the
/// house brings it home while the picture is covered, and the swimming barrel stops and starts with the ball.
/// </summary>
internal static class SceneryGallery
{
    /// <summary>
    /// StripWide is the distance between neighbouring planes of a strip. Far and Speed together
    /// give the length of a voyage: 9000 / 2.5 = 3600.
    /// </summary>
    private const float StripWide = 16, Speed = 2.5f, Far = 9000;

    public static readonly Template<SceneObject> Template = new("Scenes/SceneryGallery", static () =>
    {
        Camera camera = new() { Size = 4, Background = Color.Hex("#9fdcf2") };
        SceneObject boat = Boat();
        CyclicalMovement barrel = new() { _ofSetPosition = new Vector3(4.5f, -1.1f, 0), _deltaVector = new Vector3(0.1f, 0.12f, 0) };
        // Starts fully transparent and lets touches through, so that the curtain, which fills the
        // screen, doesn't block the buttons.
        Image curtain = new() { Tint = Ui.Ink.Fade(0), CatchesTouches = false };
        FadeCamera fade = new() { _fadeImage = curtain };
        fade.OnFaded += () =>
        {
            // The tween has to go first: a running one would set X again and carry the boat off
            // from the middle. Only X is reset, so the boat keeps its height and depth.
            boat.KillTweens();
            boat.Place = boat.Place with { X = 0 };
        };
        return new SceneObject("SceneryGallery")
        {
            Children =
            {
                new SceneObject("Camera")
                {
                    LocalPosition = new Vector3(0, 0, -10),
                    Components = { camera, new CameraFollow { _targer = boat, _isMoveHorizontal = true, camXSmooth = 0, offset = new Vector2(1.5f, 0) } },
                    Children = { new SceneObject("Sky", 0, 2.2f) { Components = { new Sprite("adventures/sheet-sky") { Order = -20 }, new WidthFitter() } } },
                },
                Strip(camera, "jungle-far", 0.4f, 0.35f, -12), Strip(camera, "jungle-middle", 0.1f, 0.7f, -11),
                Strip(camera, "river", -0.2f, 1, -10), Strip(camera, "river-wave-2", -1.5f, 1, -5), Strip(camera, "river-near", -3.4f, 1.3f, 5),
                Rock(camera, "sea-rock-2", -4, -0.3f, 5, -8), Rock(camera, "sea-rock-1", 8, -0.5f, 3, -7), Rock(camera, "sea-rock-3", 3, -3, -2, 4),
                Barrel(barrel),
                boat,
                new SceneObject("Screen")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        new SceneObject("Curtain") { Components = { Area.Filling(), curtain, fade } },
                        Ui.Button("Left", "button-back", Area.At(0, 0, 80, 80, 104, 110), () => Sail(boat, -1)),
                        Ui.Button("Right", "button-next", Area.At(1, 0, -80, 80, 104, 110), () => Sail(boat, 1)),
                        Ui.Button("Home", "button-home", Area.At(0.5f, 0, 0, 80, 104, 110), fade.Fade),
                        Ui.Button("Sway", "button-ball", Area.At(1, 1, -80, -80, 104, 110), () => Switch(barrel)),
                    },
                },
            },
        };
    });

    private static void Switch(CyclicalMovement sway)
    {
        if (sway._isOn)
            sway.Stop();
        else
            sway.StartMove();
    }

    private static SceneObject Strip(Camera camera, string picture, float y, float speed, int order)
    {
        // The same sprites are handed to the parallax layer and hung on the child planes below, so
        // the layer works on just what is drawn. ToArray-like spreading matters here: a lazy query
        // would make new sprites on each pass.
        Sprite[] planes = [.. Enumerable.Range(0, 3).Select(_ => new Sprite("adventures/" + picture) { Order = order })];
        SceneObject strip = new(picture, 0, y)
        {
            Components = { new ParallaxLayer { _camera = camera, _renderers = planes, _speed = speed, _offset = new Vector3(0, y, 10) } },
        };
        // Centres the three planes on the strip: i = 0, 1, 2 gives X = -16, 0, 16.
        for (int i = 0; i < planes.Length; i++)
            strip.Children.Add(new SceneObject("Plane", (i - 1) * StripWide) { Components = { planes[i] } });
        return strip;
    }

    /// <summary>
    /// The depth becomes the Z of the rock, while order alone decides what it is drawn over. The
    /// two are set separately, so a new rock needs both to agree: the one at depth -2 has order 4,
    /// the one at depth 5 has order -8.
    /// </summary>
    private static SceneObject Rock(Camera camera, string picture, float x, float y, float depth, int order) => new(picture)
    {
        LocalPosition = new Vector3(x, y, depth),
        Components = { new Sprite("adventures/" + picture) { Order = order }, new IslandLayer { _camera = camera } },
    };

    /// <summary>
    /// The group places the whole barrel at -4 among the scenery. The orders 1 and 2 count only
    /// inside it and keep the wool behind the front of the barrel.
    /// </summary>
    private static SceneObject Barrel(CyclicalMovement sway) => new("Barrel")
    {
        Components = { new SortingGroup { Order = -4 }, sway },
        Children =
        {
            new SceneObject("Back") { Components = { new Sprite("adventures/sea-barrel") } },
            new SceneObject("Wool", 0, 1.5f)
            {
                Components = { new Sprite("adventures/wool-honey") { Order = 1 }, new EndlessIndependentRotation { _rotationSpeed = new Vector3(0, 0, -60) } },
            },
            new SceneObject("Front") { Components = { new Sprite("adventures/sea-barrel-front") { Order = 2 } } },
        },
    };

    private static void Sail(SceneObject boat, int way)
    {
        // Ends the voyage under way, or two tweens would pull X in different directions after a
        // turn.
        boat.KillTweens();
        // A way of -1 mirrors the boat, 1 shows it as drawn; the same number gives the direction
        // below.
        boat.LocalScale = new Vector3(way, 1, 1);
        // The target is relative to the present place: from X = 10 with way -1 it is -8990.
        // Distance and duration are the same for each tap, and linear easing keeps the pace at 2.5
        // throughout.
        boat.MoveXTo(boat.Place.X + way * Far, Far / Speed).Eased(Ease.Linear);
    }

    private static SceneObject Boat() => new("Boat", 0, -2.2f)
    {
        Components = { new SortingGroup() },
        Children =
        {
            new SceneObject("Sail", -0.1f, 0.6f) { Components = { new Sprite("adventures/ship-sun-sail") } },
            new SceneObject("Hull") { Components = { new Sprite("adventures/ship-sun") } },
        },
    };
}

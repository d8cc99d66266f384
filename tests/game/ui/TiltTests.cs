/*
 * Tests how CameraZoom turns the movement of two fingers into tilt, rotation and zoom. Open builds
 * a room that holds just a camera with the given CameraZoom and its touch controller, so each test
 * switches on the one ability it needs. Move then plays the gesture frame by frame from a function
 * of the way from 0 to 1, and the test reads the tilt, the angle or CamZoom. A tilt of 90 degrees
 * is the view straight on, and smaller values are more slanting.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.View;

public sealed class TiltTests
{
    private const float Size = 5;
    private static readonly Vector2 _middle = new(640, 400);

    /// <summary>
    /// The last row would come to 350 / 800 * 180 = 78.75 degrees, which leaves 11.25, but the tilt
    /// stops at 45.
    /// </summary>
    [Theory]
    [InlineData(false, 100, 90)]
    [InlineData(true, 100, 67.5f)] // an eighth of the window's height, 180 degrees for all of it
    [InlineData(true, 350, 45)]
    public void Fingers_that_rise_together_tilt_the_view_and_dont_zoom(bool isOn, float rise, float tilt)
    {
        using GameRun game = Open(new CameraZoom { enableTilt = isOn }, out CameraZoom view);
        // Half the distance stays at 200 pixels, so there is nothing to zoom by and the size must
        // not change.
        Move(game, _middle, i => (new Vector2(200, 0), new Vector2(0, rise * i)));
        Assert.Equal(tilt, Tilt(view), 0.05f);
        Assert.Equal(Size, view.CamZoom, 0.001f);
    }

    [Fact]
    public void A_view_tilted_to_its_limit_eases_a_little_back()
    {
        using GameRun game = Open(new CameraZoom { enableTilt = true, enableOvertiltSpring = true }, out CameraZoom view);
        Move(game, _middle, static i => (new Vector2(200, 0), new Vector2(0, 350 * i)));
        LetGo(game);
        game.Run(1);
        // The limit of 45 is held only while the fingers are down; afterwards the view rests at
        // 50.
        Assert.Equal(50, Tilt(view), 0.11f);
    }

    [Fact]
    public void Fingers_that_soon_part_zoom_after_all()
    {
        using GameRun game = Open(new CameraZoom { enableTilt = true }, out CameraZoom view);
        // The fingers rise by 12 pixels in the first tenth of the way, which looks like a tilt,
        // while their distance doubles over the whole of it. The zoom must win: a size of 5 would
        // halve to 2.5, and the 12 pixels are worth only 2.7 degrees of tilt.
        Move(game, _middle, static i => (new Vector2(200 + (200 * i), 0), new Vector2(0, 12 * Math.Min(1, i * 10))));
        game.Run(0.5f);
        Assert.True(view.CamZoom < 3.5f);
        Assert.InRange(Tilt(view), 85, 90.01f);
    }

    /// <summary>
    /// A turn of 2 degrees is too small to count and leaves the view as it is.
    /// </summary>
    [Theory]
    [InlineData(40, 40)]
    [InlineData(-40, -40)]
    [InlineData(2, 0)]
    public void Fingers_that_turn_turn_the_view_about_themselves(float turn, float angle)
    {
        using GameRun game = Open(new CameraZoom { enableRotation = true }, out CameraZoom view);
        // The same point twice, in pixels and in units of the world: a size of 5 shows 10 units in
        // 800 pixels, so 80 pixels make one unit and (160, 80) becomes (2, 1).
        Vector2 middle = _middle + new Vector2(160, 80), off = new(2, 1);
        Move(game, middle, i => (Turned(new Vector2(200 + i, 0), turn * i), default));
        game.Run(1);

        float turned = view.Owner.Angle;
        Assert.Equal(angle, -turned, 0.7f); // the first step only tells that the fingers are far enough apart
        // The point between the fingers must stay under them. Its distance from the camera is
        // scaled by the zoom and turned with the view, and added to the camera's place it must
        // give the same point again.
        Assert.True(Vector2.Distance(off, view.Owner.Place + Turned(off * view.CamZoom / Size, turned)) < 0.01f);
    }

    /// <summary>
    /// The tilt runs evenly with the size, from 45 at 4 to 90 at 12; 8 lies halfway and gives 67.5.
    /// </summary>
    [Theory]
    [InlineData(4, 45)]
    [InlineData(8, 67.5f)]
    [InlineData(12, 90)]
    public void The_nearer_the_more_slanting(float size, float tilt)
    {
        using GameRun game = Open(new CameraZoom { enableZoomTilt = true }, out CameraZoom view);
        view.CamZoom = size;
        view.ResetZoomTilt();
        Assert.Equal(tilt, Tilt(view), 0.05f);
    }

    private static float Tilt(CameraZoom view) => view.GetCurrentTiltAngleDeg(view.GetTiltRotationAxis());

    private static Vector2 Turned(Vector2 x, float degrees) => Vector2.Transform(x, Matrix3x2.CreateRotation(float.DegreesToRadians(degrees)));

    /// <summary>Two fingers opposite one another; the way gives half of what is between them, and how far both went.</summary>
    private static void Move(GameRun game, Vector2 middle, Func<float, (Vector2 Half, Vector2 Moved)> way)
    {
        const int Steps = 60;
        // Both ends are included, so the way is asked for 0 and for 1. The fingers are still down
        // afterwards; who needs them up calls LetGo.
        for (int i = 0; i <= Steps; i++)
        {
            (Vector2 half, Vector2 moved) = way(i / (float)Steps);
            TouchPhase phase = i == 0 ? TouchPhase.Began : TouchPhase.Moved;
            game.Stage.Input.PutFinger(0, phase, middle + moved - half);
            game.Stage.Input.PutFinger(1, phase, middle + moved + half);
            game.Run(1 / 60f);
        }
    }

    private static void LetGo(GameRun game)
    {
        game.Stage.Input.PutFinger(0, TouchPhase.Ended, _middle);
        game.Stage.Input.PutFinger(1, TouchPhase.Ended, _middle);
        game.Run(1 / 60f);
    }

    private static GameRun Open(CameraZoom zoom, out CameraZoom view)
    {
        GameRun game = new();
        // The template puts the given zoom itself into the scene, so the caller gets back the very
        // object it made, now with its camera beside it.
        game.Player.Open(new Template<SceneObject>("Scenes/Tilted", () => new SceneObject("Room")
        {
            Children = { new("Camera") { LocalPosition = new Vector3(0, 0, -10), Components = { new Camera { Size = Size }, new TouchZoomController(), zoom } } },
        }));
        game.Run(0.1f);
        view = zoom;
        return game;
    }
}

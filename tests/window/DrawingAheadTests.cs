using System.Numerics;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Tests;

public sealed class DrawingAheadTests
{
    /// <summary>How large things are and how much is seen depends on the stage's screen.</summary>
    public DrawingAheadTests() => _ = new Stage(new PreferenceStore());

    [Fact]
    public void What_a_motion_shows_only_on_its_way_is_drawn_ahead_too()
    {
        StateTable blinking = new([new Motion("Blink", 1, new Track("") { Pictures = [(0.5f, "dot")] })]);
        Template<Animator> lamp = new("Lamp", () => new SceneObject("Lamp") { Components = { new Animator { Graph = blinking } } });

        Assert.Equal(["dot"], ScenePictures.Of(lamp, new Vector2(400, 400)).Select(static found => found.Picture.Path));
    }

    [Fact]
    public void A_picture_is_drawn_as_large_as_its_largest_place_on_the_screen()
    {
        Picture dot = Pictures.Get("dot")!;
        float side = 100 * Math.Max(dot.Bounds.Width, dot.Bounds.Height);
        SceneObject Shown(float part) => new("Shown") { Components = { Area.At(0.5f, 0.5f, 0, 0, side * part, side * part), new Image("dot") { KeepAspect = true } } };
        Template<SceneObject> menu = new("Menu", () => new SceneObject("Menu")
        {
            Components = { new Canvas { Reference = new Vector2(400) } },
            Children = { Shown(0.1f), Shown(0.5f), Shown(0.2f) },
        });

        Assert.Equal(50, ScenePictures.Of(menu, new Vector2(400, 400))[0].Scale, 0.1f);
    }

    [Fact]
    public void What_stands_beyond_the_first_view_comes_last()
    {
        Template<SceneObject> street = new("Street", () => new SceneObject("Street")
        {
            Children =
            {
                new("Camera") { Components = { new Camera { Size = 5 } } },
                new("Here") { Components = { new Sprite("dot") } },
                new("Also here", 100, 0) { Components = { new Sprite("dot") } },
                new("There", 100, 0) { Components = { new Sprite("far-dot") } },
            },
        });

        Assert.Equal(["far-dot"], ScenePictures.FarOff(street).Select(static picture => picture.Path));
    }

    [Theory]
    [InlineData(1280, 800, false)]
    [InlineData(800, 1280, true)]
    public void What_only_high_windows_see_is_drawn_ahead_for_them_alone(int width, int height, bool isDrawn)
    {
        Template<SceneObject> tower = new("Tower", () => new SceneObject("Tower") { Components = { new HighScenery() }, Children = { new("Top") { Components = { new Sprite("dot") } } } });
        Stage.Current.Device.Screen = new Vector2(width, height);

        Assert.Equal(isDrawn, ScenePictures.Of(tower, Device.Screen).Count > 0);
    }
}

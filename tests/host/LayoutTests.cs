using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Rectangles stand right whenever somebody asks, not only after a frame.</summary>
public sealed class LayoutTests
{
    private readonly Stage _stage = new();
    private readonly SceneObject _canvas = new("Canvas", 7, 7) { Components = { new Canvas() } };

    [Fact]
    public void Places_follow_anchors_at_once_and_again_when_anything_above_changes()
    {
        SceneObject icon = new("Icon") { Components = { Area.At(1, 0, -10, 20, 40, 30, new Vector2(1, 0)) } };
        SceneObject panel = new("Panel") { Components = { Area.Filling(100) }, Children = { new SceneObject("Group") { Children = { icon } } } };
        _canvas.LocalPlace = default;
        SceneObject house = new("House", 50, 50) { Children = { _canvas } }; // an interface over the picture doesn't care
        _stage.Scene.Children.Add(house);
        _canvas.Children.Add(panel);

        Assert.Equal(new Vector2(530, -280), icon.Place);
        Assert.Equal(new Rect(-40, 0, 40, 30), icon.Area!.Bounds);
        Assert.Equal(new Rect(1130, 120, 40, 30), icon.Area.ScreenBounds);

        panel.Area!.Size = new Vector2(-400, -200);
        Assert.Equal(new Vector2(430, -280), icon.Place);

        _stage.Device.Screen = new Vector2(2560, 1600); // the same shape: everything twice as large
        _stage.Frame(0);
        Assert.Equal(430, icon.Place.X, 0.01f);
        Assert.Equal(80, icon.Area.ScreenBounds.Width, 0.01f);

        _stage.Device.Screen = new Vector2(1280, 1600);
        _stage.Frame(0);
        Assert.Equal(1280 / MathF.Sqrt(2) / 2 - 210, icon.Place.X, 0.1f);
    }

    [Fact]
    public void Where_there_is_too_little_room_a_panel_is_drawn_smaller_and_its_list_still_follows_the_finger()
    {
        SceneObject content = new("Content") { Components = { Area.At(0.5f, 1, 0, 0, 400, 900, new Vector2(0.5f, 1)) } };
        SceneObject window = new("Window") { Components = { Area.At(0.5f, 0.5f, 0, 0, 400, 300), new ScrollList { Content = content.Area! } }, Children = { content } };
        SceneObject panel = new("Panel") { Components = { Area.At(0.5f, 0.5f, 0, 0, 1000, 300).Fitting(beside: 80, above: 60) }, Children = { window } };
        _stage.Scene.Children.Add(_canvas);
        _canvas.Children.Add(panel);
        Assert.Equal(1000, panel.Area!.ScreenBounds.Width, 0.01f);

        _stage.Device.Screen = new Vector2(640, 1600); // a pixel is still a pixel
        _stage.Frame(0);
        Assert.Equal((560, 168), (MathF.Round(panel.Area.ScreenBounds.Width), MathF.Round(panel.Area.ScreenBounds.Height)));

        float before = content.Area!.ScreenBounds.Min.Y;
        Vector2 finger = window.Area!.ScreenBounds.Center;
        foreach ((TouchPhase phase, float up) in new[] { (TouchPhase.Began, 0f), (TouchPhase.Moved, 20), (TouchPhase.Moved, 40), (TouchPhase.Moved, 60) })
        {
            _stage.Input.PutFinger(0, phase, finger + new Vector2(0, up));
            _stage.Frame(1 / 60f);
        }

        Assert.Equal(60, content.Area.ScreenBounds.Min.Y - before, 1f);
    }

    [Fact]
    public void Moving_the_object_moves_its_spot()
    {
        SceneObject icon = new("Icon") { Components = { Area.At(0, 0, 5, 5, 40, 40) } };
        _stage.Scene.Children.Add(_canvas);
        _canvas.Children.Add(icon);
        _canvas.LocalPlace = default;

        icon.Place += new Vector2(10, 0);
        Assert.Equal(new Vector2(15, 5), icon.Area!.Spot);
        icon.Area.AnchorMin = icon.Area.AnchorMax = new Vector2(0.5f);
        Assert.Equal(new Vector2(15, 5), icon.Place);

        SceneObject other = new("Other") { Components = { Area.At(1, 1, 0, 0, 10, 10) } };
        _canvas.Children.Add(other);
        icon.SetParent(other);
        Assert.Equal(new Vector2(15, 5), icon.Place);
    }

    [Fact]
    public void In_the_world_a_pixel_is_a_hundredth_of_a_unit()
    {
        SceneObject dot = new("Dot") { Components = { Area.At(0.5f, 0.5f, 100, 0, 10, 10) } };
        SceneObject cloud = new("Cloud", 3, 4) { Components = { new Canvas { InWorld = true } }, Children = { dot }, LocalScale = new Vector3(2) };
        _stage.Scene.Children.Add(cloud);

        Assert.Equal(new Vector2(5, 4), dot.Place);
        dot.Place = new Vector2(3, 5);
        Assert.Equal(new Vector2(0, 50), dot.Area!.Spot);
    }

    [Fact]
    public void A_stack_skips_the_inactive_and_grows_with_its_content()
    {
        SceneObject[] rows = [.. Enumerable.Range(0, 3).Select(static i => new SceneObject($"Row {i}") { Components = { Area.At(0, 0, 0, 0, 80, 20) } })];
        SceneObject stack = new("Stack")
        {
            Components = { Area.At(0.5f, 1, 0, 0, 100, 0, new Vector2(0.5f, 1)), new Stack { Vertical = true, Spacing = 5, Padding = new Vector4(0, 10, 0, 0), FitsContent = true } },
            Children = { rows[0], rows[1], rows[2] },
        };
        _stage.Scene.Children.Add(_canvas);
        _canvas.Children.Add(stack);

        Assert.Equal(80, stack.Area!.Bounds.Height);
        Assert.Equal([-20, -45, -70], rows.Select(static r => r.LocalPlace.Y));
        rows[1].Active = false;
        Assert.Equal((-45, 55), (rows[2].LocalPlace.Y, stack.Area.Bounds.Height));
        rows[0].Area!.Size = new Vector2(80, 40);
        Assert.Equal(-65, rows[2].LocalPlace.Y);
    }
}

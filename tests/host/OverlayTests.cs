using System.Numerics;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Controls that are asked for in each frame. The window is 1280 x 800; the controls count from its top.</summary>
public sealed class OverlayTests
{
    private static readonly OverlayStyle Style = new();
    private static readonly Rect Corner = new(10, 10, 100, 40);
    private readonly Stage _stage = new();
    private readonly TestPlayer _player;
    private int _clicks;

    public OverlayTests() => _player = new TestPlayer(_stage);

    [Fact]
    public void A_tap_reaches_the_button_and_neither_the_game_nor_an_interface_in_front()
    {
        int seen = 0, below = 0;
        Button game = new();
        game.OnClick += () => below++;
        Canvas canvas = new() { Order = 40000 };
        _stage.Scene.Children.Add(new SceneObject("All over") { Components = { canvas, Area.Filling(), new Image(), game } });
        bool shows = true;
        Draw(overlay =>
        {
            seen += _stage.Input.Touches.Count;
            if (shows && overlay.Button(Corner, "Hide", Style))
                _clicks++;
        });

        _player.Tap(new Vector2(60, 770));
        _stage.Foreground = canvas;
        _player.Tap(new Vector2(60, 770));
        Assert.Equal((2, 0, 0), (_clicks, below, seen));

        _stage.Foreground = null;
        shows = false;
        _player.Frames(1);
        _player.Tap(new Vector2(60, 770));
        Assert.Equal((2, 1), (_clicks, below));
        Assert.NotEqual(0, seen);
    }

    [Fact]
    public void A_button_follows_the_finger_that_drags_it_and_is_not_pressed_by_that()
    {
        Vector2 place = new(10, 10);
        Draw(overlay =>
        {
            if (overlay.Finger is { } finger)
                place = finger - new Vector2(50, 20);
            if (overlay.Button(new Rect(place, Corner.Size), "Move", Style))
                _clicks++;
        });

        _player.Drag(new Vector2(60, 770), new Vector2(360, 470));
        Assert.Equal((new Vector2(310, 310), 0), (place, _clicks));
    }

    [Fact]
    public void A_slider_gives_what_the_finger_makes_of_it()
    {
        float value = 1;
        Draw(overlay => value = (int)overlay.Slider(new Rect(0, 0, 600, 40), value, 0, 6, Style));
        _player.Frames(2);
        Assert.Equal(1, value);

        _player.Drag(new Vector2(100, 780), new Vector2(420, 780));
        Assert.Equal(4, value);
        _player.Drag(new Vector2(420, 780), new Vector2(900, 780));
        Assert.Equal(6, value);
    }

    [Fact]
    public void What_lies_in_a_scrolled_content_moves_with_it()
    {
        Vector2 position = new(0, 500);
        Draw(overlay =>
        {
            position = overlay.BeginScroll(new Rect(0, 0, 400, 400), new Vector2(400, 1000), position, Style);
            if (overlay.Button(new Rect(0, 600, 400, 100), "Deep", Style))
                _clicks++;
            overlay.EndScroll();
        });
        _player.Frames(1);
        _player.Tap(new Vector2(200, 650));
        Assert.Equal((500, 1), (position.Y, _clicks));

        _player.Drag(new Vector2(200, 650), new Vector2(200, 750));
        Assert.InRange(position.Y, 501, 600);
        Assert.Equal(1, _clicks);
    }

    [Fact]
    public void Controls_that_stay_the_same_cost_no_memory()
    {
        Draw(static overlay =>
        {
            overlay.Button(Corner, "Hide", Style);
            overlay.Label(new Rect(0, 100, 300, 100), "<b>Scene</b>", Style);
            overlay.Slider(new Rect(0, 300, 300, 40), 2, 0, 6, Style);
        });
        _player.Frames(30);
        Assert.Equal(0, Garbage.Of(() => _player.Frames(60)));
    }

    private void Draw(Action<Overlay> draw)
    {
        _stage.Scene.Add(new Tool(draw));
        _player.Frames(2);
    }

    private sealed class Tool(Action<Overlay> draw) : Component
    {
        protected internal override void OnLateFrame() => draw(Stage.Current.Overlay);
    }
}

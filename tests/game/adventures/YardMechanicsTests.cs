/*
 * Drives puzzle pieces of the yard, river and drawing games inside a running game and checks where
 * they end up. The constructor opens the main menu and then an empty scene with one camera; most
 * tests build their pieces there through Add, which also runs a few frames so the components are
 * started before a finger touches them. Input is given in screen coordinates, so world places go
 * through ToScreen first. Two helpers feed the tests: Add for setup and Wild for the stress run.
 */
using System.Diagnostics;
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.CrossingRiver;
using Leaflock.Game.Minigame2;
using Leaflock.Game.Oru_Tessal;
using Leaflock.Game.Yard;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class YardMechanicsTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each case, so no scene or finger carries over
    /// from one to the next.
    /// </summary>
    private readonly GameRun _run = new();

    public YardMechanicsTests()
    {
        _run.Open("MainMenu");
        _run.Player.Open(new Template<SceneObject>("Scenes/Empty", static () => new SceneObject("Empty") { Children = { new("Camera") { Components = { new Camera { Size = 4 } } } } }));
    }

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(0, -1, 0, 2)] // up
    [InlineData(0, 2, 0, -1)] // down
    [InlineData(2, 0, -1, 0)] // to the left
    [InlineData(-1, 0, 2, 0)]
    public void A_handle_is_pulled_along_any_way(float fromX, float fromY, float toX, float toY)
    {
        // For the first case the way is (0, 2) - (0, -1) = (0, 3), so the half pull ends at (0,
        // 0.5).
        Vector2 start = new(fromX, fromY), end = new(toX, toY), way = end - start;
        SliderMechanic slider = new() { _from = new SceneObject("From", fromX, fromY), _to = new SceneObject("To", toX, toY) };
        int done = 0;
        slider.OnComplete += () => done++;
        Add(slider._from, slider._to, new SceneObject("Handle", fromX, fromY) { Components = { new CircleCollider { IsTrigger = true }, slider } });
        _run.Drag(ToScreen(start), ToScreen(start + way / 2));
        Assert.Equal(0, done);
        Assert.True(Vector2.Distance(slider.Owner.Place, start + way / 2) < 0.05f);

        // Starts where the handle really rests and overshoots by a whole way, to (0, 5) in the
        // first case. Only a handle that is held at its end can then equal end exactly; completion
        // must come once and switch the slider off.
        _run.Drag(ToScreen(slider.Owner.Place), ToScreen(end + way));
        Assert.Equal((1, end, false), (done, slider.Owner.Place, slider.IsActive));
    }

    [Fact]
    public void A_rope_comes_to_rest_and_its_pins_hold()
    {
        Rope rope = new() { _gravityVector = new Vector2(0, -0.25f) };
        SceneObject hung = new("Rope", 0, 3) { Components = { new Line() } };
        // The points are children of the rope's object and stand in the list in hanging order; the
        // rope component is added only after the list and its pins are filled.
        for (int i = 0; i < 30; i++)
        {
            rope._ropeTransforms.Add(new SceneObject($"{i}"));
            hung.Children.Add(rope._ropeTransforms[i]);
        }

        rope.IgnoredPoints = [rope._ropeTransforms[15]];
        hung.Components.Add(rope);
        Add(hung);
        SceneObject pinned = rope._ropeTransforms[15], last = rope._ropeTransforms[^1];
        // Moved after the rope has started, so the pin has to hold a place that differs from where
        // the rope began.
        pinned.Place = new Vector2(2, 2);
        _run.Run(25);

        Vector2 before = last.Place;
        _run.Run(0.5f);
        // Exact equality on purpose: the simulation may not nudge a pinned point at all.
        Assert.Equal(new Vector2(2, 2), pinned.Place);
        Assert.True(Vector2.Distance(before, last.Place) < 0.02f, $"{before} {last.Place}");
        // From point 15 to point 29 there are 14 links. Hanging from y = 2 to between -1.9 and
        // -1.4 makes 3.4 to 3.9 in all, or roughly 0.25 a link.
        Assert.InRange(last.Place.Y, -1.9f, -1.4f);
    }

    [Fact]
    public void A_part_that_is_laid_stops_blinking()
    {
        Sprite look = new();
        // The second slot depends on the first, so it stays closed until the first has been
        // opened.
        RaftPartSlot first = new() { _targetSpriteRender = look }, second = new() { _targetSpriteRender = new Sprite(), _dependentSlots = [first] };
        Add(new SceneObject("First") { Components = { look, first } }, new SceneObject("Second") { Components = { second._targetSpriteRender, second } });
        first.TurnOnAnimation();
        _run.Run(0.2f);
        Assert.False(second.CanOpen);

        first.OpenPuzzle();
        _run.Run(0.4f);
        // Comes after the part was laid in the middle of its blinking; the tint must be plain
        // white afterwards, whatever phase the blink had reached.
        first.TurnOffAnimation();
        Assert.Equal((Color.White, true), (look.Tint, second.CanOpen));
    }

    [Fact]
    public void A_figure_can_be_shown_again()
    {
        _run.Open("RaftYard");
        TrickGesture figure = _run.Find<TrickGestureManager>("Stars").trickGestures[0];
        // Show returns the gesture itself, which lets Hide follow in the same expression.
        figure.Show().Hide();
        Assert.False(figure.Owner.IsActive);
        Assert.True(figure.Show().Owner.IsActive);
    }

    [Fact]
    public void A_cleaned_picture_is_hidden_and_can_be_rubbed_again()
    {
        SceneObject finger = new("Finger");
        DrawingSprite picture = new() { _drawingSprite = finger, _isActive = true, _neededProgress = 0.1f };
        int times = 0;
        picture.OnDrawed += () => times++;
        Add(finger, new SceneObject("Picture") { Components = { new Sprite { Picture = new PixelPicture(100, 100) }, picture } });
        picture.MinAlpha = 0.2f;
        // The second round proves that Clean resets everything: the same short rub must complete
        // the picture again and raise OnDrawed exactly once more.
        for (int i = 1; i <= 2; i++)
        {
            _run.Hold(new Vector2(640, 400), 0.2f);
            _run.Run(1.2f);
            Assert.Equal(i, times);
            // Once the picture is done, writing a lower value must not bring it back; it still
            // reads at least 1.
            picture.MinAlpha = 0;
            Assert.True(picture.MinAlpha >= 1);

            picture.Clean();
            // Clean restores the 0.2 set before the rubbing, not the 0 written after completion.
            Assert.Equal((0.2f, 0), (picture.MinAlpha, picture.Progress));
        }
    }

    /// <summary>
    /// The centre of the dab decides: x = 0 lies on the edge and paints, while x = -1 and y = 101
    /// lie outside the 100 by 100 sheet and leave every pixel at zero.
    /// </summary>
    [Theory]
    [InlineData(0, 50, true)] // half a dab
    [InlineData(-1, 50, false)]
    [InlineData(50, 101, false)]
    public void Only_a_dab_on_the_sheet_paints(int x, int y, bool paints)
    {
        Sprite sheet = new();
        DrawMechanic brush = new() { _drawSpriteRenderer = sheet, _textureSize = (100, 100) };
        Add(new SceneObject("Sheet") { Components = { sheet, brush } });
        brush.Draw((x, y));
        Assert.Equal(paints, ((PixelPicture)sheet.Picture!).Pixels.Any(static pixel => pixel != 0));
    }

    [Fact]
    public void A_wild_hand_leaves_no_garbage_and_keeps_the_frame_rate()
    {
        SceneObject finger = new("Finger") { Components = { new GoesWithFinger { _reach = new Vector2(9) } } };
        DrawingSprite hidden = new() { _drawingSprite = finger, _isActive = true, _neededProgress = 2 };
        Sprite sheet = new();
        DrawMechanic brush = new() { _drawSpriteRenderer = sheet, _textureSize = (512, 320), _brushRadius = 14, _isActive = true };
        Add(finger, new SceneObject("Picture") { Components = { new Sprite { Picture = new PixelPicture(512, 320) }, hidden } }, new SceneObject("Sheet") { Components = { sheet, brush } });

        // Lists still grow at first.
        Wild(300);
        // The 300 frames before have let the lists reach their size, so these 100 must allocate
        // nothing.
        Assert.Equal(0, Garbage.Of(() => Wild(100)));

        long start = Stopwatch.GetTimestamp();
        Wild(300);
        // An average over 300 frames, so one slow frame can be evened out by the others.
        double each = Stopwatch.GetElapsedTime(start).TotalMilliseconds / 300;
        Assert.True(each < 16, $"{each} ms a frame");
    }

    [Fact]
    public void A_slider_tells_when_a_finger_comes_moves_and_goes()
    {
        EventSlider slider = new();
        List<string> told = [];
        slider.OnMouseDown += () => told.Add($"down {slider.Value:0.0}");
        slider.OnMouse += () => told.Add($"move {slider.Value:0.0}");
        slider.OnMouseUp += () => told.Add($"up {slider.Value:0.0}");
        // The finger goes down in the middle, which gives 0.5, and is dragged past the right end,
        // so 1.0 is the value held at the limit.
        Add(new SceneObject("Screen") { Components = { new Canvas() }, Children = { new("Slider") { Components = { Area.At(0.5f, 0.5f, 0, 0, 400, 60), new Image("ui/pixel"), slider } } } });
        Vector2 middle = _run.PlaceOf("Slider");
        _run.Drag(middle, middle + new Vector2(600, 0));

        Assert.Equal("down 0.5", told[0]);
        Assert.Contains("move 1.0", told);
        Assert.Equal("up 1.0", told[^1]);
        Assert.Single(told, static x => x.StartsWith("up", StringComparison.Ordinal));
    }

    /// <summary>From corner to corner within a frame.</summary>
    private void Wild(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            // x jumps between 380 and 900 while y steps by 37 and wraps within 240 to 559; frame 9
            // gives 9 * 37 % 320 = 13, hence (900, 253). Only the first frame of a call begins a
            // touch.
            _run.Stage.Input.PutFinger(0, i == 0 ? TouchPhase.Began : TouchPhase.Moved, new Vector2(i % 2 == 0 ? 380 : 900, 240 + i * 37 % 320));
            _run.Player.Frames(1);
        }
    }

    /// <summary>
    /// Things enter the scene in the order given, then a tenth of a second passes so that they are
    /// started when the test goes on.
    /// </summary>
    private void Add(params SceneObject[] things)
    {
        foreach (SceneObject thing in things)
            _run.Stage.Scene.Children.Add(thing);
        _run.Run(0.1f);
    }

    private static Vector2 ToScreen(Vector2 world) => Camera.Main!.ToScreen(world);
}

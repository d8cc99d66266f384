/*
 * Tests a picture that a finger paints on or rubs away. The first test plays the painting gallery;
 * the others call Lay to put a square sheet before the camera and then drive it with Press, Move
 * and Lift, which take world places and run one frame each. Painted and Pixel read the result from
 * the sheet's own picture, so they need Lay first.
 */
using System.Numerics;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Painting and rubbing with a finger.</summary>
public sealed class PaintingTests : IDisposable
{
    private readonly GameRun _game = new();
    private Drawable _sheet = null!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_window_is_rubbed_clean_where_the_finger_was()
    {
        _game.Open("BareStage"); // brings the services
        _game.Player.Open(PaintGallery.Template);
        Drawable glass = _game.Find<Drawable>("Window");
        Vector2 middle = _game.PlaceOf("Window"), aside = middle + new Vector2(150, 0);
        _game.Drag(middle, aside);
        float once = glass.GetPercentage();
        Assert.InRange(once, 0.03f, 0.1f);

        _game.Drag(middle, aside);
        // The share counts pixels and not strokes, so rubbing the same line again adds nothing.
        Assert.Equal(once, glass.GetPercentage());
        // Ten strokes, 60 apart, sweep the pane from bottom to top.
        for (float y = -270; y <= 270; y += 60)
            _game.Drag(middle + new Vector2(-280, y), middle + new Vector2(280, y), 0.1f);
        Assert.False(glass.Enabled); // the last dust has gone by itself
        Assert.True(glass.GetPercentage() > 0.93f);
    }

    [Fact]
    public void A_dab_is_round_and_white_and_only_a_press_on_the_sheet_paints()
    {
        Lay(new Pen(), 200);
        Press(Vector2.Zero);
        // One dab changes 325 of the 40000 pixels. The sheet is 200 pixels or 2 units wide, so its
        // middle is pixel 100, 100.
        Assert.Equal((325, 0xffffffffu), (Painted, Pixel(100, 100)));
        Lift();

        // Comes from outside: paints nothing.
        Press(new Vector2(2, 0));
        Move(new Vector2(0.5f, 0));
        Lift();
        Assert.Equal(325, Painted);

        // Leaves and comes back elsewhere: a new stroke, no line between them.
        Press(new Vector2(-0.7f, -0.7f));
        Move(new Vector2(-2, 0));
        Move(new Vector2(-0.7f, 0.7f));
        Lift();
        // The middle dab and two new ones, none overlapping; a line between the last two would
        // push the count above 975.
        Assert.Equal(3 * 325, Painted);
    }

    [Fact]
    public void A_turned_and_mirrored_sheet_is_painted_where_the_finger_is()
    {
        Lay(new Pen(), 200);
        _sheet.Owner.Angle = 45;
        _sheet.Owner.LocalScale = new Vector3(-2, 2, 1);
        Press(_sheet.Owner.ToWorld(new Vector2(0.5f, 0.5f)));
        // Local 0.5, 0.5 is pixel (0.5 + 1) * 100 = 150 across and, as rows count from the top, (1
        // - 0.5) * 100 = 50 down. The count stays 325 because the dab is measured in the picture's
        // pixels, not in the doubled size on the stage.
        Assert.Equal((325, uint.MaxValue), (Painted, Pixel(150, 50)));
    }

    [Theory]
    [InlineData(0, 0x000000ffu)]
    [InlineData(128, 0xff0000ffu)]
    public void A_full_pen_shows_its_pattern_or_a_hole(byte alpha, uint expected)
    {
        PixelPicture red = new(3, 3);
        // The pattern's own alpha, 0x40, does not reach the sheet: the pen's 0 makes a hole and
        // its 128 ends as full 0xff, while the red stays.
        Array.Fill(red.Pixels, 0x400000ffu);
        Lay(new PenFullAlpha { Sprite = red, _alpha = alpha }, 200);
        Press(default);
        Assert.Equal(expected, Pixel(100, 100));

        _sheet.SetFullAlpha(0);
        // Only the alpha byte is cleared. The pixels still count as painted, so the share does not
        // depend on alpha.
        Assert.Equal((325, expected & 0xffffff), (Painted, Pixel(100, 100)));
    }

    [Fact]
    public void A_fast_finger_on_a_large_sheet_leaves_no_gap_and_no_garbage()
    {
        Lay(new Pen(), 1024);
        _sheet._drawRadius = 40;
        Press(new Vector2(-4.5f, -4.5f));
        Move(new Vector2(4.5f, -4.5f));
        // The finger jumps from -4.5 to 4.5 within one frame, which is pixel 62 to 962. The pixels
        // between must be filled in by the stroke itself.
        for (int x = 62; x < 962; x++)
            Assert.Equal(uint.MaxValue, Pixel(x, 1023 - 62));

        Vector2 left = Camera.Main!.ToScreen(new Vector2(-4, 2)), right = Camera.Main.ToScreen(new Vector2(4, 4));
        Input input = _game.Stage.Input;
        // A first round warms everything up, so that the measured one counts only what painting
        // allocates each time.
        Wave();
        Assert.Equal(0, Garbage.Of(Wave));

        void Wave()
        {
            for (int i = 0; i < 20; i++)
                Sweep(i);
        }

        void Sweep(int number)
        {
            // The finger is still down from the press above. It swings from side to side, a pixel
            // higher each time, so each frame paints a long new line.
            input.PutFinger(0, TouchPhase.Moved, (number % 2 == 0 ? right : left) + new Vector2(0, number));
            _game.Stage.Frame(1 / 60.0);
        }
    }

    [Fact]
    public void Without_a_camera_a_pen_or_any_size_nothing_happens()
    {
        Lay(new Pen(), 200);
        // The finger stays down through the whole test while one thing after another is missing:
        // size, pen, camera. The size comes back only after its frame has run, and the pen goes
        // before the next, so no frame has all three.
        _sheet.Owner.LocalScale = new Vector3(0, 0, 1);
        Press(default);
        _sheet.Owner.LocalScale = Vector3.One;
        _sheet.DrawableMarker!.Destroy();
        _game.Run(0.1f);
        Assert.Equal(0, Painted);
        Camera.Main!.Owner.Destroy();
        _game.Run(0.1f);
        Assert.Equal(0, Painted);
    }

    /// <summary>
    /// The share is a float, so the product is rounded back to a whole number of pixels.
    /// </summary>
    private int Painted => (int)MathF.Round(_sheet.GetPercentage() * Pixels.Pixels.Length);

    private PixelPicture Pixels => (PixelPicture)_sheet.Owner.Get<Sprite>()!.Picture!;

    private uint Pixel(int x, int row) => Pixels.Pixels[row * Pixels.Width + x];

    private void Lay(DrawableMarker marker, int size)
    {
        _game.Open("BareStage");
        SceneObject sheet = new("Sheet")
        {
            Components = { new Sprite { Picture = new PixelPicture(size, size) }, new BoxCollider { IsTrigger = true, Size = new Vector2(size / 100f) }, marker },
        };
        _sheet = sheet.Add(new Drawable { DrawableMarker = marker, _hitTarget = sheet });
        _game.Stage.Scene.Children.Add(sheet);
        _game.Player.Frames(1);
    }

    private void Press(Vector2 place) => Put(TouchPhase.Began, place);

    private void Move(Vector2 place) => Put(TouchPhase.Moved, place);

    /// <summary>
    /// The finger lifts at (-3, -3), off the 200 pixel sheet, so the lift itself paints nothing.
    /// </summary>
    private void Lift() => Put(TouchPhase.Ended, new Vector2(-3));

    private void Put(TouchPhase phase, Vector2 place)
    {
        _game.Stage.Input.PutFinger(0, phase, Camera.Main!.ToScreen(place));
        // One frame per event, so that the sheet sees each place of the finger separately.
        _game.Player.Frames(1);
    }
}

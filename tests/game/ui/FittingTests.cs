/*
 * Checks how cameras, scene objects and interface elements adapt to the shape of the window. Shape
 * sets the window, a scaler or adapter is added to the bare stage, and the resulting size, place
 * or scale is compared with numbers worked out by hand. Some parts act as soon as they are added,
 * others after a short run or a direct call, so the window usually has to be set first. The
 * constructor opens a new stage for each case and Dispose ends it.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.CameraScaler;
using Leaflock.Game.ToolIC;
using Leaflock.Host;
using SafeAreaAlignment = Leaflock.Game.UI.SafeAreaAlignment;

namespace Leaflock.Tests;

public sealed class FittingTests : IDisposable
{
    private readonly GameRun _game = new();

    public FittingTests() => _game.Open("BareStage");

    private static Camera View => Camera.Main!;

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Despite its name, _useExtrapolate blends between the two nearest entries and stops at the
    /// outer ones. Shape 1.75 lies half way from 1.5 to 2 and gives 3 and 30 degrees, while 2.2
    /// stays at 4 and 40. Without it the nearest entry is taken as it is: 1.7 is 0.2 from 1.5 and
    /// 0.3 from 2, so 2 and 20.
    /// </summary>
    [Theory]
    [InlineData(1.75f, true, 3, 30)] // half way
    [InlineData(2.2f, true, 4, 40)] // beyond the last
    [InlineData(1.7f, false, 2, 20)]
    [InlineData(1.75f, false, 2, 20)] // a tie goes to the earlier one
    public void A_thing_stands_where_it_was_placed_for_such_a_window(float shape, bool between, float place, float angle)
    {
        Shape(shape);
        SceneObject thing = Add(new SceneObject("Thing")
        {
            Components = { new ItemAutoScaler { isPlayOnStart = true, _useExtrapolate = between, itemStats = [Stats(1.5f, 2, 20), Stats(2, 4, 40)] } },
        });
        _game.Run(0.1f);
        Assert.True(Vector3.Distance(new Vector3(place), thing.LocalPosition) < 0.001f);
        Assert.True(Vector3.Distance(new Vector3(place), thing.LocalScale) < 0.001f);
        Assert.Equal(angle, thing.Angle, 0.01f);

        static AspectRatioItemsStats Stats(float aspect, float place, float angle) => new()
        {
            aspect = aspect, localpoint = new Vector3(place), localscale = new Vector3(place), localrotation = Quaternion.CreateFromYawPitchRoll(0, 0, float.DegreesToRadians(angle)),
        };
    }

    [Fact]
    public void A_camera_takes_the_nearest_framing_whole()
    {
        CameraAutoScaler scaler = new() { moviePointName = "Porch", cameraAspectRatioStats = [Stats(4 / 3f, 4), Stats(16 / 9f, 6)] };
        View.Owner.Components.Add(scaler);
        // Shape 1.5 is 0.17 from 4/3 and 0.28 from 16/9, so it gets size 4. Blending would give
        // 4.75.
        foreach ((float shape, float size) in new[] { (2f, 6f), (1.5f, 4), (1, 4) })
        {
            Shape(shape);
            scaler.AutoScaleToCurrentRatio();
            Assert.Equal((size, new Vector3(size, 0, -10)), (View.Size, View.Owner.Position));
            Assert.Equal(size, scaler.GetMovieSize());
        }

        Assert.Contains("IAS Camera [ Porch ] установлены параметры аспекта :2", _game.Lines);
        scaler.cameraAspectRatioStats = [Stats(1, 0)]; // never without a height
        scaler.AutoScaleToCurrentRatio();
        // The 4 is left from the last window of the loop, as the entry with size 0 is not applied.
        Assert.Equal(4, View.Size);

        static CameraAspectRatioStats Stats(float aspect, float size) => new() { aspectRatio = aspect, mainCamera_scale = size, mainCamera_pos = new Vector3(size, 0, -10) };
    }

    [Fact]
    public void Kept_arrangements_come_back_with_their_window()
    {
        CameraAutoScaler camera = new();
        View.Owner.Components.Add(camera);
        ItemAutoScaler item = new();
        Area area = Area.At(0.5f, 0.5f, 0, 0, 100, 50);
        UIAutoScaler element = new() { _rectTransform = area, _ParametersToSave = [SavedUIParameter.PosX, SavedUIParameter.Width, SavedUIParameter.Height, SavedUIParameter.localScale, SavedUIParameter.Top] };
        SceneObject thing = new("Thing") { Components = { item } }, sign = new("Sign") { Components = { area, element } };
        // A gap, an object without any scaler and a repeated camera are all put in on purpose.
        // None may stop the others, and the camera must still get just one entry per window.
        AutoScalerCollector all = new() { items = [View.Owner, null, new SceneObject("Plain"), thing, sign, View.Owner] };
        Add(new SceneObject("Canvas") { Components = { new Canvas(), all }, Children = { sign } });
        Add(thing);

        foreach (float shape in new[] { 1.78f, 1 })
        {
            Shape(shape);
            Arrange(shape);
            // On the collector this call stores the present arrangement for the present window;
            // LoadAllItems is what puts it back.
            all.AutoScaleToCurrentRatio();
        }

        Shape(1.777f); // nearly the same shape: only a camera minds
        Arrange(1.777f);
        all.AutoScaleToCurrentRatio();
        // 1.777 is only 0.003 from 1.78. The camera makes a third entry of it, while the item and
        // the element write the new values into the entry they have, which keeps its ratio of
        // 1.78.
        Assert.Equal((3, 2, 2), (camera.cameraAspectRatioStats.Count, item.itemStats.Count, element._AspectRatioStats.Count));
        Assert.Equal(1.78f, element._AspectRatioStats[0].aspectRatio, 0.0001f);

        // Spoils everything without storing it, so that what is read afterwards can only come from
        // the kept entries.
        Arrange(9);
        all.LoadAllItems();
        Assert.Equal(1.777f, View.Size, 0.001f);
        Assert.Equal(1.777f, thing.Place.X, 0.001f);
        Assert.Equal((177.7f, 17.77f, 1.777f), (MathF.Round(area.Bounds.Width, 2), MathF.Round(area.Spot.X, 2), MathF.Round(sign.LocalScale.X, 3)));

        // Derives each kept value from one number, so a mix-up between windows shows: 1.777 gives
        // a width of 177.7, a spot of 17.77 and a scale of 1.777.
        void Arrange(float value)
        {
            View.Size = value;
            thing.Place = new Vector2(value);
            area.Size = new Vector2(value * 100, 50);
            area.Spot = new Vector2(value * 10, 0);
            sign.LocalScale = new Vector3(value);
        }
    }

    [Fact]
    public void Between_two_windows_an_element_lies_between_unless_they_speak_of_different_things()
    {
        Area area = Area.At(0.5f, 0.5f, 7, 0, 100, 50);
        UIAutoScaler scaler = new()
        {
            _rectTransform = area, _useExtrapolate = true, _isPlayOnStart = true,
            _AspectRatioStats = [Stats(1, SavedUIParameter.PosX, 100), Stats(2, SavedUIParameter.PosY, 300)],
        };
        // Set before the element joins the scene, because it fits itself on start.
        Shape(1.5f);
        Add(new SceneObject("Canvas") { Components = { new Canvas() }, Children = { new SceneObject("Sign") { Components = { area, scaler } } } });
        _game.Run(0.1f);
        // Width is in both entries, so it is blended: half way from 100 to 300 is 200. PosX is in
        // the first alone, so it keeps its 7 and takes nothing of the 99.
        Assert.Equal((200, 7), (area.Bounds.Width, area.Spot.X));

        static AspectRatioUIStats Stats(float aspect, SavedUIParameter second, float wide) => new()
        {
            aspectRatio = aspect, parametersToSave = [new UIParameterValue { parameter = SavedUIParameter.Width, value = wide }, new UIParameterValue { parameter = second, value = 99 }],
        };
    }

    /// <summary>
    /// The star gets the inverse of the bar's scale, 1 / 0.25 = 4, so the two multiply to 1. An
    /// empty bar can't be inverted and gives 0 instead of infinity.
    /// </summary>
    [Theory]
    [InlineData(0.25f, 0.25f, 4)]
    [InlineData(0, 0, 0)]
    public void A_star_on_a_bar_keeps_its_shape(float filled, float bar, float star)
    {
        SceneObject[] parts = [Add(new SceneObject("Bar")), Add(new SceneObject("Star"))];
        Image fill = new() { FillAmount = filled };
        Add(new SceneObject("Fill") { Components = { fill, new FillAmountToScale { _imageWithFillAmount = fill, _transformToScale = parts[0], _fxPivot = parts[1] } } });
        _game.Run(0.1f);
        Assert.Equal((new Vector3(bar, 1, 1), new Vector3(star, 1, 1)), (parts[0].LocalScale, parts[1].LocalScale));
    }

    /// <summary>
    /// Size is half the height of the view. The height of 10 asks for 5, the width for half of it
    /// divided by the shape: 20 / 2 / (16/9) = 5.625 and 10 / 2 / (16/9) = 2.8125. Full takes the
    /// smaller of the two, so the view never reaches past the picture.
    /// </summary>
    [Theory]
    [InlineData(CameraFitSprite.FitType.Full, 20, 16 / 9f, 5)]
    [InlineData(CameraFitSprite.FitType.Full, 10, 16 / 9f, 2.8125f)]
    [InlineData(CameraFitSprite.FitType.Horizontal, 20, 1, 10)]
    [InlineData(CameraFitSprite.FitType.Vertical, 10, 16 / 9f, 5)]
    public void A_view_fits_a_picture_ten_high(CameraFitSprite.FitType type, float wide, float shape, float size)
    {
        Shape(shape);
        Sprite picture = new() { Size = new Vector2(wide, 10) };
        Add(new SceneObject("Picture", 3, 2) { Components = { picture } });
        // No time is run after this, so the fit has to happen on being added.
        View.Owner.Components.Add(new CameraFitSprite { m_Sprite = picture, m_FitType = type, _alignCameraPosition = true });
        Assert.Equal(size, View.Size, 0.01f);
        // The camera follows the picture in height only: y becomes 2, but x stays 0 although the
        // picture stands at 3.
        Assert.Equal(new Vector2(0, 2), View.Owner.Place);
    }

    [Fact]
    public void A_window_without_a_size_spoils_nothing()
    {
        Sprite sky = new() { Size = new Vector2(4, 4) };
        CameraVerticalStretchingAdapter width = new();
        View.Owner.Components.Add(width);
        SceneObject wide = Add(new SceneObject("Sky") { Components = { sky, new WidthFitter() } });
        SafeAreaAlignment aside = new();
        Area area = Area.At(1, 1, -50, -50, 40, 40);
        Add(new SceneObject("Canvas") { Components = { new Canvas(), new CanvasAdapter() }, Children = { new SceneObject("Button") { Components = { area, aside } } } });
        // The empty window comes first, where a ratio would be 0 / 0. Were such a result kept in a
        // size or place, the proper window after it couldn't give clean numbers.
        foreach (Vector2 screen in new[] { Vector2.Zero, new Vector2(2000, 1000) })
        {
            _game.Stage.Device.Screen = screen;
            width.SetCameraSize();
            aside.RefreshPosition();
            _game.Run(0.1f);
        }

        Assert.Equal(5.875f, View.Size);
        // The sky is as wide as the view: 2 * 5.875 high times a shape of 2 makes 23.5.
        Assert.Equal(23.5f, sky.Bounds.Width, 0.01f);
        Assert.Equal(wide.LocalScale.X, wide.LocalScale.Y);
        Assert.Equal(new Vector2(-50), area.Spot);
    }

    [Fact]
    public void A_notch_above_pushes_down_what_hangs_there()
    {
        _game.Stage.Device.Screen = new Vector2(1000, 800);
        // Leaves the upper 100 of the 800 pixels out of the safe area.
        _game.Stage.Device.SafeArea = new Rect(default, new Vector2(1000, 700));
        Canvas canvas = new() { Reference = new Vector2(2000, 1600) };
        Area corner = Area.At(1, 1, -50, -50, 40, 40), middle = Area.At(0.5f, 0.5f, 5, 5, 40, 40);
        SafeAreaAlignment aside = new();
        Add(new SceneObject("Canvas")
        {
            Components = { canvas },
            Children = { new SceneObject("Corner") { Components = { corner, aside } }, new SceneObject("Middle") { Components = { middle, new SafeAreaAlignment() } } },
        });
        _game.Run(0.1f);
        aside.RefreshPosition();
        // The canvas counts two units for each pixel, so 100 pixels push the corner down by 200,
        // from -50 to -250. The refresh after the run must not add a second shift.
        Assert.True(Vector2.Distance(new Vector2(-50, -250), corner.Spot) < 0.01f);
        Assert.Equal(new Vector2(5), middle.Spot);
    }

    /// <summary>
    /// The reference is 16/9. A narrower window is short of width and gets 0; one of the same shape
    /// already gets 1.
    /// </summary>
    [Theory]
    [InlineData(4 / 3f, 0)]
    [InlineData(16 / 9f, 1)]
    public void An_interface_fits_the_scarce_side(float shape, float match)
    {
        Shape(shape);
        Canvas canvas = new() { Reference = new Vector2(1920, 1080) };
        Add(new SceneObject("Canvas") { Components = { canvas, new CanvasAdapter() } });
        Assert.Equal(match, canvas.Match);
    }

    private SceneObject Add(SceneObject thing)
    {
        _game.Stage.Scene.Children.Add(thing);
        return thing;
    }

    /// <summary>
    /// Keeps the height at 900 and varies the width alone.
    /// </summary>
    private void Shape(float aspect) => _game.Stage.Device.Screen = new Vector2(aspect * 900, 900);
}

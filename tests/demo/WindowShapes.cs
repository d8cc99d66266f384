/*
 * Shows how camera, fire and sign fit themselves to the shape of the window. One table holds the
 * framings by hand, and three small converters turn each row into the stats that the scaler of
 * each object takes. All three scalers are set to play on start. A collector holds the same three
 * objects, and the two buttons work through it, one to keep the present state and one to load it
 * again.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Game.CameraScaler;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>
/// One camp for windows of four shapes, each framed by hand. The fire can be carried: the camera button keeps how everything
/// stands now for this shape of window, the arrow button puts everything in its place after the window has changed.
/// </summary>
internal static class WindowShapes
{
    /// <summary>Width by height, what the view shows, where the fire burns, and how the sign lies.</summary>
    private static readonly (float Shape, Vector2 Middle, float Size, Vector2 Fire, float FireSize, float SignWide, float SignSize)[] _framings =
    [
        (0.6f, new Vector2(0.4f, -0.2f), 3.7f, new Vector2(0.7f, -3.1f), 1.2f, 300, 1.1f),
        (4 / 3f, new Vector2(0.8f, -0.6f), 3.2f, new Vector2(3.6f, -2.7f), 1.1f, 420, 1),
        (1.6f, new Vector2(0.6f, -0.5f), 3.3f, new Vector2(4.2f, -2.6f), 1.1f, 520, 1),
        (2.4f, new Vector2(0, -0.6f), 3.2f, new Vector2(5.6f, -2.2f), 1, 760, 0.9f),
    ];

    public static readonly Template<SceneObject> Template = new("Scenes/WindowShapes", static () =>
    {
        SceneObject camera = new("Camera")
        {
            Components = { new Camera(), new CameraAutoScaler { moviePointName = "Camp", isPlayOnStart = true, cameraAspectRatioStats = [.. _framings.Select(ViewOf)] } },
        };
        // Drawn over the tent and the meadow, with order 5 against 1 and -5, so it stays visible
        // wherever it is dragged.
        SceneObject fire = new("Fire")
        {
            Components =
            {
                new Sprite("adventures/camp-fire") { Order = 5 },
                new ItemAutoScaler { isPlayOnStart = true, _useExtrapolate = true, itemStats = [.. _framings.Select(FireOf)] },
                new MouseDrag { isStay = true, dragDelta = default }, new CircleCollider { Radius = 0.8f, IsTrigger = true },
            },
        };
        SceneObject sign = Sign();
        // Both buttons reach only what is listed here; another object with a scaler has to be
        // added as well.
        AutoScalerCollector all = new() { items = [camera, fire, sign] };
        return new SceneObject("WindowShapes")
        {
            Components = { all },
            Children =
            {
                camera, SceneParts.Touches(),
                new SceneObject("Meadow") { Components = { new Sprite("adventures/camp-meadow") { Order = -5 } } },
                new SceneObject("Tent", 0.4f, -2) { Components = { new Sprite("adventures/camp-tent") { Order = 1 } } },
                fire,
                new SceneObject("Screen")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        sign,
                        Ui.Button("Keep", "button-camera", Area.At(0, 0, 80, 80, 104, 110), all.AutoScaleToCurrentRatio),
                        Ui.Button("Again", "button-repeat", Area.At(1, 0, -80, 80, 104, 110), all.LoadAllItems),
                    },
                },
            },
        };
    });

    /// <summary>A bar that each tap fills a little more, with a star at its end that isn't squashed.</summary>
    private static SceneObject Sign()
    {
        // Hangs 70 below the middle of the upper edge. The width of 400 is only a beginning, as
        // the framings bring their own.
        Area area = Area.At(0.5f, 1, 0, -70, 400, 60);
        // Clear and one unit large, it isn't meant to be seen: it only carries the amount that
        // FillAmountToScale reads for the bar.
        Image fill = new() { CatchesTouches = false, Fill = FillKind.Right, FillAmount = 0.75f, Tint = Color.Clear };
        Button more = new();
        // Goes round in five steps: 0.75, 1, then 1.25 % 1.25 = 0, 0.25, 0.5. A remainder by 1
        // would skip the full bar.
        more.OnClick += () => fill.FillAmount = (fill.FillAmount + 0.25f) % 1.25f;
        // The anchors stretch the bar over the whole sign and the negative size leaves a margin: a
        // sign of 400 by 60 gives 376 by 32, starting 12 from the left. With the pivot on the
        // left, scaling moves only the right end. The image lets touches through to the sign's
        // button.
        SceneObject star = Ui.Picture("Star", "star-lit", Area.At(1, 0.5f, 0, 0, 60, 60)), bar = new("Bar")
        {
            Components = { new Area { AnchorMin = default, AnchorMax = Vector2.One, Size = new Vector2(-24, -28), Pivot = new Vector2(0, 0.5f), Spot = new Vector2(12, 0) }, new Image { Tint = Color.Hex("#f9b83d"), CatchesTouches = false } },
            Children = { star },
        };
        return new SceneObject("Sign")
        {
            Components =
            {
                area, new Image("ui/bar"),
                new UIAutoScaler
                {
                    _rectTransform = area, _isPlayOnStart = true, _useExtrapolate = true,
                    _ParametersToSave = [SavedUIParameter.Width, SavedUIParameter.localScale], _AspectRatioStats = [.. _framings.Select(SignOf)],
                },
                new FillAmountToScale { _imageWithFillAmount = fill, _transformToScale = bar, _fxPivot = star }, more,
            },
            Children = { bar, new SceneObject("Fill") { Components = { Area.At(0, 0, 0, 0, 1, 1), fill } } },
        };
    }

    /// <summary>
    /// The parameter repeats the row of the table by position, with unused parts left unnamed, so a
    /// new column has to be added in all three converters. The camera stays at depth -10.
    /// </summary>
    private static CameraAspectRatioStats ViewOf((float Shape, Vector2 Middle, float Size, Vector2, float, float, float) x) =>
        new() { aspectRatio = x.Shape, mainCamera_scale = x.Size, mainCamera_pos = new Vector3(x.Middle, -10) };

    /// <summary>
    /// The same values serve for world and local, which holds as long as the fire hangs directly
    /// under the scene's unmoved, unscaled root.
    /// </summary>
    private static AspectRatioItemsStats FireOf((float Shape, Vector2, float, Vector2 Fire, float FireSize, float, float) x)
    {
        Vector3 place = new(x.Fire, 0), size = new(x.FireSize);
        return new AspectRatioItemsStats { aspect = x.Shape, point = place, localpoint = place, scale = size, localscale = size };
    }

    /// <summary>
    /// The two parameters are those named in _ParametersToSave. At shape 0.6 the sign is 300 wide
    /// and scaled by 1.1, so it looks 330 wide; its height of 60 isn't among them.
    /// </summary>
    private static AspectRatioUIStats SignOf((float Shape, Vector2, float, Vector2, float, float SignWide, float SignSize) x) => new()
    {
        aspectRatio = x.Shape,
        parametersToSave =
        [
            new UIParameterValue { parameter = SavedUIParameter.Width, value = x.SignWide },
            new UIParameterValue { parameter = SavedUIParameter.localScale, value = x.SignSize },
        ],
    };
}

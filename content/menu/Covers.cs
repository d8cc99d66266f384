using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What can lie over the whole picture within a scene.</summary>
public static class Covers
{
    /// <summary>Over everything but the travelling family and the message boxes.</summary>
    private const int CoverOrder = 5000;

    /// <summary>Over all panels, and under the hand.</summary>
    private const int SpotlightOrder = 300;

    private static readonly Asset<MaskFormData> _forms = new("MaskFormData", static () => new MaskFormData
    {
        MaskFormTemplates =
        [
            .. new[] { MaskFormType.Circle, MaskFormType.NineAngleSquare, MaskFormType.Square, MaskFormType.Hexagon }
                .Select(static form => new MaskFormTemplate { MaskFormType = form, Sprite = Pictures.Get("ui/" + form) }),
        ],
    });

    public static readonly Template<FakeFade> FakeFade = new("UI/CanvasFakeFade", static () =>
    {
        // Touches pass: a clear cover lies there all the time.
        Image cover = new() { Tint = Ui.Ink.Fade(0), CatchesTouches = false };
        return new SceneObject("CanvasFakeFade")
        {
            Components = { new Canvas { Order = CoverOrder }, new FakeFade { _image = cover } },
            Children = { new("Cover") { Components = { Area.Filling(), cover } } },
        };
    });

    /// <summary>Part of each scene that explains something.</summary>
    public static readonly Template<Fader> Spotlight = new("UI/Spotlight", static () =>
    {
        // Only shows the way: whoever taps elsewhere may.
        Image dark = new() { Tint = Color.Hex("#38205c").Fade(0), CatchesTouches = false };
        FadeImage fade = new() { _spriteRenderer = dark };
        VisibleMask mask = new() { _darkness = dark, _maskFormData = _forms };
        return new SceneObject("Spotlight")
        {
            Components = { new Fader { _fadeImage = fade, _visibleMask = mask } },
            Children =
            {
                new("Canvas")
                {
                    Components = { new Canvas { Order = SpotlightOrder, CatchesTouches = false } },
                    Children = { new("Dark") { Components = { Area.Filling(), dark, fade } } },
                },
                new("Hole") { Components = { mask } },
            },
        };
    });

    public static IEnumerable<Resource> All => [FakeFade, Spotlight, _forms];
}

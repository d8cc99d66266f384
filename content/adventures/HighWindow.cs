using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What a window higher than 4:3 shows above and below the boys' games.</summary>
internal static class HighWindow
{
    /// <summary>Strings are longer than any window is high, also those of clouds that are still far away.</summary>
    private const float String = 60;

    /// <summary>Of a sheet of cloth the clothes line with its pegs keeps its size.</summary>
    private const int Hem = 64;

    /// <summary>Where each drawing hangs on its strings.</summary>
    private static readonly Dictionary<string, (float Y, float[] X)> _knots = new()
    {
        ["paper-sun"] = (2.6f, [0]), ["cotton-cloud-1"] = (2.3f, [-0.52f, 0.6f]), ["cotton-cloud-2"] = (2.3f, [-0.3f, 0.36f]), ["paper-moon"] = (2.6f, [0]), ["paper-gull"] = (0.3f, [0]),
    };

    /// <summary>Two drawings, "-above" and "-below", in which a picture goes on.</summary>
    public static SceneObject Around(string picture, float size, int order) => new("Around")
    {
        Components = { new HighScenery { Beyond = AdventureScreen.Framed } },
        Children = { Lively.Picture($"{picture}-above", 0, 0, size, order, 1), Lively.Picture($"{picture}-below", 0, 0, size, order, 1) },
    };

    /// <summary>A bed sheet whose clothes line is always at the upper edge.</summary>
    /// <param name="half">Half the height of what the camera shows.</param>
    public static SceneObject Sheet(string picture, float y, float size, int order, float half = AdventureScreen.Half)
    {
        SceneObject sheet = Grown(picture, y, size, order, half, up: true, down: false);
        Sprite sprite = sheet.Get<Sprite>()!;
        sprite.Picture = new Picture(sprite.Picture!.Path, sprite.Picture.Bounds) { Slices = new Vector4(0, Hem, 0, 0) };
        return sheet;
    }

    /// <summary>The sea to its lower edge, or the light over the whole window.</summary>
    public static SceneObject Grown(string picture, float y, float size, int order, float half = AdventureScreen.Half, bool up = false, bool down = true)
    {
        SceneObject grown = Lively.Picture(picture, 0, y, size, order, 1);
        grown.Components.Add(new HeightFitter { _half = half, _up = up, _down = down });
        return grown;
    }

    /// <summary>A picture on strings that come from above the window.</summary>
    public static SceneObject Hung(string picture, float x, float y, float size, int order, float seconds = 1, Track? track = null, Color? tint = null)
    {
        SceneObject hung = Lively.Picture(picture, x, y, size, order, seconds, track);
        hung.Get<Sprite>()!.Tint = tint ?? Color.White;
        (float knot, float[] strings) = _knots[picture];
        foreach (float at in strings)
            hung.Children.Add(new SceneObject("String", at, knot + String / 2)
            {
                Components = { new Sprite("ui/pixel") { Size = new Vector2(0.025f, String), Tint = (tint ?? Color.Hex("#fffaf0")).Fade(0.8f), Order = order } },
            });
        return hung;
    }

    /// <summary>Clouds and gulls above the picture.</summary>
    public static SceneObject Heights(int order) => new("Heights")
    {
        Children =
        {
            Swaying("cotton-cloud-1", 2.6f, 6.45f, 0.95f, order, 0.3f, 11), Swaying("cotton-cloud-2", -4.2f, 6.9f, 0.9f, order, 0.25f, 9),
            Swaying("cotton-cloud-2", 4.7f, 7.7f, 0.65f, order, 0.2f, 8), Gull(-1.9f, 6.05f, 1, order, 4.2f), Gull(0.1f, 7.3f, 0.75f, order, 3.4f),
        },
    };

    private static SceneObject Swaying(string picture, float x, float y, float size, int order, float by, float seconds) =>
        new("Place", x, y) { Children = { Hung(picture, 0, 0, size, order, seconds, new Track("") { X = Lively.Sway(by, seconds) }) } };

    private static SceneObject Gull(float x, float y, float size, int order, float seconds) =>
        new("Place", x, y) { Children = { Hung("paper-gull", 0, 0, size, order + 1, seconds, new Track("") { Y = Lively.Sway(0.08f, seconds), Turn = Lively.Sway(4, seconds) }) } };
}

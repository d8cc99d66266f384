using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What can lie over the whole picture within a scene.</summary>
public static class Covers
{
    /// <summary>Over all panels, but below the travelling family and the message boxes.</summary>
    private const int Order = 500;

    public static readonly Template<FakeFade> FakeFade = new("UI/CanvasFakeFade", static () =>
    {
        // Touches pass: a clear cover lies there all the time.
        Image cover = new() { Tint = Ui.Ink.Fade(0), CatchesTouches = false };
        return new SceneObject("CanvasFakeFade")
        {
            Components = { new Canvas { Order = Order }, new FakeFade { _image = cover } },
            Children = { new("Cover") { Components = { Area.Filling(), cover } } },
        };
    });

    public static IEnumerable<Resource> All => [FakeFade];
}

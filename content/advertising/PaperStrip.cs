using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A strip at the edge in place of a banner.</summary>
public static class PaperStrip
{
    public static readonly Template<AdStrip> Template = new("AdStrip", static () =>
    {
        Area area = Area.At(0.5f, 0, 0, 0, 480, 70);
        return new SceneObject("Strip")
        {
            Components = { new Canvas { Order = 32000 }, new AdStrip { _area = area } },
            Children = { new("Paper") { Components = { area, new Image("ui/plate") } } },
        };
    });
}

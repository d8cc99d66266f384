using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A strip at the edge in place of a banner: toys on a plate.</summary>
public static class PaperStrip
{
    private const float Wide = 480, Tall = 70;

    public static readonly Template<AdStrip> Template = new("AdStrip", static () =>
    {
        Area area = Area.At(0.5f, 0, 0, 0, Wide, Tall);
        SceneObject strip = new("Strip") { Components = { area } };
        strip.Children.Add(new SceneObject("Paper") { Components = { Area.Filling(3), new Image("ui/panel-sky") } });
        string[] toys = ["race-car", "hop-frog", "fire-engine", "cuddle-ball", "big-bear"];
        for (int i = 0; i < toys.Length; i++)
            strip.Children.Add(Toy(toys[i], (i - 2) * 84));

        // Over the game, under boxes and what covers a change of scene.
        return new SceneObject("Banner") { Components = { new Canvas { Order = 32000 }, new AdStrip { _area = area } }, Children = { strip } };
    });

    private static SceneObject Toy(string picture, float x) => new(picture)
    {
        Components = { Area.At(0.5f, 0.5f, x, 0, 52, 48), new Image(picture) { KeepAspect = true, CatchesTouches = false } },
    };
}

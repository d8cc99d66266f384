/*
 * Supplies the outdoor scenery of the camp as plain scene objects, which ScoutCamp adds to its
 * scene.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The camp in the open: meadow, gate posts, tent and fire.</summary>
internal static class ScoutPlaces
{
    private const int Far = -20;
    private const float Tile = 20;

    public static SceneObject Meadow()
    {
        // The drawing orders set the depth: surroundings -21, meadow -20, sun and clouds -19, then
        // tent, fire and gate from -6 to -4. All stay below 0, where the people begin.
        SceneObject meadow = new("Meadow")
        {
            Children =
            {
                HighWindow.Around("camp-meadow", 1, Far - 1), HighWindow.Hung("paper-sun", -4.45f, 2.9f, 0.75f, Far + 1, 5, new Track("") { Turn = Lively.Sway(3, 5) }),
                HighWindow.Hung("cotton-cloud-1", -2.35f, 3, 0.7f, Far + 1, 16, new Track("") { X = Lively.Sway(0.4f, 16) }),
                HighWindow.Hung("cotton-cloud-2", 5.4f, 3.1f, 0.7f, Far + 1, 13, new Track("") { X = Lively.Sway(0.5f, 13) }),
                Lively.Picture("camp-tent", 4.5f, -1, 0.88f, -6, 1),
                Lively.Picture("camp-fire", 2.6f, -1.55f, 0.62f, -5, 0.6f, new Track("") { ScaleY = Curve.Resting((0, 0.94f), (0.3f, 1.06f), (0.6f, 0.94f)) }),
                Lively.Picture("camp-gate", -0.2f, -1.7f, 1, -4, 1),
            },
        };
        // Three tiles, at -20, 0 and 20. The outer ones have size -1, so at each seam the meadow
        // meets its own mirror image and the edges fit.
        for (int i = -1; i <= 1; i++)
            meadow.Children.Add(Lively.Picture("camp-meadow", i * Tile, 0, i == 0 ? 1 : -1, Far, 1));
        return meadow;
    }

    /// <summary>Lies before the tent until the boys have come.</summary>
    public static SceneObject Clothes() => new("Clothes", 4.4f, -1.25f)
    {
        Children =
        {
            Lively.Picture("wear-pack-camp", -0.45f, 0.1f, 0.55f, -3, 1), Lively.Picture("wear-hat-scout", 0.4f, 0, 0.6f, -2, 1),
        },
    };
}

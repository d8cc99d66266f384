/*
 * Layers three pictures, puts four toys before them and moves the toys by one looping motion of
 * four seconds. Build places everything, and Film supplies the tracks, whose names match those of
 * the toys: rename both together.
 */
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The frog hops, the car drives by and the plane flies: a film of a few seconds for the card.</summary>
internal static class ToyOuting
{
    /// <summary>
    /// Length should stay a whole multiple of Hop, or the frog's last key falls short of the end.
    /// </summary>
    private const float Length = 4, Hop = 0.5f;

    public static SceneObject Build() => new("Outing")
    {
        Components = { Area.Filling(), new Animator { Graph = new StateTable([Film()]), RealTime = true } },
        Children =
        {
            Layer("Sky", "menu-far"), Layer("House", "menu-middle"), Layer("Meadow", "menu-near"),
            Toy("Plane", "paper-plane-held", -560, 470, 150),
            Toy("Bear", "big-bear", -380, 190, 300),
            Toy("Frog", "hop-frog", 60, 190, 210),
            Toy("Car", "race-car", 900, 100, 230),
        },
    };

    private static SceneObject Layer(string name, string picture) =>
        new(name) { Components = { Area.Filling(), new Image("ui/" + picture) { Covers = true, CatchesTouches = false } } };

    private static SceneObject Toy(string name, string picture, float x, float y, float size) => new(name)
    {
        Components = { Area.At(0.5f, 0, x, y, size, size), new Image(picture) { KeepAspect = true, CatchesTouches = false } },
    };

    /// <summary>
    /// Each hop takes two keys, on the ground and at 70, and one more closes the last. 4 / 0.5
    /// gives 8 hops, so 17 keys lie 0.25 apart, from 0 to 4, and the frog ends on the ground.
    /// </summary>
    private static Motion Film()
    {
        (float, float)[] up = [.. Enumerable.Range(0, (int)(Length / Hop) * 2 + 1).Select(static i => (i * Hop / 2, i % 2 * 70f))];
        return new Motion("Film", Length,
            new Track("Plane") { X = Curve.Linear(0, 0, Length, 1100), Y = Curve.Resting((0, 0), (1.2f, 60), (2.6f, -20), (Length, 50)) },
            new Track("Bear") { Turn = Curve.Resting((0, -4), (1, 4), (2, -4), (3, 4), (Length, -4)) },
            new Track("Frog") { X = Curve.Linear(0, 0, Length, 320), Y = Curve.Resting(up) },
            new Track("Car") { X = Curve.Linear(0, 0, Length, -1900) }) { Loop = true };
    }
}

/*
 * Draws a badge with a letter for each character of a string, on a canvas of its own that callers
 * may extend with further buttons.
 */
using Leaflock.Content;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>Tells which keys do something.</summary>
internal static class ProbeKeys
{
    private const float Size = 70;

    /// <param name="keys">One letter each.</param>
    public static SceneObject Card(string keys)
    {
        SceneObject screen = new("Screen") { Components = { new Canvas() } };
        // The row grows to the left and its last badge stays at x -48. One key gives (0 - 1) * 78
        // + 30 = -48; four keys give -282, -204, -126 and -48. An empty string gives a bare
        // canvas.
        for (int i = 0; i < keys.Length; i++)
            screen.Children.Add(new SceneObject($"Key {keys[i]}")
            {
                Components = { Area.At(1, 1, (i - keys.Length) * (Size + 8) + 30, -50, Size, Size), new Image("ui/badge-honey") { CatchesTouches = false, KeepAspect = true } },
                Children = { Ui.Text("Letter", keys[i..(i + 1)], Area.Filling(8), 34) },
            });
        return screen;
    }
}

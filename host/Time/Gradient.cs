/*
 * Finds the two keys around a share and mixes their colours; keys must stand in rising order of
 * At.
 */
namespace Leaflock.Host;

/// <summary>Colours along 0 to 1.</summary>
public sealed class Gradient(params (float At, Color Color)[] keys)
{
    public IReadOnlyList<(float At, Color Color)> Keys => keys;

    public Color At(float share)
    {
        if (keys.Length == 0)
            return Color.White;

        int next = 0;
        while (next < keys.Length && keys[next].At <= share)
            next++;
        // Keys at the same At are skipped together, so the division below never meets a zero gap.
        if (next == 0)
            return keys[0].Color;
        if (next == keys.Length)
            return keys[^1].Color;

        (float from, Color color) = keys[next - 1];
        return Color.Mix(color, keys[next].Color, (share - from) / (keys[next].At - from));
    }
}

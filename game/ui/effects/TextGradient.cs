/*
 * Colours each corner by where it lies along one axis. Paint first finds the lowest and highest
 * place, then reads the gradient at each corner's share of that span, less Offset.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Colours run across a text or a picture of the interface.</summary>
public sealed class TextGradient : CornerColors
{
    public enum Type { Vertical = 0, Horizontal = 1 }

    public Type GradientType;
    public float Offset;
    internal Gradient gradient = new();

    protected override void Paint(ReadOnlySpan<Vector2> places, Span<Color> colors)
    {
        float lowest = float.MaxValue, highest = float.MinValue;
        foreach (Vector2 place in places)
            (lowest, highest) = (Math.Min(lowest, Along(place)), Math.Max(highest, Along(place)));

        float length = highest - lowest;
        // Between 10 and 30 a corner at 15 has the share 0.25; an Offset of 0.1 makes it 0.15.
        // Without any span the share is 0, which avoids dividing by 0.
        for (int i = 0; i < places.Length; i++)
            colors[i] = gradient.At((length > 0 ? (Along(places[i]) - lowest) / length : 0) - Offset);
    }

    private float Along(Vector2 place) => GradientType == Type.Vertical ? place.Y : place.X;
}

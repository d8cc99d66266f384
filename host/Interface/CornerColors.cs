using System.Numerics;

namespace Leaflock.Host;

/// <summary>Colours the corners of its object's picture or of all its letters anew, each time they are drawn. Outlines stay.</summary>
public abstract class CornerColors : Component
{
    private Vector2[] _places = [];
    private Color[] _colors = [];

    /// <param name="places">In the object's own space.</param>
    /// <param name="colors">To be filled, one for each place.</param>
    protected abstract void Paint(ReadOnlySpan<Vector2> places, Span<Color> colors);

    /// <param name="shade">What the groups above let through.</param>
    internal void Paint(Span<Vertex> corners, Color shade)
    {
        if (corners.Length == 0 || !Matrix3x2.Invert(Owner.Flat, out Matrix3x2 toOwn))
            return;

        if (_places.Length < corners.Length)
            (_places, _colors) = (new Vector2[corners.Length], new Color[corners.Length]);
        for (int i = 0; i < corners.Length; i++)
            _places[i] = Vector2.Transform(corners[i].Place, toOwn);
        Paint(_places.AsSpan(0, corners.Length), _colors.AsSpan(0, corners.Length));
        for (int i = 0; i < corners.Length; i++)
            corners[i].Color = Vertex.Pack(_colors[i] * shade);
    }
}

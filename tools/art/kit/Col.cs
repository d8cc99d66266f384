using System.Globalization;

namespace Art;

/// <summary>A colour, written as "#rrggbb".</summary>
public readonly record struct Col(double R, double G, double B)
{
    public static implicit operator Col(string hex) => new(Part(hex, 1), Part(hex, 3), Part(hex, 5));

    /// <param name="share">0 = this colour, 1 = the other one.</param>
    public Col Mix(Col other, double share) =>
        new(R + (other.R - R) * share, G + (other.G - G) * share, B + (other.B - B) * share);

    public override string ToString() => $"#{(int)Math.Round(R):x2}{(int)Math.Round(G):x2}{(int)Math.Round(B):x2}";

    private static int Part(string hex, int at) => int.Parse(hex.AsSpan(at, 2), NumberStyles.HexNumber);
}

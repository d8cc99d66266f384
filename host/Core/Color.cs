using System.Globalization;
using System.Numerics;

namespace Leaflock.Host;

/// <summary>A colour with its opacity, each part 0 to 1, not premultiplied.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(1, 1, 1, 0);

    /// <summary>"#fff3dc", "fff3dc" or with opacity "#fff3dc80".</summary>
    public static Color Hex(string text)
    {
        ReadOnlySpan<char> digits = text.AsSpan().TrimStart('#');
        uint bits = uint.Parse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        if (digits.Length <= 6)
            bits = bits << 8 | 0xff;
        return new Color((bits >> 24) / 255f, (bits >> 16 & 0xff) / 255f, (bits >> 8 & 0xff) / 255f, (bits & 0xff) / 255f);
    }

    public static Color Mix(Color from, Color to, float share) => new(
        from.R + (to.R - from.R) * share, from.G + (to.G - from.G) * share,
        from.B + (to.B - from.B) * share, from.A + (to.A - from.A) * share);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Color Fade(float alpha) => this with { A = alpha };

    public Vector4 ToVector() => new(R, G, B, A);
}

using System.Numerics;
using System.Runtime.InteropServices;

namespace Leaflock.Host;

/// <summary>One corner: place, place on the atlas page 0 to 1, premultiplied colour.</summary>
[StructLayout(LayoutKind.Sequential)]
public record struct Vertex(Vector2 Place, Vector2 Texture, uint Color)
{
    /// <summary>Red in the lowest byte, as the graphics card reads it.</summary>
    public static uint Pack(Color color)
    {
        if (color == Host.Color.White)
            return uint.MaxValue;

        float alpha = Math.Clamp(color.A, 0, 1);
        return Byte(color.R * alpha) | Byte(color.G * alpha) << 8 | Byte(color.B * alpha) << 16 | Byte(alpha) << 24;
    }

    private static uint Byte(float share) => (uint)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}

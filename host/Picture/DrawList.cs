using System.Numerics;
using System.Runtime.InteropServices;

namespace Leaflock.Host;

/// <summary>One corner: place, place on the atlas page 0 to 1, premultiplied colour.</summary>
[StructLayout(LayoutKind.Sequential)]
public record struct Vertex(Vector2 Place, Vector2 Texture, uint Color);

public enum Blend { Normal, Add, Multiply, Screen }

/// <summary>What a run of triangles does with the mask: nothing, write it, keep to it, keep out of it, or wipe it.</summary>
public enum MaskStep { None, Write, Inside, Outside, Clear }

/// <summary>
/// Where a picture's pixels lie: page, rectangle on it (0 to 1, from the top left), and the rectangle they fill around
/// the pivot. For art files that is exactly <see cref="Picture.Bounds"/>; glyphs and body parts are cut to what is drawn.
/// </summary>
public readonly record struct AtlasCell(int Page, Rect Texture, Rect Bounds);

/// <summary>Keeps the pixels of pictures, glyphs and body parts. The window has one; without it nothing is drawn.</summary>
public interface IAtlas
{
    /// <summary>None while the pixels are still on their way.</summary>
    AtlasCell? Find(Picture picture, float pixelsPerUnit);
}

/// <summary>Draws a list beside the window: photos, mirrors, painting games. The window has one.</summary>
public interface IPhotographer
{
    /// <summary>What a list for it draws with.</summary>
    IAtlas Atlas { get; }

    /// <summary>Fills the picture's pixels and applies them.</summary>
    void Photograph(DrawList list, PixelPicture into);
}

/// <summary>A run of triangles that share everything but their corners.</summary>
public readonly record struct DrawCall
{
    /// <summary>From the corners' places to the screen, -1 to 1 with y up.</summary>
    public Matrix3x2 View { get; init; }

    /// <summary>-1 for plain colour.</summary>
    public int Page { get; init; }

    public Blend Blend { get; init; }
    public MaskStep Mask { get; init; }

    /// <summary>Pixels of the window from its lower left corner; none draws everywhere.</summary>
    public Rect? Clip { get; init; }

    /// <summary>Colour to begin the picture with, for the first call of a camera.</summary>
    public Color? Wipe { get; init; }

    public int FirstVertex { get; init; }
    public int FirstIndex { get; init; }
    public int Indices { get; init; }
}

/// <summary>What the window is told in a frame, back to front. Refilled each frame without garbage.</summary>
public sealed class DrawList
{
    public IAtlas? Atlas { get; set; }

    public ReadOnlySpan<DrawCall> Calls => throw new NotImplementedException();
    public ReadOnlySpan<Vertex> Vertices => throw new NotImplementedException();

    /// <summary>Counted from the call's first vertex.</summary>
    public ReadOnlySpan<ushort> Indices => throw new NotImplementedException();

    /// <summary>Fills the list with the whole frame: cameras from low to high, then the interface.</summary>
    public void Fill(Stage stage) => throw new NotImplementedException();

    /// <summary>A sprite with its size, mirroring, tint and shine, at its object's place.</summary>
    public void Picture(Sprite sprite) => throw new NotImplementedException();

    /// <summary>A picture anywhere: <paramref name="place"/> leads from picture units to the world (or canvas).</summary>
    public void Picture(Picture picture, in Matrix3x2 place, Color tint, Blend blend = Blend.Normal) => throw new NotImplementedException();

    /// <summary>Free triangles; without a picture they are plain coloured.</summary>
    public void Triangles(ReadOnlySpan<Vertex> corners, ReadOnlySpan<ushort> indices, Picture? picture = null, Blend blend = Blend.Normal) => throw new NotImplementedException();

    /// <summary>Everything until the matching <see cref="Unclip"/> is cut to a rectangle of the window.</summary>
    public void Clip(Rect screen) => throw new NotImplementedException();

    public void Unclip() => throw new NotImplementedException();

    /// <summary>The projection of what follows.</summary>
    public void View(in Matrix3x2 view, float pixelsPerUnit) => throw new NotImplementedException();
}

namespace Leaflock.Host;

/// <summary>
/// Where a picture's pixels lie: page, rectangle on it (0 to 1, from the top left), and the rectangle they fill around
/// the pivot. For art files that is exactly <see cref="Picture.Bounds"/>; glyphs and body parts are cut to what is drawn.
/// </summary>
public readonly record struct AtlasCell(int Page, Rect Texture, Rect Bounds);

/// <summary>Keeps the pixels of pictures, glyphs and body parts. The window has one; without it nothing is drawn.</summary>
public interface IAtlas
{
    /// <summary>None while the pixels are still on their way. Asked for every sprite of every frame, so it answers fast.</summary>
    AtlasCell? Find(Picture picture, float pixelsPerUnit);
}

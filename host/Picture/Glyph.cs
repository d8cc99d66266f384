namespace Leaflock.Host;

/// <summary>One letter of the game's font at a size in pixels, or its grown outline; white, tinted when drawn.
/// Its cell is measured in pixels of that size, y up, the pen's place on the base line at 0,0.</summary>
public sealed class Glyph(char letter, int pixels, bool outline) : Picture("", default)
{
    public char Letter { get; } = letter;
    public int Pixels { get; } = pixels;
    public bool Outline { get; } = outline;
}

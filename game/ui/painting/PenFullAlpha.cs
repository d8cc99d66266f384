namespace Leaflock.Game;

/// <summary>Paints a picture without its transparency, or, with an alpha of 0, rubs a hole.</summary>
public sealed class PenFullAlpha : DrawableMarker
{
    private readonly PatternPixels _pixels = new();

    public Picture? Sprite;

    /// <summary>Counted as if 1 were full: all but 0 is opaque.</summary>
    internal byte _alpha;

    public override Color GetPixel(int x, int y) => _pixels.At(Sprite, x, y) with { A = _alpha };
}

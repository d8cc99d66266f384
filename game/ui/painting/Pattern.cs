namespace Leaflock.Game;

/// <summary>Paints a picture into being, as if it had been there under the paper.</summary>
public sealed class Pattern : DrawableMarker
{
    private readonly PatternPixels _pixels = new();

    public Picture? Sprite;

    public override Color GetPixel(int x, int y) => _pixels.At(Sprite, x, y);
}

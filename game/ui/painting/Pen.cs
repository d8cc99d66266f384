namespace Leaflock.Game;

/// <summary>Paints in one colour.</summary>
public sealed class Pen : DrawableMarker
{
    public Color Color = Color.White;

    public override Color GetPixel(int x, int y) => Color;
}

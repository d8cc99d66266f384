namespace Leaflock.Game;

/// <summary>Gives each painted pixel its colour.</summary>
public abstract class DrawableMarker : Component
{
    /// <summary>Pixels count from the lower left.</summary>
    public abstract Color GetPixel(int x, int y);
}

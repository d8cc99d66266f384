namespace Leaflock.Game;

/// <summary>A pen that can be chosen by its number.</summary>
public class DrawableMarkerData
{
    internal int _id;

    public int ID => _id;
}

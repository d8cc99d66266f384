namespace Leaflock.Game;

/// <summary>A place on a way laid out by hand, and the places next to it. Each should name the other.</summary>
public sealed class WayPoint : Component
{
    internal const int Unreached = -1;

    internal List<WayPoint> m_Neighbors = [];

    /// <summary>Steps from the beginning of the last search.</summary>
    public int Weight { get; set; } = Unreached;

    public List<WayPoint> Neighbors => m_Neighbors;
}

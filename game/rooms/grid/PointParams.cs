namespace Leaflock.Game;

/// <summary>One point of a footprint.</summary>
public sealed class PointParams
{
    public int row;
    public int col;
    public SceneObject trans = null!;
}

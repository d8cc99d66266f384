namespace Leaflock.Game;

/// <summary>How bright, how fast and how wide a shine is.</summary>
public sealed record ShineMaterial
{
    public float Fade { get; set; }
    public float Speed { get; set; } = 0.3f;
    public float Width { get; set; } = 0.02f;
}

using System.Numerics;

namespace Leaflock.Host;

/// <summary>A drawn line through points: ropes, paths, outlines. With <see cref="Filled"/>, the area within it.</summary>
public sealed class Line : Visual
{
    public List<Vector2> Points { get; } = [];
    public float Width { get; set; } = 0.05f;

    /// <summary>The width at the end, when it differs.</summary>
    public float? EndWidth { get; set; }

    public Color? EndTint { get; set; }
    public bool Closed { get; set; }
    public bool Filled { get; set; }
    public bool InWorldSpace { get; set; }
    public Picture? Texture { get; set; }

    public override Rect LocalBounds => throw new NotImplementedException();

    protected internal override void Draw(DrawList list) => throw new NotImplementedException();
}

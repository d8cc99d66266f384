using System.Numerics;

namespace Leaflock.Host;

/// <summary>A drawn line through points: ropes, paths, outlines. With <see cref="Filled"/>, the area within it.</summary>
public sealed class Line : Visual, ITextured
{
    private readonly LineShape _shape = new();
    private readonly AreaShape _area = new();

    public List<Vector2> Points { get; } = [];
    public float Width { get; set; } = 0.05f;

    /// <summary>The width at the end, when it differs.</summary>
    public float? EndWidth { get; set; }

    public Color? EndTint { get; set; }
    public bool Closed { get; set; }
    public bool Filled { get; set; }
    public bool InWorldSpace { get; set; }

    /// <summary>Laid along the line once from each point to the next; over a filled area as a whole.</summary>
    public Picture? Texture { get; set; }

    /// <summary>How often the texture is repeated along the whole line and across it instead.</summary>
    public Vector2? Tiling { get; set; }

    /// <summary>Counts only with a <see cref="Tiling"/>.</summary>
    public Vector2 TextureShift { get; set; }

    public override Rect LocalBounds
    {
        get
        {
            if (Points.Count == 0)
                return default;

            Vector2 min = Points[0], max = min;
            foreach (Vector2 point in Points)
                (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
            return Rect.Between(min, max).Grow(Math.Max(Width, EndWidth ?? 0) / 2);
        }
    }

    public override Rect Bounds => InWorldSpace ? LocalBounds : base.Bounds;

    protected internal override void Draw(DrawList list)
    {
        Matrix3x2 place = InWorldSpace ? Matrix3x2.Identity : Owner.Flat;
        if (Filled)
            _area.Draw(list, this, place);
        else
            _shape.Draw(list, this, place);
    }
}

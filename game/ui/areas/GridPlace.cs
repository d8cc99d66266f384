/*
 * Fills thin white bars across the bounds of the box collider beside it, only while the author
 * view is on.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Draws a grid over its box, so that authors can lay things out evenly.</summary>
public sealed class GridPlace : Visual
{
    private const float Thin = 0.015f;

    internal float step = 1;
    private BoxCollider? _box;

    public override Rect LocalBounds => _box is { } box ? Rect.Around(box.Offset, box.Size) : default;

    protected override void OnInitialized() => _box = Owner.Get<BoxCollider>();

    protected override void Draw(DrawList list)
    {
        // A negative step would carry both loops away from their ends.
        if (!AuthorView.IsOn || !_box.IsAlive() || step <= 0)
            return;

        Rect area = _box.Bounds;
        // Bars lie on multiples of step, not counted from the box: with step 1 and a top of 2.5
        // the first is at 3, just outside.
        for (float y = step * MathF.Ceiling(area.Max.Y / step); y >= area.Min.Y; y -= step)
            list.Fill(new Rect(area.Min.X, y - Thin / 2, area.Width, Thin), Matrix3x2.Identity, Color.White);
        for (float x = step * MathF.Floor(area.Min.X / step); x <= area.Max.X; x += step)
            list.Fill(new Rect(x - Thin / 2, area.Min.Y, Thin, area.Height), Matrix3x2.Identity, Color.White);
    }
}

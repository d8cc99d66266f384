using System.Numerics;

namespace Leaflock.Game;

/// <summary>Marks a point that a curved line may pass. Only authors see it.</summary>
public sealed class CurvedLinePoint : Visual
{
    public bool showGizmo = true;
    public float gizmoSize = 0.1f;
    public Color gizmoColor = new(1, 0, 0, 0.5f);

    public override Rect LocalBounds => Rect.Around(default, new Vector2(2 * gizmoSize));

    protected override void Draw(DrawList list)
    {
        if (AuthorView.IsOn && showGizmo)
            list.Fill(LocalBounds, Owner.Flat, gizmoColor);
    }
}

/*
 * Measures the area and its items and sets the items at equal steps; InfiniteScroll uses the same
 * Pitch when it moves one. EditorAlign, also run on the first frame, measures before it lays out,
 * since positions come from the measured sizes. ResetVertical only collects the items again and
 * relies on the sizes of the last measurement. The field vertical decides the direction, and
 * horizontal is derived from it.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Lays the items of an endless list out in one row or column.</summary>
public sealed class InfiniteScrollContent : Component
{
    internal Area rectTransform = null!;
    internal Area[] rtChildren = [];
    internal float width;
    internal float height;
    internal float childWidth;
    internal float childHeight;
    internal float itemSpacing;
    internal float horizontalMargin;
    internal float verticalMargin;
    internal bool horizontal;
    internal bool vertical;

    public float ItemSpacing => itemSpacing;
    public float HorizontalMargin => horizontalMargin;
    public float VerticalMargin => verticalMargin;
    public bool Horizontal => horizontal;
    public bool Vertical => vertical;
    public float Width => width;
    public float Height => height;
    public float ChildWidth => childWidth;
    public float ChildHeight => childHeight;
    public Area[] RtChildren => rtChildren;

    /// <summary>From one item to the next.</summary>
    internal float Pitch => vertical ? childHeight - itemSpacing : childWidth + itemSpacing;

    public void EditorAlign()
    {
        Measure();
        LayOut();
    }

    public void ResetVertical()
    {
        // Cleared first, because LayOutColumn counts down from this Y.
        rectTransform.Spot = default;
        CollectChildren();
        LayOutColumn();
    }

    protected override void OnConfigure()
    {
        rectTransform ??= Owner.Get<Area>()!;
        horizontal = !vertical;
    }

    protected override void OnFirstFrame() => EditorAlign();

    private void Measure()
    {
        CollectChildren();
        // The first item's size stands for all; without items it is zero.
        Vector2 size = rectTransform.Bounds.Size, child = rtChildren.Length > 0 ? rtChildren[0].Bounds.Size : default;
        (width, height) = (size.X - 2 * horizontalMargin, size.Y - 2 * verticalMargin);
        (childWidth, childHeight) = (child.X, child.Y);
        horizontal = !vertical;
    }

    private void CollectChildren() =>
        rtChildren = [.. Owner.Children.Where(static child => child.IsAlive()).Select(static child => child.Get<Area>()).OfType<Area>()];

    private void LayOut()
    {
        if (vertical)
        {
            LayOutColumn();
            return;
        }

        for (int i = 0; i < rtChildren.Length; i++)
        {
            SceneObject item = rtChildren[i].Owner;
            // With a width of 600, items 100 wide and a spacing of 10 the centres come to -250,
            // -140 and -30.
            item.LocalPosition = new Vector3(-width * 0.5f + childWidth * 0.5f + Pitch * i, item.LocalPosition.Y, 0);
        }
    }

    private void LayOutColumn()
    {
        // In a column the spacing is subtracted: items 100 high with itemSpacing -10 have a pitch
        // of 110 and, from a Spot.Y of 0, lie at -50, -160 and -270.
        for (int i = 0; i < rtChildren.Length; i++)
            rtChildren[i].Spot = new Vector2(0, rectTransform.Spot.Y - childHeight * 0.5f - Pitch * i);
    }
}

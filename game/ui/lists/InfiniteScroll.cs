/*
 * Moves items from one end of the content to the other while the list scrolls, so a few items can
 * stand for an endless row or column. Drags and the wheel only set positiveDrag; the list's
 * OnMoved then leads through HandleMoved to OnViewScroll, which tests the one end item that this
 * direction pushes out. An item's place and its child index change together, because Ends takes
 * the first and last child for the outermost items.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A list without an end: an item that leaves the window on one side comes back on the other.</summary>
public sealed class InfiniteScroll : Component, IPointerBeginDrag, IPointerDrag, IPointerWheel
{
    internal InfiniteScrollContent scrollContent = null!;
    internal Canvas? _canvas;
    internal float outOfBoundsThreshold;
    internal ScrollList scrollRect = null!;
    private Vector2 lastDragPosition;
    private bool positiveDrag;

    /// <summary>
    /// Turns the content's own lengths, such as Pitch, into world lengths; without a living canvas
    /// they are taken one to one.
    /// </summary>
    private Vector3 CanvasScale => _canvas.Alive()?.Owner.WorldScale ?? Vector3.One;

    public void InitCanvas(Canvas canvas) => _canvas = canvas;

    public void SetForceScrollDirPositive() => positiveDrag = true;

    public void OnPointerBeginDrag(Pointer eventData) => lastDragPosition = eventData.Place;

    public void OnPointerDrag(Pointer eventData)
    {
        // Compared before lastDragPosition is overwritten; an unmoved pointer counts as the
        // negative direction.
        positiveDrag = scrollContent.Vertical ? eventData.Place.Y > lastDragPosition.Y : eventData.Place.X > lastDragPosition.X;
        lastDragPosition = eventData.Place;
    }

    public void OnPointerWheel(Pointer eventData) => positiveDrag = scrollContent.Vertical ? eventData.Wheel > 0 : eventData.Wheel < 0;

    /// <summary>Moves one item to the other end, when it has left the window.</summary>
    public void OnViewScroll()
    {
        if (scrollContent.Owner.Children.Count == 0)
            return;

        if (scrollContent.Vertical)
            HandleVerticalScroll();
        else
            HandleHorizontalScroll();
    }

    protected override void OnConfigure()
    {
        scrollContent ??= Owner.GetBelow<InfiniteScrollContent>(alsoInactive: true)!;
        scrollRect ??= Owner.Get<ScrollList>()!;
    }

    protected override void OnFirstFrame()
    {
        _canvas ??= Owner.GetAbove<Canvas>();
        scrollRect ??= Owner.Get<ScrollList>()!;
        (scrollRect.Vertical, scrollRect.Horizontal) = (scrollContent.Vertical, scrollContent.Horizontal);
        scrollRect.Endless = Enabled;
        scrollRect.OnMoved += HandleMoved;
    }

    private void HandleMoved(Vector2 position)
    {
        // The subscription stays while the component is disabled, so the check is made here.
        if (Enabled)
            OnViewScroll();
    }

    private void HandleVerticalScroll()
    {
        (SceneObject first, SceneObject last) = Ends();
        SceneObject gone = positiveDrag ? first : last;
        Rect item = WorldBounds(gone), view = WorldBounds(Owner);
        // Going up, the first item stays until its lower edge is above the view's upper edge;
        // going down, the last stays until its upper edge is below the view's lower one.
        if (positiveDrag ? item.Min.Y <= view.Max.Y : item.Max.Y >= view.Min.Y)
            return;

        float pitch = scrollContent.Pitch * CanvasScale.Y;
        gone.Place = gone.Place with { Y = positiveDrag ? last.Place.Y - pitch : first.Place.Y + pitch };
        gone.LocalPlace = gone.LocalPlace with { X = 0 };
        gone.Index = positiveDrag ? scrollContent.Owner.Children.Count - 1 : 0;
    }

    private void HandleHorizontalScroll()
    {
        (SceneObject first, SceneObject last) = Ends();
        SceneObject gone = positiveDrag ? last : first;
        float scale = CanvasScale.X, half = scrollContent.Width * 0.5f * scale, item = scrollContent.ChildWidth * scale * 0.5f;
        float from = gone.Place.X - Owner.Place.X;
        // Distances are from the list's middle. With a content width of 600, items 100 wide, scale
        // 1 and a threshold of 20, an item moves once its centre is more than 300 + 20 + 50 = 370
        // away. The threshold is not scaled with the canvas.
        if (positiveDrag ? from - item <= half + outOfBoundsThreshold : from + item >= -half - outOfBoundsThreshold)
            return;

        float pitch = scrollContent.Pitch * scale;
        SceneObject neighbour = positiveDrag ? first : last;
        gone.Position = new Vector3(neighbour.Place.X + (positiveDrag ? -pitch : pitch), neighbour.Place.Y, 0);
        gone.LocalPosition = gone.LocalPosition with { Z = 0 };
        gone.Index = positiveDrag ? 0 : scrollContent.Owner.Children.Count - 1;
    }

    private (SceneObject First, SceneObject Last) Ends() => (scrollContent.Owner.Children[0], scrollContent.Owner.Children[^1]);

    private static Rect WorldBounds(SceneObject item) => item.ToWorld(item.Get<Area>()!.Bounds);
}

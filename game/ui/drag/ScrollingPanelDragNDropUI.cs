/*
 * Decides at the begin of a drag whether the finger moves this element or the list around it, and
 * keeps to that until the drag ends. A steep pull is stored in _scrolling, and its pointer calls
 * are passed on to the list's components; other pulls go to the base class. EndScrolling undoes
 * the switch, both at the end of the drag and when the element is disabled.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>An element of a list: pulled to the side it follows the finger, pushed up or down it moves the list.</summary>
public sealed class ScrollingPanelDragNDropUI : DragNDropUI
{
    /// <summary>
    /// Compared with the vertical part of a direction of length 1, so the border lies 30 degrees
    /// from the horizontal. A pull of (10, 6) gives about 0.51 and scrolls, while (10, 5) gives
    /// about 0.45 and drags.
    /// </summary>
    private const float Steep = 0.5f;
    private const float Shortest = 0.00001f;

    internal Image? _dragImage;

    /// <summary>The one around it, unless chosen.</summary>
    internal ScrollList? _scrollRect;
    private Pointer? _scrolling;

    protected override void OnConfigure() => _dragImage ??= Owner.Get<Image>();

    protected override void OnInitialized() => _scrollRect ??= Owner.GetAbove<ScrollList>();

    protected override void OnDisabled()
    {
        // The list would be held for ever, and the element never be touched again.
        if (_scrolling is not null)
            EndScrolling(_scrolling);
        base.OnDisabled();
    }

    public override void OnPointerBeginDrag(Pointer pointer)
    {
        if (!_scrollRect.IsAlive() || Stage.Current.Input.Touches.Count > 1 || Math.Abs(Direction(pointer.Moved).Y) <= Steep)
        {
            base.OnPointerBeginDrag(pointer);
            return;
        }

        _scrolling = pointer;
        _canDrag = false;
        SetCatching(false);
        // The press landed on the element, so the list is told of a press first and then of the
        // drag; EndScrolling closes both in reverse order.
        Tell<IPointerDown>(pointer, static (x, p) => x.OnPointerDown(p));
        Tell<IPointerBeginDrag>(pointer, static (x, p) => x.OnPointerBeginDrag(p));
    }

    public override void OnPointerDrag(Pointer pointer)
    {
        if (pointer == _scrolling)
            Tell<IPointerDrag>(pointer, static (x, p) => x.OnPointerDrag(p));
        else
            base.OnPointerDrag(pointer);
    }

    public override void OnPointerEndDrag(Pointer pointer)
    {
        if (pointer == _scrolling)
            EndScrolling(pointer);
        else
            base.OnPointerEndDrag(pointer);
    }

    /// <summary>
    /// Normalizing a zero vector would give NaN, which fails the comparison with Steep and would
    /// count as scrolling. Tiny moves give zero instead and so drag the element.
    /// </summary>
    private static Vector2 Direction(Vector2 way) => way.Length() < Shortest ? default : Vector2.Normalize(way);

    private void EndScrolling(Pointer pointer)
    {
        _scrolling = null;
        _canDrag = true;
        SetCatching(true);
        Tell<IPointerEndDrag>(pointer, static (x, p) => x.OnPointerEndDrag(p));
        Tell<IPointerUp>(pointer, static (x, p) => x.OnPointerUp(p));
    }

    private void SetCatching(bool catches)
    {
        if (_dragImage.IsAlive())
            _dragImage.CatchesTouches = catches;
    }

    /// <summary>Also those who watch the list.</summary>
    private void Tell<T>(Pointer pointer, Action<T, Pointer> call) where T : class
    {
        if (!_scrollRect.IsAlive())
            return;
        foreach (Component component in _scrollRect.Owner.Components)
            if (component is T listener && component.IsRunning)
                call(listener, pointer);
    }
}

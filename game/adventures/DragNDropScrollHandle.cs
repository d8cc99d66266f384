/*
 * Picks the element nearest to a press and keeps it in _nearElement, also after the release. While
 * _isPressed is set further presses are ignored, so a second finger can't change the choice.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Finds what a press on a list was meant for: the nearest of its elements.</summary>
public class DragNDropScrollHandle : Component, IPointerLeave, IPointerDown, IPointerUp
{
    internal DragNDropUI[] _dragNDropsElements = [];
    internal DragNDropUI? _nearElement;
    private bool _isPressed;
    private Vector2 _clickPos;

    public virtual void OnPointerLeave(Pointer pointer) { }

    public virtual void OnPointerDown(Pointer pointer)
    {
        if (_isPressed)
            return;

        Log.Write(pointer.Place.ToString(), this);
        _clickPos = pointer.Place;
        // Null when there are no elements.
        _nearElement = _dragNDropsElements.MinBy(x => Vector2.DistanceSquared(ScreenPlace(x), _clickPos));
        _isPressed = true;
    }

    public virtual void OnPointerUp(Pointer pointer) => _isPressed = false;

    /// <summary>
    /// An element on a canvas is converted to its screen place first, because it is compared with
    /// the pointer's.
    /// </summary>
    private static Vector2 ScreenPlace(DragNDropUI element) =>
        element.Owner.GetAbove<Canvas>() is { } canvas ? canvas.ToScreen(canvas.Owner.ToLocal(element.Owner.Place)) : element.Owner.Place;
}

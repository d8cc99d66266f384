/*
 * Shows a text and turns pointer events into an answer that is asked for once a frame. Overlay
 * calls Show and then TakeClick; a click event that came before has only stored its pointer, which
 * TakeClick tests and forgets. Pressing also puts the pointer into Overlay.Held, and lifting it or
 * being disabled takes it out again.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>A text, on a plate that can be pressed or alone.</summary>
internal sealed class OverlayButton : OverlayPiece, IPointerClick
{
    private readonly Image _ground = new();
    private readonly Label _label = new() { CatchesTouches = false };
    private readonly Area _room = Area.Filling();
    private Pointer? _clicked;

    public void Show(string text, OverlayStyle style, bool isButton)
    {
        (_ground.Picture, _ground.Tint, _ground.CatchesTouches) = (style.Plate, style.Ground, isButton);
        (_label.Text, _label.FontSize, _label.SmallestSize) = (text, style.FontSize, style.SmallestSize);
        (_label.Tint, _label.Outline, _label.Horizontal, _label.Vertical) = (style.Ink, style.Outline, style.Horizontal, style.Vertical);
        // At 200 by 60 the label loses min(30, 40) = 30 of its width; at 60 by 60 only 12.
        _room.Size = isButton ? new Vector2(-Math.Min(0.5f * Place.Height, 0.2f * Place.Width), 0) : default; // clear of round ends
    }

    public bool TakeClick()
    {
        bool wasClicked = _clicked is not null && Area.Contains(_clicked.Place);
        _clicked = null;
        return wasClicked;
    }

    public override void OnPointerDown(Pointer pointer)
    {
        base.OnPointerDown(pointer);
        Stage.Current.Overlay.Held = pointer;
    }

    public override void OnPointerUp(Pointer pointer)
    {
        base.OnPointerUp(pointer);
        Release();
    }

    public void OnPointerClick(Pointer pointer) => _clicked = pointer.IsDragging ? null : pointer;

    protected internal override void OnConfigure()
    {
        base.OnConfigure();
        Owner.Add(_ground);
        Part(Owner, _label, _room);
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Release();
        // The sheet uses this object again, so a click kept here would be reported when it is next
        // shown.
        _clicked = null;
    }

    private static void Release() => Stage.Current.Overlay.Held = null;
}

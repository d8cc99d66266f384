namespace Leaflock.Game.Oru_Tessal;

/// <summary>A slider that also tells when a finger comes, moves and goes.</summary>
public sealed class EventSlider : Slider
{
    public event Action? OnMouseDown, OnMouseUp, OnMouse;

    public override void OnPointerDown(Pointer pointer)
    {
        base.OnPointerDown(pointer);
        OnMouseDown?.Invoke();
    }

    public override void OnPointerDrag(Pointer pointer)
    {
        base.OnPointerDrag(pointer);
        OnMouse?.Invoke();
    }

    public override void OnPointerUp(Pointer pointer)
    {
        base.OnPointerUp(pointer);
        OnMouseUp?.Invoke();
    }
}

/*
 * Holds a value that code or a finger can set, and keeps bar and knob in line with it. Pressing
 * and dragging both go through Follow, which turns the finger's place into a value. Each change
 * passes through Set, which clamps, stores, redraws and only then tells the listeners.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>A value between two ends, set by a finger along its width.</summary>
public class Slider : Control, IPointerDrag
{
    private float _value;

    /// <summary>
    /// Setting an end neither clamps the value nor redraws; Set does both, so the ends come first.
    /// </summary>
    public float Min { get; set; }
    public float Max { get; set; } = 1;

    /// <summary>Filled up to the value.</summary>
    public Image? Bar { get; set; }

    /// <summary>Stands at the value, in a rectangle as wide as the way.</summary>
    public Area? Knob { get; set; }

    public float Value { get => _value; set => Set(value); }

    public event Action<float>? OnChanged;

    public void Set(float value, bool silently = false)
    {
        // Math.Clamp throws when its ends are crossed; with Max below Min the value becomes Min.
        value = Math.Clamp(value, Min, Math.Max(Min, Max));
        bool changes = value != _value;
        _value = value;
        Show();
        if (changes && !silently)
            OnChanged?.Invoke(value);
    }

    public override void OnPointerDown(Pointer pointer)
    {
        base.OnPointerDown(pointer);
        Follow(pointer);
    }

    public virtual void OnPointerDrag(Pointer pointer) => Follow(pointer);

    protected internal override void OnConfigure()
    {
        base.OnConfigure();
        PressedScale = 1; // the way would shrink under the finger
        Show();
    }

    private void Follow(Pointer pointer)
    {
        // The knob's parent may be narrower than the slider, so the finger is measured on the way
        // that the knob really takes.
        Area? way = Knob?.Owner.Parent?.Area ?? Owner.Area;
        if (!CanBeUsed || way?.Canvas is not { } canvas || way.Bounds.Width <= 0)
            return;

        Vector2 place = way.Owner.ToLocal(canvas.ScreenToPlane(pointer.Place));
        float share = (place.X - way.Bounds.Min.X) / way.Bounds.Width;
        Set(Min + Math.Clamp(share, 0, 1) * (Max - Min));
    }

    private void Show()
    {
        // Equal or crossed ends would divide by zero or turn the share round, so they show as
        // empty.
        float share = Max > Min ? (_value - Min) / (Max - Min) : 0;
        if (Bar.IsAlive())
            Bar.FillAmount = share;
        if (!Knob.IsAlive())
            return;
        Knob.AnchorMin = Knob.AnchorMin with { X = share };
        Knob.AnchorMax = Knob.AnchorMax with { X = share };
    }
}

namespace Leaflock.Host;

/// <summary>What can be pressed. Looks pressed by itself: the pressed picture, else a small shrink.</summary>
public abstract class Control : Component, IPointerDown, IPointerUp, IPointerLeave
{
    private const float ShrinkSpeed = 1;
    private Picture? _usualPicture;
    private bool _isPressed;

    public bool Interactable { get; set; } = true;

    /// <summary>The picture that shows the press; by default the one on its own object.</summary>
    public Image? Face { get; set; }

    public Picture? PressedPicture { get; set; }
    public Color DisabledTint { get; set; } = new(0.78f, 0.78f, 0.78f, 0.6f);

    /// <summary>Its size while pressed, when there is no pressed picture; 1 for none.</summary>
    public float PressedScale { get; set; } = 0.94f;

    /// <summary>Neither itself nor a group above forbids it.</summary>
    public bool CanBeUsed => Interactable && IsRunning && ElementGroup.Allows(Owner);

    public virtual void OnPointerDown(Pointer pointer)
    {
        if (CanBeUsed)
            Show(pressed: true);
    }

    public virtual void OnPointerUp(Pointer pointer) => Show(pressed: false);

    public virtual void OnPointerLeave(Pointer pointer) => Show(pressed: false);

    protected internal override void OnConfigure() => Face ??= Owner.Get<Image>();

    protected internal override void OnAnimate()
    {
        float target = _isPressed && PressedPicture is null ? PressedScale : 1;
        if (Owner.Area is not { } area || area.Squeeze == target)
            return;

        // Real time: the buttons of a pause panel live too.
        float step = ShrinkSpeed * Clock.RealDelta;
        area.Squeeze = area.Squeeze < target ? Math.Min(target, area.Squeeze + step) : Math.Max(target, area.Squeeze - step);
    }

    protected internal override void OnDisabled()
    {
        Show(pressed: false);
        if (Owner.Area is { } area)
            area.Squeeze = 1;
    }

    private void Show(bool pressed)
    {
        if (_isPressed == pressed)
            return;

        _isPressed = pressed;
        if (PressedPicture is null || !Face.IsAlive())
            return;

        if (pressed)
            (_usualPicture, Face.Picture) = (Face.Picture, PressedPicture);
        else if (Face.Picture == PressedPicture)
            Face.Picture = _usualPicture; // unless the game has changed it meanwhile
    }
}

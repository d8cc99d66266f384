namespace Leaflock.Game;

/// <summary>Does one thing when the button on its object is pressed.</summary>
public abstract class ButtonClickHandler : Component
{
    internal bool center_pivot = true;
    private protected Button button = null!;
    private protected Area rectTransform = null!;

    public abstract void OnButtonClick();

    protected override void OnInitialized()
    {
        rectTransform = Owner.Get<Area>()!;
        button = Owner.Get<Button>()!;
        button.OnClick += OnButtonClick;
        ControlSetup.Prepare(rectTransform, center_pivot);
    }
}

/// <summary>Does something when the toggle on its object changes.</summary>
public abstract class ToggleButton : Component
{
    internal bool center_pivot = true;
    private protected Toggle toggle = null!;
    private protected Area rectTransform = null!;

    public void SetToggle(bool value) => toggle.Set(value);

    public abstract void OnValueChanged(bool val);

    protected override void OnInitialized()
    {
        rectTransform = Owner.Get<Area>()!;
        toggle = Owner.Get<Toggle>()!;
        toggle.OnChanged += OnValueChanged;
        ControlSetup.Prepare(rectTransform, center_pivot);
    }
}

internal static class ControlSetup
{
    /// <summary>It shrinks about its middle, and shows a press also during a pause.</summary>
    public static void Prepare(Area rectTransform, bool center_pivot)
    {
        if (rectTransform.Owner.Get<Animator>() is { } animator)
            animator.RealTime = true;
        if (center_pivot)
            RectTransformUtils.CenterPivot(rectTransform);
    }
}

/// <summary>Every tap on its object clicks and shakes a little.</summary>
public sealed class ButtonClickSound : Component, IPointerClick
{
    private const long Shake = 20;

    public static void Play()
    {
        AudioControllerBase.Play([KelmoSettings.settings.click_btn_sound]).IgnorePause(true).Start();
        Vibration.Vibrate(Shake);
    }

    public void OnPointerClick(Pointer pointer) => Play();
}

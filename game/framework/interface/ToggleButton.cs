/*
 * Base for components that react to the Toggle on their own object: OnInitialized finds it and
 * subscribes the subclass's OnValueChanged, so SetToggle may only be called after that.
 */
namespace Leaflock.Game;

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

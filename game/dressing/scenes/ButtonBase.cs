/*
 * Ties the Button on the same object to PressHandler, which derived classes override: it is looked
 * up on configuring unless already set, subscribed on initializing and released on destruction. A
 * touch while it isn't interactible goes to NotNow.Say, which also gets the last refusal's tween.
 */
namespace Leaflock.Game;

/// <summary>A button of the dressing room. It also answers while it can't be used.</summary>
public abstract class ButtonBase : Component, IPointerDown
{
    internal Button button = null!;
    private Tween? _refusal;

    public Button GetButton => button;

    public Area GetRectTransform => Owner.Get<Area>()!;

    public bool Interactible
    {
        get => button.Interactable;
        set => button.Interactable = value;
    }

    public void OnPointerDown(Pointer pointer)
    {
        if (!Interactible)
            _refusal = NotNow.Say(Owner, _refusal);
    }

    protected virtual void PressHandler() { }

    protected override void OnConfigure() => button ??= Owner.Get<Button>()!;

    protected override void OnInitialized() => button.OnClick += PressHandler;

    protected override void OnDestroyed() => button.OnClick -= PressHandler;
}

namespace Leaflock.Game;

/// <summary>A button of the dressing room.</summary>
public abstract class ButtonBase : Component
{
    internal Button button = null!;

    public Button GetButton => button;

    public Area GetRectTransform => Owner.Get<Area>()!;

    public bool Interactible
    {
        get => button.Interactable;
        set => button.Interactable = value;
    }

    protected virtual void PressHandler() { }

    protected override void OnConfigure() => button ??= Owner.Get<Button>()!;

    protected override void OnInitialized() => button.OnClick += PressHandler;

    protected override void OnDestroyed() => button.OnClick -= PressHandler;
}

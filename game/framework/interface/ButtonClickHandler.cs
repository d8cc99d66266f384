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

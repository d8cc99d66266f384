namespace Leaflock.Game;

/// <summary>A place to report a button's clicks; nothing is sent yet.</summary>
public sealed class ClickButtonAnalyticsEvent : Component
{
    internal Button? button;

    protected override void OnEnabled()
    {
        button ??= Owner.Get<Button>();
        if (button is not null)
            button.OnClick += ClickButton;
    }

    protected override void OnDisabled()
    {
        if (button is not null)
            button.OnClick -= ClickButton;
    }

    private void ClickButton() { }
}

namespace Leaflock.Game;

/// <summary>Buttons of panels.</summary>
public static class ButtonExtensions
{
    public static void Add(this Button button, Action action) => button.OnClick += action;

    public static void Remove(this Button button, Action action) => button.OnClick -= action;

    public static void Show(this Button button) => button.Owner.Active = true;

    public static void Hide(this Button button) => button.Owner.Active = false;
}

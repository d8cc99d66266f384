namespace Leaflock.Host;

/// <summary>Calls its listeners when it is pressed and released.</summary>
public sealed class Button : Control, IPointerClick
{
    public event Action? OnClick;

    /// <summary>As if the player had pressed it.</summary>
    public void Click()
    {
        if (Interactable)
            OnClick?.Invoke();
    }

    public void OnPointerClick(Pointer pointer)
    {
        if (CanBeUsed)
            Click();
    }
}

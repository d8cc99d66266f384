namespace Leaflock.Game;

/// <summary>A thing of the scene that can be pressed like a button.</summary>
public class ButtonCollider : Component, IPointerDown
{
    internal bool isActive = true;

    /// <summary>Answers the first finger only.</summary>
    internal bool _oneClick;
    private bool _oneClicked;

    public event Action? OnClick;

    public void OnPointerDown(Pointer pointer)
    {
        if (!isActive || _oneClick && _oneClicked)
            return;

        _oneClicked = true;
        OnClick?.Invoke();
    }
}

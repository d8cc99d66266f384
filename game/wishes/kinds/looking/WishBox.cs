namespace Leaflock.Game;

/// <summary>An activity at a thing with a drawer or a door, which a tap opens and closes.</summary>
public abstract class WishBox : WishActivity, IClickWishLaucher
{
    internal SceneObject? _boxOpenGO;
    internal SceneObject? _boxClosedGO;
    private bool _boxIsOpen;
    private bool _isHeldOpen;
    private bool _isShownOpen;

    public virtual void StartOnClick() => OpenBox(!_boxIsOpen);

    protected bool BoxIsOpen => _boxIsOpen;

    protected bool HasBox => _boxOpenGO is not null || _boxClosedGO is not null;

    public virtual void OpenBox(bool on)
    {
        _boxIsOpen = on;
        Show();
    }

    /// <summary>As long as somebody reaches into it. Afterwards it is again as the player left it.</summary>
    protected void HoldOpen(bool on)
    {
        _isHeldOpen = on;
        Show();
    }

    private void Show()
    {
        bool isOpen = _boxIsOpen || _isHeldOpen;
        if (_boxOpenGO is not null)
            _boxOpenGO.Active = isOpen;
        if (_boxClosedGO is not null)
            _boxClosedGO.Active = !isOpen;
        if (isOpen != _isShownOpen && HasBox)
            Owner.GetAbove<ThingSounds>()?.Call(isOpen ? "open" : "close");
        _isShownOpen = isOpen;
    }
}

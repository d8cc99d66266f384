namespace Leaflock.Game;

/// <summary>An activity at a thing with a drawer or a door, which a tap opens and closes.</summary>
public abstract class WishBox : WishActivity, IClickWishLaucher
{
    internal SceneObject? _boxOpenGO;
    internal SceneObject? _boxClosedGO;
    private bool _boxIsOpen;

    public void StartOnClick() => OpenBox(!_boxIsOpen);

    public void OpenBox(bool on)
    {
        _boxIsOpen = on;
        if (_boxOpenGO is not null)
            _boxOpenGO.Active = on;
        if (_boxClosedGO is not null)
            _boxClosedGO.Active = !on;
    }
}

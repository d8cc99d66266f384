/*
 * Flips its pressed state with each press and tells listeners the new one; the flag and the image
 * change before the event, so a listener already finds them up to date.
 */
namespace Leaflock.Game;

/// <summary>Stays pressed by itself, without a group.</summary>
public class PanelSortingButton : UIButtonBase
{
    internal UIProductCollectionPanel? _productCollectionPanel;
    internal RoomGridType _roomType;
    internal Image _buttonPressedImage = null!;
    private bool _isPressed;

    public event Action<bool>? OnButtonSortingPressed;

    public RoomGridType RoomType => _roomType;

    public bool IsPressed => _isPressed;

    public override void ButtonPressed()
    {
        _isPressed = !_isPressed;
        _buttonPressedImage.Enabled = _isPressed;
        OnButtonSortingPressed?.Invoke(_isPressed);
    }
}

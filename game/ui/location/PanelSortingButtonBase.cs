/*
 * Keeps the pressed flag and its image in step by sending both presses and ResetSelect through
 * Select.
 */
namespace Leaflock.Game;

/// <summary>Stays pressed, and lets only some of the furniture through.</summary>
public abstract class PanelSortingButtonBase : UIButtonBase
{
    internal Image _buttonPressedImage = null!;
    private bool _isPressed;

    public bool IsPressed => _isPressed;

    public override void ButtonPressed() => Select(!_isPressed);

    public void ResetSelect() => Select(false);

    /// <summary>
    /// Lets everything through unless overridden; the result is a new list, so changing it leaves
    /// allProducts as it was.
    /// </summary>
    public virtual List<ProductUIGO> Sort(List<ProductUIGO> allProducts) => [.. allProducts];

    protected override void OnInitialized()
    {
        base.OnInitialized();
        _buttonPressedImage.Enabled = false;
    }

    private void Select(bool select)
    {
        _isPressed = select;
        _buttonPressedImage.Enabled = select;
    }
}

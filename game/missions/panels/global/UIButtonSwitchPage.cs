/*
 * Reports its page type when pressed and draws itself as selected or resting. A press does not
 * change its look directly: the panel hears OnSelected and calls Activate or Deactivate on each
 * tab.
 */
namespace Leaflock.Game;

/// <summary>The tab of a page.</summary>
public sealed class UIButtonSwitchPage : UIButtonBase
{
    private static readonly Color _resting = new(0.5f, 0.5f, 0.5f);

    internal PageType _pageType;
    internal Image _image = null!;
    internal Image _imageSelected = null!;

    public event Action<PageType>? OnSelected;

    public PageType PageType => _pageType;

    protected override void OnConfigure()
    {
        base.OnConfigure();
        _image ??= Owner.Get<Image>()!;
        // Tells the tabs apart by name, as in Button_[Missions].
        Owner.Name = $"Button_[{_pageType}]";
    }

    public override void ButtonPressed() => OnSelected?.Invoke(_pageType);

    public void Activate() => Show(isSelected: true, Color.White);

    public void Deactivate() => Show(isSelected: false, _resting);

    private void Show(bool isSelected, Color color)
    {
        _imageSelected.Enabled = isSelected;
        _image.Tint = color;
    }
}

namespace Leaflock.Game;

/// <summary>A bar that shows how far something is.</summary>
public partial class UIProgressbar : Component
{
    internal Image? _mainImage;

    public void SetValue(float val)
    {
        if (_mainImage is not null)
            _mainImage.FillAmount = val;
    }
}

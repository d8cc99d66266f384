/*
 * Hands a value on to the fill of its image. While _mainImage is not set, SetValue drops the value
 * and doesn't remember it.
 */
namespace Leaflock.Game;

/// <summary>A bar that shows how far something is.</summary>
public partial class UIProgressbar : UIPanelBase
{
    internal Image? _mainImage;

    public void SetValue(float val)
    {
        if (_mainImage is not null)
            _mainImage.FillAmount = val;
    }

    protected override void PanelStartShowing() { }

    protected override void PanelShown() { }

    protected override void PanelHidden() { }
}

/*
 * Toggles the missions panel on a press and shows the number of its items in a circle. The panel's
 * OnChanged drives the count while the button is enabled, and the first frame reads it once for
 * items that were added earlier.
 */
using System.Globalization;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Opens and closes the missions panel, and counts what is in it.</summary>
public sealed class UIButtonShowMissionsPanel : UIButtonBase
{
    internal UIMissionsPanel _uIPanelMain = null!;
    internal UIPanelBase? _uiPanelCurrent;
    internal SceneObject _goImageCircleCounter = null!;
    internal Label _textCircleCounter = null!;

    protected override void OnEnabled() => _uIPanelMain.OnChanged += Refresh;

    protected override void OnFirstFrame() => Refresh();

    protected override void OnDisabled() => _uIPanelMain.OnChanged -= Refresh;

    public override void ButtonPressed()
    {
        if (_uIPanelMain.IsShown)
            _uIPanelMain.Hide();
        else
            _uIPanelMain.Show();
    }

    public void Refresh()
    {
        int count = _uIPanelMain.UIMissionsPanelItemBases.Count;
        _textCircleCounter.Text = count.ToString(CultureInfo.InvariantCulture);
        // From 0 to 1 item the circle pops up; from 1 to 2 its scale has left 0, so only the text
        // changes.
        if (count == 0)
        {
            // A grow tween still running would write over the zero set next.
            _goImageCircleCounter.KillTweens();
            _goImageCircleCounter.LocalScale = Vector3.Zero;
        }
        else if (_goImageCircleCounter.LocalScale.X == 0)
            _goImageCircleCounter.ScaleTo(1, 1).Eased(Ease.ElasticOut);
    }

    private void Refresh(IReadOnlyList<UIMissionsPanelItemBase> items) => Refresh();
}

namespace Leaflock.Game;

/// <summary>Brings a testers' panel, and sends it away again.</summary>
public sealed class DebugButtonPanel : UIButtonBase
{
    internal UIPanelBase _panel = null!;

    public override void ButtonPressed()
    {
        if (_panel.IsShown)
            _panel.Hide();
        else
            _panel.Show();
    }
}

using System.Numerics;

namespace Leaflock.Game;

public class UIButtonHidePanel : UIButtonBase
{
    private static readonly Vector3 _punchStrength = new(0.2f);

    internal UIPanelBase _panel = null!;
    private Tween? _punch;

    public override void ButtonPressed()
    {
        _panel.Hide();

        // From its proper size: punches on top of one another would leave the button larger.
        _punch.KillIfValid(complete: true);
        _punch = Owner.PunchScale(_punchStrength, 0.5f, 10, 1);
    }
}

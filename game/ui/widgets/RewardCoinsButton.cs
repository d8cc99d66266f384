using Leaflock.Game.Pulse;

namespace Leaflock.Game;

/// <summary>Beats and shines until it is pressed.</summary>
public class RewardCoinsButton : UIButtonBase
{
    internal UIShine _shine = null!;
    internal ButtonAutoPulse _autoPulse = null!;

    public void EnableVisualParts()
    {
        _autoPulse.Play();
        _shine.StartShine();
    }

    public override void ButtonPressed()
    {
        _autoPulse.Stop();
        _shine.StopShine();
    }
}

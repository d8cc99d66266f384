/*
 * Adds _amount boosters at each press, then shows the count as read back from RewardedBooster.
 */
namespace Leaflock.Game;

/// <summary>Gives a tester boosters.</summary>
public sealed class UIButtonDebugAddBooster : UIButtonDebug
{
    internal int _amount = 10;

    public override void ButtonPressed()
    {
        RewardedBooster.Add(_amount);
        ButtonAnswer.Show(Owner, $"Now {RewardedBooster.GetCount()}");
    }
}

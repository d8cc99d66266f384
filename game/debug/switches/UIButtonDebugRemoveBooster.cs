/*
 * Removes up to _amount boosters at each press, then shows what is left, read back after the
 * removal.
 */
namespace Leaflock.Game;

/// <summary>Takes boosters away, down to none.</summary>
public sealed class UIButtonDebugRemoveBooster : UIButtonDebug
{
    internal int _amount = 10;

    public override void ButtonPressed()
    {
        RewardedBooster.Remove(_amount);
        ButtonAnswer.Show(Owner, $"Now {RewardedBooster.GetCount()}");
    }
}

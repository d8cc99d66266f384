/*
 * Keeps a label equal to the balance in BalanceManager while enabled, and lets the coin, if there
 * is one, hop when it changes.
 */
using System.Globalization;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Shows the adventures' purse. Its coin hops at each change.</summary>
public sealed class BalanceCounter : Component
{
    /// <summary>
    /// Both the growth and the seconds of one way: a coin of size 1 grows to 1.15 in 0.15 seconds
    /// and takes as long to shrink back.
    /// </summary>
    private const float Pop = 0.15f;

    internal Label counter = null!;
    internal Area? icon;
    internal bool _canPop = true;

    protected override void OnEnabled()
    {
        BalanceManager.OnBalanceChange += Show;
        // Catches up on changes that came while it was disabled and not listening.
        Write(BalanceManager.PlayerBalance);
    }

    protected override void OnDisabled() => BalanceManager.OnBalanceChange -= Show;

    private void Show(int balance)
    {
        Write(balance);
        if (icon is null || !_canPop)
            return;

        // A second hop during the first would take the enlarged scale for the coin's normal size
        // and leave it bigger, so until then a change just updates the label.
        _canPop = false;
        Vector3 scale = icon.Owner.LocalScale;
        icon.Owner.ScaleTo(new Vector3(scale.X + Pop, scale.Y + Pop, scale.Z), Pop).Eased(Ease.Linear).Loops(2, LoopKind.BackAndForth)
            .OnComplete(() => _canPop = true);
    }

    private void Write(int balance) => counter.Text = balance.ToString(CultureInfo.InvariantCulture);
}

/*
 * On a press, adds the configured count through the coins system, if that is alive.
 */
using Leaflock.Host;

namespace Leaflock.Game.Scripts.DEMO;

/// <summary>A button that gives coins.</summary>
public sealed class DebugAddCoins : UIButtonBase
{
    internal int _count;

    public override void ButtonPressed() => CoinsSystem.Instance.Alive()?.AddCoins(_count, playSound: true);
}

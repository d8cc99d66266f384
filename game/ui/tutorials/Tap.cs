using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <param name="scaleWhileTap">The hand grows and shrinks instead of bending its finger.</param>
public sealed class Tap(Aim aim, bool scaleWhileTap = false) : GestureAtPlace<Tap>(aim)
{
    protected override string Animation => scaleWhileTap ? "Tap_Scaling" : "Tap";

    protected override float Length => FingerUtils.TAP_ANIM_LENGTH;
}

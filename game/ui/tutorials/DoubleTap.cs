/*
 * Loops the double-tap motion at the aim, one measured motion length per step.
 */
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

public sealed class DoubleTap(Aim aim) : GestureAtPlace<DoubleTap>(aim)
{
    protected override string Animation => "Double_Tap";

    protected override float Length => FingerUtils.DOUBLE_TAP_ANIM_LENGTH;
}

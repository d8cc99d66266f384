using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

public sealed class Shake(Aim aim) : GestureAtPlace<Shake>(aim)
{
    protected override string Animation => "Shake";

    protected override float Length => FingerUtils.SHAKE_ANIM_LENGTH;
}

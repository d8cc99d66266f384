using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

public sealed class Wipe(Aim aim) : GestureAtPlace<Wipe>(aim)
{
    protected override string Animation => "Wipe";

    protected override float Length => FingerUtils.WIPE_ANIM_LENGTH;
}

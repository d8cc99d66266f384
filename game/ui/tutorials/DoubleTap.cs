using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

public sealed class DoubleTap(Vector2 position) : GestureAtPlace<DoubleTap>(position)
{
    public DoubleTap(SceneObject target) : this(target.PlaceInPicture()) { }

    protected override string Animation => "Double_Tap";

    protected override float Length => FingerUtils.DOUBLE_TAP_ANIM_LENGTH;
}

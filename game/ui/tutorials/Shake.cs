using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

public sealed class Shake(Vector2 position) : GestureAtPlace<Shake>(position)
{
    public Shake(SceneObject target) : this(target.PlaceInPicture()) { }

    protected override string Animation => "Shake";

    protected override float Length => FingerUtils.SHAKE_ANIM_LENGTH;
}

using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

public sealed class Wipe(Vector2 position) : GestureAtPlace<Wipe>(position)
{
    public Wipe(SceneObject target) : this(target.PlaceInPicture()) { }

    protected override string Animation => "Wipe";

    protected override float Length => FingerUtils.WIPE_ANIM_LENGTH;
}

using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

public enum RotationType { ClockWise, CounterClockWise }

/// <summary>Turns something like a knob.</summary>
public sealed class Twist(Vector2 position, RotationType rotation) : GestureAtPlace<Twist>(position)
{
    public Twist(SceneObject target, RotationType rotation) : this(target.PlaceInPicture(), rotation) { }

    protected override string Animation => "Twist_" + rotation;

    protected override float Length => FingerUtils.TWIST_ANIM_LENGTH;

    protected override bool BecomesChild => true;
}

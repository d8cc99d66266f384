using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

public enum RotationType { ClockWise, CounterClockWise }

/// <summary>Turns something like a knob.</summary>
public sealed class Twist(Aim aim, RotationType rotation) : GestureAtPlace<Twist>(aim)
{
    protected override string Animation => "Twist_" + rotation;

    protected override float Length => FingerUtils.TWIST_ANIM_LENGTH;

    protected override bool BecomesChild => true;
}

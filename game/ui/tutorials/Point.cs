using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

public enum Directions { Up, Down, Left, Right }

/// <summary>Points at something from one side.</summary>
public sealed class Point(Aim aim, Directions direction) : GestureAtPlace<Point>(aim)
{
    protected override string Animation => "Point_" + direction;

    protected override float Length => FingerUtils.POINT_ANIM_LENGTH;
}

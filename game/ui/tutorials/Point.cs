using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

public enum Directions { Up, Down, Left, Right }

/// <summary>Points at something from one side.</summary>
public sealed class Point(Vector2 position, Directions direction) : GestureAtPlace<Point>(position)
{
    public Point(SceneObject target, Directions direction) : this(target.PlaceInPicture(), direction) { }

    protected override string Animation => "Point_" + direction;

    protected override float Length => FingerUtils.POINT_ANIM_LENGTH;
}

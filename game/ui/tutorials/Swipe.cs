using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>A quick stroke: in place by its direction, or from one point to another.</summary>
public sealed class Swipe : TutorialPrimitive<Swipe>
{
    private readonly SwipeType _type;
    private readonly string _animation;
    private readonly Vector2 _start;
    private readonly Vector2 _end;

    public Swipe(Vector2 position, Directions direction)
    {
        (_type, _start, _end) = (SwipeType.Position, position, position);
        _animation = "Swipe_" + direction;
    }

    public Swipe(SceneObject target, Directions direction) : this(target.PlaceInPicture(), direction) { }

    public Swipe(Vector2 start, Vector2 end)
    {
        (_type, _start, _end) = (SwipeType.Interval, start, end);
        _animation = $"Swipe_{DirectionOf(start, end)}_Stationary";
    }

    public Swipe(SceneObject start, SceneObject end) : this(start.PlaceInPicture(), end.PlaceInPicture()) { }

    public enum SwipeType { Position, Interval }

    internal string Animation => _animation;

    public override void Pause()
    {
        base.Pause();
        if (tween is not null)
            tween.IsPaused = true;
    }

    protected override void DefineAnimation()
    {
        finger.PutAt(_start);
        finger.SetAnimation(_animation, "", true);
    }

    protected override void CreateTweens()
    {
        Kill();
        SceneObject hand = finger.Owner;
        tween = tParams(_type == SwipeType.Position
            ? hand.After(FingerUtils.SWIPE_ANIM_LEENGTH)
            : hand.MoveTo(hand.FromPicture(_end), FingerUtils.SWIPE_ANIM_LEENGTH));
    }

    private static Directions DirectionOf(Vector2 start, Vector2 end)
    {
        if (Math.Abs(start.Y - end.Y) > Math.Abs(start.X - end.X))
            return start.Y > end.Y ? Directions.Down : Directions.Up;
        return start.X > end.X ? Directions.Left : Directions.Right;
    }
}

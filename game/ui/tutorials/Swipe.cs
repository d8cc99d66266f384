using System.Numerics;
using Leaflock.Game.Kelmo_Tutorials;

namespace Leaflock.Game;

/// <summary>A quick stroke: in place by its direction, or from one point to another.</summary>
public sealed class Swipe : TutorialPrimitive<Swipe>
{
    private readonly SwipeType _type;
    private readonly string _animation;
    private readonly Aim _start;
    private readonly Aim _end;
    private float _share;

    public Swipe(Aim position, Directions direction)
    {
        (_type, _start, _end) = (SwipeType.Position, position, position);
        _animation = "Swipe_" + direction;
    }

    public Swipe(Aim start, Aim end)
    {
        (_type, _start, _end) = (SwipeType.Interval, start, end);
        _animation = $"Swipe_{DirectionOf(start.Place, end.Place)}_Stationary";
    }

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
        _share = 0;
        finger.Follow(() => Vector2.Lerp(_start.Place, _end.Place, _share));
        finger.SetAnimation(_animation, "", true);
    }

    protected override void CreateTweens()
    {
        Kill();
        SceneObject hand = finger.Owner;
        tween = tParams(_type == SwipeType.Position
            ? hand.After(FingerUtils.SWIPE_ANIM_LEENGTH)
            : hand.Value(() => _share, share => _share = share, 1, FingerUtils.SWIPE_ANIM_LEENGTH));
    }

    private static Directions DirectionOf(Vector2 start, Vector2 end)
    {
        if (Math.Abs(start.Y - end.Y) > Math.Abs(start.X - end.X))
            return start.Y > end.Y ? Directions.Down : Directions.Up;
        return start.X > end.X ? Directions.Left : Directions.Right;
    }
}

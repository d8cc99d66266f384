namespace Leaflock.Game;

/// <summary>
/// Sea or sky that drifts sideways without an end. Below it hang as many copies of its picture, side by side, as the view
/// needs and one more on each side.
/// </summary>
public sealed class ParalaxPlan : Component
{
    /// <summary>At this speed a whole picture goes by in a second.</summary>
    private const float WholePicture = 50;

    internal float speed;
    internal Directions direction;
    internal bool canMove = true;

    /// <summary>How far it has drifted, in pictures.</summary>
    internal float offset;
    private float _startSpeed, _width, _rest;
    private Tween? mover;

    public float Speed
    {
        get => speed;
        set => speed = value;
    }

    public bool CanMove
    {
        get => canMove;
        set => canMove = value;
    }

    public void ProccesStop(float seconds)
    {
        mover?.Kill();
        mover = Owner.Value(() => speed, value => speed = value, 0, seconds).Eased(Ease.Linear);
    }

    public void SetRelativeSpeed(float share) => speed = _startSpeed * share;

    protected override void OnFirstFrame()
    {
        _startSpeed = speed;
        _rest = Owner.LocalPlace.X;
        _width = (Owner.GetBelow<Sprite>()?.Picture?.Bounds.Width ?? 0) * Owner.LocalScale.X;
    }

    protected override void OnFrame()
    {
        if (!canMove)
            return;

        offset += (direction == Directions.left ? speed : -speed) / WholePicture * Clock.Delta;
        if (Math.Abs(offset) > 1)
            offset -= MathF.Truncate(offset);
        Owner.LocalPlace = Owner.LocalPlace with { X = _rest - offset * _width };
    }

    public enum Directions { left = 0, right = 1 }
}

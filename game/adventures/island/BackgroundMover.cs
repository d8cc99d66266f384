using System.Numerics;

namespace Leaflock.Game.TaviOsko.Pirates.IslandWay;

/// <summary>One layer of the scenery: its pieces slide past, and come in again at the start.</summary>
public sealed class BackgroundMover : Component
{
    internal float moveSpeed;
    internal SceneObject[] movers = [];
    internal SceneObject startPoint = null!, targetPoint = null!;
    private float _startSpeed;
    private Tween? _slowing;

    public float MoveSpeed
    {
        get => moveSpeed;
        set => moveSpeed = value;
    }

    public bool CanMove { get; set; }

    public void ProccesStop(float seconds)
    {
        _slowing?.Kill();
        _slowing = Owner.Value(() => moveSpeed, value => moveSpeed = value, 0, seconds).Eased(Ease.Linear);
    }

    public void SetRelativeSpeed(float share) => moveSpeed = _startSpeed * share;

    public void Move()
    {
        Vector3 way = targetPoint.Position - startPoint.Position;
        Vector2 step = new Vector2(way.X, way.Y) / way.Length() * moveSpeed * Clock.Delta;
        foreach (SceneObject piece in movers)
        {
            piece.Place += step;
            if (piece.Place.X <= targetPoint.Place.X)
                Return(piece);
        }
    }

    /// <summary>As far from the start as it came too far, or a gap would open between it and its neighbour.</summary>
    public void Return(SceneObject piece) =>
        piece.Position = new Vector3(startPoint.Place.X + piece.Place.X - targetPoint.Place.X, piece.Place.Y, 0);

    protected override void OnInitialized()
    {
        CanMove = true;
        _startSpeed = moveSpeed;
    }

    protected override void OnFrame()
    {
        if (CanMove)
            Move();
    }
}

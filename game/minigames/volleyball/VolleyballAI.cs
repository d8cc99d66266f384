using System.Numerics;

namespace Leaflock.Game.Volleyball;

/// <summary>The computer on the court: it serves, and runs to where the ball will come down.</summary>
public sealed class VolleyballAI : RacketAI
{
    private const float ServeSpeed = 10, HardestLevel = 20;

    /// <summary>It waits until the ball is nearly over the net.</summary>
    private const float SeesFrom = -1;

    internal VolleyballBall _ball = null!;
    internal float _baseSpeed;

    /// <summary>Added at the hardest level.</summary>
    internal float _deltaSpeed;

    private int _aiDifficulty;

    public override void SetAiDifficulty(int level) => _aiDifficulty = level;

    protected override void Play()
    {
        Vector3 ball = _ball.GetPosition();
        if (_ball.Blocked || _ball.MoveSpeed.X < 0)
            return;

        if (_ball.IsResting)
            Serve(ball);
        else if (_ball.MoveSpeed.X > 0 && ball.X > SeesFrom)
            GoTo(new Vector2(_ball.targetPosition.X, _ball.targetPosition.Y), _baseSpeed + _deltaSpeed * _aiDifficulty / HardestLevel);
    }

    private void Serve(Vector3 ball)
    {
        if (ball.X > 0)
            GoTo(new Vector2(ball.X, ball.Y), ServeSpeed);
    }
}

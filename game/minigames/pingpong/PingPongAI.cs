using System.Numerics;

namespace Leaflock.Game.PingPong;

/// <summary>The computer at the bat: it serves, and goes to where the ball will cross its line.</summary>
public sealed class PingPongAI : RacketAI
{
    private const float ServeSpeed = 10;

    /// <summary>It expects the ball a little farther out than it comes, and therefore meets it off the middle.</summary>
    private const float Overdone = 1.15f;

    /// <summary>
    /// After a few strokes it meets the ball each time this much farther from its middle, once above and once below. Returns become
    /// steeper until one is lost: else whoever only holds out the bat would play for ever.
    /// </summary>
    private const float Tiring = 0.4f;

    /// <summary>Strokes that come as they should.</summary>
    private const int Fresh = 2;

    internal PingPongBall _ball = null!;
    internal PingPongPlayer _player = null!;
    internal PingPongDragZone _pingPongDragZone = null!;
    internal float _targetXPosition = 10;
    internal float _moveSpeed = 10;
    internal Vector3 _positionToHit = new(3.5f, 0, 0);
    internal Vector3 _offSetPosition = new(0, -1, 0);
    private float _aiDifficulty = 1;
    private int _strokes;

    public override void SetAiDifficulty(int level) => _aiDifficulty = level / 20f + 0.5f;

    public override void StartAI()
    {
        _pingPongDragZone.AddBlocker(Owner, "AI Started");
        base.StartAI();
    }

    public override void StopAI()
    {
        _pingPongDragZone.RemoveBlocker(Owner);
        base.StopAI();
    }

    protected override void OnConfigure() => _player ??= Owner.Get<PingPongPlayer>()!;

    protected override void OnEnabled() => _player.OnPlayerMakeKick += HandleKick;

    protected override void OnDisabled() => _player.OnPlayerMakeKick -= HandleKick;

    protected override void Play()
    {
        Vector3 ball = _ball.GetPosition(), speed = _ball.MoveSpeed;
        if (ball.X > _targetXPosition || speed.X < 0)
            return;

        if (!_ball.IsResting)
            Meet(ball, speed);
        else
            Serve(ball);
    }

    private void HandleKick(RacketPlayer player) => _strokes++;

    private void Serve(Vector3 ball)
    {
        _strokes = 0;
        if (ball.X > 0)
            GoTo(_positionToHit, ServeSpeed);
    }

    private void Meet(Vector3 ball, Vector3 speed)
    {
        // Straight along the net it never comes.
        if (speed.X <= 0)
            return;

        float expected = (ball.Y + speed.Y * (_targetXPosition - ball.X) / speed.X) * Overdone;
        float tired = Tiring * Math.Max(0, _strokes - Fresh) * (_strokes % 2 == 0 ? 1 : -1);
        GoTo(new Vector3(_targetXPosition, expected + tired, 0), _moveSpeed * _aiDifficulty);
    }

    private void GoTo(Vector3 aim, float speed) => GoTo(new Vector2(aim.X + _offSetPosition.X, aim.Y + _offSetPosition.Y), speed);
}

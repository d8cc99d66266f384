using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>Somebody with one finger on a court: sees the ball a little late, aims a little beside it, and moves only so fast.</summary>
internal sealed class ScriptedPlayer(GameRun game, int finger, float home, int seed, float late, float beside, float fast)
{
    private const float FrameTime = 1 / 60f;
    private readonly Random _dice = new(seed);
    private readonly Queue<(Vector2 Place, Vector2 Speed)> _seen = [];
    private Vector2 _place = new(home, 0);
    private float _error;
    private bool _wasComing;
    private bool _isDown;

    public static ScriptedPlayer Child(GameRun game, int seed) => new(game, 0, -8.5f, seed, late: 0.45f, beside: float.Parse(Environment.GetEnvironmentVariable("B")!), fast: 4);

    public static ScriptedPlayer Adult(GameRun game, int seed) => new(game, 0, -8.5f, seed, late: 0.2f, beside: 0.4f, fast: 20);

    /// <summary>Puts the finger where it is in this frame.</summary>
    /// <param name="goal">Where it would stand for a ball that is seen there.</param>
    public void Play(RacketBall ball, Func<Vector2, Vector2, Vector2> goal)
    {
        _seen.Enqueue((ball.Owner.Place, new Vector2(ball.MoveSpeed.X, ball.MoveSpeed.Y)));
        if (_seen.Count * FrameTime < late)
            return;

        (Vector2 place, Vector2 speed) = _seen.Dequeue();
        bool isComing = speed.X * home > 0 || speed == default && place.X * home > 0;
        if (isComing != _wasComing)
            _error = (_dice.NextSingle() * 2 - 1) * beside;
        _wasComing = isComing;
        Vector2 way = (isComing ? goal(place, speed) + new Vector2(0, speed == default ? 0 : _error) : new Vector2(home, 0)) - _place;
        float step = fast * FrameTime;
        _place += way.Length() > step ? Vector2.Normalize(way) * step : way;
        game.Stage.Input.PutFinger(finger, _isDown ? TouchPhase.Moved : TouchPhase.Began, Camera.Main!.ToScreen(_place));
        _isDown = true;
    }
}

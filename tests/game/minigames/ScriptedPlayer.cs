using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Minigames;

/// <summary>Somebody with one finger on a court: sees the ball a little late, aims a little beside it, and moves only so fast.</summary>
internal sealed class ScriptedPlayer(GameRun game, int finger, Vector2 home, int seed, float late, float beside, float fast)
{
    private const float FrameTime = 1 / 60f;
    private readonly Random _dice = new(seed);
    private readonly Queue<(Vector2 Place, Vector2 Speed)> _seen = [];
    private readonly Vector2 _home = home;
    private Vector2 _place = home;
    private float _error;
    private bool _wasComing;
    private bool _isDown;

    /// <summary>About five years old.</summary>
    public static ScriptedPlayer Child(GameRun game, int seed, Vector2 home, float beside, int finger = 0) =>
        new(game, finger, home, seed, late: 0.45f, beside, fast: 4);

    /// <summary>Puts the finger where it is in this frame.</summary>
    /// <param name="goal">Where it would stand for a ball that flies at that place.</param>
    public void Play(RacketBall ball, Func<Vector2, Vector2> goal)
    {
        _seen.Enqueue((ball.Owner.Place, new Vector2(ball.MoveSpeed.X, ball.MoveSpeed.Y)));
        if (_seen.Count * FrameTime < late)
            return;

        (Vector2 place, Vector2 speed) = _seen.Dequeue();
        bool isServing = speed == default && place.X * _home.X > 0, isComing = isServing || speed.X * _home.X > 0;
        if (isComing && !_wasComing && !isServing)
            _error = (_dice.NextSingle() * 2 - 1) * beside;
        _wasComing = isComing && !isServing;

        Vector2 way = (isServing ? place : isComing ? goal(place) : _home) + new Vector2(0, isComing && !isServing ? _error : 0) - _place;
        float step = fast * FrameTime;
        _place += way.Length() > step ? Vector2.Normalize(way) * step : way;
        game.Stage.Input.PutFinger(finger, _isDown ? TouchPhase.Moved : TouchPhase.Began, Camera.Main!.ToScreen(_place));
        _isDown = true;
    }

    public void LetGo()
    {
        game.Stage.Input.PutFinger(finger, TouchPhase.Ended, Camera.Main!.ToScreen(_place));
        _isDown = false;
    }
}

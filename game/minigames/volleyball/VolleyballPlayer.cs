using System.Collections;
using System.Numerics;

namespace Leaflock.Game.Volleyball;

/// <summary>Somebody on the court. Whoever stands where the ball comes down strikes it back by himself.</summary>
public sealed class VolleyballPlayer : RacketPlayer
{
    private const float StrikeScale = 1.2f;

    internal VolleyballBall _ball = null!;
    internal float _hitRadius = 1;

    /// <summary>Keeps the figure in sight over the finger.</summary>
    internal Vector3 _dragPositionOffSet;

    private Routine? _strike;

    public override void SetPosition(Vector3 point) => Owner.Position = point + _dragPositionOffSet;

    public override void ResetToStartPosition() => Owner.LocalScale = Vector3.One;

    public override void ResetPlayer()
    {
        base.ResetPlayer();
        Owner.Position = _startPosition;
    }

    /// <summary>Runs back for the next serve, which nobody makes by chance.</summary>
    public void GoHome(float seconds) => Owner.MoveTo(new Vector2(_startPosition.X, _startPosition.Y), seconds);

    public void PlayHitAnimation()
    {
        Stop(_strike);
        _strike = Run(IeStrike());
    }

    protected override void OnFrame()
    {
        if (!Blocked && _ball.CanHit && Vector2.Distance(Owner.Place, _ball.Owner.Place) < _hitRadius && _ball.IsMoveVectorToMe(_startPosition))
            Strike();
    }

    private void Strike()
    {
        float below = _hitPivot.Place.Y - _ball.Owner.Place.Y;
        _ball.StartMove(new Vector3(_ballHitSpeed, _ball.MoveSpeed.Y - below * _angleOfHitMultipler, 0));
        TellKick();
        PlayHitAnimation();
    }

    private IEnumerator IeStrike()
    {
        Owner.ScaleTo(StrikeScale, 0.1f);
        yield return Wait.Seconds(0.16);
        Owner.ScaleTo(1, 0.2f);
        yield return Wait.Seconds(0.21);
        Owner.LocalScale = Vector3.One;
    }
}

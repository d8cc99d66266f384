namespace Leaflock.Game.Volleyball;

/// <summary>The ball lies on the half of whoever lost the last point.</summary>
public sealed class VolleyballState_Countdown : RacketCountdownState
{
    internal VolleyballBall _ball = null!;

    protected override void PlaceBall() => _ball.MoveToHitPosition(fast: true);
}

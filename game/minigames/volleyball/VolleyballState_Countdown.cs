namespace Leaflock.Game.Volleyball;

/// <summary>The ball lies on the half of whoever lost the last point, and both run home.</summary>
public sealed class VolleyballState_Countdown : RacketCountdownState
{
    private const float WayHome = 0.8f;

    internal VolleyballBall _ball = null!;
    internal VolleyballPlayer _player1 = null!;
    internal VolleyballPlayer _player2 = null!;

    public override void EndStateLogic()
    {
        base.EndStateLogic();
        _ball.RemoveBlocker(Owner);
    }

    protected override void PlaceBall()
    {
        // Whoever happens to stand there must not serve before the countdown is over.
        _ball.AddBlocker(Owner, "countdown");
        _ball.MoveToHitPosition(fast: true);
        _player1.GoHome(WayHome);
        _player2.GoHome(WayHome);
    }
}

/*
 * Brings the ball to its serving place while it is blocked, then frees it, lets both players move
 * and waits for a kick.
 */
using System.Collections;

namespace Leaflock.Game.Volleyball;

/// <summary>Whoever has the ball serves by running into it.</summary>
public sealed class VolleyballState_WaitRacketKick : RacketServeState
{
    internal VolleyballPlayer _player1 = null!;
    internal VolleyballPlayer _player2 = null!;
    internal VolleyballBall _ball = null!;

    protected override void StateStartedLogic() => Run(IeServe());

    private IEnumerator IeServe()
    {
        _ball.AddBlocker(Owner, "wait to move");
        yield return Wait.Seconds(0.1);
        _ball.MoveToHitPosition(fast: false);
        // The glide takes 0.5 seconds, so the ball has arrived before it can be struck.
        yield return Wait.Seconds(1);

        _ball.RemoveBlocker(Owner);
        _player1.SetInteractable(true);
        _player2.SetInteractable(true);
        _player2.TryStartAI();
        WaitForKick(_player1, _player2);
    }
}

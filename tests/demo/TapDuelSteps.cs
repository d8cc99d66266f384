/*
 * Holds the two steps of the duel: a countdown, then play until somebody has three points. Each
 * step reports its own end through SetCompleteState, the first as the countdown's callback, the
 * second from a coroutine that looks at the scores once a frame. Tapping is allowed from the start
 * of play until EndStateLogic forbids it.
 */
using System.Collections;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

internal sealed class TapDuelCountdown : MiniGameStateBase
{
    public override bool CanBeStared(out string reason)
    {
        reason = "always ready";
        return true;
    }

    protected override void StateStartedLogic() => UIMiniGameService.Instance!.StartCountdown(1, SetCompleteState);
}

/// <summary>Until one of them has enough points.</summary>
internal sealed class TapDuelPlay : MiniGameStateBase
{
    private const int Enough = 3;
    private List<TapDuelPlayer> _players = [];

    public override bool CanBeStared(out string reason)
    {
        reason = "always ready";
        return true;
    }

    /// <summary>
    /// If play has never started, the list is still empty and nothing happens.
    /// </summary>
    public override void EndStateLogic() => Allow(false);

    protected override void StateStartedLogic()
    {
        _players = Owner.Parent!.GetAllBelow<TapDuelPlayer>();
        Allow(true);
        UIMiniGameService.Instance!.ShowPlayer1();
        UIMiniGameService.Instance.ShowPlayer2();
        Run(IePlay());
    }

    private IEnumerator IePlay()
    {
        float untilTap = 1;
        while (!_players.Exists(static player => player.GetCurrentScore() >= Enough))
        {
            yield return null;
            // For a human the check stops before the subtraction, so untilTap stays as it is. For
            // the computer each frame takes its time off, and at 0 or below it taps.
            if (_players[1].IsHuman() || (untilTap -= Clock.Delta) > 0)
                continue;

            untilTap = 1;
            _players[1].Tap();
        }

        SetCompleteState();
    }

    private void Allow(bool mayTap)
    {
        foreach (TapDuelPlayer player in _players)
            player.MayTap = mayTap;
    }
}

using System.Collections;

namespace Leaflock.Game.Mittens;

/// <summary>Both mittens shake to the countdown, and then there is a second to choose.</summary>
public sealed class MiniGameRPSState_Turn : MiniGameStateBase
{
    private const int Shakes = 4;
    private const float ChoiceTime = 1, Rest = 0.1f;

    internal UIMiniGameService? _uIMiniGameService;
    internal MiniGameRPSPlayer _miniGameRPSPlayer1 = null!;
    internal MiniGameRPSPlayer _miniGameRPSPlayer2 = null!;
    private bool _timerIsEnd;

    /// <summary>1 when the first hand wins, -1 when the second does, 0 for a draw.</summary>
    public static int DetermineWinner(RockPaperScissors first, RockPaperScissors second)
    {
        (first, second) = (Shown(first), Shown(second));
        if (first == second)
            return 0;

        return (first, second) is (RockPaperScissors.Scissors, RockPaperScissors.Paper) or (RockPaperScissors.Paper, RockPaperScissors.Rock) or (RockPaperScissors.Rock, RockPaperScissors.Scissors) ? 1 : -1;
    }

    public override void EndStateLogic() => SetButtonsInteractable(false);

    protected override void StateStartedLogic()
    {
        SetButtonsInteractable(false);
        _miniGameRPSPlayer1.ResetPlayerHend();
        _miniGameRPSPlayer2.ResetPlayerHend();
        _uIMiniGameService ??= UIMiniGameService.Instance;

        _miniGameRPSPlayer1.handAnimator.AnimatedBounce(Shakes);
        _miniGameRPSPlayer2.handAnimator.AnimatedBounce(Shakes);
        _uIMiniGameService!.StartCountdown(1, LetThemChoose);
    }

    protected override void OnDisabled() => StopAll();

    private static RockPaperScissors Shown(RockPaperScissors hand) => hand == RockPaperScissors.none ? RockPaperScissors.Rock : hand;

    private void LetThemChoose()
    {
        // Game time: whoever pauses in this second still has the rest of it afterwards.
        _timerIsEnd = false;
        this.DelayedCall(ChoiceTime, () => _timerIsEnd = true);
        Run(IeProcess());
    }

    private IEnumerator IeProcess()
    {
        SetButtonsInteractable(true);
        while (!IsTurnEnd())
            yield return null;

        SetButtonsInteractable(false);
        RockPaperScissors first = _miniGameRPSPlayer1.selectedHend;
        yield return IeStrike(DetermineWinner(first, _miniGameRPSPlayer2.selectedHend));

        _miniGameRPSPlayer2.OutherPlayerSelect(first);
        yield return MonoExtensions.GetWait(Rest);
        SetCompleteState();
    }

    private IEnumerator IeStrike(int winner)
    {
        if (winner == 0)
        {
            Run(_miniGameRPSPlayer2.handAnimator.DrawHit());
            return _miniGameRPSPlayer1.handAnimator.DrawHit();
        }

        MiniGameRPSPlayer player = winner > 0 ? _miniGameRPSPlayer1 : _miniGameRPSPlayer2;
        player.SetScore(player.GetCurrentScore() + 1);
        return player.handAnimator.HitAnimation();
    }

    /// <summary>The computer never chooses before the player does.</summary>
    private bool IsTurnEnd()
    {
        bool hasChosen = _miniGameRPSPlayer1.selectedHend != RockPaperScissors.none;
        if (!hasChosen && !_timerIsEnd)
            return false;

        if (!_miniGameRPSPlayer2.IsHuman() && _miniGameRPSPlayer2.selectedHend == RockPaperScissors.none)
            _miniGameRPSPlayer2.SelectRandomHend();
        return _timerIsEnd || _miniGameRPSPlayer2.selectedHend != RockPaperScissors.none;
    }

    private void SetButtonsInteractable(bool interactable)
    {
        _miniGameRPSPlayer1.SetButtonsInteractable(interactable);
        _miniGameRPSPlayer2.SetButtonsInteractable(interactable);
    }
}

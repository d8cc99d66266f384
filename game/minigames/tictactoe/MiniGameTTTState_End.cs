using System.Collections;
using System.Numerics;

namespace Leaflock.Game.TicTacToe;

/// <summary>Shows the winning line and gives the point. Another round follows until somebody has enough of them.</summary>
public sealed class MiniGameTTTState_End : MiniGameStateBase
{
    private const float EachStone = 0.1f, AfterLine = 0.2f, AfterReset = 0.2f;
    private static readonly Vector2 _outOfView = new(0, 1000);

    internal TicTacToeService _ticTacToeService = null!;
    internal MiniGameTTTState_PlayerTurn _PlayerTurn_1 = null!;
    internal MiniGameTTTState_PlayerTurn _PlayerTurn_2 = null!;
    internal Line _LineRenderer = null!;
    internal MiniGameStateMachine _miniGameStateMachine = null!;

    /// <summary>Who began this round; the other one begins the next.</summary>
    internal MiniGameStateBase _stateToJump = null!;
    internal int _scoreToEnd = 3;

    /// <summary>How long the line and its winner are admired.</summary>
    internal float _timeToCheer = 0.1f;

    /// <summary>How long a full board without a winner is looked at.</summary>
    internal float _timeForDraw = 0.5f;

    /// <summary>Heard when the stones are cleared for another round.</summary>
    internal SoundData? _clearSound;

    /// <summary>Heard when nobody has won.</summary>
    internal SoundData? _drawSound;

    protected override void StateStartedLogic() =>
        Run(_ticTacToeService.CheckForWinner(out int winner, out List<ButtonTicTacToe> stones) ? IE_Win(winner, stones) : IE_Draw());

    private IEnumerator IE_Draw()
    {
        AudioLauncher.PlaySound(_drawSound);
        UIMiniGameService.Instance?.ShowPlayer1();
        UIMiniGameService.Instance?.ShowPlayer2();
        yield return Wait.Seconds(_timeForDraw);
        yield return IE_BoardReset();
    }

    private IEnumerator IE_Win(int winner, List<ButtonTicTacToe> stones)
    {
        Vector2 start = stones[0].Owner.Place;
        DrawLine(start, start);
        foreach (ButtonTicTacToe stone in stones)
        {
            stone.PlayWinAnimation();
            DrawLine(start, stone.Owner.Place);
            MiniGameSoundProvider.Play(static sounds => sounds.WinLineGame);
            yield return Wait.Seconds(EachStone);
        }

        yield return Wait.Seconds(AfterLine);
        (winner == 1 ? _PlayerTurn_1 : _PlayerTurn_2).AddToScore();
        ShowWinner(winner == 1);
        yield return Wait.Seconds(_timeToCheer);

        if (_PlayerTurn_1.GetCurrentScore() < _scoreToEnd && _PlayerTurn_2.GetCurrentScore() < _scoreToEnd)
        {
            yield return IE_BoardReset();
            yield break;
        }

        _ticTacToeService.HideShowBoard(false);
        DrawLine(_outOfView, _outOfView);
        SetCompleteState();
    }

    private IEnumerator IE_BoardReset()
    {
        _ticTacToeService.Init();
        AudioLauncher.PlaySound(_clearSound);
        MiniGameBGService.Instance?.SetBGStatus(BGStatus.neutral, showGrayPanel: true);
        UIMiniGameService.Instance?.HidePlayer1();
        UIMiniGameService.Instance?.HidePlayer2();
        yield return Wait.Seconds(AfterReset);
        _stateToJump = _stateToJump == _PlayerTurn_1 ? _PlayerTurn_2 : _PlayerTurn_1;
        _miniGameStateMachine.JumpToState(_stateToJump);
        DrawLine(_outOfView, _outOfView);
    }

    /// <summary>Whose line it is, for those who don't remember their marks.</summary>
    private static void ShowWinner(bool isFirst)
    {
        MiniGameBGService.Instance?.SetBGStatus(isFirst ? BGStatus.player1 : BGStatus.player2, showGrayPanel: true);
        UIMiniGameService.Instance?.ShowPlayer(isFirst);
    }

    private void DrawLine(Vector2 from, Vector2 to)
    {
        _LineRenderer.Points.Clear();
        _LineRenderer.Points.Add(from);
        _LineRenderer.Points.Add(to);
    }
}

/*
 * Runs one player's turn and keeps that player's score across rounds. The panel is shown first,
 * and its callback starts the wait for a press or the computer's choice. Both ways meet in Put,
 * which lays the mark, hides the panel and completes the state after a pause. SetUIGameService has
 * to come before the first turn, because the turn only moves on through the panel's callbacks.
 */
namespace Leaflock.Game.TicTacToe;

/// <summary>A player, and the turn in which that player lays one mark.</summary>
public sealed class MiniGameTTTState_PlayerTurn : MiniGameStateBase, IMiniGamePlayer
{
    private const float BeforePress = 0.1f, Thinking = 0.5f, AfterMove = 0.55f;

    internal bool _isFirstPlayer;
    internal int _aiDifficultyMax = 20;
    internal TicTacToeService _toeService = null!;
    private UIMiniGameService _uIMiniGameService = null!;
    private bool _isHuman = true;
    private int _aiDifficulty;
    private int _currentScore;

    public event Action<IMiniGamePlayer>? OnScoreChange;

    private int Mark => _isFirstPlayer ? 1 : 2;

    public int GetCurrentScore() => _currentScore;

    public void SetUIGameService(UIMiniGameService uIMiniGameService) => _uIMiniGameService = uIMiniGameService;

    public bool IsFirstPlayer() => _isFirstPlayer;

    public void ResetPlayer() => SetScore(0);

    public void InitPlayerAsHuman(bool isHuman, int aiDifficulty) => (_isHuman, _aiDifficulty) = (isHuman, aiDifficulty);

    public bool IsHuman() => _isHuman;

    public void AddToScore() => SetScore(_currentScore + 1);

    protected override void StateStartedLogic()
    {
        // The mark laid just before may have won or filled the board, and then no other may
        // follow.
        if (_toeService.GameIsEnded())
        {
            SetCompleteState();
            return;
        }

        MiniGameBGService.Instance?.SetBGStatus(_isFirstPlayer ? BGStatus.player1 : BGStatus.player2, showGrayPanel: true);
        _uIMiniGameService.ShowPlayer(_isFirstPlayer, MyTurnStarted);
    }

    private void MyTurnStarted()
    {
        // A person is heard only after the delay, so a press made while the panel is still coming
        // in lays nothing.
        if (_isHuman)
            this.DelayedCall(BeforePress, () => _toeService.OnButtonTTTPressed += Press);
        else
            this.DelayedCall(Thinking, MoveByComputer);
    }

    private void Press(ButtonTicTacToe button)
    {
        // One mark a turn: still subscribed, a second press in the pause before the state
        // completes would lay another.
        _toeService.OnButtonTTTPressed -= Press;
        Put(button);
    }

    private void MoveByComputer()
    {
        // The cast keeps the fraction: level 5 of 20 gives 0.25, where whole numbers would give 0.
        if (_toeService.FindeButtonForAI((float)_aiDifficulty / _aiDifficultyMax) is { } button)
            Put(button);
    }

    private void Put(ButtonTicTacToe button)
    {
        button.ChengButtonStatus(Mark);
        WaitToEndState();
    }

    private void WaitToEndState()
    {
        MiniGameBGService.Instance?.SetBGStatus(BGStatus.neutral, showGrayPanel: true);
        _uIMiniGameService.HidePlayer(_isFirstPlayer, () => this.Wait(AfterMove, SetCompleteState));
    }

    private void SetScore(int score)
    {
        _currentScore = score;
        OnScoreChange?.Invoke(this);
    }
}

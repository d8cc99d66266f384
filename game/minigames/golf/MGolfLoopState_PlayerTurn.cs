/*
 * Runs a single shot from the panel's arrival to the ball's rest. SetCurrentLevel and
 * SetUIGameService have to come before the start. A blocker under this step's Owner keeps the ball
 * from being played too early or twice, and OnMoveComplete brings the result, which is scored
 * before the panel leaves and the step completes.
 */
namespace Leaflock.Game.MiniGolf;

/// <summary>One player's only shot on a course.</summary>
public sealed class MGolfLoopState_PlayerTurn : MiniGameLoopStateBase, IMiniGamePlayer
{
    internal bool _isFirstPlyer;
    internal MiniGolfBall _ball = null!;
    internal MiniGolfAI? _ai;
    private MiniGolfLevel _level = null!;
    private UIMiniGameService _uIMiniGameService = null!;
    private int _score;
    private bool _isHuman;
    /// <summary>
    /// Stays true after the first hole, also through ResetPlayer: from then on the pull is no
    /// longer shown.
    /// </summary>
    private bool _hasHoled;
    private int _aiDifficulty;

    public event Action<IMiniGamePlayer>? OnScoreChange;

    public int GetCurrentScore() => _score;

    public void SetUIGameService(UIMiniGameService uIMiniGameService) => _uIMiniGameService = uIMiniGameService;

    public bool IsFirstPlayer() => _isFirstPlyer;

    public void ResetPlayer()
    {
        _score = 0;
        OnScoreChange?.Invoke(this);
    }

    public void InitPlayerAsHuman(bool isHuman, int aiDifficulty)
    {
        (_isHuman, _aiDifficulty) = (isHuman, aiDifficulty);
        _ai?.SetAIDifficulty(_aiDifficulty);
    }

    public bool IsHuman() => _isHuman;

    public void SetCurrentLevel(MiniGolfLevel course)
    {
        _level = course;
        _ai?.InitAILevel(_ball, course);
    }

    public override void EndStateLogic() => _ball.RemoveBlocker(Owner);

    protected override void StateStartedLogic()
    {
        _level.ShowLevelToPlyer(_isFirstPlyer, _ball);
        _ball.Appear();
        _ball.AddBlocker(Owner, "wait to show panel");
        _uIMiniGameService.ShowPlayer(_isFirstPlyer, OnShowPanel);
        MiniGameBGService.Instance?.SetBGStatus(_isFirstPlyer ? BGStatus.player1 : BGStatus.player2);
    }

    protected override void OnDestroyed() => _ball.OnMoveComplete -= Ball_OnMoveComplete;

    private void OnShowPanel()
    {
        // The panel stays when the game is left before it has arrived.
        if (IsDestroyed)
            return;

        // Before the hit, so that its result can't be missed.
        _ball.OnMoveComplete += Ball_OnMoveComplete;
        if (!_isHuman && _ai is not null)
        {
            // The blocker stays on, so no finger can play the computer's ball. Without an _ai the
            // ball is freed below, even for a player who isn't human.
            _ai.MakeHit();
            return;
        }

        _ball.RemoveBlocker(Owner);
        if (!_hasHoled)
            _ball.ShowPull(_level.HitVector(_isFirstPlyer));
    }

    private void Ball_OnMoveComplete(bool win)
    {
        _ball.RemoveBlocker(Owner);
        if (win)
            (_hasHoled, _score) = (true, _score + 1);
        // Raised after a miss too, with the score unchanged.
        OnScoreChange?.Invoke(this);
        // One shot counts once; a later move of the ball must not score again.
        _ball.OnMoveComplete -= Ball_OnMoveComplete;
        MiniGameBGService.Instance?.SetBGStatus(BGStatus.neutral);
        // Holds the ball until EndStateLogic takes the blocker off.
        _ball.AddBlocker(Owner, "OnMoveComplete");
        _uIMiniGameService.HidePlayer(_isFirstPlyer, SetCompleteState);
    }
}

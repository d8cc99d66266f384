namespace Leaflock.Game;

/// <summary>A duel of two: its sides, its steps and its result. Each kind of game derives its own from it.</summary>
public abstract class MiniGameBase : Component
{
    private const int Coins = 100;

    internal SceneObject _player1State = null!;
    internal SceneObject _player2State = null!;
    internal MiniGameStateMachine _stateMachine = null!;
    internal int _maxAIDifficulty = 20;
    internal float _customBGSize = 1;
    private protected UIMiniGameService _uiMiniGame = null!;
    private bool _subscription;

    /// <summary>Once for each game that was played to its end.</summary>
    public event Action<MiniGameResult>? OnGameEnd;

    /// <summary>What is to be seen, where it isn't the usual lawn.</summary>
    public CamParam? customCamParam { get; init; }

    public MiniGameResult Result { get; } = new();

    public int maxAIDifficulty => _maxAIDifficulty;

    public float customBGSize => _customBGSize;

    public MiniGameSettings MiniGameSettings { get; private set; } = null!;

    public IMiniGamePlayer Player1 { get; private set; } = null!;

    public IMiniGamePlayer Player2 { get; private set; } = null!;

    public virtual void Initialize(MiniGameSettings settings, UIMiniGameService uIMiniGameService)
    {
        MiniGameSettings = settings;
        _uiMiniGame = uIMiniGameService;
        Player1 = _player1State.Get<IMiniGamePlayer>()!;
        Player2 = _player2State.Get<IMiniGamePlayer>()!;
        Player1.SetUIGameService(uIMiniGameService);
        Player2.SetUIGameService(uIMiniGameService);
        Player1.InitPlayerAsHuman(settings.firstPlayerIsHuman, settings.aiDifficulty);
        Player2.InitPlayerAsHuman(settings.secondPlayerIsHuman, settings.aiDifficulty);
    }

    /// <summary>Puts everything back for another game.</summary>
    /// <param name="onComplete">Once it may begin.</param>
    public abstract void GameRestart(Action? onComplete);

    /// <summary>Stops whatever the game has started. It is destroyed right afterwards.</summary>
    public abstract void AbortGame();

    public void StartGame() => GameStartLogic();

    /// <summary>Ends it with the result as it stands.</summary>
    public void SetGameEnd()
    {
        GameEndLogic();
        OnGameEnd?.Invoke(Result);
    }

    protected abstract void GameStartLogic();

    protected abstract void GameEndLogic();

    protected void AddSubscriptions()
    {
        if (_subscription)
            return;

        _subscription = true;
        Player1.OnScoreChange += HandleChangeOfScore;
        Player2.OnScoreChange += HandleChangeOfScore;
        _stateMachine.OnGameEnd += HandleEndOfGame;
    }

    protected void RemoveSubscriptions()
    {
        if (!_subscription)
            return;

        _subscription = false;
        Player1.OnScoreChange -= HandleChangeOfScore;
        Player2.OnScoreChange -= HandleChangeOfScore;
        _stateMachine.OnGameEnd -= HandleEndOfGame;
    }

    private void HandleChangeOfScore(IMiniGamePlayer player) => _uiMiniGame.SetScore(player.IsFirstPlayer(), player.GetCurrentScore());

    private void HandleEndOfGame()
    {
        (Result.player1Score, Result.player2Score) = (Player1.GetCurrentScore(), Player2.GetCurrentScore());
        Result.coins = Coins;
        Result.score = Math.Max(Result.player1Score, Result.player2Score);
        RemoveSubscriptions();
        GameEndLogic();
        OnGameEnd?.Invoke(Result);
    }
}

using System.Numerics;
using Leaflock.Game.Base;

namespace Leaflock.Game;

/// <summary>Brings the chosen duel onto the lawn, begins it, and says what it has earned.</summary>
public class MiniGameLoader : Component
{
    /// <summary>What somebody who lost to the computer gets of what a winner gets.</summary>
    private const float LostShare = 0.3f;

    internal CameraController _cameraController = null!;

    /// <summary>The usual lawn, for games that bring no view of their own.</summary>
    internal CamParam _camparam = null!;

    internal UIMiniGameService _uiGameService = null!;
    internal MiniGameBGService _bgService = null!;
    internal MiniGameOverService _gameOverService = null!;
    internal MiniGameSettings _gameSettings = new();

    /// <summary>Played when nothing was chosen.</summary>
    internal MiniGameType _gameTypeLoad;

    internal MiniGamesCollectionSO _collection = null!;

    /// <summary>The one that is played.</summary>
    internal MiniGameSO? _miniGameSO;

    private MiniGameBase? _game;
    private Vector2 _screen;

    /// <summary>It still lies there until something else covers it.</summary>
    private bool _isLeft;

    public MiniGameSettings GameSettings => _gameSettings;

    /// <summary>Lets the chosen game be drawn while somebody still looks for an opponent.</summary>
    public void ExpectGame() => Stage.Current.ExpectThing(Choose().loadPath);

    /// <param name="aiDifficulty">From 0 to 1.</param>
    public void LoadGame(bool vsAi, float aiDifficulty)
    {
        AbortCurrentGame();
        _isLeft = false;
        _miniGameSO = Choose();
        MiniGameBase game = _game = SpawnMiniGame(_miniGameSO);
        _gameSettings.selectedAIDifficulty = aiDifficulty;
        _gameSettings.aiDifficulty = (int)(game.maxAIDifficulty * aiDifficulty);
        _gameSettings.secondPlayerIsHuman = !vsAi;
        _gameSettings.type = _miniGameSO.miniGameType;
        _uiGameService.HideShowScore(true);
        _uiGameService.SetScore(true, 0);
        _uiGameService.SetScore(false, 0);
        if (_miniGameSO.EnableBanner)
            BannerAdHandler.ShowBanner();
        else
            BannerAdHandler.HideBanner();

        // The way here has hidden all grounds, and not every game asks for one.
        _bgService.SetBGStatus(BGStatus.neutral);
        game.Initialize(_gameSettings, _uiGameService);
        Begin(game);
        _bgService.SetCustomSize(game.customBGSize);
        Frame();
    }

    /// <summary>Another round. Nothing when the game has gone.</summary>
    public void RestartGame()
    {
        if (_isLeft || _game.Alive() is not { } game)
            return;

        game.OnGameEnd -= HandleEnd;
        game.GameRestart(() =>
        {
            // Whoever went back while it got ready doesn't want it any more.
            if (!_isLeft && game == _game.Alive())
                Begin(game);
        });
    }

    /// <summary>The player is on the way to another game: whatever this one still does, it doesn't count.</summary>
    public void LeaveCurrentGame()
    {
        _isLeft = true;
        if (_game.Alive() is { } game)
            game.OnGameEnd -= HandleEnd;
    }

    public void AbortCurrentGame()
    {
        if (_game.Alive() is not { } game)
            return;

        _game = null;
        game.OnGameEnd -= HandleEnd;
        game.AbortGame();
        game.Owner.Destroy();
        BannerAdHandler.HideBanner();
    }

    /// <summary>The chosen one, or the scene's own when nothing was chosen.</summary>
    public MiniGameSO GetMiniGameSO() => Buffer.MiniGameSO ?? _collection.GetGamePerType(_gameTypeLoad);

    public MiniGameBase SpawnMiniGame(MiniGameSO miniGameSO) =>
        Resources.Template<MiniGameBase>(miniGameSO.loadPath)?.Spawn()
            ?? throw new InvalidOperationException($"No game lies at \"{miniGameSO.loadPath}\"");

    protected virtual MiniGameSO Choose() => GetMiniGameSO();

    /// <summary>A window can change its shape at any time.</summary>
    protected override void OnLateFrame()
    {
        if (_screen != Device.Screen)
            Frame();
    }

    private void Begin(MiniGameBase game)
    {
        game.StartGame();
        game.OnGameEnd -= HandleEnd;
        game.OnGameEnd += HandleEnd;
    }

    private void Frame()
    {
        _screen = Device.Screen;
        CamParam view = _game.Alive()?.customCamParam ?? _camparam;
        _cameraController.FitToSpriteImmediate(view.FitToSprite!, CameraController.FitType.Full);
    }

    private void HandleEnd(MiniGameResult result)
    {
        _game!.OnGameEnd -= HandleEnd;
        result.experience = Experience(result);
        BannerAdHandler.HideBanner();
        _gameOverService.GameOver(result);
    }

    private float Experience(MiniGameResult result)
    {
        if (_gameSettings.secondPlayerIsHuman)
            return _collection.xpGameVsPlayer;
        return result.player1Score > result.player2Score ? _collection.xpGameVsAI : _collection.xpGameVsAI * LostShare;
    }
}

namespace Leaflock.Game;

/// <summary>What happens when a duel is over: the winner, the experience, and another game or the way home.</summary>
public class MiniGameOverService : Component
{
    private const float BackdropTime = 0.5f;

    internal UIMiniGameWinPanel _uIMiniGameWinPanel = null!;
    internal UIMiniGameService _uIMiniGameService = null!;

    /// <summary>Another game of the same kind; nothing when that game has gone.</summary>
    internal Action _restartGame = null!;
    internal UIExperienceLine _experienceLine = null!;
    internal Image _bgImage = null!;
    internal MiniGameSettings _gameSettings = null!;
    internal float _rewardMultiplier = 2;
    private float _collectedXP;
    private int _playCounter;
    private bool _subscription;

    /// <summary>Counts what the player decided. Only the last one is done when the bar has filled.</summary>
    private int _choice;

    /// <summary>Whether the bar still has to show some. All of it is saved already.</summary>
    public bool HaveCollectedExperience => _collectedXP > 0;

    protected override void OnDestroyed() => RemoveSubscriptions();

    public void GameOver(MiniGameResult mgr)
    {
        _uIMiniGameService.HidePlayer1();
        _uIMiniGameService.HidePlayer2();
        _uIMiniGameService.HideShowScore(false);
        _playCounter++;
        InitGameResult(mgr);
        ExperienceSaveManager.Add(_collectedXP);
        _bgImage.Owner.Active = true;
        _bgImage.Tint = Color.White.Fade(0);
        _bgImage.FadeTo(1, BackdropTime);
        _uIMiniGameWinPanel.ShowGameOver(mgr);
        _experienceLine.HoldBack(_collectedXP);
        AddSubscriptions();
        AwakeSceneAnalytics.SendMiniGameResultMessage(_gameSettings.type, _playCounter, !_gameSettings.secondPlayerIsHuman);
    }

    /// <summary>Nothing of it may lie over the next game, and what was chosen last but not done yet is forgotten.</summary>
    public void Close()
    {
        _choice++;
        RemoveSubscriptions();
        _bgImage.Owner.Active = false;
    }

    public void InitGameResult(MiniGameResult mgr) => _collectedXP = mgr.experience;

    /// <summary>Lets the bar fill. Where nobody sees it, that takes no time.</summary>
    public void AddExperience(Action? onComplete)
    {
        float collected = _collectedXP;
        _collectedXP = 0;
        if (collected == 0 || !_uIMiniGameWinPanel.IsShown)
            onComplete?.Invoke();
        else
            _experienceLine.ShowSaved(collected, onComplete, _uIMiniGameWinPanel.ResetExperienceText);
    }

    public void AddSubscriptions()
    {
        if (_subscription)
            return;

        _subscription = true;
        _uIMiniGameWinPanel.OnRewardBoosted += Boost;
        _uIMiniGameWinPanel.OnButtonRestartGame += Restart;
        _uIMiniGameWinPanel.OnButtonGotoNextScene += Leave;
    }

    public void RemoveSubscriptions()
    {
        if (!_subscription)
            return;

        _subscription = false;
        _uIMiniGameWinPanel.OnRewardBoosted -= Boost;
        _uIMiniGameWinPanel.OnButtonRestartGame -= Restart;
        _uIMiniGameWinPanel.OnButtonGotoNextScene -= Leave;
    }

    private void Boost()
    {
        _uIMiniGameWinPanel.OnRewardBoosted -= Boost;
        float more = _collectedXP * ((int)_rewardMultiplier - 1);
        ExperienceSaveManager.Add(more);
        _experienceLine.HoldBack(more);
        _collectedXP += more;
        _uIMiniGameWinPanel.ResetExperienceText(_collectedXP);
        AddExperience(null);
    }

    private void Restart()
    {
        RemoveSubscriptions();
        _bgImage.Owner.Active = false;
        AfterTheBar(() =>
        {
            _uIMiniGameService.HideShowScore(true);
            _uIMiniGameWinPanel.Hide();
            PanelCoinsSystem.Instance.Alive()?.Hide();
            _restartGame();
            _uIMiniGameWinPanel.ResetExperienceText(_collectedXP);
        });
    }

    private void Leave()
    {
        RemoveSubscriptions();
        AfterTheBar(static () => AdditiveLoader.Instance!.LoadScene((int)Buffer.LastGameScene));
    }

    private void AfterTheBar(Action action)
    {
        int choice = ++_choice;
        AddExperience(() =>
        {
            if (choice == _choice)
                action();
        });
    }
}

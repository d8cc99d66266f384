namespace Leaflock.Game;

/// <summary>Leads through a duel, from its first step to the end of the game.</summary>
public sealed class MiniGameStateMachine : SequenceMachine<MiniGameStateBase>
{
    public event Action? OnGameEnd;

    public void InitializeGameSettings(MiniGameSettings settings)
    {
        foreach (MiniGameStateBase state in _allStates)
            state.InitializeGameSettings(settings);
    }

    protected override void End()
    {
        OnGameEnd?.Invoke();
        _gameIsStarted = false;
        BannerAdHandler.ShowBanner();
    }
}

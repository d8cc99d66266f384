namespace Leaflock.Game;

/// <summary>Leads a scene, and can end its game.</summary>
public class BaseGameController : Component
{
    private const int CoinsForTheGame = 20;

    public static Action? OnGameOver;

    internal CoinsSystem? coinsSystem;

    public virtual void GameOver(float timeToSwitchScene, Scenes targetScene)
    {
        coinsSystem.Alive()?.AddCoins(CoinsForTheGame, true);
        OnGameOver?.Invoke();

        // Real time: a paused game is left all the same.
        this.Wait(timeToSwitchScene, () => SceneLoader.GoTo(targetScene));
    }
}

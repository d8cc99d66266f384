namespace Leaflock.Game.ArrowWheel;

/// <summary>Arrows with suction cups fly at a turning wheel from both sides. Coins on its rim are the points.</summary>
public sealed class MiniGame_ArrowThrower : MiniGameBase
{
    internal ArrowSpawner _spawner = null!;
    internal ArrowCircle _arrowCircle = null!;

    public override void GameRestart(Action? onComplete)
    {
        onComplete?.Invoke();
        _arrowCircle.HideCircle();
    }

    public override void AbortGame()
    {
        RemoveSubscriptions();
        _uiMiniGame.AbortCountdown();
        _arrowCircle.HideCircle();
        _spawner.ClearAll();
    }

    /// <summary>Listens first: the first step puts both scores back to 0.</summary>
    protected override void GameStartLogic()
    {
        AddSubscriptions();
        _stateMachine.StartGame();
    }

    protected override void GameEndLogic()
    {
        Log.Write("<color=green>GameEndLogic</color>");
        RemoveSubscriptions();
        _spawner.ClearAll();
    }
}

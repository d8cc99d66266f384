namespace Leaflock.Game;

/// <summary>A match of two with one ball.</summary>
public abstract class RacketDuel : MiniGameBase
{
    public override void AbortGame() => RemoveSubscriptions();

    protected override void GameStartLogic()
    {
        // Listening first: the first step puts the scores back to 0, which has to be seen.
        AddSubscriptions();
        _stateMachine.StartGame();
    }

    protected override void GameEndLogic() => RemoveSubscriptions();
}

namespace Leaflock.Game.TicTacToe;

/// <summary>Twigs against daisies: whoever has three in a line first gets a point, and three points win.</summary>
public sealed class MiniGame_TicTacToe : MiniGameBase
{
    private const float BeforeStart = 0.1f;

    public override void GameRestart(Action? onComplete)
    {
        AddSubscriptions();
        Player1.ResetPlayer();
        Player2.ResetPlayer();
        onComplete?.Invoke();
    }

    public override void AbortGame() { }

    protected override void GameStartLogic()
    {
        AddSubscriptions();
        MiniGameBGService.Instance?.SetBGStatus(BGStatus.neutral, showGrayPanel: true);
        this.DelayedCall(BeforeStart, _stateMachine.StartGame);
    }

    protected override void GameEndLogic() => RemoveSubscriptions();
}

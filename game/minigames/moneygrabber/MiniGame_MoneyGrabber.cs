namespace Leaflock.Game.MoneyGrabber;

/// <summary>The burst piggy bank: both pull its money into their baskets at the same time.</summary>
public sealed class MiniGame_MoneyGrabber : MiniGameBase
{
    public const string MoneyLayer = "Money";

    internal MoneyGrabberDragControll _moneyGrabberDragControll = null!;
    internal MoneyGrabberSpawner _spawner = null!;
    internal MoneyGrabberAI _grabberAI = null!;

    public override void GameRestart(Action? onComplete)
    {
        _moneyGrabberDragControll.ClearFollowerList();
        onComplete?.Invoke();
    }

    public override void AbortGame()
    {
        RemoveSubscriptions();
        _spawner.StopSpawner();
        _spawner.DestroyAllMoney();
        _grabberAI.StopAI();
        _moneyGrabberDragControll.ClearFollowerList();
    }

    // Pieces slide over one another, or whoever pulls one would push the others into somebody's basket.
    protected override void OnInitialized() => Owner.Stage!.Physics.SetCollision(MoneyLayer, MoneyLayer, collide: false);

    protected override void GameStartLogic()
    {
        _moneyGrabberDragControll.ClearFollowerList();
        MiniGameBGService.Instance?.SetBGStatus(BGStatus.neutral, showGrayPanel: true);
        AddSubscriptions();
        _stateMachine.StartGame();
    }

    protected override void GameEndLogic()
    {
        RemoveSubscriptions();
        _spawner.DestroyAllMoney();
    }
}

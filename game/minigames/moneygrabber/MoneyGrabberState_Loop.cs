namespace Leaflock.Game.MoneyGrabber;

/// <summary>Money keeps coming until somebody has enough.</summary>
public sealed class MoneyGrabberState_Loop : MiniGameStateBase
{
    internal MoneyGrabberPlayer _player1 = null!;
    internal MoneyGrabberPlayer _player2 = null!;
    internal int _counToEndGame = 20;
    internal MoneyGrabberSpawner _spawner = null!;
    internal MoneyGrabberDragControll _moneyGrabberDragControll = null!;

    public override void EndStateLogic()
    {
        Unsubscribe();
        _spawner.StopSpawner();
        _spawner.HideAllMoney();

        // Once it is blocked, it no longer hears of fingers that let go.
        _moneyGrabberDragControll.StopControll();
        _moneyGrabberDragControll.AddBlocker(Owner, "End State");
    }

    protected override void StateStartedLogic()
    {
        _player1.OnScoreChange += CheckScore;
        _player2.OnScoreChange += CheckScore;
        _player2.TryStartAI();
        _spawner.StartSpawnMoney();
        _moneyGrabberDragControll.RemoveBlocker(Owner);
    }

    protected override void OnDestroyed() => Unsubscribe();

    private void Unsubscribe()
    {
        _player1.OnScoreChange -= CheckScore;
        _player2.OnScoreChange -= CheckScore;
    }

    private void CheckScore(IMiniGamePlayer player)
    {
        if (Math.Max(_player1.GetCurrentScore(), _player2.GetCurrentScore()) >= _counToEndGame)
            SetCompleteState();
    }
}

namespace Leaflock.Game.Volleyball;

/// <summary>No points yet, and both at home. The second side is nobody's whom the computer plays.</summary>
public sealed class VolleyballState_Init : RacketStateBase
{
    internal VolleyballPlayer _player1 = null!;
    internal VolleyballPlayer _player2 = null!;
    internal PingPongDragZone _pingPongDragZone2 = null!;

    protected override void StateStartedLogic()
    {
        _player1.ResetPlayer();
        _player2.ResetPlayer();
        _player1.SetInteractable(false);
        _player2.SetInteractable(false);
        if (_player2.IsHuman())
            _pingPongDragZone2.RemoveBlocker(Owner);
        else
            _pingPongDragZone2.AddBlocker(Owner, "Not Human");
        MiniGameBGService.Instance!.SetBGStatus(BGStatus.neutral);
        SetCompleteState();
    }
}

/*
 * Swaps the course: the old one is destroyed, a drawn one is spawned from its loadPath, handed to
 * each player turn and shown from player 1's tee, and the state completes in the same call.
 * _notPlayedLevels keeps its content between runs of the state, so the draw goes on where it
 * stopped.
 */
namespace Leaflock.Game.MiniGolf;

/// <summary>Lays out the next course by chance. None comes twice before all were played.</summary>
public sealed class MiniGolfState_LevelLoad : MiniGameStateBase
{
    internal List<MGolfLoopState_PlayerTurn> _players = [];
    internal MiniGolfBall _ball = null!;
    internal SoundChoice? _soundBuilt;
    private List<MiniGolfLevelSO>? _notPlayedLevels;

    public MiniGolfLevel? _currentMiniGolfLevel { get; private set; }

    public MiniGolfLevelSO? _currentMiniGolfLevelSO { get; private set; }

    public MiniGolfLevelSO[] _levelColection { get; init; } = [];

    /// <summary>The ball goes with it: it would lie on the bare lawn.</summary>
    public void RemoveOldLevel()
    {
        // Also runs before the first course, when there is nothing to destroy.
        _currentMiniGolfLevel.Alive()?.Owner.Destroy();
        _currentMiniGolfLevel = null;
        _ball.Owner.Active = false;
    }

    protected override void StateStartedLogic()
    {
        RemoveOldLevel();
        _currentMiniGolfLevelSO = TakeLevel();
        _currentMiniGolfLevel = Resources.Template<MiniGolfLevel>(_currentMiniGolfLevelSO.loadPath)!.Spawn(Owner);
        foreach (MGolfLoopState_PlayerTurn player in _players)
            player.SetCurrentLevel(_currentMiniGolfLevel);
        _currentMiniGolfLevel.ShowLevelToPlyer(true, _ball);
        RoomSounds.Instance.Play(_soundBuilt);
        SetCompleteState();
    }

    private MiniGolfLevelSO TakeLevel()
    {
        // With three courses the fourth call finds the list empty and refills it. The list is a
        // copy, so RemoveAt leaves _levelColection whole; that needs at least one course.
        if (_notPlayedLevels is not { Count: > 0 })
            _notPlayedLevels = [.. _levelColection];
        int index = Dice.Range(0, _notPlayedLevels.Count);
        MiniGolfLevelSO taken = _notPlayedLevels[index];
        _notPlayedLevels.RemoveAt(index);
        return taken;
    }
}

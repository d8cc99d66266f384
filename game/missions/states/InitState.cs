using System.Collections;

namespace Leaflock.Game;

/// <summary>Opens a room: hands its steps to the runner, who begins with the first that isn't done yet.</summary>
public sealed class InitState : LevelStateBase
{
    internal LevelStateControllerBase _levelStateController = null!;
    internal List<LevelStateBase> _levelStateBases = [];

    public IReadOnlyList<LevelStateBase> LevelStates => _levelStateBases;

    public override bool CanBeStared(out string reason)
    {
        reason = "Ok. No Check";
        return true;
    }

    protected override void StateStartedLogic() => Run(IeHandOver());

    public override void EndStateLogic() { }

    private IEnumerator IeHandOver()
    {
        // The other states make their missions in this frame.
        yield return Wait.EndOfFrame;
        _levelStateController.RebuildSequence(_levelStateBases);
        SetCompleteState();
    }
}

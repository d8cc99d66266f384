using System.Collections;

namespace Leaflock.Game.Mittens;

/// <summary>The last point has been seen by everybody.</summary>
public sealed class MiniGameRPSState_EndGame : MiniGameStateBase
{
    protected override void StateStartedLogic() => Run(IeEnd());

    private IEnumerator IeEnd()
    {
        yield return null;
        SetCompleteState();
    }
}

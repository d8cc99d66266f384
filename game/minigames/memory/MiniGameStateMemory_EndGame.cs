using System.Collections;

namespace Leaflock.Game.MemoryCards;

/// <summary>The last card is won.</summary>
public sealed class MiniGameStateMemory_EndGame : MiniGameStateBase
{
    /// <summary>The last pair is still on its way to the basket.</summary>
    internal float _timeToLand;

    protected override void StateStartedLogic() => Run(IeEnd());

    private IEnumerator IeEnd()
    {
        yield return null;
        yield return Wait.Seconds(_timeToLand);
        SetCompleteState();
    }
}

using System.Collections;

namespace Leaflock.Game.MemoryCards;

/// <summary>The last card is won.</summary>
public sealed class MiniGameStateMemory_EndGame : MiniGameStateBase
{
    public override void EndStateLogic() { }

    protected override void StateStartedLogic() => Run(IeEnd());

    private IEnumerator IeEnd()
    {
        yield return null;
        SetCompleteState();
    }
}

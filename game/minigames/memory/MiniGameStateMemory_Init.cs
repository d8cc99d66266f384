/*
 * Deals the cards once, waits half a second and completes; EndStateLogic then sets the flag that
 * makes CanBeStared refuse another start.
 */
namespace Leaflock.Game.MemoryCards;

/// <summary>Deals the cards. In another game they lie there already.</summary>
public sealed class MiniGameStateMemory_Init : MiniGameStateBase
{
    private const float Time = 0.5f;

    internal MemoryCardService _memoryCardService = null!;
    private bool _Initialized;

    /// <summary>
    /// The reason is filled in either way, also when the answer is yes.
    /// </summary>
    public override bool CanBeStared(out string reason)
    {
        reason = _Initialized ? "Already_Initialized" : "Not_Initialized";
        return !_Initialized;
    }

    public override void EndStateLogic() => _Initialized = true;

    protected override void StateStartedLogic()
    {
        _memoryCardService.SpawnMemoryCards();
        this.DelayedCall(Time, SetCompleteState);
    }
}

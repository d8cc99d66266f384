namespace Leaflock.Game;

/// <summary>One step of what repeats within a duel, such as a turn.</summary>
public abstract class MiniGameLoopStateBase : SequenceStateBase;

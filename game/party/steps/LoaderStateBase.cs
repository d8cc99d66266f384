namespace Leaflock.Game;

/// <summary>One step of the garden party, between choosing a game and going back to the choice.</summary>
public abstract class LoaderStateBase : SequenceStateBase
{
    internal GameLoaderStateMachine _gameLoaderStateMachine = null!;
}

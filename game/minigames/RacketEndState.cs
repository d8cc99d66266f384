namespace Leaflock.Game;

/// <summary>The match is over.</summary>
public abstract class RacketEndState : RacketStateBase
{
    protected override void StateStartedLogic() => SetCompleteState();
}

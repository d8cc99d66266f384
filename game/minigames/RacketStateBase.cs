namespace Leaflock.Game;

/// <summary>A step of a match. Any of them may begin at any time.</summary>
public abstract class RacketStateBase : MiniGameStateBase
{
    public override bool CanBeStared(out string reason)
    {
        reason = "--Ready--";
        return true;
    }
}

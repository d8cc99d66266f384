/*
 * Launches the wish controller if there is one and completes at once. No condition is set, so the
 * step can't hold up the sequence.
 */
namespace Leaflock.Game;

/// <summary>From here on the family lives by itself.</summary>
public sealed class LevelStateStartWishController : LevelStateBase
{
    public override bool CanBeStared(out string reason)
    {
        reason = "OK";
        return true;
    }

    protected override void StateStartedLogic()
    {
        WishController.Instance.Alive()?.Launch();
        SetCompleteState();
    }

    public override void EndStateLogic() { }
}

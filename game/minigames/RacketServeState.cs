/*
 * Completes the serve step on the first kick by either player.
 */
namespace Leaflock.Game;

/// <summary>The ball lies ready until one of the two strikes it.</summary>
public abstract class RacketServeState : RacketStateBase
{
    private RacketPlayer? _one;
    private RacketPlayer? _two;

    private protected void WaitForKick(RacketPlayer one, RacketPlayer two)
    {
        (_one, _two) = (one, two);
        one.OnPlayerMakeKick += HandleKick;
        two.OnPlayerMakeKick += HandleKick;
    }

    private void HandleKick(RacketPlayer player)
    {
        // Both are unsubscribed, whoever struck, or a later kick in the rally would complete this
        // step again.
        _one!.OnPlayerMakeKick -= HandleKick;
        _two!.OnPlayerMakeKick -= HandleKick;
        SetCompleteState();
    }
}

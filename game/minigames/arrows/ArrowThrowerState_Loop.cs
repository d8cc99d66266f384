/*
 * Starts the computer players and a timer, then lets wheel follow wheel. Both the timer and a
 * finished wheel can lead to LoopEnd, and _inLoop lets only the first one complete the step.
 */
using System.Collections;

namespace Leaflock.Game.ArrowWheel;

/// <summary>Both throw until a wheel has gone and somebody has enough coins, or until the time is over.</summary>
public sealed class ArrowThrowerState_Loop : MiniGameStateBase
{
    internal ArrowCircle _circle = null!;
    internal ArrowThrowerPlayer[] players = [];
    internal int _maxCount = 5;
    internal float _maxGameTime = 60;
    private bool _inLoop;
    private IEnumerator? _timer;

    /// <summary>
    /// Removing the handler a second time does nothing, so it bears being called twice.
    /// </summary>
    public override void EndStateLogic() => _circle.OnCircleEnd -= HandleCircleEnd;

    protected override void StateStartedLogic()
    {
        _circle.OnCircleEnd += HandleCircleEnd;
        _inLoop = true;
        _timer = this.DelayedCall(_maxGameTime, LoopEnd);
        foreach (ArrowThrowerPlayer player in players)
            player.TryStartAI();
    }

    private void HandleCircleEnd()
    {
        // Asked only once a wheel has gone: a player with 5 coins can still be overtaken on the
        // same wheel.
        if (Array.Exists(players, player => player.score >= _maxCount))
            LoopEnd();
        else
            _circle.ShowCircle();
    }

    private void LoopEnd()
    {
        foreach (ArrowThrowerPlayer player in players)
            player.TryStopIA();
        if (!_inLoop)
            return;

        _inLoop = false;
        this.TryToStopEnumerator(_timer);
        SetCompleteState();
    }
}

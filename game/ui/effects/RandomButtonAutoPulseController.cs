/*
 * Plays one button picked at random from the list, waits _pulseDelay real seconds, stops it and
 * picks again, for as long as _isPulsing is true. StopPulse only clears that flag, which the loop
 * reads after each wait.
 */
using System.Collections;
using Leaflock.Game.Pulse;

namespace Leaflock.Game;

/// <summary>Lets one button of a group beat, then another.</summary>
public sealed class RandomButtonAutoPulseController : Component
{
    internal List<ButtonAutoPulse> _pulseButtons = [];
    internal float _pulseDelay = 2;
    private bool _isPulsing;

    public void StartPulse()
    {
        _isPulsing = true;
        Run(IePulse());
    }

    public void StopPulse() => _isPulsing = false;

    protected override void OnDestroyed() => StopPulse();

    private IEnumerator IePulse()
    {
        while (_isPulsing)
        {
            ButtonAutoPulse button = _pulseButtons.PickRandom();
            button.Play();
            yield return Wait.RealSeconds(_pulseDelay);
            button.Stop();
        }
    }
}

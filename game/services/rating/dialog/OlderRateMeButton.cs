/*
 * Plays the pulse at each star tap while the component is enabled; the star event is static, so
 * OnDisabled has to undo what OnEnabled subscribed.
 */
using Leaflock.Game.Pulse;

namespace Leaflock.Game.Kelmo_Other.RateMe;

/// <summary>Once there is a star, the button pulses.</summary>
public sealed class RateMeButton : Component
{
    internal Button _btn = null!;
    internal ButtonAutoPulse _buttonAutoPulse = null!;

    protected override void OnConfigure() => _btn ??= Owner.Get<Button>()!;

    protected override void OnEnabled() => StarScript.OnStarClicked += Pulse;

    protected override void OnDisabled() => StarScript.OnStarClicked -= Pulse;

    private void Pulse(bool positive, float xOffset) => _buttonAutoPulse.Play();
}

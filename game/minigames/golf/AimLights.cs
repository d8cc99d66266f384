namespace Leaflock.Game.MiniGolf;

/// <summary>The arrows before a ball light up one after the other, away from the ball.</summary>
public sealed class AimLights : Component
{
    internal float _roundTime = 0.5f;
    private Sprite _arrows = null!;
    private float _time;

    protected override void OnInitialized() => _arrows = Owner.Get<Sprite>()!;

    protected override void OnAnimate()
    {
        _time = (_time + Clock.Delta) % _roundTime;
        _arrows.Shine = new Shine(0.6f, _time / _roundTime, 0.2f);
    }
}

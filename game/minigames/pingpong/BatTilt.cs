namespace Leaflock.Game.PingPong;

/// <summary>Lets the bat lean against its movement, as if somebody held it by the handle.</summary>
public sealed class BatTilt : Component
{
    private const float Most = 12, DegreesPerSpeed = 1.2f, Quickness = 12;

    private SceneObject _bat = null!;
    private float _lastHeight;

    protected override void OnInitialized() => _bat = Owner.GetAbove<PingPongPlayer>()!.Owner;

    protected override void OnAnimate()
    {
        float seconds = Clock.Delta, height = _bat.Place.Y;
        if (seconds <= 0)
            return;

        float goal = Math.Clamp((_lastHeight - height) / seconds * DegreesPerSpeed, -Most, Most) * (_bat.Place.X < 0 ? 1 : -1);
        _lastHeight = height;
        Owner.Angle += (goal - Owner.Angle) * Math.Min(1, Quickness * seconds);
    }
}

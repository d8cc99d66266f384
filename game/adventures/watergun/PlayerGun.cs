/*
 * Turns a new touch into one shot of water. OnFrame picks the touch and passes its place in the
 * world to Shoot, which turns the pistol, shows the jet and looks up what lies at that very point.
 * A balloon in flight bursts; a robot loses health, and OnHit follows only if TakeDamage accepted
 * it. While the jet shows, for 0.22 seconds, no further shot is taken.
 */
using System.Numerics;

namespace Leaflock.Game.WaterGun;

/// <summary>The player's water pistol. It turns to the finger by itself, and its jet hits what is tapped.</summary>
public sealed class PlayerGun : Component
{
    private const float Jet = 0.22f, JetLength = 4;

    internal SceneObject _nozzle = null!, _jet = null!, _splash = null!;

    /// <summary>Where it points when it isn't turned, and how far it turns to each side.</summary>
    internal float _points, _most = 55;
    internal SoundClip? _sound;
    private PlayingSound? _hiss;
    private Tween? _end;

    public bool MayShoot { get; set; } = true;

    /// <summary>The robot was hit.</summary>
    public event Action<Enemy>? OnHit;

    protected override void OnFrame()
    {
        Input input = Stage.Current.Input;
        for (int i = 0; i < input.Touches.Count && MayShoot && !_jet.Active; i++)
            if (input.Touches[i] is { Phase: TouchPhase.Began } touch && !input.IsOverInterface(touch.Place))
                Shoot(Camera.Main!.ToWorld(touch.Place));
    }

    protected override void OnDisabled() => _hiss?.Stop();

    protected override void OnDestroyed() => OnHit = null;

    private void Shoot(Vector2 target)
    {
        Vector2 way = target - Owner.Place;
        float angle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - _points;
        // Wrapped to within 180 degrees either way before the limit: with _points at 90 and a
        // target at -170, -260 becomes 100 and is held at 55, not at -55.
        Owner.Angle = Math.Clamp(MathF.IEEERemainder(angle, 360), -_most, _most);
        ShowJet(target);

        SceneObject? hit = Stage.Current.Physics.At(target)?.Owner;
        if (hit?.GetAbove<Ball>() is { isFly: true } balloon)
            balloon.HitBall();
        else if (hit?.GetAbove<Enemy>() is { } enemy && enemy.TakeDamage(1))
            OnHit?.Invoke(enemy);
    }

    private void ShowJet(Vector2 target)
    {
        Vector2 from = _nozzle.Place, way = target - from;
        _jet.Place = from;
        // The jet isn't held to the pistol's limit, and it is stretched to end at the target: a
        // way of 6 gives a scale of 1.5.
        _jet.Angle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        _jet.LocalScale = new Vector3(way.Length() / JetLength, 1, 1);
        _splash.Place = target;
        _jet.Active = _splash.Active = true;
        _hiss = AudioController.PlayOnce(_sound);
        _end?.Kill();
        _end = Owner.After(Jet, () =>
        {
            _hiss?.Stop();
            _jet.Active = _splash.Active = false;
        });
    }
}

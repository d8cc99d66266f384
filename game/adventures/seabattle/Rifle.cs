/*
 * Turns a press on the picture into a flying fruit. OnFrame passes the press to Shot, which asks
 * SeaFingers what is meant and turns the barrel; when the turn ends, Fire launches the fruit.
 * CanShot holds back further presses until GetReady sets it again after attackSpeed seconds.
 * _target and _onTarget keep what was aimed at from the press until Fire.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game.SeaBattle;

/// <summary>The boys' cannon. It turns to where the finger taps and sends a fruit there.</summary>
public sealed class Rifle : Component
{
    private const float Turning = 0.2f, Shaking = 0.2f, Upright = 90, ToLanes = 5;
    private const int Barrel = 0;

    internal SceneObject playerCannon = null!;
    internal ProjectileFuit[] fruits = [];

    /// <summary>Where fruit begins to fly.</summary>
    internal SceneObject shotDir = null!;
    internal float shotForce;

    /// <summary>Seconds between two shots.</summary>
    internal float attackSpeed;

    /// <summary>How steeply it shoots, by how high the finger is.</summary>
    internal Curve curveY = null!;

    /// <summary>It shows the boat, without depth.</summary>
    internal Camera aimCamera = null!;
    internal Camera mainCamera = null!;
    internal Puppet skeleton = null!;
    internal string shootAnimation = "shot", idleAnimation = "idle";
    internal CameraShake cameraShaker = null!;
    internal SeaFingers _fingers = null!;
    internal SoundChoice? _turnSound, _loadSound;
    private IEnumerator? _cooldown;
    private Tween? _turn;
    private Monster? _target;
    private Vector2 _onTarget;

    public bool CanShot { get; set; }

    protected override void OnFirstFrame() => playerCannon.Angle = Upright;

    protected override void OnFrame()
    {
        Input input = Stage.Current.Input;
        // A press on a button or window must not fire as well.
        if (CanShot && input.MouseDown && !input.IsOverInterface(input.MousePlace))
            Shot(new Vector3(input.MousePlace, 0));
    }

    public void Shot(Vector3 screen)
    {
        Vector2 finger = new(screen.X, screen.Y), aim = _fingers.Aim(finger);
        _target = _fingers.At(finger);
        // Keeps where on the monster the shot was meant: an aim of (310, 200) on a centre of (300,
        // 190) gives (10, 10), which Fire adds to the centre as it is by then.
        _onTarget = _target is null ? default : aim - _fingers.OnScreen(_target).Center;
        Shot(new Vector3(aimCamera.ToWorld(aim), 0), GetDir(new Vector3(aim, 0)));
    }

    public void Shot(Vector3 turnTo, Vector3 direction)
    {
        if (TryGetCannonBall() is { } fruit)
        {
            CanShot = false;
            RoomSounds.Instance.Play(_turnSound); // the shot itself is heard only later
            Vector2 way = new Vector2(turnTo.X, turnTo.Y) - playerCannon.Place;
            _turn?.Kill();
            // The angle counts from the right: a way of (1, 1) gives 45 degrees, and straight up
            // gives 90, the same as Upright. The fruit leaves when the turn is done, so killing
            // the turn also cancels the shot.
            _turn = playerCannon.TurnTo(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)), Turning).Eased(Ease.Linear).OnComplete(() => Fire(fruit, direction));
        }

        // Each call starts the wait afresh, so one timer at most is running.
        this.TryToStopEnumerator(_cooldown);
        _cooldown = this.DelayedCall(attackSpeed, GetReady);
    }

    /// <summary>
    /// The sideways part is measured from the middle of the screen in picture heights: on 1000 by
    /// 500 with a full-height picture, a finger at 750 gives 0.5. The three parts are normalized
    /// together; then the sideways one is stretched by ToLanes and the height goes through curveY,
    /// so the result is not of length 1.
    /// </summary>
    public Vector3 GetDir(Vector3 screen)
    {
        float depth = shotDir.Position.Z;
        Vector2 size = Stage.Current.Device.Screen, place = mainCamera.ToWorld(new Vector2(screen.X, screen.Y), depth);
        Vector3 cannon = playerCannon.Position, way = new((screen.X - size.X / 2) / (size.Y * mainCamera.Part.Height), cannon.Y - place.Y, cannon.Z - depth);
        // Dividing by a length near zero would give a useless direction.
        way = way.Length() > 0.00001f ? Vector3.Normalize(way) : Vector3.Zero;
        return new Vector3(way.X * ToLanes, curveY.At(way.Y), way.Z);
    }

    /// <summary>
    /// Null while all fruits are still flying or bursting, and then the cannon does not turn.
    /// </summary>
    public ProjectileFuit? TryGetCannonBall() => Array.Find(fruits, static fruit => !fruit.IsLaunched);

    /// <summary>
    /// Without stopping the timer, GetReady would allow shots again; without killing the turn, a
    /// fruit would still be fired after the end.
    /// </summary>
    public void GameCompleteHandler()
    {
        this.TryToStopEnumerator(_cooldown);
        _turn?.Kill();
        CanShot = false;
    }

    private void GetReady()
    {
        CanShot = true;
        RoomSounds.Instance.Play(_loadSound);
    }

    /// <summary>
    /// A target that has sunk meanwhile, or none at all, leaves the direction as it was at the
    /// press.
    /// </summary>
    private void Fire(ProjectileFuit fruit, Vector3 direction)
    {
        // The boat may have moved while the cannon turned.
        if (_target is { IsSeen: true })
            direction = GetDir(new Vector3(_fingers.OnScreen(_target).Center + _onTarget, 0));
        cameraShaker.Duration = Shaking;
        skeleton.Play(Barrel, shootAnimation, fade: 0);
        skeleton.Queue(Barrel, idleAnimation, loop: true);
        fruit.Launch(direction, shotForce, shotDir.Position);
    }
}

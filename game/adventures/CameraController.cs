/*
 * Moves, resizes and shakes the camera's object, by itself each frame or on request from elsewhere
 * in the game. The static Ask methods raise static events, and an instance listens to them only
 * between OnEnabled and OnDisabled, so callers need no reference to it. OnFrame moves the owner
 * towards _target while _followTarget is set; MoveToPos clears that flag so that its tween has the
 * position to itself.
 */
using System.Numerics;

namespace Leaflock.Game.IslandWay.Utility;

/// <summary>Follows somebody, or goes where the scene's script asks it to.</summary>
public sealed class CameraController : Component
{
    private const float Depth = -10;

    internal Camera _camera = null!;
    internal SceneObject? _target;

    /// <summary>Share of the way to its target, each frame.</summary>
    internal float _smoothSpeed = 0.125f;
    internal Vector2 _offSet;

    /// <summary>Stays within a rectangle and lags behind nobody.</summary>
    internal bool _borders;
    internal Vector2 _minVector2, _maxVector2;
    internal bool _followTarget = true, _followY;
    private Tween? _resizing, _moving;

    public static event Action<bool>? OnChangeFollowStatus;

    /// <summary>Size, seconds, and whether it changes at once.</summary>
    public static event Action<float, float, bool>? OnChangeCameraSize;

    /// <summary>Place, seconds, what then, and whether the pace is even.</summary>
    public static event Action<Vector2, float, Action?, bool>? OnMoveToPos;

    public static event Action<bool>? OnChangeFollowY;

    /// <summary>Seconds and strength in degrees.</summary>
    public static event Action<float, float>? OnShake;

    public static void AskFollow(bool isOn) => OnChangeFollowStatus?.Invoke(isOn);

    public static void AskSize(float size, float duration, bool fastMode = false) => OnChangeCameraSize?.Invoke(size, duration, fastMode);

    /// <summary>
    /// With no enabled controller the request is lost, and then action isn't called either.
    /// </summary>
    public static void AskMove(Vector2 position, float duration, Action? action = null, bool linear = false) =>
        OnMoveToPos?.Invoke(position, duration, action, linear);

    public static void AskFollowY(bool isOn) => OnChangeFollowY?.Invoke(isOn);

    public static void AskShake(float duration, float strength) => OnShake?.Invoke(duration, strength);

    protected override void OnConfigure() => _camera ??= Owner.Get<Camera>()!;

    /// <summary>
    /// Static events outlive the scene: what is added here must be taken off in OnDisabled, or a
    /// camera that is gone would still be called.
    /// </summary>
    protected override void OnEnabled()
    {
        OnChangeFollowStatus += ChangeFollowTarget;
        OnChangeCameraSize += ChangeCameraSize;
        OnMoveToPos += MoveToPos;
        OnChangeFollowY += ChangeFollowY;
        OnShake += Shake;
    }

    protected override void OnFrame()
    {
        if (!_followTarget || !_target.IsAlive())
            return;

        Vector2 goal = _target.Place + _offSet, place = Owner.Place;
        if (_borders)
        {
            // Within borders the goal is clamped and taken at once, so neither _smoothSpeed nor
            // _followY counts here.
            Owner.Position = new Vector3(Vector2.Clamp(goal, _minVector2, _maxVector2), Depth);
            return;
        }

        // A share of what is left, so it slows down as it comes near: at 0.125 and 8 units away
        // the first step is 1, the next 0.875. It is taken per frame, whatever the frame's length.
        Vector2 way = (goal - place) * Math.Clamp(_smoothSpeed, 0, 1);
        Owner.Position = new Vector3(place.X + way.X, _followY ? place.Y + way.Y : place.Y, Depth);
    }

    protected override void OnDisabled()
    {
        OnChangeFollowStatus -= ChangeFollowTarget;
        OnChangeCameraSize -= ChangeCameraSize;
        OnMoveToPos -= MoveToPos;
        OnChangeFollowY -= ChangeFollowY;
        OnShake -= Shake;
    }

    public void ChangeFollowTarget(bool isOn) => _followTarget = isOn;

    public void ChangeFollowY(bool isOn) => _followY = isOn;

    public void ChangeCameraSize(float size, float duration, bool fastMode)
    {
        // A resize still running would go on overwriting the new size, also one that is set at
        // once.
        _resizing?.Kill();
        if (fastMode)
            _camera.Size = size;
        else
            _resizing = _camera.SizeTo(size, duration).Eased(Ease.Linear);
    }

    /// <summary>From then on it follows nobody until it is asked to.</summary>
    public void MoveToPos(Vector2 position, float duration, Action? action, bool linear)
    {
        _followTarget = false;
        _moving?.Kill();
        Owner.Position = Owner.Position with { Z = Depth };
        _moving = Owner.MoveTo(position, duration).Eased(linear ? Ease.Linear : Ease.SineInOut).OnComplete(action);
    }

    public void Shake(float duration, float strength) => Owner.PunchTurn(strength, duration);
}

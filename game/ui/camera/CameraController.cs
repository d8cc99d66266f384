/*
 * Moves and zooms the camera with two separate tweens, so that either can end while the other runs
 * on. Both public MoveTo overloads lead to the private one, which first stops the observer from
 * following somebody. Size passes each wish through Allowed before its tween starts. While this
 * component is enabled, a drag begun by the player calls Stop. Instance holds the controller that
 * was initialised last.
 */
using System.Numerics;

namespace Leaflock.Game.Base;

/// <summary>Moves and zooms the camera by itself, until the player pushes the house.</summary>
public sealed partial class CameraController : Component
{
    private const float Depth = -10;

    internal Camera? _camera;

    /// <summary>If there is one, its limits hold here too.</summary>
    internal CameraZoom? _cameraZoom;
    internal CameraObserve? _cameraObserve;
    /// <summary>
    /// When false, a move to an object also takes over that object's Z instead of Depth.
    /// </summary>
    internal bool _useConstZ = true;
    private Tween? _sizeTweener;

    public static CameraController? Instance { get; private set; }

    public Camera? Camera => _camera;
    public Tween? Tweener { get; private set; }

    private Camera Cam => _camera ?? Camera.Main!;

    protected override void OnConfigure()
    {
        _camera ??= Owner.Get<Camera>();
        _cameraObserve ??= Owner.Get<CameraObserve>();
    }

    protected override void OnInitialized() => Instance = this;

    protected override void OnEnabled()
    {
        if (_cameraObserve is not null)
            _cameraObserve.OnDragStarted += Stop;
    }

    protected override void OnDisabled()
    {
        // Mirrors OnEnabled, so that enabling again doesn't leave Stop subscribed twice.
        if (_cameraObserve is not null)
            _cameraObserve.OnDragStarted -= Stop;
    }

    public CameraController MoveTo(SceneObject target, float duration, Action? onComplete = null, Ease ease = Ease.Linear) =>
        MoveTo(new Vector3(target.Place, _useConstZ ? Depth : target.Position.Z), duration, onComplete, ease);

    public CameraController MoveTo(Vector2 target, float duration, Action? onComplete = null, Ease ease = Ease.Linear) =>
        MoveTo(new Vector3(target, Depth), duration, onComplete, ease);

    /// <summary>As near as the player may go: from any nearer the view would spring back at once.</summary>
    public void Size(float size, float duration, Action? onComplete = null, Ease ease = Ease.Linear) =>
        _sizeTweener = Cam.SizeTo(Allowed(size), duration).Eased(ease).BelongsTo(Owner).OnComplete(onComplete);

    /// <summary>Ends the move where it is; a zoom goes on.</summary>
    public void Stop() => Tweener.KillIfValid();

    public void KillAllTweens()
    {
        Tweener.KillIfValid();
        _sizeTweener.KillIfValid();
    }

    /// <summary>
    /// With limits of 3 and 8, a wish for 2 becomes 3 and a wish for 5 stays 5; without a living
    /// zoom component the size passes unchanged.
    /// </summary>
    private float Allowed(float size) => _cameraZoom.Alive() is { } zoom ? Math.Clamp(size, zoom.CamZoomMin, zoom.CamZoomMax) : size;

    private CameraController MoveTo(Vector3 target, float duration, Action? onComplete, Ease ease)
    {
        // Following would otherwise go on pulling the camera towards its person while the tween
        // moves it elsewhere.
        _cameraObserve.Alive()?.StopFollowing();
        SceneObject moved = Cam.Owner;
        // The depth is set at once, because the tween below carries only X and Y.
        moved.Position = new Vector3(moved.Place, target.Z);
        Tweener = moved.MoveTo(new Vector2(target.X, target.Y), duration).Eased(ease).BelongsTo(Owner).OnComplete(onComplete);
        return this;
    }
}

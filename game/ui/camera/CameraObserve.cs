using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// The camera that the player pushes over the house with one finger. A quick push lets it glide; at the edge of the garden
/// it springs back a little.
/// </summary>
public sealed partial class CameraObserve : BlockerMonoBase
{
    private const float Depth = -10;

    /// <summary>Covers the part of the world that may be seen.</summary>
    internal Sprite? Borders;
    internal bool UseInertia = true;
    internal float InertiaReduse = 0.8f;
    internal float LeftOffset = 2;
    internal float RightOffset = 2;
    internal float UpOffset = 2;
    internal float DownOffset = 2;
    internal bool onlyXScroll;
    internal float dragBackSpringFactor = 10;
    internal float camOverdragMargin = 5;

    private Camera _camera = null!;
    private Vector2 _minBorders;
    private Vector2 _maxBorders;
    private Rect _prevArea;
    private float _prevOrtoSize;
    private float _prevAspect;

    public event Action? OnDragStarted;

    public static CameraObserve? Instance { get; private set; }

    public Camera Camera => _camera;

    /// <summary>The lowest and highest place of the camera.</summary>
    public Vector2 CamPosMin { get; set; }
    public Vector2 CamPosMax { get; set; }

    /// <summary>From the first step of a push until its end.</summary>
    public bool IsScrollingNow { get; private set; }

    protected override void OnConfigure() => _camera = Owner.Get<Camera>()!;

    protected override void OnInitialized()
    {
        Instance = this;
        CalculateBorders();
    }

    protected override void OnFirstFrame()
    {
        CalculateBorders();
        _prevOrtoSize = _camera.Size;

        // Let go in this very frame, it puts a camera that was built beyond the borders inside them.
        _pointer = Stage.Current.Input.MousePlace;
        BeginPress();
    }

    protected override void OnLateFrame()
    {
        // The window's shape counts too: it changes while somebody pulls at its corner.
        if (Borders?.Bounds != _prevArea || _camera.Size != _prevOrtoSize || _camera.Aspect != _prevAspect)
            CalculateBorders();
        if (!Blocked)
        {
            HandleOnMobilePhone();
            EaseInside();
        }

        _prevOrtoSize = _camera.Size;
    }

    /// <summary>For the pinch detector, once a frame: after a push that ended at the edge the camera eases inwards.</summary>
    public void HandleUpdate()
    {
        Input input = Stage.Current.Input;
        if (!Blocked && _isBorder && !input.MouseHeld && input.Touches.Count == 0)
            UpdatePosition(Clock.Delta);
    }

    public void EnableDisable(bool enable)
    {
        Enabled = enable;
        if (enable)
            _beginPressViewportPos = null;
    }

    public void CalculateBorders()
    {
        _prevArea = Borders?.Bounds ?? default;
        _prevAspect = _camera.Aspect;
        Vector2 half = new(_camera.Size * _camera.Aspect, _camera.Size);
        _minBorders = _prevArea.Min + half + new Vector2(LeftOffset, DownOffset);
        _maxBorders = _prevArea.Max - half - new Vector2(RightOffset, UpOffset);
        (CamPosMin, CamPosMax) = (_minBorders, _maxBorders);
    }

    /// <summary>Where the main camera would have to stand to show nothing beyond the area.</summary>
    public Vector2 GetClampCameraPosition(Vector2 targetPosition) => ClampView(targetPosition, (Camera.Main ?? _camera).Size, 0);

    /// <summary>The same for a view that is yet to be, and stays: from the very edge it would ease inwards.</summary>
    internal Vector2 FindRest(Vector2 place, float size) => ClampView(place, size, camOverdragMargin);

    public Vector3 GetClampToBoundaries(Vector3 position, bool includeMargin = false)
    {
        Vector2 margin = new(includeMargin ? camOverdragMargin : 0);
        return new Vector3(Clamp(new Vector2(position.X, position.Y), CamPosMin + margin, CamPosMax - margin), position.Z);
    }

    /// <summary>One step of the spring that keeps the camera a little inside its area.</summary>
    public void UpdatePosition(float deltaTime)
    {
        if (Blocked)
            return;

        Vector2 place = Owner.Place;
        Vector2 spring = new(
            Inwards(place.X, CamPosMin.X + camOverdragMargin, CamPosMax.X - camOverdragMargin),
            Inwards(place.Y, CamPosMin.Y + camOverdragMargin, CamPosMax.Y - camOverdragMargin));
        if (spring != default)
            place += spring * Math.Min(1, Clock.Delta * dragBackSpringFactor);
        Owner.Place = Clamp(place, CamPosMin, CamPosMax);
    }

    public override void RemoveBlocker(SceneObject? blocker, string reason = "")
    {
        base.RemoveBlocker(blocker, reason);
        PutAt(Owner.Place);

        // Whoever held the camera has moved it: a push from before is over, and doesn't go on gliding.
        (_swipeWord, _swipeDirection, _acceleration) = (default, default, 0);
        _beginPressViewportPos = null;
        IsScrollingNow = false;
    }

    public bool IsPointerOverUIObject() => Extensions.IsPointerOverUIObject();

    /// <summary>A view that was widened at the edge would else jump back under the first finger.</summary>
    private void EaseInside()
    {
        Vector2 place = Owner.Place, inside = Clamp(place, _minBorders, _maxBorders);
        if (place != inside)
            Owner.Place = Vector2.Distance(place, inside) < SmallestStep ? inside : Vector2.Lerp(place, inside, Math.Min(1, Clock.Delta * dragBackSpringFactor));
    }

    private Vector2 ClampView(Vector2 place, float size, float margin)
    {
        Rect area = (Borders?.Bounds ?? default).Grow(-margin);
        Vector2 half = new(size * (Camera.Main ?? _camera).Aspect, size);
        return Clamp(place, area.Min + half, area.Max - half);
    }

    private static float Inwards(float at, float min, float max) => at < min ? min - at : at > max ? max - at : 0;

    private static Vector2 Clamp(Vector2 place, Vector2 min, Vector2 max) =>
        new(Clamp(place.X, min.X, max.X), Clamp(place.Y, min.Y, max.Y));

    // An area smaller than the view stays in its middle, or the picture would shake between both ends.
    private static float Clamp(float at, float min, float max) => min > max ? (min + max) / 2 : Math.Clamp(at, min, max);

    private void PutAt(Vector2 place) => Owner.Position = new Vector3(Clamp(place, _minBorders, _maxBorders), Depth);
}

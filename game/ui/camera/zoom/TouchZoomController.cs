/*
 * Counts the fingers still down each frame and turns two of them into a pinch. OnFrame passes both
 * touches to Pinch, which starts a pinch or updates the running one, and StopPinch ends it;
 * isPinching tells them which case holds. The end is announced at once, but the camera's blocker,
 * known by Owner and Reason, is lifted only after a short wait. Each frame that isn't blocked ends
 * with the camera's own update.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Notices when two fingers pinch the picture, and keeps it from being pushed meanwhile.</summary>
public sealed partial class TouchZoomController : BlockerMonoBase
{
    private const string Reason = "TouchZoomController";
    private static readonly Wait _unblockDelay = Wait.Seconds(0.2);

    internal float tiltMoveDotTreshold = 0.7f;
    internal float tiltHorizontalDotThreshold = 0.5f;
    internal CameraObserve? _cameraObserve;

    private float pinchStartDistance = 1;
    private readonly Vector2[] pinchStartPositions = new Vector2[2];
    private readonly Vector2[] touchPositionLastFrame = new Vector2[2];
    private Vector2 pinchRotationVectorStart;
    private Vector2 pinchVectorLastFrame;
    private float totalFingerMovement;
    private Routine? _unblocking;
    private bool _isFrozen;

    public delegate void PinchStart(Vector2 pinchCenter, float pinchDistance);

    public delegate void PinchUpdate(Vector2 pinchCenter, float pinchDistance, float pinchStartDistance);

    public event PinchStart? OnPinchStart;
    public event PinchUpdate? OnPinchUpdate;
    public event Action<PinchUpdateData>? OnPinchUpdateExtended;
    public event Action? OnPinchStop;

    public static TouchZoomController? Instance { get; private set; }

    public bool isPinching { get; private set; }

    public bool InPinching => isPinching;

    protected override void OnConfigure() => _cameraObserve ??= Owner.Get<CameraObserve>();

    protected override void OnInitialized() => Instance = this;

    protected override void OnFrame()
    {
        // A lifted finger can still be in the list, so those down are counted apart from
        // touches.Count.
        IReadOnlyList<Touch> touches = Stage.Current.Input.Touches;
        int fingers = 0;
        for (int i = 0; i < touches.Count; i++)
            if (!touches[i].IsOver)
                fingers++;

        // While blocked, no pinch starts or moves on, but a running one still ends once fewer than
        // two fingers are down.
        if (Blocked)
        {
            if (fingers <= 1 && isPinching)
                StopPinch();
            return;
        }

        // Which two of many fingers mean to zoom nobody knows: the view rests until they are lifted.
        _isFrozen = isPinching && (_isFrozen || touches.Count > 2);
        // If a third finger joins and one then leaves, the two that remain stay frozen. The pinch
        // must end here first, and the next frame clears the freeze.
        if (isPinching && fingers < 2)
            StopPinch();
        else if (touches.Count == 2 && fingers == 2 && !_isFrozen)
            Pinch(touches[0], touches[1]);
        _cameraObserve.Alive()?.HandleUpdate();
    }

    protected override void OnDisabled()
    {
        // Else the house could never be pushed again.
        if (isPinching)
            StopPinch();
    }

    /// <summary>
    /// Each axis is measured as a share of the screen: on 1000 by 2000 pixels, fingers 500 pixels
    /// apart give 0.5 side by side but 0.25 one above the other.
    /// </summary>
    public static float GetPinchDistance(Vector2 a, Vector2 b) => ((a - b) / Device.Screen).Length();

    public static Vector3 GetTouchPositionRelative(Vector3 screen) => screen / new Vector3(Device.Screen, 1);

    private void Pinch(Touch first, Touch second)
    {
        if (isPinching)
        {
            UpdatePinch(first.Place, second.Place);
            return;
        }

        // One of them holds a list or a button.
        Input input = Stage.Current.Input;
        // Asked only before a pinch starts, so a running one survives a finger that slides over
        // the interface.
        if (input.IsOverInterface(first.Finger) || input.IsOverInterface(second.Finger))
            return;

        isPinching = true;
        StartPinch(first.Place, second.Place);
    }

    private void StopPinch()
    {
        isPinching = false;
        OnPinchStop?.Invoke();
        // Dropping the earlier wait makes the delay count from the latest stop.
        Stop(_unblocking);
        _unblocking = Run(IeUnblock());
        // With no routine running nobody would lift the blocker later, so it goes now.
        if (_unblocking is null)
            _cameraObserve.Alive()?.RemoveBlocker(Owner, Reason);
    }

    private IEnumerator IeUnblock()
    {
        yield return _unblockDelay;
        _cameraObserve.Alive()?.RemoveBlocker(Owner, Reason);
    }
}

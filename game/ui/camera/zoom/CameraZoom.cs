/*
 * Sets up the zooming camera, runs it each frame and keeps its size within limits. OnInitialized
 * prepares planes and limits, and the first frame connects the touch controller, whose events
 * store the targets of the pinch. OnLateFrame then carries them out through PinchStep and, with no
 * fingers down, lets SpringBack return an excessive size. Changes of size go through CamZoom,
 * which computes the boundaries again.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// Two fingers or the wheel zoom the house; what lies under the fingers stays there. Beyond its limits the view springs
/// back.
/// </summary>
public sealed partial class CameraZoom : BlockerMonoBase
{
    private const float ZoomToSeconds = 0.3f;

    internal CameraPlaneAxes cameraAxes;
    internal float camZoomMin = 4;
    internal float camZoomMax = 12;
    internal float camOverzoomMargin = 1;
    internal float camOverdragMargin = 5;
    internal Vector2 boundaryMin = new(-1000, -1000);
    internal Vector2 boundaryMax = new(1000, 1000);
    internal float camFollowFactor = 15;
    internal float groundLevelOffset;
    internal TouchZoomController? touchInputController;
    internal float zoomBackSpringFactor = 20;

    /// <summary>Fingers that tilt the view don't zoom it as well.</summary>
    internal bool isPinchModeExclusive = true;
    internal float customZoomSensitivity = 1;
    private bool isStarted;

    /// <summary>
    /// The first living one wins; a later one destroys its owner in OnInitialized and sets up
    /// nothing.
    /// </summary>
    public static CameraZoom? Instance { get; private set; }

    public Camera Cam { get; private set; } = null!;
    public float CamZoomMin => camZoomMin;
    public float CamZoomMax => camZoomMax;
    public float CamOverzoomMargin { set => camOverzoomMargin = value; }
    public CameraPlaneAxes CameraAxes => cameraAxes;
    public bool IsPinching { get; private set; }
    public bool IsSmoothingEnabled { get; set; } = true;
    public Vector2 CamPosMin { get; private set; }
    public Vector2 CamPosMax { get; private set; }

    /// <summary>Half the height of the view, or the angle of a lens.</summary>
    public float CamZoom
    {
        get => Cam.Lens > 0 ? Cam.Lens : Cam.Size;
        set
        {
            if (Cam.Lens > 0)
                Cam.Lens = value;
            else
                Cam.Size = value;
            // Another size shows more or less of the plane, so the limits for the camera's place
            // change with it.
            ComputeCamBoundaries();
        }
    }

    protected override void OnInitialized()
    {
        if (Instance.IsAlive() && Instance != this)
        {
            Owner.Destroy();
            return;
        }

        Instance = this;
        Cam = Owner.Get<Camera>()!;
        touchInputController ??= Owner.Get<TouchZoomController>();
        // The planes must lie at the ground level before the tilt and the boundaries below cast
        // rays onto them.
        SetPlanes();
        // Screens of about 4:3 may not zoom in as far: 1024 by 768 gives 1.333 and passes, 16:10
        // gives 1.6 and doesn't.
        if (Math.Abs(Device.Screen.X / Device.Screen.Y - 1.33f) < 0.05f)
            camZoomMin = 8.5f;
        if (enableZoomTilt)
            ResetZoomTilt();
        ComputeCamBoundaries();
        // Comes after the 4:3 rule, which can lift the minimum above the maximum.
        PutLimitsInOrder();
        if (CheckAxes() is { } fault)
            Log.Error(fault, this);
    }

    protected override void OnFirstFrame()
    {
        if (touchInputController is null)
            return;

        touchInputController.OnPinchStart += InputControllerOnPinchStart;
        touchInputController.OnPinchUpdateExtended += InputControllerOnPinchUpdate;
        touchInputController.OnPinchStop += InputControllerOnPinchStop;
        // Tells OnDestroyed that there are handlers to remove; an instance destroyed before its
        // first frame has none.
        isStarted = true;
        Run(IeMeasureAgain());
    }

    protected override void OnLateFrame()
    {
        // A block stops the springs as well as the fingers, so an excessive size stays until the
        // block ends.
        if (Blocked)
            return;

        PinchStep();
        if (!IsPinching)
            SpringBack();
    }

    protected override void OnDestroyed()
    {
        if (!isStarted || touchInputController is null)
            return;

        touchInputController.OnPinchStart -= InputControllerOnPinchStart;
        touchInputController.OnPinchUpdateExtended -= InputControllerOnPinchUpdate;
        touchInputController.OnPinchStop -= InputControllerOnPinchStop;
    }

    /// <summary>Zooms in by an amount and tells how much of it the limits allowed.</summary>
    public float DoEditorCameraZoom(float amount)
    {
        float before = CamZoom;
        // From 5, an amount of 3 with a minimum of 4 stops at 4 and returns 1. A negative amount
        // zooms out.
        CamZoom = Math.Clamp(before - amount, camZoomMin, camZoomMax);
        return before - CamZoom;
    }

    /// <summary>A soft zoom, for a routine to wait for.</summary>
    public IEnumerator ZoomToTargetValue(float target)
    {
        float start = CamZoom;
        if (CameraMath.Same(start, target))
            yield break;

        for (float time = 0; time < ZoomToSeconds; time += Clock.Delta)
        {
            // A sine that starts and ends gently: the share is 0 at the start, 0.5 after 0.15
            // seconds and 1 after 0.3.
            float share = 0.5f + 0.5f * MathF.Sin(MathF.PI * time / ZoomToSeconds - MathF.PI / 2);
            CamZoom = float.Lerp(start, target, Math.Clamp(share, 0, 1));
            yield return null;
        }

        // The last pass of the loop falls short of the full time, so the exact target is set here.
        // A target beyond the limits is drawn back by SpringBack.
        CamZoom = target;
    }

    public static bool IsMouseInGameWindow()
    {
        Vector2 mouse = Stage.Current.Input.MousePlace;
        // The lower edges belong to the window, the upper ones don't: at a width of 1920, X runs
        // from 0 to just below 1920.
        return mouse.X >= 0 && mouse.Y >= 0 && mouse.X < Device.Screen.X && mouse.Y < Device.Screen.Y;
    }

    /// <summary>
    /// Measures once more a frame later, so that changes made to the camera during the first frame
    /// are counted.
    /// </summary>
    private IEnumerator IeMeasureAgain()
    {
        yield return null;
        ComputeCamBoundaries();
    }

    /// <summary>
    /// Math.Clamp throws when its minimum is above its maximum, and the zooming relies on it with
    /// these two values.
    /// </summary>
    private void PutLimitsInOrder()
    {
        if (camZoomMin <= camZoomMax)
            return;

        Log.Warn($"The defined max camera zoom ({camZoomMax}) is smaller than the defined min ({camZoomMin}). Automatically switching the values.", this);
        (camZoomMin, camZoomMax) = (camZoomMax, camZoomMin);
    }

    private void SpringBack()
    {
        float size = CamZoom;
        // Signed, so that one formula serves both ends: with limits of 4 and 12, a size of 13
        // gives 1 and a size of 3.5 gives -0.5.
        float over = size > camZoomMax ? size - camZoomMax : size < camZoomMin ? size - camZoomMin : 0;
        if (CameraMath.Same(over, 0))
            return;

        // At 60 frames a second and a factor of 20 a third of the excess goes each frame: 13, then
        // 12.67, then 12.44.
        CamZoom = size - over * Math.Clamp(zoomBackSpringFactor * Clock.Delta, 0, 1);

        // A view that grows at the edge would look over it.
        Owner.Position = GetClampToBoundaries(Owner.Position);
    }
}

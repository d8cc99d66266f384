/*
 * Turns the input of each frame into gestures for the registered listeners. OnInitialized creates
 * the InputService for touch or mouse, OnFrame lets it read the input unless blocked, and its
 * OnTouchState event comes back into Dispatch. There the object that the gesture concerns is found
 * once, and each listener learns whether that is its own. OnInitialized has to run before
 * OnEnabled and before Register, since both use the service it creates.
 */
namespace Leaflock.Game;

/// <summary>The scene's touches: each gesture goes to every listener, which is told whether it happened on it.</summary>
public sealed class CommonInputServiceHandler : BlockerMonoBase
{
    internal Camera? _renderCamera;
    internal bool _enableInput;
    internal bool _useMobileInput;
    private readonly List<InputListener> _inputServiceItemListeners = [];
    private static CommonInputServiceHandler? _instance;

    /// <summary>The scene's own; none in a scene without touches.</summary>
    public static CommonInputServiceHandler? Instance => _instance.Alive();

    public InputService InputService { get; private set; } = null!;

    public void Enable(bool enabled) => InputService.Enable(enabled);

    public void Register(InputListener inputServiceItemListener)
    {
        // The listener gets the service before it is listed, so it has it by the first gesture.
        // One registered twice is told twice, and UnRegister takes out one entry at a time.
        inputServiceItemListener.Init(InputService);
        _inputServiceItemListeners.Add(inputServiceItemListener);
    }

    public void UnRegister(InputListener inputServiceItemListener) => _inputServiceItemListeners.Remove(inputServiceItemListener);

    protected override void OnInitialized()
    {
        _instance = this;
        InputService = _useMobileInput ? new MobileInput(_renderCamera) : new EditorInput(_renderCamera);
        InputService.EnableInput = _enableInput;
    }

    /// <summary>
    /// Paired with OnDisabled: without the removal there, enabling again would deliver each gesture
    /// twice.
    /// </summary>
    protected override void OnEnabled() => InputService.OnTouchState += Dispatch;

    protected override void OnFrame()
    {
        if (!Blocked)
            InputService.HandleInput();
    }

    protected override void OnDisabled() => InputService.OnTouchState -= Dispatch;

    private void Dispatch(int touchIndex, CustomTouchPhase phase, FingerData finger)
    {
        // A click or a hold goes to the object that was pressed, as long as it is active, even if
        // it no longer lies under the finger. Other gestures, and clicks without such an object,
        // go to whatever lies at the finger's place now. With nothing there, top is null and the
        // listeners hear it as elsewhere.
        SceneObject? top = phase is CustomTouchPhase.ClickAsButton or CustomTouchPhase.OnHoldOnMoreThanHalfSec && finger.Meant is { IsActive: true } meant
            ? meant
            : Stage.Current.Physics.At(finger.worldPos)?.Owner;
        // Counted by index because a listener may register another while it is told; an enumerator
        // would throw on the changed list.
        for (int i = 0; i < _inputServiceItemListeners.Count; i++)
        {
            InputListener listener = _inputServiceItemListeners[i];
            // Destroyed listeners may still be in the list and are passed over here.
            if (listener.IsDestroyed || listener.IgnoreIfOverUI && finger.isPointerOverUIGameObject)
                continue;

            // One that fails mustn't keep the others, or the finger's own end, from being told.
            try
            {
                listener.Notify(phase, top == listener.Owner, finger);
            }
            catch (Exception error)
            {
                Utils.LogException(error, $"{phase} of {listener.Owner.Name}");
            }
        }
    }
}

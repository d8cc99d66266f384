/*
 * Runs an EditorInput of its own and passes the queries on to it. OnInitialized creates that
 * service, OnFrame makes it read the pointer, and its phase event is passed on between OnEnabled
 * and OnDisabled. Queries work only after OnInitialized, since the service is null until then.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A pointer of its own for components that don't want to share the scene's. Nobody can block it.</summary>
public sealed class InputServiceHandler : Component, IInputService
{
    /// <summary>
    /// Read once, in OnInitialized; a later change here doesn't reach the service. Null leaves the
    /// choice to the service, which takes Camera.Main.
    /// </summary>
    internal Camera? _renderCamera;
    internal bool _enableInput;
    private InputService _inputService = null!;

    public event Action<CustomTouchPhase>? OnDifferentTouchState;

    /// <summary>Never raised; whoever wants fingers listens to a service itself.</summary>
    public event IInputService.DelDifTouchState? OnTouchState { add { } remove { } }

    public IReadOnlyList<FingerData> FingerDatas => _inputService.FingerDatas;

    public Vector2 GetCurrentInput(int fingerId) => _inputService.GetCurrentInput(fingerId);

    public Vector3 GetTouchPosition() => _inputService.GetTouchPosition();

    /// <summary>
    /// Changes the service alone; _enableInput keeps the value it started with.
    /// </summary>
    public void Enable(bool enabled) => _inputService.Enable(enabled);

    public bool TryGetRaycastTop(out SceneObject? obj) => _inputService.TryGetRaycastTop(out obj);

    public bool TryGetRaycastTop<T>(out T? obj) where T : class => _inputService.TryGetRaycastTop(out obj);

    public bool TryGetRaycastTop<T>(out T? obj, string layerName) where T : class => _inputService.TryGetRaycastTop(out obj, layerName);

    public bool TryGetRaycastTop<T>() where T : class => _inputService.TryGetRaycastTop<T>();

    public bool TryGetRaycastTop(out SceneObject? obj, SceneObject goMaster, int[] layersToIgnore) =>
        _inputService.TryGetRaycastTop(out obj, goMaster, layersToIgnore);

    public bool TryGetRaycastTop<T>(out T? obj, Vector3 castPosition, string layerName) where T : class =>
        _inputService.TryGetRaycastTop(out obj, castPosition, layerName);

    public bool TryGetRaycastAll(Vector2 worldPos, out Collider[] allHits) => throw new NotImplementedException();

    protected override void OnInitialized() => _inputService = new EditorInput(_renderCamera) { EnableInput = _enableInput };

    protected override void OnEnabled() => _inputService.OnDifferentTouchState += Tell;

    protected override void OnFrame() => _inputService.HandleInput();

    /// <summary>
    /// Undoes the subscription of OnEnabled; without it, switching off and on again would tell each
    /// phase twice.
    /// </summary>
    protected override void OnDisabled() => _inputService.OnDifferentTouchState -= Tell;

    /// <summary>
    /// Listeners subscribe to this component, so they needn't know the service or wait until it
    /// exists.
    /// </summary>
    private void Tell(CustomTouchPhase phase) => OnDifferentTouchState?.Invoke(phase);
}

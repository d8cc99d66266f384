/*
 * Switches CameraObserve off when the touch manager reports the beginning of a drag, and on again
 * when the drag completes. The handlers are attached on the first frame and detached on disabling;
 * without a touch manager both steps do nothing.
 */
namespace Leaflock.Game;

/// <summary>The house stands still while the pointer of the trick game is dragged.</summary>
public sealed class CameraObserveTrickGesture : Component
{
    internal TouchManager? _trickGesturess;
    internal CameraObserve _cameraObserve = null!;

    protected override void OnConfigure() => _cameraObserve ??= Owner.Get<CameraObserve>()!;

    protected override void OnFirstFrame()
    {
        if (_trickGesturess is null)
            return;

        _trickGesturess.OnBeginDrag += HandleBegin;
        _trickGesturess.OnCompleteDrag += HandleEnd;
    }

    protected override void OnDisabled()
    {
        if (_trickGesturess is null)
            return;

        _trickGesturess.OnBeginDrag -= HandleBegin;
        _trickGesturess.OnCompleteDrag -= HandleEnd;
    }

    private void HandleBegin() => _cameraObserve.Enabled = false;

    private void HandleEnd() => _cameraObserve.Enabled = true;
}

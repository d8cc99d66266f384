namespace Leaflock.Game;

/// <summary>
/// Can't be dragged during the pause. What a finger holds stays in the air meanwhile, and is put down if the finger has gone.
/// </summary>
public sealed class MouseDragPausable : PausableSwitch
{
    private const string Reason = "Pause";

    /// <summary>Its own: nobody else may take this blocker away.</summary>
    private readonly SceneObject _blocker = new(Reason);
    private MouseDrag _mouseDrag = null!;

    protected override bool IsOn
    {
        get => _mouseDrag.isDragEnabled;
        set => _mouseDrag.SetEnableDisableDrag(value, isUseMouseUpEvents: false);
    }

    protected override void OnInitialized() => _mouseDrag = Owner.Get<MouseDrag>()!;

    protected override void Hold()
    {
        _mouseDrag.AddBlocker(_blocker, Reason);
        if (!_mouseDrag.IsDraggingNow)
            base.Hold();
    }

    protected override void Resume()
    {
        _mouseDrag.RemoveBlocker(_blocker, Reason);
        if (_mouseDrag.HasLostFinger)
            _mouseDrag.LetGo();
        else if (!_mouseDrag.IsDraggingNow)
            base.Resume();
    }
}

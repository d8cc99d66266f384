namespace Leaflock.Game;

/// <summary>Is taken only by a finger that rested on it for a moment: a quick one pushes the house instead.</summary>
public class MouseDragCommonInput : MouseDrag, IBeganOnMe, IMovedAfterHoldOnMoreThanHalfSecOnMe, IMoved, IStationary, IEnded
{
    protected override void UpdateTouchInput() { }

    protected override void UpdateEditorInput() { }

    public void BeganOnMe(FingerData fingerData) { }

    public void MovedAfterHoldOnMoreThanHalfSecOnMe(FingerData fingerData)
    {
        // It comes with every further move too; pressed anew each time, the thing would never leave its place.
        if (!IsDraggingNow && IsDragEnabled && !(AbortIfOverUI && IsPointerOverUIObject()))
            SimulateMouseDown();
    }

    public void Moved(FingerData fingerData) => Stationary(fingerData);

    public void Stationary(FingerData fingerData)
    {
        if (IsDraggingNow)
            DragStep(Stage.Current.Input.MousePlace);
    }

    public void Ended(FingerData fingerData)
    {
        if (IsDraggingNow)
            Release(isUseMouseUpEvents: true);
    }
}

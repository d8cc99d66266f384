using System.Numerics;

namespace Leaflock.Game;

public enum SwipeType { Up_Swipe, Down_Swipe, Left_Swipe, Right_Swipe }

/// <summary>Which way a finger may swipe.</summary>
public enum CheckMode { Horizontal = 0, Vertical = 1, All = 3 }

/// <summary>Tells once a finger has gone far enough to one side; the next time after a new press.</summary>
public class SwipeManager : TouchManager
{
    internal CheckMode checkMode;

    /// <summary>In units of the world.</summary>
    internal float needSwipeLegth;
    protected Action MainMethod = static () => { };
    protected Vector3 startTouchPos;
    protected Vector3 touchPos;
    protected bool isSwipeComplete;
    private Pointer? _finger;

    public event Action<SwipeType>? OnSwipe;

    protected override void OnFirstFrame() => MainMethod = checkMode switch
    {
        CheckMode.Horizontal => CheckHorizontal,
        CheckMode.Vertical => CheckVertical,
        _ => CheckBoth,
    };

    public void SwipeCheck(float startPos, float touchPos, SwipeType backSwipe, SwipeType goSwipe)
    {
        if (Math.Abs(startPos - touchPos) <= needSwipeLegth)
            return;

        isSwipeComplete = true;
        OnSwipe?.Invoke(touchPos < startPos ? backSwipe : goSwipe);
    }

    protected override void TouchStart(Pointer gesture)
    {
        _finger = gesture;
        startTouchPos = new Vector3(gesture.World, 0);
        isSwipeComplete = false;
    }

    protected override void TouchDown(Pointer gesture)
    {
        // Another finger began elsewhere: its way from here would be no swipe.
        if (isSwipeComplete || gesture != _finger)
            return;

        touchPos = new Vector3(gesture.World, 0);
        MainMethod();
    }

    private void CheckHorizontal() => SwipeCheck(startTouchPos.X, touchPos.X, SwipeType.Left_Swipe, SwipeType.Right_Swipe);

    private void CheckVertical() => SwipeCheck(startTouchPos.Y, touchPos.Y, SwipeType.Down_Swipe, SwipeType.Up_Swipe);

    private void CheckBoth()
    {
        Vector3 way = Vector3.Abs(touchPos - startTouchPos);
        if (way.X > way.Y)
            CheckHorizontal();
        else
            CheckVertical();
    }
}

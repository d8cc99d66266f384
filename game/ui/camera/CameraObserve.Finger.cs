/*
 * Turns one finger, or the mouse, into pushes of the camera. HoldWith starts a press and pushes on
 * while it lasts; once nothing is held, GoOnAlone lets go, then glides in later steps, and lets
 * the camera follow its target. A filled _beginPressViewportPos means that a press is open, and
 * the other press fields count from its start. PutAt holds each move within the borders.
 */
using System.Numerics;

namespace Leaflock.Game;

// Pushing with one finger. The point of the world that was grabbed stays under it.
public sealed partial class CameraObserve
{
    private const float SmallestStep = 0.01f;
    private const float ShortestSwipe = 0.1f;
    private const float LongestSwipeSeconds = 0.25f;
    private const float SlowestGlide = 0.2f;

    /// <summary>
    /// Outlives the finger: LetGo still needs the last place after the touch has gone.
    /// </summary>
    private Vector2 _pointer;
    private Vector2 _beginPressWordPos;
    private Vector2 _swipeWord;
    private Vector2? _beginPressViewportPos;
    private double _timeStartSwipe = -1;
    private Vector2 _swipeDirection;
    private float _acceleration;
    private bool _isBorder;
    private bool _isPointerOverUI;

    /// <summary>One step of pushing, gliding and following, by touch.</summary>
    public bool HandleOnMobilePhone()
    {
        IReadOnlyList<Touch> touches = Stage.Current.Input.Touches;
        // No touch and several touches are treated alike: a press that is still open ends.
        if (touches.Count == 1)
            HoldWith(touches[0].Place, touches[0].Phase == TouchPhase.Began, touches[0].IsOver);
        else
            GoOnAlone();
        return false;
    }

    /// <summary>The same by mouse. True when two fingers are at work instead.</summary>
    public bool HandleInEditor()
    {
        Input input = Stage.Current.Input;
        if (input.MouseHeld)
            HoldWith(input.MousePlace, input.MouseDown, isOver: false);
        else if (input.Touches.Count == 2)
            return true;
        else
            GoOnAlone();
        return false;
    }

    private static Vector2 ToViewport(Vector2 screen) => screen / Device.Screen;

    private void HoldWith(Vector2 screen, bool hasJustBegun, bool isOver)
    {
        // Asked only as the press begins. A push may therefore slide over a button, and a press
        // that began on one stays ignored to its end.
        if (hasJustBegun)
            _isPointerOverUI = IsPointerOverUIObject();
        if (_isPointerOverUI)
            return;

        AbortZoomer();
        _pointer = screen;
        if (_beginPressViewportPos is not null)
        {
            Push();
            return;
        }

        // A finger that leaves grabs nothing: it may just have let go of a person whom the camera now follows.
        if (isOver)
            return;
        isCameraInMoveByScript = false;
        BeginPress();
        OnDragStarted?.Invoke();
    }

    private void BeginPress()
    {
        _beginPressViewportPos = ToViewport(_pointer);
        _beginPressWordPos = _camera.ToWorld(_pointer);
        _timeStartSwipe = Clock.Now;
    }

    private void Push()
    {
        // If the point at x 4 was grabbed and the finger is now over x 3, the step is +1; after
        // it, 4 lies under the finger again.
        Vector2 step = _beginPressWordPos - _camera.ToWorld(_pointer);
        if (step.Length() <= SmallestStep)
            return;

        IsScrollingNow = true;
        MoveBy(step);
        Vector2 place = Owner.Place;
        // The clamp in PutAt yields these very border values, so an exact comparison can match.
        // HandleUpdate reads the result.
        _isBorder = place.X == _minBorders.X || place.X == _maxBorders.X || place.Y == _minBorders.Y || place.Y == _maxBorders.Y;
    }

    private void GoOnAlone()
    {
        if (_beginPressViewportPos is { } begin)
            LetGo(begin);
        else if (UseInertia && _acceleration > SlowestGlide)
            Glide();
        FollowTarget();
    }

    private void LetGo(Vector2 begin)
    {
        MoveBy(_beginPressWordPos - _camera.ToWorld(_pointer));

        Vector2 way = ToViewport(_pointer) - begin;
        float distance = way.Length();
        float seconds = (float)(Clock.Now - _timeStartSwipe);
        // The lower bound also keeps the division below from a zero.
        bool isSwipe = distance >= ShortestSwipe && seconds is > 0 and <= LongestSwipeSeconds + 1e-4f;
        // A swipe over 0.2 of the screen in 0.1 seconds gives 4; with a frame of 0.02 seconds the
        // first glide step is 0.08 long.
        _acceleration = isSwipe ? 2 * distance / seconds : 0;
        // The camera glides against the finger's way, just as it does while being pushed.
        _swipeDirection = distance > 0.00001f ? -way / distance : default;
        _beginPressViewportPos = null;
        IsScrollingNow = false;
    }

    private void Glide()
    {
        Vector2 step = _acceleration * Clock.Delta * _swipeDirection;
        PutAt(Owner.Place + (onlyXScroll ? new Vector2(step.X, 0) : step));
        // From 4 with a factor of 0.8 it runs through 3.2 and 2.56, and is below SlowestGlide
        // after 14 steps.
        _acceleration *= InertiaReduse;
    }

    private void MoveBy(Vector2 step)
    {
        _swipeWord = step;
        Vector2 place = Owner.Place;
        PutAt(place + step);
        if (onlyXScroll)
            Owner.Place = new Vector2(Owner.Place.X, place.Y);
    }
}

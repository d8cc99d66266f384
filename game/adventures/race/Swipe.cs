/*
 * Watches the first finger frame by frame and raises static events for what it does. A press
 * stores the starting point, a hold adds up time and compares the finger with that point until a
 * direction is found, and a release decides between a quick tap, a long one and neither. The flag
 * activeInput links these steps: it is set by a press or by StartWatchingSwipe, and while it is
 * down no direction is judged and no long hold is told.
 */
using System.Numerics;

namespace Leaflock.Game.Scripts.Beach.Race;

/// <summary>Tells swipes, taps and long presses of the first finger from one another, and anybody who listens.</summary>
public sealed class Swipe : Component
{
    /// <summary>
    /// LongHold is in seconds, TapReach is a share of the screen, MinWay is in the units of
    /// MousePlace and Upright in degrees.
    /// </summary>
    private const float LongHold = 0.3f, TapReach = 0.1f, MinWay = 10, Upright = 89;

    internal float rightAngleSens = 45;
    internal float leftAngleSens = 45;
    private static Swipe? _instance;
    private float _clickTimer;

    /// <summary>A tap counts from where the finger came down, a swipe from where it was watched first.</summary>
    private Vector2 startPos, currentPos;
    private bool activeInput;
    private bool OnHoldLongBeforeSwipeCalled;

    private enum Direction { None, Right, Left, Up, Down }

    /// <summary>
    /// Being static, these keep their listeners after the component is gone, so whoever subscribes
    /// has to unsubscribe.
    /// </summary>
    public static event Action? OnSwipeUp, OnSwipeDown, OnSwipeLeft, OnSwipeRight;

    /// <summary>With the finger's place on the screen.</summary>
    public static event Action<Vector3>? OnSwipeAnyDir, OnSwipeMouseDown, OnMouseUPRelease, OnMouseClickUpLong, OnMouseClickUpFast;

    /// <summary>Held for long without a swipe: once, and in each frame from then on.</summary>
    public static event Action<Vector3>? OnHoldLongBeforeSwipe, OnUpdateLongHoldBeforeSwipe;

    public static Swipe? instance => _instance.Alive();

    private static Input Input => Stage.Current.Input;

    private static Vector3 Finger => new(Input.MousePlace, 0);

    protected override void OnInitialized() => _instance = this;

    protected override void OnFrame()
    {
        // The press goes first, so that a hold in the same frame measures from the new point and
        // not from the last gesture's.
        if (Input.MouseDown)
            Press();
        if (Input.MouseHeld)
            Hold();
        if (Input.MouseUp)
            Release();
    }

    /// <summary>Another swipe may follow in the same press.</summary>
    public void StartWatchingSwipe(float delay)
    {
        Log.Write("<color=black>StartWatchingSwipe</color>");
        this.Wait(delay, () =>
        {
            // Both points move to the finger, so the tap check on release measures from here as
            // well, and the time for a long hold starts again at 0.
            startPos = currentPos = Input.MousePlace;
            activeInput = true;
            _clickTimer = 0;
        });
    }

    /// <summary>Of the line through both, whichever of them comes first.</summary>
    public float GetAngle(Vector3 from, Vector3 to) => RadToDegree(MathF.Atan((to.Y - from.Y) / (to.X - from.X)));

    public float RadToDegree(float radians) => radians * 180 / MathF.PI;

    public void Right() => Tell(OnSwipeRight);

    public void Left() => Tell(OnSwipeLeft);

    public void Up() => Tell(OnSwipeUp);

    public void Down() => Tell(OnSwipeDown);

    private static void Tell(Action? direction)
    {
        direction?.Invoke();
        OnSwipeAnyDir?.Invoke(Finger);
    }

    private void Press()
    {
        startPos = currentPos = Input.MousePlace;
        activeInput = true;
        OnSwipeMouseDown?.Invoke(Finger);
    }

    private void Hold()
    {
        // Counts on after a swipe has been told, because the release still needs the whole time.
        _clickTimer += Clock.Delta;
        if (!activeInput)
            return;

        if (_clickTimer > LongHold)
            TellLongHold();

        Direction direction = Judge(Input.MousePlace - currentPos, GetAngle(new Vector3(currentPos, 0), Finger));
        if (direction == Direction.None)
            return;

        // First: who listens may want to watch for the next one.
        activeInput = false;
        switch (direction)
        {
            case Direction.Right: Right(); break;
            case Direction.Left: Left(); break;
            case Direction.Up: Up(); break;
            default: Down(); break;
        }
    }

    private void TellLongHold()
    {
        if (!OnHoldLongBeforeSwipeCalled)
        {
            OnHoldLongBeforeSwipeCalled = true;
            OnHoldLongBeforeSwipe?.Invoke(Finger);
        }

        OnUpdateLongHoldBeforeSwipe?.Invoke(Finger);
    }

    private void Release()
    {
        OnMouseUPRelease?.Invoke(Finger);
        // Less than 0.3 seconds is a quick tap, exactly 0.3 already a long one. Measuring in
        // shares of the screen lets the reach grow with it.
        if (Vector2.Distance(startPos / Device.Screen, Input.MousePlace / Device.Screen) < TapReach)
            (_clickTimer < LongHold ? OnMouseClickUpFast : OnMouseClickUpLong)?.Invoke(Finger);
        activeInput = OnHoldLongBeforeSwipeCalled = false;
        _clickTimer = 0;
    }

    private Direction Judge(Vector2 way, float angle)
    {
        float right = rightAngleSens, left = leftAngleSens;
        // The sideways tests come first, so the narrow cases below see an X between -10 and 10.
        // With both limits at 45, a way of (20, 10) has 27 degrees and is Right, (20, 30) has 56
        // and is Up, and (-20, -30) also has 56 but is Down.
        return way switch
        {
            { X: > MinWay } => angle > -right && angle < right ? Direction.Right
                : angle >= 90 - right ? Direction.Up
                : angle <= -(90 - right) ? Direction.Down : Direction.None,
            { X: < -MinWay } => angle > -left && angle < left ? Direction.Left
                : angle >= 90 - left ? Direction.Down
                : angle <= -(90 - left) ? Direction.Up : Direction.None,
            { Y: > MinWay, X: > 0 } => angle > right ? Direction.Up : angle >= -right ? Direction.Right : Direction.None,
            { Y: > MinWay, X: < 0 } => angle >= -Upright && angle < -(90 - right) ? Direction.Up : angle >= -left ? Direction.Left : Direction.None,
            { Y: < -MinWay, X: > 0 } => angle > -Upright && angle < -(90 - right) ? Direction.Down : angle >= -right ? Direction.Right : Direction.None,
            { Y: < -MinWay, X: < 0 } => angle > left && angle < Upright ? Direction.Down : angle <= left ? Direction.Left : Direction.None,
            _ => Direction.None,
        };
    }
}

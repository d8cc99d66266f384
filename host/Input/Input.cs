using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// What the player does this frame. Windows, tests and tools put raw events in by the same door; the frame hands them out.
/// </summary>
public sealed class Input
{
    private readonly List<Touch> _touches = [];
    private readonly SeenTouches _seen = new();
    private readonly List<(int Finger, TouchPhase Phase, Vector2 Place)> _fingerEvents = [];
    private readonly List<(Key Key, bool Down)> _keyEvents = [];
    private readonly List<Key> _held = [];
    private readonly List<Key> _changed = [];
    private readonly List<Key> _pressed = [];
    private readonly WheelPinch _pinch = new();
    private bool _mouseWasHeld;
    private string _textToCome = "";
    private Vector2 _wheelPlace;
    private float _wheelSteps;

    /// <summary>This frame's fingers; those that ended are still in it. Steps of a wheel come as two fingers.</summary>
    public IReadOnlyList<Touch> Touches => _seen.All;

    /// <summary>Also those on an interface in front of the game.</summary>
    internal IReadOnlyList<Touch> AllTouches => _touches;

    /// <summary>The mouse, or the first finger.</summary>
    public Vector2 MousePlace { get; private set; }

    public bool MouseDown => Find(0) is { Phase: TouchPhase.Began };
    public bool MouseHeld => Find(0) is { IsOver: false };
    public bool MouseUp => Find(0) is { IsOver: true };

    /// <summary>Letters typed this frame.</summary>
    public string Typed { get; private set; } = "";

    /// <summary>Whether there is a mouse that can hover without a press.</summary>
    internal bool HasMouse { get; private set; }

    /// <summary>True in the frame in which the key went down.</summary>
    public bool Pressed(Key key) => _pressed.Contains(key);

    public bool Held(Key key) => _held.Contains(key);

    /// <summary>Whether a press at this point of the window would stop at an interface element.</summary>
    public bool IsOverInterface(Vector2 screen) => Stage.Current.Interfaces.At(screen) is not null;

    /// <summary>The same for a finger that is down. Those of a wheel lie beside the pointer, on nothing.</summary>
    public bool IsOverInterface(int finger) => Find(finger) is { IsWheel: false } touch && IsOverInterface(touch.Place);

    // The door for windows, tests and tools. Counts from the next frame on; an event of each finger a frame, none is lost.

    public void PutFinger(int finger, TouchPhase phase, Vector2 place) => _fingerEvents.Add((finger, phase, place));

    /// <summary>The left mouse button or its movement; also finger 0.</summary>
    public void PutMouse(Vector2 place, bool held)
    {
        HasMouse = true;
        TouchPhase phase = held == _mouseWasHeld ? TouchPhase.Moved : held ? TouchPhase.Began : TouchPhase.Ended;
        _mouseWasHeld = held;
        PutFinger(0, phase, place);
    }

    /// <summary>The window turned away from whoever was on it, and won't hear when he leaves.</summary>
    public void LetGo()
    {
        _mouseWasHeld = false;

        // Also whoever has just come and isn't counted yet.
        foreach (IGrouping<int, Vector2> finger in _touches.Select(static t => (t.Finger, t.Place)).Concat(_fingerEvents.Select(static e => (e.Finger, e.Place)))
            .ToLookup(static f => f.Finger, static f => f.Place))
            if (!WheelPinch.Has(finger.Key))
                PutFinger(finger.Key, TouchPhase.Canceled, finger.Last());
    }

    /// <summary>A list under the wheel scrolls; elsewhere the steps spread or close two fingers for some frames.</summary>
    public void PutWheel(Vector2 place, float steps)
    {
        _wheelPlace = place;
        _wheelSteps += steps;
    }

    public void PutKey(Key key, bool down) => _keyEvents.Add((key, down));

    public void PutText(string text) => _textToCome += text;

    /// <param name="isForGame">Otherwise an interface in front of the game has all that the player does.</param>
    internal void Step(bool isForGame = true, Overlay? overlay = null)
    {
        StepTouches();
        _seen.Step(_touches, isForGame, overlay);
        StepKeys();
        if (!isForGame)
            _pressed.Clear();
        Typed = isForGame ? _textToCome : "";
        _textToCome = "";
    }

    /// <summary>The turns of the wheel since the last frame.</summary>
    internal bool TakeWheel(out Vector2 place, out float steps)
    {
        (place, steps, _wheelSteps) = (_wheelPlace, _wheelSteps, 0);
        return steps != 0;
    }

    /// <summary>For a wheel over the game, where no element is.</summary>
    internal void Pinch(Vector2 place, float steps) => _pinch.Turn(place, steps);

    private void StepTouches()
    {
        _touches.RemoveAll(static t => t.IsOver || WheelPinch.Has(t.Finger));
        for (int i = 0; i < _touches.Count; i++)
            _touches[i] = _touches[i] with { Phase = TouchPhase.Still, Moved = default };

        int kept = 0;
        for (int i = 0; i < _fingerEvents.Count; i++)
            if (!Apply(_fingerEvents[i].Finger, _fingerEvents[i].Phase, _fingerEvents[i].Place))
                _fingerEvents[kept++] = _fingerEvents[i];
        _fingerEvents.RemoveRange(kept, _fingerEvents.Count - kept);
        _pinch.Step(_touches);
    }

    /// <summary>False when the finger already began or ended this frame: its event then waits for the next one.</summary>
    private bool Apply(int finger, TouchPhase phase, Vector2 place)
    {
        int at = IndexOf(finger);
        if (at >= 0 && _touches[at].Phase is TouchPhase.Began or TouchPhase.Ended or TouchPhase.Canceled)
            return false;

        if (finger == 0)
            MousePlace = place;
        if (at < 0)
        {
            if (phase == TouchPhase.Began)
                _touches.Add(new Touch(finger, phase, place, default));
            return true;
        }

        Touch old = _touches[at];
        if (phase is TouchPhase.Began or TouchPhase.Still)
            phase = TouchPhase.Moved;
        if (phase == TouchPhase.Moved && place == old.Place)
            return true;

        _touches[at] = new Touch(finger, phase, place, old.Moved + place - old.Place);
        return true;
    }

    private void StepKeys()
    {
        _pressed.Clear();
        _changed.Clear();
        int kept = 0;
        for (int i = 0; i < _keyEvents.Count; i++)
        {
            (Key key, bool down) = _keyEvents[i];
            if (_changed.Contains(key))
            {
                _keyEvents[kept++] = _keyEvents[i];
                continue;
            }

            // A key that is held down repeats itself; that is no change.
            if (_held.Contains(key) == down)
                continue;

            _changed.Add(key);
            if (down)
            {
                _held.Add(key);
                _pressed.Add(key);
            }
            else
            {
                _held.Remove(key);
            }
        }

        _keyEvents.RemoveRange(kept, _keyEvents.Count - kept);
    }

    private Touch? Find(int finger)
    {
        for (int i = 0; i < Touches.Count; i++)
            if (Touches[i].Finger == finger)
                return Touches[i];
        return null;
    }

    private int IndexOf(int finger)
    {
        for (int i = 0; i < _touches.Count; i++)
            if (_touches[i].Finger == finger)
                return i;
        return -1;
    }
}

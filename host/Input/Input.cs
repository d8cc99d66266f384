using System.Numerics;

namespace Leaflock.Host;

public enum TouchPhase { Began, Moved, Still, Ended, Canceled }

/// <summary>A finger on the window, or the mouse with its button down (finger 0). Pixels from the lower left corner.</summary>
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Place, Vector2 Moved);

public enum Key { None, Escape, Enter, Space, Back, Tab, Left, Right, Up, Down, A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z, F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12, Home, End, Delete }

/// <summary>
/// What the player does this frame. Windows, tests and tools put raw events in by the same door; the frame hands them out.
/// </summary>
public sealed class Input
{
    internal void Step() { }

    /// <summary>This frame's fingers; those that ended are still in it. Steps of a wheel come as two fingers.</summary>
    public IReadOnlyList<Touch> Touches => throw new NotImplementedException();

    /// <summary>The mouse, or the first finger.</summary>
    public Vector2 MousePlace => throw new NotImplementedException();

    public bool MouseDown => throw new NotImplementedException();
    public bool MouseHeld => throw new NotImplementedException();
    public bool MouseUp => throw new NotImplementedException();

    /// <summary>True in the frame in which the key went down.</summary>
    public bool Pressed(Key key) => throw new NotImplementedException();

    public bool Held(Key key) => throw new NotImplementedException();

    /// <summary>Letters typed this frame.</summary>
    public string Typed => throw new NotImplementedException();

    /// <summary>Whether a press at this point of the window would stop at an interface element.</summary>
    public bool IsOverInterface(Vector2 screen) => throw new NotImplementedException();

    /// <summary>The same for a finger that is down.</summary>
    public bool IsOverInterface(int finger) => throw new NotImplementedException();

    // The door for windows, tests and tools. Counts from the next frame on; an event of each finger a frame, none is lost.

    public void PutFinger(int finger, TouchPhase phase, Vector2 place) => throw new NotImplementedException();

    /// <summary>The left mouse button or its movement; also finger 0.</summary>
    public void PutMouse(Vector2 place, bool held) => throw new NotImplementedException();

    public void PutWheel(Vector2 place, float steps) => throw new NotImplementedException();

    public void PutKey(Key key, bool down) => throw new NotImplementedException();

    public void PutText(string text) => throw new NotImplementedException();
}

using System.Numerics;

namespace Leaflock.Host;

public enum TouchPhase { Began, Moved, Still, Ended, Canceled }

/// <summary>A finger on the window, or the mouse with its button down (finger 0). Pixels from the lower left corner.</summary>
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Place, Vector2 Moved)
{
    /// <summary>One of the two that a mouse wheel makes: they zoom but touch nothing.</summary>
    public bool IsWheel => WheelPinch.Has(Finger);

    public bool IsOver => Phase is TouchPhase.Ended or TouchPhase.Canceled;
}

using System.Numerics;

namespace Leaflock.Host;

/// <summary>One press from its beginning to its end, as elements and colliders are told of it.</summary>
public sealed class Pointer
{
    public int Finger { get; internal set; }
    public Vector2 Place { get; internal set; }
    public Vector2 Moved { get; internal set; }
    public Vector2 PressPlace { get; internal set; }
    public bool IsDragging { get; internal set; }

    /// <summary>Steps of the wheel, up is positive; for those who are told of it.</summary>
    public float Wheel { get; internal set; }

    /// <summary>The topmost object under the pointer now.</summary>
    public SceneObject? Over { get; internal set; }

    /// <summary>The object on which the press began.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>Place in the world of the main camera.</summary>
    public Vector2 World => Camera.Main?.ToWorld(Place) ?? Place;
}

// A component says which of these it wants. The nearest object at or above the hit one that wants it is told.

public interface IPointerEnter { void OnPointerEnter(Pointer pointer); }

/// <summary>Also told when the object under the pointer goes away.</summary>
public interface IPointerLeave { void OnPointerLeave(Pointer pointer); }

public interface IPointerDown { void OnPointerDown(Pointer pointer); }

/// <summary>Always follows a "down", wherever the pointer is by then.</summary>
public interface IPointerUp { void OnPointerUp(Pointer pointer); }

/// <summary>Pressed and released on the same object.</summary>
public interface IPointerClick { void OnPointerClick(Pointer pointer); }

public interface IPointerBeginDrag { void OnPointerBeginDrag(Pointer pointer); }

public interface IPointerDrag { void OnPointerDrag(Pointer pointer); }

/// <summary>Always follows a "begin drag".</summary>
public interface IPointerEndDrag { void OnPointerEndDrag(Pointer pointer); }

/// <summary>A wheel over an element. Where nobody wants it, it zooms like two fingers.</summary>
public interface IPointerWheel { void OnPointerWheel(Pointer pointer); }

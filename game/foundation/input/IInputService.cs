/*
 * Describes a source of gestures: events tell what fingers do, FingerDatas lists them, and the
 * raycast methods find what lies under them.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Fingers as gestures, and what lies under them.</summary>
public interface IInputService
{
    delegate void DelDifTouchState(int touchIndex, CustomTouchPhase customTouchPhase, FingerData fingerData);

    /// <summary>
    /// Carries the finger's index and record along with the phase; the event below carries the
    /// phase alone.
    /// </summary>
    event DelDifTouchState? OnTouchState;
    event Action<CustomTouchPhase>? OnDifferentTouchState;

    IReadOnlyList<FingerData> FingerDatas { get; }

    /// <summary>In the world.</summary>
    Vector2 GetCurrentInput(int fingerId);

    /// <summary>In pixels of the window.</summary>
    Vector3 GetTouchPosition();

    void Enable(bool enabled);
    bool TryGetRaycastTop(out SceneObject? obj);
    bool TryGetRaycastTop<T>(out T? obj) where T : class;
    bool TryGetRaycastTop<T>(out T? obj, string layerName) where T : class;
    bool TryGetRaycastTop<T>() where T : class;
    bool TryGetRaycastTop(out SceneObject? obj, SceneObject goMaster, int[] layersToIgnore);
    /// <summary>
    /// A true result must come with at least one collider, as DemoText reads the first without
    /// looking at the length.
    /// </summary>
    bool TryGetRaycastAll(Vector2 worldPos, out Collider[] allHits);
    bool TryGetRaycastTop<T>(out T? obj, Vector3 castPosition, string layerName) where T : class;
}

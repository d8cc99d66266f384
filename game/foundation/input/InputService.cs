/*
 * Keeps one FingerData for each finger that is down and raises gesture events as these change. A
 * derived class reads the device in HandleInput, adds records with AddFinger and reports them with
 * Begin, CountHold and Release, which all tell through InvokeEvent. The moved flag and the hold
 * timer are shared by all fingers, so a new press starts them afresh for everybody. The raycast
 * queries stand apart: they ask the stage's physics at a point and leave the gesture state alone.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Turns raw fingers into gestures. Does nothing by itself: its owner calls it once a frame.</summary>
public abstract class InputService(Camera? renderCamera) : IInputService
{
    private protected readonly List<FingerData> _fingerDatas = [];

    /// <summary>Until one comes down: a finger that has carried somebody into this scene taps nothing here when it lets go.</summary>
    private protected bool _moved = true;
    /// <summary>
    /// Grows only in CountHold and goes back to zero at Begin and Release. A move doesn't clear it,
    /// so a derived class can still tell a drag that follows a hold.
    /// </summary>
    private protected float _holdTimer;
    private List<Collider>? _hits;
    private bool _onHoldOnMoreThanHalfSec;

    public event Action<CustomTouchPhase>? OnDifferentTouchState;
    public event IInputService.DelDifTouchState? OnTouchState;

    /// <summary>The main one unless chosen; looked up late, for a scene's camera may be created after its input.</summary>
    public Camera? RenderCamera
    {
        // A camera that is gone is replaced by Camera.Main at the next read; while there is no
        // main one either, each read tries again.
        get => field.Alive() ?? (field = Camera.Main);
        set;
    } = renderCamera;

    public bool IsDragging { get; set; }
    public bool EnableInput { get; set; }
    public IReadOnlyList<FingerData> FingerDatas => _fingerDatas;

    public void Enable(bool enabled) => EnableInput = enabled;

    public abstract void HandleInput();

    public abstract Vector2 GetCurrentInput(int fingerId);

    public abstract Vector3 GetTouchPosition();

    public abstract bool IsPointerOverUIGameObject();

    /// <summary>
    /// Listeners should take the finger from fingerData: index is its id for Began and Ended, but 0
    /// for the click and the hold.
    /// </summary>
    public void InvokeEvent(int index, CustomTouchPhase customTouchPhase, FingerData fingerData)
    {
        OnDifferentTouchState?.Invoke(customTouchPhase);
        OnTouchState?.Invoke(index, customTouchPhase, fingerData);
    }

    public bool TryGetRaycastTop(out SceneObject? obj)
    {
        obj = Stage.Current.Physics.At(GetCurrentInput(0))?.Owner;
        return obj is not null;
    }

    /// <summary>Only what the master collides with, less some masks.</summary>
    public bool TryGetRaycastTop(out SceneObject? obj, SceneObject goMaster, int[] layersToIgnore)
    {
        int layers = Stage.Current.Physics.LayersMeeting(goMaster);
        // The entries are bit masks, not layer numbers: with layers 0b1110 an entry of 0b0010
        // leaves 0b1100.
        foreach (int mask in layersToIgnore)
            layers &= ~mask;
        obj = Stage.Current.Physics.At(GetCurrentInput(0), layers)?.Owner;
        return obj is not null;
    }

    public bool TryGetRaycastTop<T>() where T : class
    {
        if (!TryGetRaycastTop(out SceneObject? obj))
            return false;

        Log.Write(obj!.Name);
        return obj.Get<T>() is not null;
    }

    public bool TryGetRaycastTop<T>(out T? obj) where T : class
    {
        obj = TryGetRaycastTop(out SceneObject? hit) ? hit!.Get<T>() : null;
        return obj is not null;
    }

    public bool TryGetRaycastTop<T>(out T? obj, string layerName) where T : class
    {
        Log.Error("Пока не дорабоан!!");
        return TryFind(GetCurrentInput(0), layerName, out obj);
    }

    public bool TryGetRaycastTop<T>(out T? obj, Vector3 castPosition, string layerName) where T : class =>
        TryFind(new Vector2(castPosition.X, castPosition.Y), layerName, out obj);

    public bool TryGetRaycastAll(Vector2 worldPos, out Collider[] allHits)
    {
        List<Collider> hits = _hits ??= [];
        Stage.Current.Physics.At(worldPos, hits);
        // The buffer is used again by the next call, so the caller gets an array of its own.
        allHits = [.. hits];
        return allHits.Length > 0;
    }

    private protected int IndexOf(int fingerId)
    {
        for (int i = 0; i < _fingerDatas.Count; i++)
            if (_fingerDatas[i].fingerId == fingerId)
                return i;
        return -1;
    }

    /// <summary>
    /// Only records the finger and raises nothing; Begin does the telling.
    /// </summary>
    private protected FingerData AddFinger(int fingerId, Vector2 screen, bool overInterface)
    {
        FingerData finger = new(fingerId, screen, ToWorld(screen), overInterface);
        _fingerDatas.Add(finger);
        return finger;
    }

    private protected void Begin(FingerData finger)
    {
        _moved = false;
        ForgetHold();
        InvokeEvent(finger.fingerId, CustomTouchPhase.Began, finger);
    }

    private protected void CountHold(FingerData finger, float holdTime)
    {
        if (_onHoldOnMoreThanHalfSec)
            return;

        // With a limit of 0.2 and frames of 0.125 the first call gives 0.125 and stays silent, the
        // second gives 0.25 and tells the hold.
        _holdTimer += Stage.Current.Clock.Delta;
        if (_holdTimer <= holdTime || _moved)
            return;

        _onHoldOnMoreThanHalfSec = true;
        InvokeEvent(0, CustomTouchPhase.OnHoldOnMoreThanHalfSec, finger);
    }

    /// <param name="isSeen">What was let go while the input was blocked ends its drag, but is no tap.</param>
    private protected void Release(FingerData finger, bool isSeen = true)
    {
        // The click comes before Ended, and both before the record is removed, so listeners still
        // find the finger in FingerDatas and see IsDragging as it was.
        if (isSeen && !_moved && !finger.HasMoved)
            InvokeEvent(0, CustomTouchPhase.ClickAsButton, finger);
        InvokeEvent(finger.fingerId, CustomTouchPhase.Ended, finger);
        IsDragging = false;
        ForgetHold();
        _fingerDatas.Remove(finger);
    }

    private protected Vector2 ToWorld(Vector2 screen) => RenderCamera?.ToWorld(screen) ?? default;

    private void ForgetHold()
    {
        _holdTimer = 0;
        _onHoldOnMoreThanHalfSec = false;
    }

    private bool TryFind<T>(Vector2 point, string layerName, out T? found) where T : class
    {
        int layer = Layers.Mask(layerName);
        TryGetRaycastAll(point, out Collider[] hits);
        // The first hit that has both the component and the layer wins; one with the right
        // component on another layer is passed over and the search goes on.
        foreach (Collider hit in hits)
            if (hit.Owner.Get<T>() is { } component && (Layers.Mask(hit.Owner.Layer) & layer) != 0)
            {
                found = component;
                return true;
            }

        found = null;
        return false;
    }
}

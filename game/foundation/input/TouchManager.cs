namespace Leaflock.Game;

/// <summary>Hears of fingers that press its own object; the kinds derived from it make gestures of them.</summary>
public class TouchManager : BaseSubscriber, IPointerDown, IPointerUp
{
    internal bool isTouchEnable = true;

    private readonly List<Pointer> _held = [];
    private bool _isListening;

    public event Action? OnTouchStart;
    public event Action? OnTouchUp;
    public event Action? OnBeginDrag;
    public event Action? OnCompleteDrag;

    /// <summary>Switched off, it still tells when a finger leaves.</summary>
    public void SetTouchActive(bool active) => isTouchEnable = active;

    public void OnPointerDown(Pointer pointer)
    {
        // A press on something that lies on it isn't meant for it.
        if (!_isListening || pointer.Pressed != Owner)
            return;

        _held.Add(pointer);
        if (!isTouchEnable)
            return;

        Log.Write("<color=green>Message</color>", this);
        TouchStart(pointer);
        OnTouchStart?.Invoke();
        Log.Write("<color=red>OnTouchStart</color>", this);
    }

    public void OnPointerUp(Pointer pointer)
    {
        if (!_held.Remove(pointer))
            return;

        TouchUp();
        OnTouchUp?.Invoke();
    }

    protected override void OnFrame()
    {
        // By index: a listener may switch this off.
        for (int i = 0; isTouchEnable && i < _held.Count; i++)
            TouchDown(_held[i]);
    }

    protected override void Subscribe() => _isListening = true;

    protected override void Unsubscribe()
    {
        _isListening = false;
        _held.Clear();
    }

    protected virtual void TouchStart(Pointer gesture) { }

    /// <summary>Each frame until the finger leaves, wherever it is by then.</summary>
    protected virtual void TouchDown(Pointer gesture) { }

    protected virtual void TouchUp() { }

    protected void TellBeginDrag() => OnBeginDrag?.Invoke();

    protected void TellCompleteDrag() => OnCompleteDrag?.Invoke();
}

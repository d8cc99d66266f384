using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A panel that slides in from its edge of the screen and out again.</summary>
public abstract class UIPanelBase : BlockerMonoBase
{
    internal Area _panelObj = null!;
    internal bool _autoShowOnStart;
    internal Vector2 _shownPos;
    internal Vector2 _hiddenPos;
    internal bool _useShowCurve;
    internal Curve? _showCurve;
    internal Ease _easeShow = Ease.ElasticOut;
    internal Ease _easeHide = Ease.Linear;
    internal float _tweenShowDuration = 1;
    internal float _tweenHideDuration = 0.5f;
    internal bool _ignoreHiddenWithSafeArea;
    private Tween? _move;

    public event Action? OnStartShowPanel;
    public event Action? OnStartHidePanel;
    public event Action? OnPanelShownFully;
    public event Action? OnPanelHiddenFully;

    /// <summary>From the start of a show to the start of a hide.</summary>
    public bool IsShown { get; private set; }

    /// <summary>Whoever taps several times hits what slides in below his finger.</summary>
    internal bool IsOnItsWay => _move is { IsGoing: true };

    public Area PanelObj => _panelObj;
    public Vector2 ShownPos => _shownPos;
    public Vector2 HiddenPos => _hiddenPos;
    public bool UseShowCurve => _useShowCurve;
    public Curve? ShowCurve => _showCurve;

    public void Show() => ShowHide(true, null, null);

    /// <summary>The end comes first here, other than in <see cref="Hide"/>.</summary>
    public void Show(Action? onCompleteMove, Action? onStartMove = null) => ShowHide(true, onStartMove, onCompleteMove);

    public void Hide(Action? onStartMove = null, Action? onCompleteMove = null) => ShowHide(false, onStartMove, onCompleteMove);

    public void HideWithoutEvents() => ShowHide(false, null, null);

    /// <summary>A blocked panel isn't shown, and calls nobody back; hiding always works.</summary>
    public virtual void ShowHide(bool show, Action? onStartMove, Action? onCompleteMove)
    {
        if (show)
            StartShow(onStartMove, onCompleteMove);
        else
            StartHide(onStartMove, onCompleteMove);
    }

    /// <summary>Counts from the next move on.</summary>
    public void SetShowPosition(Vector2 position) => _shownPos = position;

    public void SetHidePosition(Vector2 position) => _hiddenPos = position;

    /// <summary>Moves the lower edge and leaves the upper one.</summary>
    public void SetSizeBottom(float sizeBottom)
    {
        float bottom = _panelObj.Spot.Y - _panelObj.Size.Y * _panelObj.Pivot.Y, by = sizeBottom - bottom;
        _panelObj.Size -= new Vector2(0, by);
        _panelObj.Spot += new Vector2(0, by * (1 - _panelObj.Pivot.Y));
    }

    public void StoreShownPos() => _shownPos = _panelObj.Spot;

    public void StoreHiddenPos() => _hiddenPos = _panelObj.Spot;

    public void EditorShowHideImmediate(bool show) => _panelObj.Spot = show ? _shownPos : ScaledHiddenPos();

    /// <summary>Takes over the places of another panel on this object or below it.</summary>
    public void EditorGrabParams()
    {
        foreach (UIPanelBase other in Owner.GetAllBelow<UIPanelBase>(alsoInactive: true))
        {
            if (other == this)
                continue;

            (_panelObj, _shownPos, _hiddenPos) = (other._panelObj, other._shownPos, other._hiddenPos);
            (_useShowCurve, _showCurve) = (other._useShowCurve, other._showCurve);
        }
    }

    protected override void OnConfigure() => _panelObj ??= Owner.Get<Area>()!;

    protected override void OnInitialized()
    {
        EditorShowHideImmediate(false);
        if (_autoShowOnStart)
            Show();
    }

    protected virtual void PanelStartHide() { }

    protected virtual void PanelStartShowing() { }

    protected virtual void PanelShown() { }

    protected virtual void PanelHidden() { }

    protected virtual IEnumerator IeDelayAppear()
    {
        yield return Wait.EndOfFrame;
    }

    private void StartShow(Action? onStartMove, Action? onCompleteMove)
    {
        if (Blocked)
            return;

        IsShown = true;
        Tween move = MoveTo(_shownPos, _tweenShowDuration);
        _ = _useShowCurve && _showCurve is { } curve ? move.Eased(curve) : move.Eased(_easeShow);
        Owner.After(_tweenShowDuration, () =>
        {
            PanelShown();
            OnPanelShownFully?.Invoke();
            onCompleteMove?.Invoke();
        });
        Run(IeDelayAppear());
        PanelStartShowing();
        OnStartShowPanel?.Invoke();
        onStartMove?.Invoke();
    }

    private void StartHide(Action? onStartMove, Action? onCompleteMove)
    {
        IsShown = false;
        PanelStartHide();
        onStartMove?.Invoke();
        OnStartHidePanel?.Invoke();
        MoveTo(ScaledHiddenPos(), _tweenHideDuration).Eased(_easeHide);
        Owner.After(_tweenHideDuration, () =>
        {
            PanelHidden();
            onCompleteMove?.Invoke();
            OnPanelHiddenFully?.Invoke();
        });
    }

    /// <summary>The newest move alone has the panel. Older ones still tell their end, so that nobody waits for ever.</summary>
    private Tween MoveTo(Vector2 spot, float seconds)
    {
        _move.KillIfValid();
        return _move = _panelObj.SpotTo(spot, seconds).CacheTween(this);
    }

    /// <summary>Far enough away to be gone on any shape of screen.</summary>
    private Vector2 ScaledHiddenPos()
    {
        if (_ignoreHiddenWithSafeArea || _shownPos == _hiddenPos)
            return _hiddenPos;
        if (_shownPos.X != _hiddenPos.X)
            return _hiddenPos with { X = 2 * _hiddenPos.X };
        return _shownPos.Y > _hiddenPos.Y ? _hiddenPos with { Y = 2 * _hiddenPos.Y } : 2 * _hiddenPos;
    }
}

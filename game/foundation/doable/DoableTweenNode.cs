/*
 * Drives one Vector3 value of the owner by a tween: Do leads it to Target, Undo back to the value
 * read in OnInitialized. Subclasses say through Value and Target what is moved. Both ways pass
 * through LeadTo, which ends a tween still under way and notes the direction that OnComplete later
 * reads.
 */
using System.Numerics;

namespace Leaflock.Game.Pallumera.Doable;

/// <summary>Leads a value of its object to a target, and back to where it was at first.</summary>
public abstract class DoableTweenNode : DoableNode
{
    internal bool _resetOnDisable = true;
    internal float _delay;
    internal Ease _ease = Ease.Linear;
    internal int _loops;
    internal LoopKind _loopType;

    /// <summary>The next one also begins when this one has gone back.</summary>
    internal bool _useNextWhenBackward;
    private Tween? m_tween;
    private Vector3 _defaultValue;
    private bool _isForward;

    protected Tween? _tween
    {
        get => m_tween;
        // Delay, ease and loops are applied on assignment, so changing those fields affects the
        // next run and not the one under way.
        set => m_tween = value?.Delay(_delay).Eased(_ease).Loops(_loops, _loopType).OnComplete(OnComplete);
    }

    protected abstract Vector3 Value { get; set; }
    protected abstract Vector3 Target { get; }
    protected virtual bool IsTurn => false;

    /// <summary>For those that follow.</summary>
    public void SetDelay(float delay) => _delay = Math.Max(0, delay);

    protected override void OnInitialized() => _defaultValue = Value;

    protected override void OnDisabled()
    {
        if (_resetOnDisable)
            Cancel(false);
    }

    public override void Do() => LeadTo(Target, isForward: true);

    public virtual void Undo() => LeadTo(_defaultValue, isForward: false);

    public override bool Cancel(bool recoursively)
    {
        if (m_tween.IsActiveTween())
        {
            m_tween!.Kill();
            m_tween = null;
        }
        else if (!CancelNext(recoursively))
        {
            return false;
        }

        // Reached when the own tween was active or CancelNext returned true; otherwise the value
        // stays where it is.
        Value = _defaultValue;
        return true;
    }

    public override void OnComplete()
    {
        m_tween = null;
        if (_isForward || _useNextWhenBackward)
            base.OnComplete();
    }

    private void LeadTo(Vector3 goal, bool isForward)
    {
        m_tween.KillIfValid();
        // Set before the tween begins, because OnComplete decides by it.
        _isForward = isForward;
        _tween = Owner.SpaceTo(() => Value, value => Value = value, goal, _time, IsTurn);
    }
}

using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>Says that something can't be done, breathes for a moment, and goes.</summary>
public class UIWarningPanel : DefaultMovePanel
{
    private const float IdleScaleDuration = 0.5f;

    internal List<UIWarningMessageBase> _uIWarningMessageBases = [];
    internal Vector3 _idleScaleVector = new(0.8f);
    private readonly Wait _delayBeforeHide = Wait.Seconds(2.5);
    private Routine? _hideAwaiter;
    private Tween? _idleScaleTween;
    private Vector3 _scale;

    public static UIWarningPanel? Instance { get; private set; }

    /// <summary>All warnings look alike so far.</summary>
    public void Show(WarningType warningType)
    {
        Show();
        LaunchIdleScaleTween();
        Stop(_hideAwaiter);
        _hideAwaiter = Run(IeHide());
    }

    public void LaunchIdleScaleTween()
    {
        _idleScaleTween.KillIfValid();

        // From its proper size: each call would leave it smaller, until it no longer breathes.
        Owner.LocalScale = _scale;
        _idleScaleTween = Owner.ScaleTo(_idleScaleVector, IdleScaleDuration).Eased(Ease.QuadInOut).Loops(-1, LoopKind.BackAndForth);
    }

    protected override void OnConfigure()
    {
        base.OnConfigure();
        List<UIWarningMessageBase> messages = Owner.GetAllBelow<UIWarningMessageBase>(alsoInactive: true);
        if (messages.Exists(message => !_uIWarningMessageBases.Contains(message)))
            _uIWarningMessageBases = messages;
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        Instance = this;
        _scale = Owner.LocalScale;
    }

    private IEnumerator IeHide()
    {
        yield return _delayBeforeHide;
        Hide();
    }
}

using System.Numerics;

namespace Leaflock.Game;

/// <summary>What a button of the game does when it is pressed, and how it appears and goes.</summary>
public abstract class UIButtonBase : BlockerMonoBase
{
    private const float ScaleTime = 0.5f;

    internal Button _button = null!;
    private Tween? _scaler;

    /// <summary>After the button has done its work. A blocked one is told too: what a blocker means, each button decides.</summary>
    public event Action<UIButtonBase>? OnButtonPressed;

    public Area RectTransform { get; private set; } = null!;

    public Button Button => _button;

    public abstract void ButtonPressed();

    /// <summary>Has its full size at once; the rest comes when the time of the animation is over.</summary>
    public virtual void AnimateAppear(bool immediate = false, Action? onComplete = null, bool removeBlockerOnEnd = false)
    {
        _scaler.KillIfValid();
        if (!immediate)
        {
            _scaler = Owner.ScaleTo(1, ScaleTime).Eased(Ease.ElasticOut).OnComplete(() =>
            {
                onComplete?.Invoke();
                if (removeBlockerOnEnd)
                    RemoveBlocker(Owner, "no");
            });
        }

        Owner.LocalScale = Vector3.One;
        if (immediate && removeBlockerOnEnd)
            RemoveBlocker(Owner, "no");
    }

    public virtual void AnimateHide(bool immediate = false, Action? onComplete = null)
    {
        _scaler.KillIfValid();
        if (immediate)
        {
            Owner.LocalScale = Vector3.Zero;
            return;
        }

        _scaler = Owner.ScaleTo(0, ScaleTime).Eased(Ease.Linear).OnComplete(onComplete);
    }

    public void DisableInteracteble(float duration)
    {
        _button.Interactable = false;
        this.DelayedCall(duration, () => _button.Interactable = true);
    }

    protected override void OnConfigure() => _button ??= Owner.Get<Button>()!;

    protected override void OnInitialized()
    {
        _button = Owner.Get<Button>()!;
        RectTransform = Owner.Get<Area>()!;
        _button.Add(Press);
    }

    private void Press()
    {
        ButtonPressed();
        OnButtonPressed?.Invoke(this);
    }
}

/*
 * Tells its listeners when an item has matched, and fades an optional sprite in and out between
 * PlayTip and StopTip.
 */
namespace Leaflock.Game.Oru_Tessal.Mechanics;

/// <summary>A place to which things can be dragged. It may blink to show itself.</summary>
public class MatchSlot : Component
{
    internal Sprite? _tipTarget;
    internal float _animationTipTime = 0.75f;
    private Tween? _tipTween;

    public event Action? OnMatch;

    protected override void OnFirstFrame() => ShowTip(0);

    public virtual void Match() => OnMatch?.Invoke();

    public virtual void PlayTip()
    {
        if (_tipTarget is null)
            return;

        // Only the newest tween is kept, so a running one has to be killed before it is replaced.
        // This also starts the fade from 0: bright after 0.75 s, faint again after 1.5.
        StopTip();
        _tipTween = _tipTarget.FadeTo(1, _animationTipTime).Loops(-1, LoopKind.BackAndForth);
    }

    public virtual void StopTip()
    {
        if (_tipTween is null)
            return;

        _tipTween.Kill();
        _tipTween = null;
        ShowTip(0);
    }

    private void ShowTip(float alpha)
    {
        if (_tipTarget is not null)
            _tipTarget.Tint = _tipTarget.Tint.Fade(alpha);
    }
}

using System.Collections;

namespace Leaflock.Game;

/// <summary>The thing plays for a while, and only then answers the next tap.</summary>
public abstract class ClickableSpin : ClickableWish
{
    internal float _animTime = 1;
    private Routine? _processOnClick;
    private bool _busy;

    public override void StartOnClick()
    {
        if (!_busy)
            _processOnClick = Run(IeLogicOnClick());
    }

    protected override void OnDisabled()
    {
        if (!_busy)
            return;

        Stop(_processOnClick);
        ResetToIdle();
        _busy = false;
    }

    protected abstract void Play();

    protected abstract void ResetToIdle();

    private IEnumerator IeLogicOnClick()
    {
        _busy = true;
        Play();
        yield return Wait.Seconds(_animTime);
        ResetToIdle();
        _busy = false;
    }
}

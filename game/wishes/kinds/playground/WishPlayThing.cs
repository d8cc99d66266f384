using System.Collections;

namespace Leaflock.Game;

/// <summary>Such a thing also plays by itself for a moment when it is tapped.</summary>
public abstract class WishPlayThing : WishPlay, IClickWishLaucher
{
    private bool _busy;
    private Routine? _processOnClick;

    protected abstract float TapTime { get; }

    public void StartOnClick()
    {
        if (_busy)
            return;

        // Nobody falls off, and no seat stands still under somebody who swings: it only answers.
        if (IsInUseNow && LocationPerson.Alive()?.Owner.Parent == _goParent)
            ProductHolder?.ProductGO?.Owner.Get<ThingSounds>()?.Call("play");
        else
            _processOnClick = Run(IeLogicOnClick());
    }

    protected override void StartWishLogic()
    {
        if (_processOnClick is not null)
        {
            Stop(_processOnClick);
            _busy = false;
            ResetToIdle();
        }

        base.StartWishLogic();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        ResetToIdle();
    }

    protected override void OnDisabled() => _busy = false;

    protected abstract void PlayClickableWishAnim();

    /// <summary>The thing stands as if nobody had touched it.</summary>
    protected abstract void ResetToIdle();

    private IEnumerator IeLogicOnClick()
    {
        _busy = true;
        PlayClickableWishAnim();
        yield return Wait.Seconds(TapTime);

        ResetToIdle();
        _busy = false;
    }
}

using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>The planets move out of their frame at one side, in at the other, once through, and back to their places.</summary>
public sealed class ClickableWishAnimSolarLine : ClickableWish
{
    internal float _animationTime;
    internal SceneObject _linePivot = null!;

    /// <summary>Along the wall on which it hangs.</summary>
    internal Vector2 _moveVector = new(0.5f, -0.5f);
    internal float _moveAmplitude = 5;
    internal Vector2 _savedPosition;
    internal Curve _curveFirst = null!;
    internal Curve _curveMain = null!;
    internal Curve _curveSecond = null!;

    /// <summary>What covers the resting planets while these ones move.</summary>
    internal SceneObject? _frame;
    private Tween? _currentTween;
    private Routine? _currentIe;
    private bool _inMove;

    private Vector2 Aside => _moveVector * _moveAmplitude / 2;

    public override void StartOnClick()
    {
        if (!_inMove)
            _currentIe = Run(IeSlide());
    }

    protected override void OnDisabled() => Rest();

    protected override void AbortWishLogic(LocationPerson? aborter) => Rest();

    private void Rest()
    {
        _currentTween.KillIfValid();
        Stop(_currentIe);
        _linePivot.LocalPlace = _savedPosition;
        Show(false);
    }

    private IEnumerator IeSlide()
    {
        Show(true);
        Sound();
        yield return IeMove(_savedPosition + Aside, _animationTime / 2, _curveFirst);
        _linePivot.LocalPlace = _savedPosition - Aside;
        yield return IeMove(_savedPosition + Aside, _animationTime, _curveMain);
        _linePivot.LocalPlace = _savedPosition - Aside;
        yield return IeMove(_savedPosition, _animationTime / 2, _curveSecond);
        Show(false);
    }

    private IEnumerator IeMove(Vector2 target, float seconds, Curve curve)
    {
        _currentTween = _linePivot.MoveLocalTo(target, seconds).Eased(curve).CacheTween(this);
        yield return Wait.Seconds(seconds);
        yield return null;
    }

    private void Show(bool inMove)
    {
        _inMove = inMove;
        if (_frame.IsAlive())
            _frame.Active = inMove;
    }
}

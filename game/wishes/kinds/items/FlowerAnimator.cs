/*
 * Takes a flower through growing, standing for _lifeTime seconds, falling, lying and shrinking
 * away. PlayGrowth and PlayWitherAway both go through Begin, which breaks off a running motion and
 * starts the new one from the saved place. A finished growth calls StartLifeTimer, which in turn
 * leads to PlayWitherAway. _growthed tells others that the place is taken, while _inAnimation only
 * tells Begin whether there is something to break off.
 */
using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>A flower that grows out of the ground, lives for a while, falls and is gone.</summary>
public class FlowerAnimator : Component
{
    private const float FirstMoment = 0.1f;

    internal float _maxSize = 1;
    internal float _animationTime = 1;
    internal Curve _curve = Curve.Linear(0, 0, 1, 1);
    internal Vector3 _rotationAnimation = new(0, 0, 180);
    internal float _lifeTime = 10;
    internal float _despawnTime = 5;
    internal float _despawnFadeTime = 1;
    internal float _fallTime = 0.5f;
    internal Curve _fallCurve = Curve.Linear(0, 0, 1, 1);
    internal Vector3 _fallPoisition = new(0, -2, 0);

    /// <summary>It stands there already when the scene begins.</summary>
    internal bool _isGrownAtFirst;
    private bool _growthed;
    private bool _inAnimation;
    private Tween? _currentTweenS;
    private Tween? _currentTweenR;
    private Tween? _currentTweenM;
    private Vector3 _savedStartPosition;
    private Vector3 _savedRotation;

    /// <summary>From the first moment of growing until it has gone.</summary>
    public bool Growthed => _growthed;

    protected override void OnInitialized()
    {
        Vector3 turn = Owner.LocalTurn;
        _savedRotation = new Vector3(InFullCircle(turn.X), InFullCircle(turn.Y), InFullCircle(turn.Z));
        _savedStartPosition = Owner.LocalPosition;
        // Has to come after both values are saved, because it writes them back to the flower.
        ResetAnimation();
        if (!_isGrownAtFirst)
            return;

        _growthed = true;
        Owner.LocalScale = new Vector3(_maxSize);
    }

    protected override void OnFirstFrame()
    {
        // Such a flower had no growth whose end would start the timer, so it is started here.
        if (_isGrownAtFirst)
            StartLifeTimer();
    }

    public void ResetAnimation()
    {
        Owner.LocalPosition = _savedStartPosition;
        Owner.LocalScale = default;
        Owner.LocalTurn = _savedRotation;
        _growthed = false;
    }

    public void PlayGrowth() => Begin(FlowerGrowthAnimation(StartLifeTimer));

    public void PlayWitherAway() => Begin(FlowerWitherAwayAnimation(null));

    public void StartLifeTimer() => this.DelayedCall(_lifeTime, PlayWitherAway);

    protected virtual IEnumerator FlowerGrowthAnimation(Action? onComplete)
    {
        _growthed = true;
        Owner.GetAbove<ThingSounds>()?.Call("grow");
        yield return Wait.Seconds(FirstMoment);

        _currentTweenS = Owner.ScaleTo(_maxSize, _animationTime).Eased(_curve);
        _currentTweenR = TurnBack(_animationTime);
        yield return Wait.Seconds(_animationTime);

        // Lowered before the callback, since a callback that began another motion would raise it
        // again.
        _inAnimation = false;
        onComplete?.Invoke();
    }

    /// <summary>
    /// With the default times the fall takes 0.5 seconds, but the shrinking begins 6 seconds after
    /// the fall does. The whole takes 0.1 + 1 + 5 + 1 = 7.1 seconds, and only then can the flower
    /// be chosen to grow again.
    /// </summary>
    protected virtual IEnumerator FlowerWitherAwayAnimation(Action? onComplete)
    {
        Owner.GetAbove<ThingSounds>()?.Call("wither");
        yield return Wait.Seconds(FirstMoment);

        Vector3 fallen = _savedStartPosition + _fallPoisition;
        _currentTweenM = Owner.MoveLocalTo(new Vector2(fallen.X, fallen.Y), _fallTime).Eased(_fallCurve);
        _currentTweenR = TurnBack(_fallTime);
        yield return Wait.Seconds(_animationTime);
        onComplete?.Invoke();
        yield return Wait.Seconds(_despawnTime);

        _currentTweenS = Owner.ScaleTo(0, _despawnFadeTime).Eased(_curve);
        yield return Wait.Seconds(_despawnFadeTime);
        _growthed = false;
        _inAnimation = false;
    }

    /// <summary>
    /// The remainder keeps the sign of the angle, which is why 360 is added and a second one taken:
    /// -90 becomes 270, and 450 becomes 90.
    /// </summary>
    private static float InFullCircle(float degrees) => (degrees % 360 + 360) % 360;

    private void Begin(IEnumerator animation)
    {
        if (_inAnimation)
        {
            // Finished, so that the flower keeps the turn it was meant to have.
            _currentTweenR.KillIfValid(complete: true);
            _currentTweenS.KillIfValid();
            _currentTweenM.KillIfValid();
            StopAll();
        }

        // A withering leaves the flower lowered by _fallPoisition. Without this step the next
        // growth would take place down there.
        Owner.LocalPosition = _savedStartPosition;
        _inAnimation = true;
        Run(animation);
    }

    /// <summary>
    /// From() runs the tween the other way: it starts at _rotationAnimation and ends at the turn
    /// the flower has now. With the default, a flower standing at 0 swings from 180 back to 0.
    /// </summary>
    private Tween TurnBack(float seconds) => Owner.TurnTo(_rotationAnimation, seconds, beyondFullTurn: true).From();
}

using System.Collections;
using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// A person does the laundry. The machine trembles and hops until it has finished, and opens by itself. A tap shuts and opens
/// its door.
/// </summary>
public sealed class WishWashingMachine : WishActivity, IClickWishLaucher
{
    private const string SfxWork = "SFX_WishWashingMachine", SfxSpin = "SFX_washing_spin";

    /// <summary>How long the last spin takes, whose finishing tones are in its sound.</summary>
    private const float SpinTime = 5;

    internal SceneObject _wayPoint = null!;
    internal SceneObject _productGo = null!;
    internal SceneObject? _swichLampPos;
    internal float _animTime = 1.5f;
    internal int _circleCount = 3;
    internal Curve _animCurveRotation = null!;
    internal Curve _animCurveMoveY = null!;
    internal SceneObject _animatedPivot = null!;
    internal Vector3 _savedPivotPosition;
    internal ProgressLightAnimator? _progressLight;
    internal CommodeDoorAnimation _doorAnimation = null!;

    /// <summary>The laundry behind the window, as long as it turns.</summary>
    internal SceneObject? _laundry;
    private bool _busy;
    private Routine? _washingProcess;
    private Routine? _waiting;

    public void StartOnClick()
    {
        if (_busy)
            return;

        if (_doorAnimation.IsOpen)
        {
            _doorAnimation.StartAnimation(false);
            SetLight(LightStatusType.powerOff);
            return;
        }

        Stop(_washingProcess);
        _washingProcess = Run(IeRinse());
    }

    public void SwitchSound(bool on)
    {
        if (on)
            AudioController.PlaySound(SfxWork, StreamGroup.FX, 0.1f, loop: true);
        else
            AudioControllerBase.StopSound(SfxWork);
    }

    public void AnimatedMashineReset() => (_animatedPivot.LocalPosition, _animatedPivot.Angle) = (_savedPivotPosition, 0);

    /// <param name="t">Of one hop, 0 to 1.</param>
    public void AnimatedMashinePerTime(float t)
    {
        _animatedPivot.LocalPosition = _savedPivotPosition + new Vector3(0, _animCurveMoveY.At(t), 0);
        _animatedPivot.Angle = _animCurveRotation.At(t);
    }

    protected override void StartWishLogic()
    {
        Stop(_washingProcess);
        EndWashing();
        base.StartWishLogic();
    }

    protected override IEnumerator IeLogic()
    {
        SetLight(LightStatusType.powerOff);
        _busy = true;
        yield return Wait.EndOfFrame;
        yield return Person.IeWalkNearOrFar(_wayPoint.Place);

        SetLight(LightStatusType.powerOn);
        Person.StandFacing(_productGo);
        Person.Play(new AnimWishLamp());
        yield return Wait.Seconds(0.3f);

        if (_doorAnimation.IsOpen)
            _doorAnimation.StartAnimation(false);
        _waiting = Run(Person.IePassTime());
        yield return IeWash();
        Stop(_waiting);
        SetCompleteWish();
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        Stop(_washingProcess);
        Stop(_waiting);
        _busy = false;
        EndWashing();
        _doorAnimation.BreakAnimation();
        SetLight(LightStatusType.powerOff);
    }

    protected override void AbortActivity() => Person.StepDown();

    private IEnumerator IeWash()
    {
        BeginWashing();
        bool isSpinning = false;
        while (GetLeftTime > _animTime + _doorAnimation.AnimationTime)
        {
            if (!isSpinning && GetLeftTime < SpinTime)
            {
                isSpinning = true;
                SwitchSound(false);
                AudioController.PlaySound(SfxSpin);
            }

            yield return IeShake();
        }

        yield return IeWaitUntilLeft(_doorAnimation.AnimationTime);
        Finish();
        yield return IeWaitForTimer();
        _busy = false;
    }

    /// <summary>
    /// After a tap it opens at once, or after a single hop when somebody was called away from it: the time of the wash stands
    /// still then, and nothing would ever end it.
    /// </summary>
    private IEnumerator IeRinse()
    {
        BeginWashing();
        if (GetLeftTime > _animTime + _doorAnimation.AnimationTime)
            yield return IeShake();
        Finish();
    }

    private IEnumerator IeShake()
    {
        for (float t = 0; t < _animTime; t += Clock.Delta)
        {
            AnimatedMashinePerTime(Math.Clamp(t / _animTime, 0, 1));
            yield return Wait.EndOfFrame;
        }
    }

    private void BeginWashing()
    {
        SetLight(LightStatusType.inWork);
        SwitchSound(true);
        ShowLaundry(true);
    }

    private void Finish()
    {
        AnimatedMashineReset();
        SetLight(LightStatusType.complited);
        SwitchSound(false);
        ShowLaundry(false);
        _doorAnimation.StartAnimation(true);
    }

    /// <summary>Without the door, which may have been opened by a tap.</summary>
    private void EndWashing()
    {
        AnimatedMashineReset();
        SwitchSound(false);
        AudioControllerBase.StopSound(SfxSpin);
        ShowLaundry(false);
    }

    private void ShowLaundry(bool on)
    {
        if (_laundry is not null)
            _laundry.Active = on;
    }

    private void SetLight(LightStatusType status) => _progressLight?.ChengeLightStatus(status);
}

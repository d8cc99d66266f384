using System.Collections;

namespace Leaflock.Game;

/// <summary>The parents have a coffee; nobody else gets one. A tap opens the machine.</summary>
public sealed class WishCoffeeMachine : WishActivity, IClickWishLaucher
{
    private const string SfxCoffeeMachine = "SFX_coffe_maschine", SfxTapped = "SFX_click_4";

    internal SceneObject _wayPoint = null!;
    internal bool _directionRight;
    internal SceneObject _commodeTr = null!;
    internal SceneObject _coffeeCap = null!;
    internal SceneObject _pFXCoffe = null!;
    internal Sprite _progressLight = null!;
    internal Color _colorReady = new(0, 1, 0, 1);
    internal Color _colorInWork = new(1, 0, 0, 1);
    internal Color _colorPowerOn = new(1, 235 / 255f, 4 / 255f, 1);
    internal SceneObject _waterLineGO = null!;
    internal SceneObject? _boxOpenGO;
    internal SceneObject? _boxClosedGO;
    private CharacterAnimations? _heardAnimations;
    private bool _isOpenBox;

    protected override void OnFirstFrame() => _progressLight.Tint = _colorPowerOn;

    public void StartOnClick()
    {
        OpenBox(!_isOpenBox);
        Log.Write("StartOnClick()", this);
        AudioController.PlaySound(SfxTapped);
    }

    public void OpenBox(bool on)
    {
        if (_boxOpenGO is not null)
        {
            Pour(on);
            _boxOpenGO.Active = on;
        }

        if (_boxClosedGO is not null)
        {
            Pour(!on);
            _boxClosedGO.Active = !on;
        }

        _isOpenBox = on;
    }

    public void UseCoffeeCap(bool on) => _coffeeCap.Active = on;

    protected override IEnumerator IeLogic()
    {
        TimerPause();
        yield return Wait.EndOfFrame;
        _progressLight.Tint = _colorPowerOn;
        yield return Person.IeWalkTo(_wayPoint.Place);

        TimerUnPause();
        Person.StandFacing(_commodeTr);
        if (!Person.IsParent)
        {
            yield return IeRefuse();
            yield break;
        }

        yield return IeMakeCoffee();
        yield return IeDrink();
        SetCompleteWish();
        _progressLight.Tint = _colorPowerOn;
    }

    protected override void AbortWishLogic(LocationPerson? aborter)
    {
        base.AbortWishLogic(aborter);
        StopListening();
        UseCoffeeCap(true);
        Pour(false);
        _progressLight.Tint = _colorPowerOn;
    }

    protected override void AbortActivity()
    {
        Character.CharacterSkinController.RemoveAllProps();
        Person.SwitchWalker(true);
    }

    private IEnumerator IeMakeCoffee()
    {
        Person.Play(new AnimCoffeeButton());
        yield return Wait.Seconds(0.5f);

        _progressLight.Tint = _colorInWork;
        Pour(true);
        AudioController.PlaySound(SfxCoffeeMachine, StreamGroup.FX, 0.45f);
        yield return Wait.Seconds(3);
        AudioControllerBase.StopSound(SfxCoffeeMachine);
    }

    private IEnumerator IeDrink()
    {
        Person.Play(new AnimCoffeeMachineLoop(true));
        _heardAnimations = Animations;
        _heardAnimations.OnAnimationEvent += HandleAnimationEvent;
        Pour(false);
        _progressLight.Tint = _colorReady;
        yield return IeWaitForTimer();

        Person.Play(new AnimCoffeeMachineLoop(false));
        UseCoffeeCap(true);
        yield return Wait.Seconds(0.5f);
        StopListening();
        UseCoffeeCap(true);
    }

    private void HandleAnimationEvent(AnimEventType type)
    {
        if (type != AnimEventType.TakeCupOfCoffee)
            return;

        StopListening();
        UseCoffeeCap(false);
    }

    private void StopListening()
    {
        if (_heardAnimations is not null)
            _heardAnimations.OnAnimationEvent -= HandleAnimationEvent;
        _heardAnimations = null;
    }

    private void Pour(bool on) => _pFXCoffe.Active = _waterLineGO.Active = on;
}

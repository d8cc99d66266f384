using System.Collections;

namespace Leaflock.Game;

/// <summary>A person looks out of the window. Taps open it, after the roller blind if there is one.</summary>
public sealed class WishLookInWindow : WishActivity, IClickWishLaucher
{
    internal SceneObject _wayPoint = null!;
    internal SceneObject _window = null!;
    internal WindowAnimator? _windowAnimator;
    internal WindowAnimator? _rolletAnimator;
    private bool _windowIsOpen;
    private bool _rolletIsOpen;
    private bool _isFullOpen;
    private bool _inWindowAnimation;

    public void StartOnClick()
    {
        if (_inWindowAnimation || _windowAnimator is not { } window)
            return;

        if (_rolletAnimator is { } rollet)
            LogicWithRollet(window, rollet);
        else
            LogicBasic(window);
    }

    protected override IEnumerator IeLogic()
    {
        yield return Wait.EndOfFrame;
        Movement.PlaceNavOnNearest(Person.Owner.Place);
        yield return Person.IeWalkTo(_wayPoint.Place);

        Person.StandFacing(_window);
        Person.SwitchWalker(false);
        Person.Play(new AnimWishLookInWindowLoop(true));
        yield return IeWaitForTimer();

        Person.Play(new AnimWishLookInWindowLoop(false));
        Person.SwitchWalker(true);
        SetCompleteWish();
    }

    protected override void AbortActivity() => Character.CharacterSkinController.RemoveAllProps();

    private void LogicBasic(WindowAnimator window) => After(window.Play(!_windowIsOpen), _windowIsOpen ? "close" : "open", () => _windowIsOpen = !_windowIsOpen);

    /// <summary>Blind up, window open, window closed, blind down.</summary>
    private void LogicWithRollet(WindowAnimator window, WindowAnimator rollet)
    {
        if (!_isFullOpen && !_rolletIsOpen)
            After(rollet.Open(), "blind-up", () => _rolletIsOpen = true);
        else if (!_isFullOpen)
            After(window.Open(), "open", () => _windowIsOpen = _isFullOpen = true);
        else if (_windowIsOpen)
            After(window.Close(), "close", () => _windowIsOpen = false);
        else
            After(rollet.Close(), "blind-down", () => _rolletIsOpen = _isFullOpen = false);
    }

    private void After(float animationTime, string sound, Action change)
    {
        _inWindowAnimation = true;
        Owner.GetAbove<ThingSounds>()?.Call(sound);
        this.Wait(animationTime, () =>
        {
            change();
            _inWindowAnimation = false;
        });
    }
}

using System.Collections;

namespace Leaflock.Game;

/// <summary>A door or path that leads to another scene. When it is out of sight, its button in the interface stands in for it.</summary>
public class GoToButton : Component, IClickAsButtonOnMe
{
    internal Scenes _sceneTarget;
    internal UIGoToButton? _uIGoToButton;

    public void ClickAsButtonOnMe(FingerData fingerData)
    {
        // Also where only a corner of it is in the picture.
        RoomSounds.Instance.Play(Owner.GetAbove<ThingSounds>()?.Find("open"));
        AdditiveLoader.Instance!.LoadScene((int)_sceneTarget);
    }

    protected override void OnConfigure() => Owner.Name = $"GoToButton_[{_sceneTarget}]";

    protected override void OnFirstFrame()
    {
        _uIGoToButton ??= Owner.Stage!.Scene.GetAllBelow<UIGoToButton>(alsoInactive: true).Find(button => button.Scene == _sceneTarget);
        Run(IeWatch());
    }

    private IEnumerator IeWatch()
    {
        while (_uIGoToButton.IsAlive())
        {
            bool isVisible = Owner.IsVisible();
            if (!isVisible && !_uIGoToButton.IsShown)
                _uIGoToButton.AnimateAppear();
            else if (isVisible && _uIGoToButton.IsShown)
                _uIGoToButton.AnimateHide();
            yield return MonoExtensions.GetWait(1);
        }
    }
}

namespace Leaflock.Game;

/// <summary>Leads where a door or path out of sight leads.</summary>
public class UIGoToButton : UIButtonBase
{
    internal Scenes _sceneTarget;
    private bool _isShown;

    public bool IsShown => _isShown;

    public Scenes Scene => _sceneTarget;

    public override void ButtonPressed() => AdditiveLoader.Instance!.LoadScene((int)_sceneTarget);

    public override void AnimateAppear(bool immediate = false, Action? onComplete = null, bool removeBlockerOnEnd = false)
    {
        base.AnimateAppear(immediate, onComplete, removeBlockerOnEnd);
        _isShown = true;
    }

    public override void AnimateHide(bool immediate = false, Action? onComplete = null)
    {
        base.AnimateHide(immediate, onComplete);
        _isShown = false;
    }

    protected override void OnConfigure()
    {
        base.OnConfigure();
        Owner.Name = $"GoToButton_[{_sceneTarget}]";
    }
}

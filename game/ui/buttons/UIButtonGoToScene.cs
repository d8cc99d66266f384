/*
 * Goes to _scene when pressed. OnConfigure names the owner after it, so _scene must be set before.
 */
namespace Leaflock.Game;

public class UIButtonGoToScene : UIButtonBase
{
    internal Scenes _scene;

    public override void ButtonPressed() => SceneLoader.GoTo(_scene);

    protected override void OnConfigure()
    {
        base.OnConfigure();
        Owner.Name = "ButtonGoTo_" + _scene;
    }
}

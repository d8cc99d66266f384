namespace Leaflock.Game;

/// <summary>Leads to a scene from which the player comes back to this one.</summary>
public sealed class UIButtonAdditiveLoader : UIButtonBase
{
    internal Scenes _goToScene;

    public override void ButtonPressed()
    {
        if (SceneLoaderBase.IsLoadingLevel())
            return;

        Buffer.LastGameScene = SceneLoader.GetCurrentScene();
        AdditiveLoader.Instance!.LoadScene((int)_goToScene);
    }
}

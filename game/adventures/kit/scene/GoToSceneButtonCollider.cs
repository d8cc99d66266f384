namespace Leaflock.Game;

/// <summary>A thing of the scene that leads somewhere else.</summary>
public sealed class GoToSceneButtonCollider : ButtonCollider
{
    internal Scenes _nextScene;

    protected override void OnInitialized() => OnClick += SwitchToScene;

    public void SwitchToScene() => SceneLoader.GoTo(_nextScene);
}

namespace Leaflock.Game;

/// <summary>Counts a step of a scene under its number.</summary>
public class AnalyticEventOnStateStartBase : LevelStateAnalytics
{
    internal override void Author(string scene) => _sceneMessage = $"{scene}_State_{index}";

    protected string GetBaseStringName() => $"{SceneLoaderBase.GetCurrentSceneName()}_State_{index}";

    protected override void HandleStateStarted(LevelStateBase state) => SendAnalytics(_sceneMessage);
}

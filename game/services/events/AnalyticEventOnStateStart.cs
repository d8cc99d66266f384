namespace Leaflock.Game;

/// <summary>Counts a step of a scene under the name of its object.</summary>
public sealed class AnalyticEventOnStateStart : LevelStateAnalytics
{
    internal override void Author(string scene) => _sceneMessage = $"{scene}_{Owner.Name}";

    protected override void HandleStateStarted(LevelStateBase state) => SendAnalytics(_sceneMessage);
}

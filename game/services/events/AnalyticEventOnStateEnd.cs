namespace Leaflock.Game;

/// <summary>Counts a mission of a scene once it is done.</summary>
public sealed class AnalyticEventOnStateEnd : LevelStateAnalytics
{
    internal override void Author(string scene) => _sceneMessage = NameOf((_levelStateBase as LevelStateMission)?._missionSO);

    protected override void HandleStateCompleted(LevelStateBase state) => SendAnalytics(_sceneMessage);
}

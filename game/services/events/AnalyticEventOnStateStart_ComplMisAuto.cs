namespace Leaflock.Game;

/// <summary>Counts a step whose mission begins by itself, and names the mission.</summary>
public sealed class AnalyticEventOnStateStart_ComplMisAuto : AnalyticEventOnStateStartBase
{
    internal override void Author(string scene)
    {
        base.Author(scene);
        _sceneMessage += "_" + NameOf((_levelStateBase as LevelStateCompleteMissionAuto)?.MissionSO);
    }
}

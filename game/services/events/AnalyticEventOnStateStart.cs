namespace Leaflock.Game;

/// <summary>Counts a step of a scene as a screen of its own.</summary>
public sealed class AnalyticEventOnStateStart : Component
{
    internal int index;
    internal LevelStateBase _levelStateBase = null!;
    internal string _sceneMessage = "";

    protected override void OnConfigure() => _levelStateBase ??= Owner.Get<LevelStateBase>()!;

    protected override void OnEnabled() => _levelStateBase.OnStateStarted += Send;

    protected override void OnDisabled() => _levelStateBase.OnStateStarted -= Send;

    private void Send(LevelStateBase state) => Kelmo.AnalyticsManager.Log(AnalyticsEvents.LogScreen, _sceneMessage);
}

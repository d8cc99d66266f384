namespace Leaflock.Game;

/// <summary>Beside a step of a scene: tells how far the player has come there, as if each step were a screen.</summary>
public abstract class LevelStateAnalytics : Component
{
    private const string MissionEnding = "_MisSO";

    /// <summary>Which of the scene's steps it is, from 1.</summary>
    internal int index;
    internal LevelStateBase _levelStateBase = null!;
    internal string _sceneMessage = "";

    public void SetMessage(string message) => _sceneMessage = message;

    public void SendAnalytics(string message) => Kelmo.AnalyticsManager.Log(AnalyticsEvents.LogScreen, message);

    /// <summary>Gives it the names that all scenes use.</summary>
    internal abstract void Author(string scene);

    protected static string NameOf(MissionSO? mission) => (mission?.Name ?? "").Replace(MissionEnding, "");

    protected override void OnConfigure() => _levelStateBase ??= Owner.Get<LevelStateBase>()!;

    protected override void OnEnabled()
    {
        _levelStateBase.OnStateCompleted += HandleStateCompleted;
        _levelStateBase.OnStateStarted += HandleStateStarted;
    }

    protected override void OnDisabled()
    {
        _levelStateBase.OnStateCompleted -= HandleStateCompleted;
        _levelStateBase.OnStateStarted -= HandleStateStarted;
    }

    protected virtual void HandleStateCompleted(LevelStateBase state) { }

    protected virtual void HandleStateStarted(LevelStateBase state) { }
}

using System.Collections;

namespace Leaflock.Game;

/// <summary>Starts the services outside the game, a moment after the game itself.</summary>
public sealed class InitExternalServices : Component
{
    internal EventAnalyticsInit eventAnalyticsInit = null!;
    internal GameRemoteConfigController remoteConfigController = null!;

    protected override void OnFirstFrame()
    {
        Owner.KeepAlive();
        Run(IeStart());
    }

    private IEnumerator IeStart()
    {
        yield return Wait.Seconds(0.5);
        eventAnalyticsInit.Init();
        remoteConfigController.Init();
    }
}

/// <summary>Wakes the first event service.</summary>
public sealed class EventAnalyticsInit : Component
{
    /// <summary>The service's key: a setting of whoever runs one. The log on a desktop needs none.</summary>
    internal string _apiKey = "";

    public void Init()
    {
        Log.Write("Start the first event service");
        _ = EventServices.First;
    }
}

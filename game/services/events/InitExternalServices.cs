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

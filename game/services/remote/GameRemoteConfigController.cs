/*
 * Brings the switches from stored defaults to remote values in one coroutine chain: Init fills the
 * list in GameRemoteConfig, then the service is checked, fetched from and activated, and Apply
 * hands the values over. A check that throws is repeated once after a wait; a check that answers
 * false ends the chain. OnRemoteLoadingDone is raised only at the end of Apply, so a start whose
 * check fails for good never raises it.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Fetches the remote switches once a start and tells when they are there.</summary>
public sealed class GameRemoteConfigController : Component
{
    private const float RetryAfterSeconds = 100;

    internal GameRemoteConfig? gameRemoteConfig;
    private readonly Dictionary<string, string> _remoteConfigValue = [];
    private bool _isFirstTry = true;

    public static event Action? OnRemoteLoadingDone;

    public void Init()
    {
        gameRemoteConfig ??= Owner.GetBelow<GameRemoteConfig>(alsoInactive: true)!;
        // Must come before the coroutine, because RefreshRemoteConfig changes only entries already
        // in the list. It appends, so a second Init would double them.
        gameRemoteConfig.SetDefaultConfig();
        Run(IeCheckDependencies());
    }

    protected override void OnFirstFrame() => Owner.KeepAlive();

    private IEnumerator IeCheckDependencies()
    {
        Log.Write("Check the remote configuration service");
        Task<bool> check = RemoteConfigService.Current.CheckAsync();
        yield return Wait.Until(() => check.IsCompleted);

        if (!check.IsCompletedSuccessfully)
        {
            yield return IeCheckFailed(check);
            yield break;
        }

        if (!check.Result)
        {
            Log.Error("Could not resolve the dependencies of the remote configuration service");
            yield break;
        }

        Log.Write("The remote configuration service is ready");
        yield return IeFetch();
    }

    private IEnumerator IeCheckFailed(Task check)
    {
        // Read before the flag is cleared: the first failure only logs and waits, the second also
        // sends the event.
        bool triesAgain = _isFirstTry;
        _isFirstTry = false;
        if (!triesAgain)
            SentEventState(GameRemoteConfig.GetValue(ConfigKey.EventsEnabled));
        GameRemoteConfig.DebugLogShow();
        Log.Error($"The remote configuration service failed: {check.Exception?.GetBaseException().Message}");
        if (!triesAgain)
            yield break;

        yield return Wait.Seconds(RetryAfterSeconds);
        yield return IeCheckDependencies();
    }

    private IEnumerator IeFetch()
    {
        Log.Write("Fetch remote values, refresh interval 0");
        Task<string> fetch = RemoteConfigService.Current.FetchAsync(TimeSpan.Zero);
        yield return Wait.Until(() => fetch.IsCompleted);
        // Neither failure stops the chain: activation and Apply still run, with whatever Active
        // then holds.
        if (!fetch.IsCompletedSuccessfully)
            Log.Error("Retrieval hasn't finished.");
        else if (fetch.Result != RemoteConfigService.Success)
            Log.Error($"FetchComplete was unsuccessful\nLastFetchStatus: {fetch.Result}");

        Task activation = RemoteConfigService.Current.ActivateAsync();
        yield return Wait.Until(() => activation.IsCompleted);
        Apply();
    }

    private void Apply()
    {
        IReadOnlyDictionary<string, string> active = RemoteConfigService.Current.Active;
        foreach ((string name, string value) in active)
        {
            Log.Write($"{name}: {value}");
            _remoteConfigValue[name] = value;
        }

        // Comes before the event below, so that its listeners already read the new values.
        gameRemoteConfig!.RefreshRemoteConfig(active);
        SentEventState(GameRemoteConfig.GetValue(ConfigKey.EventsEnabled));
        GameRemoteConfig.DebugLogShow();
        OnRemoteLoadingDone?.Invoke();
    }

    /// <summary>
    /// GetValue gives the remainder by 100, or -1 for no number: 102 arrives as 2 and stays, while
    /// 7 and -1 become 3.
    /// </summary>
    private void SentEventState(int value) => SentEvent(value is 0 or 1 or 2 ? value : 3);

    private void SentEvent(int state)
    {
        string name = GameAnalyticsManager.SessionCount == 1 ? "Received_remote_first_launch" : "Received_remote";
        Log.Write($"{name}, events: {state}");
        GameAnalyticsManager.ReportEvent(name, _remoteConfigValue);
    }
}

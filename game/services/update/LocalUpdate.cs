namespace Leaflock.Game;

/// <summary>Whoever has copied the game here also brings its next version, so there is never one to wait for.</summary>
internal static class LocalUpdate
{
    /// <summary>Answers at once, before anybody has waited for a single frame.</summary>
    public static object? Call(string method, params object[] args)
    {
        if (method == "check" && args is [IAppUpdateListener listener])
            listener.onSkippedAppUpdate();
        return null;
    }
}

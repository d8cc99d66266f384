namespace Leaflock.Host;

public enum LogLevel { Plain, Warning, Error }

/// <summary>Where the game writes its lines. Tests listen and fail on an error they didn't announce.</summary>
public static class Log
{
    public static event Action<LogLevel, string, object?>? OnLine;

    public static void Write(string text, object? about = null) => OnLine?.Invoke(LogLevel.Plain, text, about);

    public static void Warn(string text, object? about = null) => OnLine?.Invoke(LogLevel.Warning, text, about);

    public static void Error(string text, object? about = null) => OnLine?.Invoke(LogLevel.Error, text, about);

    /// <summary>Tells every listener, whatever one of them does.</summary>
    internal static void GuardEach(Action<string>? listeners, string a)
    {
        foreach (Delegate listener in listeners?.GetInvocationList() ?? [])
            Guard(() => ((Action<string>)listener)(a));
    }

    internal static void GuardEach(Action<string, string>? listeners, string a, string b)
    {
        foreach (Delegate listener in listeners?.GetInvocationList() ?? [])
            Guard(() => ((Action<string, string>)listener)(a, b));
    }

    /// <summary>For calls whose failure mustn't stop the caller.</summary>
    internal static void Guard(Action action, object? about = null)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Error(error.ToString(), about);
        }
    }
}

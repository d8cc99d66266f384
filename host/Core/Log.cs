using System.Diagnostics;

namespace Leaflock.Host;

/// <summary>From <see cref="Error"/> on, something is wrong.</summary>
public enum LogLevel { Plain, Warning, Error, Assertion, Exception }

/// <summary>
/// Where the game writes its lines, from any thread. Tests listen and fail on a fault they didn't announce. A listener may
/// write lines too: all others hear of them, he himself doesn't.
/// </summary>
public static class Log
{
    [ThreadStatic]
    private static Telling? _telling;

    public static event Action<LogLevel, string, object?>? OnLine;

    /// <summary>The same lines with the calls that led to them. Only while somebody listens here are those looked up.</summary>
    public static event Action<LogLevel, string, string>? OnTracedLine;

    public static bool IsFault(this LogLevel level) => level >= LogLevel.Error;

    public static void Write(string text, object? about = null) => Tell(LogLevel.Plain, text, about);

    public static void Warn(string text, object? about = null) => Tell(LogLevel.Warning, text, about);

    public static void Error(string text, object? about = null) => Tell(LogLevel.Error, text, about);

    /// <summary>Writes a line when something isn't as it must be.</summary>
    public static void Assert(bool isSo, string text, object? about = null)
    {
        if (!isSo)
            Tell(LogLevel.Assertion, text, about);
    }

    /// <param name="where">What has failed; none where the exception says it all.</param>
    public static void Caught(Exception error, string? where = null, object? about = null)
    {
        string before = where is null ? "" : where + ": ";
        TellEach(OnLine, LogLevel.Exception, before + error, about);
        TellEach(OnTracedLine, LogLevel.Exception, $"{before}{error.GetType().Name}: {error.Message}", error.StackTrace ?? "");
    }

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
            Caught(error, about: about);
        }
    }

    private static void Tell(LogLevel level, string text, object? about)
    {
        TellEach(OnLine, level, text, about);
        if (OnTracedLine is { } traced)
            TellEach(traced, level, text, Callers());
    }

    private static void TellEach<T>(Action<LogLevel, string, T>? listeners, LogLevel level, string text, T more)
    {
        foreach (Action<LogLevel, string, T> listener in Delegate.EnumerateInvocationList(listeners))
        {
            if (_telling?.Has(listener) == true)
                continue;

            Telling? outer = _telling;
            _telling = new Telling(listener, outer);
            try
            {
                listener(level, text, more);
            }
            catch (Exception error)
            {
                Caught(error, "A listener of the log");
            }
            finally
            {
                _telling = outer;
            }
        }
    }

    private static string Callers() =>
        new StackTrace(new StackTrace().GetFrames().SkipWhile(static frame => frame.GetMethod()?.DeclaringType == typeof(Log))).ToString();

    /// <summary>The listeners of this thread that are hearing a line just now.</summary>
    private sealed record Telling(Delegate Listener, Telling? Outer)
    {
        public bool Has(Delegate listener) => Listener.Equals(listener) || Outer?.Has(listener) == true;
    }
}

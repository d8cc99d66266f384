/*
 * Dresses a caught exception for the log: the message gains the prefix and the type's name, while
 * trace, source and data are read from the wrapped one.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>A caught exception with a word about where it was caught.</summary>
public sealed class CatchedException(string prefix, Exception e) : Exception($"{prefix} {e.GetType().Name} - {e.Message}")
{
    private const string NoPlace = " (at <00000000000000000000000000000000>:0)";

    private readonly Exception e = e;

    /// <summary>
    /// An exception that was never thrown has no trace and leaves just the marker.
    /// </summary>
    public override string StackTrace => e.StackTrace?.Replace(NoPlace, "") + "\n^^^";
    public override string? Source { get => e.Source; set => e.Source = value; }
    public override IDictionary Data => e.Data;

    public static void Log(string prefix, Exception exception)
    {
        CatchedException wrapped = new(prefix, exception);
        Host.Log.Caught(wrapped);
    }
}

namespace Dravnik.Debuging;

public enum LogType { Error, Assert, Warning, Log, Exception }

/// <summary>One line of the log as the console keeps it.</summary>
public sealed record Log(string Message, string StackTrace, LogType Type);

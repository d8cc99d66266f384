namespace Leaflock.Host.Window;

/// <summary>The system gives the game no window.</summary>
/// <param name="reason">The system's own word for it.</param>
public sealed class NoWindowException(string reason)
    : Exception($"The game can't open its window, which takes a display with OpenGL 3.3: {reason}")
{
    public string Reason => reason;
}

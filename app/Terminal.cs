using System.Runtime.InteropServices;

namespace Leaflock.App;

/// <summary>On Windows a program with a window of its own says nothing in the terminal it was started from, unless it asks.</summary>
internal static class Terminal
{
    private const uint Parent = uint.MaxValue;

    /// <summary>To be called before the first word.</summary>
    public static void Join()
    {
        // What already goes into a file or to another program stays there.
        if (OperatingSystem.IsWindows() && Console.OpenStandardError() == Stream.Null)
            AttachConsole(Parent);
    }

    [DllImport("kernel32")]
    private static extern int AttachConsole(uint process);
}

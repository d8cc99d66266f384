using System.Runtime.InteropServices;

namespace Leaflock.Host.Window;

/// <summary>Sees to it that drawings which are no longer needed leave the memory.</summary>
internal static partial class NativeMemory
{
    private const int OwnPagesFrom = -3, Large = 256 * 1024;

    /// <summary>
    /// Left alone, Linux learns to lay ever larger pictures between small things, and each change of scene leaves holes
    /// that nothing fits into: after an hour they are larger than the game.
    /// </summary>
    public static void GiveBackLargePictures()
    {
        if (!OperatingSystem.IsLinux())
            return;

        try
        {
            _ = SetOption(OwnPagesFrom, Large);
        }
        catch (Exception other) when (other is DllNotFoundException or EntryPointNotFoundException)
        {
            // A system with another memory, which has no such habit.
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}

using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Leaflock.Host.Window;

/// <summary>
/// Where the graphics lack a driver, Linux would write raw lines into the terminal and end the program. So the game hears of
/// it as of every other refusal, and can say it in one sentence. To be disposed when the window is open.
/// </summary>
internal sealed unsafe partial class DriverSilence : IDisposable
{
    private const int Terminal = 2;
    private readonly int _kept = -1;

    public DriverSilence()
    {
        if (!OperatingSystem.IsLinux())
            return;

        if (NativeLibrary.TryLoad("libX11.so.6", out nint x11) && NativeLibrary.TryGetExport(x11, "XSetErrorHandler", out nint set))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, nint, int>, nint>)set)(&GoOn);

        // Whoever looks for the fault wants to read the lines.
        if (Environment.GetEnvironmentVariable("LIBGL_DEBUG") is not null)
            return;

        _ = Console.Error; // from now on the game has a way of its own to the terminal
        using SafeFileHandle nowhere = File.OpenHandle("/dev/null", access: FileAccess.Write, share: FileShare.ReadWrite);
        _kept = dup(Terminal);
        dup2((int)nowhere.DangerousGetHandle(), Terminal);
    }

    public void Dispose()
    {
        if (_kept < 0)
            return;

        dup2(_kept, Terminal);
        close(_kept);
    }

    /// <summary>What was refused is missing then, which is noticed where it was asked for.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int GoOn(nint display, nint error) => 0;

    [LibraryImport("libc")]
    private static partial int dup(int file);

    [LibraryImport("libc")]
    private static partial int dup2(int file, int place);

    [LibraryImport("libc")]
    private static partial int close(int file);
}

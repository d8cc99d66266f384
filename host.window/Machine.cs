/*
 * Fills the device's description with the system's name, processor and memory. Describe asks .NET
 * and SDL for what they know; speed and graphics memory come from the registry, the driver or
 * Linux's system files, depending on the platform. Speeds are in MHz and graphics memory in MB.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using Microsoft.Win32;
using SDL;
using Silk.NET.OpenGL;

namespace Leaflock.Host.Window;

/// <summary>Facts about the machine, for testers. What the system doesn't tell stays 0.</summary>
internal static class Machine
{
    private const int Kilobyte = 1024;
    private const GetPName DedicatedMemory = (GetPName)0x9047; // of GL_NVX_gpu_memory_info, in KB

    public static void Describe(DeviceState device, GL gl)
    {
        device.SystemName = RuntimeInformation.OSDescription;
        device.Processors = Environment.ProcessorCount;
        device.ProcessorSpeed = FindSpeed();
        device.Memory = SDL3.SDL_GetSystemRAM();
        device.GraphicsMemory = FindGraphicsMemory(gl);
    }

    private static int FindSpeed()
    {
        // A missing key gives null and a value of another type fails the cast; both end as 0.
        if (OperatingSystem.IsWindows())
            return Registry.GetValue(@"HKEY_LOCAL_MACHINE\HARDWARE\DESCRIPTION\System\CentralProcessor\0", "~MHz", 0) as int? ?? 0;
        if (!OperatingSystem.IsLinux())
            return 0;

        long kilohertz = ReadNumber("/sys/devices/system/cpu/cpu0/cpufreq/cpuinfo_max_freq");
        // The file counts in kHz: 3600000 becomes 3600. A missing or unreadable one gave 0, which
        // leads to the second source.
        return kilohertz > 0 ? (int)(kilohertz / 1000) : ReadSpeedNow();
    }

    /// <summary>Where no highest speed is known, in a guest system for instance.</summary>
    private static int ReadSpeedNow()
    {
        try
        {
            // Line by line: on large machines the whole list takes its time.
            string? line = File.ReadLines("/proc/cpuinfo").Take(40).FirstOrDefault(static line => line.StartsWith("cpu MHz", StringComparison.Ordinal));
            // The number follows the colon with a decimal point, whatever the player's culture:
            // "2400.5" becomes 2400.
            return line is not null && float.TryParse(line[(line.IndexOf(':') + 1)..], CultureInfo.InvariantCulture, out float speed) ? (int)speed : 0;
        }
        catch (Exception unreadable) when (unreadable is IOException or UnauthorizedAccessException)
        {
            return 0;
        }
    }

    private static int FindGraphicsMemory(GL gl)
    {
        if (gl.IsExtensionPresent("GL_NVX_gpu_memory_info"))
            return gl.GetInteger(DedicatedMemory) / Kilobyte;
        if (!OperatingSystem.IsLinux())
            return 0;

        // With several cards the largest memory counts, and a number without a card adds 0. The
        // files give bytes, so 8589934592 becomes 8192.
        long most = 0;
        for (int card = 0; card < 4; card++)
            most = Math.Max(most, ReadNumber($"/sys/class/drm/card{card}/device/mem_info_vram_total"));
        return (int)(most / Kilobyte / Kilobyte);
    }

    private static long ReadNumber(string path)
    {
        try
        {
            // The line break at the file's end doesn't disturb the parsing. A file that exists may
            // still refuse to be read, hence the catch.
            return File.Exists(path) && long.TryParse(File.ReadAllText(path), CultureInfo.InvariantCulture, out long number) ? number : 0;
        }
        catch (Exception unreadable) when (unreadable is IOException or UnauthorizedAccessException)
        {
            return 0;
        }
    }
}

using System.Diagnostics;

namespace Leaflock.SoundKit;

/// <summary>Runs the encoder.</summary>
public static class Tool
{
    public static bool IsThere(string program) =>
        Environment.GetEnvironmentVariable("PATH")!.Split(Path.PathSeparator)
            .Any(folder => File.Exists(Path.Combine(folder, program)) || File.Exists(Path.Combine(folder, $"{program}.exe")));

    public static Process Start(string program, params string[] arguments) =>
        Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardInput = true })!;

    public static void Finish(Process tool)
    {
        tool.WaitForExit();
        if (tool.ExitCode != 0)
            throw new InvalidOperationException($"{tool.StartInfo.FileName} failed with {tool.ExitCode}.");
    }
}

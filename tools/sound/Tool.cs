using System.Diagnostics;

namespace Leaflock.SoundKit;

/// <summary>Runs the programs that the kit leans on: the encoder, the speakers, the voice changer.</summary>
public static class Tool
{
    public static void Run(string program, params string[] arguments) => Finish(Start(program, arguments));

    public static void RunWithText(string text, string program, params string[] arguments)
    {
        var tool = Start(program, arguments);
        tool.StandardInput.Write(text);
        tool.StandardInput.Close();
        Finish(tool);
    }

    public static Process Start(string program, params string[] arguments) =>
        Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardInput = true })!;

    public static void Finish(Process tool)
    {
        tool.WaitForExit();
        if (tool.ExitCode != 0)
            throw new InvalidOperationException($"{tool.StartInfo.FileName} failed with {tool.ExitCode}.");
    }
}

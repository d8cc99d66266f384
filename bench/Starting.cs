using System.Diagnostics;
using Leaflock.Demo;
using Leaflock.Host;
using Leaflock.Host.Window;

namespace Leaflock.Bench;

internal static class Starting
{
    private static readonly string Cache = Path.Combine(Path.GetTempPath(), "leaflock-bench");

    /// <summary>The first start draws everything, the others find it on the disk. A program starts cold only once, so each try is one of its own.</summary>
    public static void Measure()
    {
        if (Directory.Exists(Cache))
            Directory.Delete(Cache, recursive: true);
        for (int i = 0; i < 3; i++)
        {
            using Process program = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, "first-picture") { RedirectStandardOutput = true })!;
            Console.Write("  " + program.StandardOutput.ReadToEnd());
            program.WaitForExit();
        }
    }

    public static void ShowFirstPicture()
    {
        using GameWindow window = new(title: null, 1280, 800, Cache) { IsPatient = true };
        double opened = Elapsed();
        Stage stage = new();
        window.Connect(stage);
        stage.Load(DemoHouse.Template);
        while (stage.Scene.Name != "Demo")
            stage.Frame(0);
        double loaded = Elapsed();
        stage.Frame(0);
        Console.WriteLine($"{Elapsed():0} ms (window {opened:0}, scene {loaded:0})");
    }

    private static double Elapsed() => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;
}

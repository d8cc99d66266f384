using System.Numerics;
using Leaflock.Host;
using Leaflock.Host.Window;
using SkiaSharp;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Leaflock.Tests;

/// <summary>A window that nobody sees, 400 pixels wide and high; a unit of the world is 100 pixels.</summary>
public sealed class HiddenWindow : IDisposable
{
    public const int Size = 400;
    private static readonly Lazy<string?> Trouble = new(TryToOpen);
    private readonly GameWindow? _window = Trouble.Value is null ? Open() : null;

    /// <summary>Why no window can be opened here; none when all is well.</summary>
    public static string? WhyNot => Trouble.Value;

    /// <summary>An empty world in front of a black background.</summary>
    public Stage NewStage()
    {
        Stage stage = new();
        _window!.Connect(stage);
        stage.Scene.Children.Add(new SceneObject("Camera") { Components = { new Camera { Size = 2, Background = Color.Black } } });
        return stage;
    }

    public SKBitmap Show(Stage stage)
    {
        stage.Frame(0);
        return _window!.Snapshot();
    }

    public void Run(Stage stage, int frames) => _window!.Run(stage, frames);

    /// <summary>What another start of the game does.</summary>
    public Task<bool> Call() => _window!.ComeForward();

    public void Dispose() => _window?.Dispose();

    private static GameWindow Open() => new(title: null, Size, Size) { IsPatient = true };

    private static string? TryToOpen()
    {
        try
        {
            Open().Dispose();
            return null;
        }
        catch (NoWindowException error)
        {
            return error.Message;
        }
    }
}

/// <summary>Runs where the system can draw (on Linux it needs libegl1 and libgl1), and says so where it can't.</summary>
public sealed class WindowFactAttribute : FactAttribute
{
    public WindowFactAttribute() => Skip = HiddenWindow.WhyNot;
}

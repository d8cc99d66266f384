using System.Numerics;
using Leaflock.Demo;
using Leaflock.Host;
using Leaflock.Host.Window;
using SkiaSharp;

namespace Leaflock.Tests;

/// <summary>
/// The game still looks as it did. After a change that is meant to be seen, renew the pictures and look at each of them:
/// <c>dotnet test tests/pictures -e RENEW_PICTURES=1</c>
/// </summary>
public sealed class ReferenceTests : IDisposable
{
    private const int Wide = 1280, High = 800;
    private readonly GameRun _run = new();
    private GameWindow? _window;

    public void Dispose()
    {
        _run.Dispose();
        _window?.Dispose();
    }

    [WindowFact]
    public void The_menu_with_its_settings()
    {
        Open("MainMenu");
        _run.Tap("Settings button");
        _run.Run(1);

        LooksLike("settings", SKRectI.Create(320, 170, 640, 460));
    }

    [WindowFact]
    public void A_message()
    {
        Open("MainMenu");
        _run.Player.Press(Key.Escape);
        _run.Run(1);

        LooksLike("message", SKRectI.Create(290, 195, 700, 360));
    }

    [WindowFact]
    public void The_house_and_somebody_on_its_sofa()
    {
        Resources.Add(LittleHouse.Template);
        Open("LittleHouse");
        LooksLike("house", SKRectI.Create(360, 60, 720, 600));

        _run.Drag("Mama", "SofaLagoon");
        _run.Run(3);
        LooksLike("sofa", SKRectI.Create(740, 220, 320, 280));
    }

    private void Open(string scene)
    {
        _window = new GameWindow(title: null, Wide, High) { IsPatient = true };
        _window.Connect(_run.Stage);
        _run.Stage.Device.Screen = new Vector2(Wide, High);

        // Only the frame that is compared has to be drawn.
        (_run.Stage.PrepareScene, _run.Stage.Screen) = (null, null);
        _run.Open(scene);
        _run.Run(1);
    }

    private void LooksLike(string name, SKRectI part)
    {
        _run.Stage.Screen = _window;
        _run.Stage.Frame(0);
        _run.Stage.Screen = null;
        using SKBitmap shot = _window!.Snapshot();
        ReferencePicture.Compare(name, shot, part);
    }
}

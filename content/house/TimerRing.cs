using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// The ring in the world that shows how long somebody or something is still busy. All of it is one large button. Its owner
/// fills its own component from these parts.
/// </summary>
internal sealed class TimerRing
{
    private const float Size = 150;

    public TimerRing(string name)
    {
        Face = new SceneObject("Face")
        {
            LocalScale = Vector3.Zero,
            Components = { Area.At(0.5f, 0.5f, 0, 0, Size, Size * 1.06f), new Image("ui/timer-ring") { KeepAspect = true }, Button, new ButtonClickSound() },
            Children =
            {
                new("Ring")
                {
                    // Turned over, so that the gap grows clockwise.
                    LocalScale = new Vector3(-1, 1, 1),
                    Components = { Area.Filling(), Progress, new RunningLow { _ring = Progress, _full = Progress.Picture, _low = Pictures.Get("ui/timer-ring-fill-honey") } },
                },
                Sign(Rocket), Sign(Advertisement),
                new("Plate") { Components = { Area.At(0.5f, 0, 0, 6, 118, 60), new Image("ui/plate") { CatchesTouches = false } }, Children = { Ui.Text("Time", "", Area.Filling(), 32) } },
            },
        };
        Time = Face.GetBelow<Label>()!;
        Root = new SceneObject(name)
        {
            Components = { new Canvas { InWorld = true, SortingLayer = "Effects", Order = 20, Reference = new Vector2(Size) } }, Children = { Face },
        };
    }

    /// <summary>Hangs in the world.</summary>
    public SceneObject Root { get; }

    /// <summary>Grows and shrinks; at first it can't be seen.</summary>
    public SceneObject Face { get; }

    public Button Button { get; } = new();
    public Label Time { get; }
    public Image Progress { get; } = new("ui/timer-ring-fill") { KeepAspect = true, CatchesTouches = false, Fill = FillKind.Round };
    public Image Rocket { get; } = new("ui/sign-fast") { KeepAspect = true, CatchesTouches = false };

    /// <summary>In place of the rocket when finishing costs an advertisement.</summary>
    public Image Advertisement { get; } = new("ui/sign-watch") { KeepAspect = true, CatchesTouches = false };

    /// <summary>Comes up a little too large.</summary>
    public static Curve Pop() => new(new CurveKey(0, 0), new CurveKey(0.7f, 1.15f), new CurveKey(1, 1));

    private static SceneObject Sign(Image sign) => new("Sign") { Components = { Area.At(0.5f, 0.5f, 0, 0, 74, 74), sign } };
}

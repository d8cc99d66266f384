using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;
using Change = Leaflock.Host.Change;

namespace Leaflock.Content;

/// <summary>
/// Mama asks or tells something. Only what a caller sets is shown beside her; the buttons sit on the lower frame.
/// </summary>
public static class MessageBox
{
    private const float Width = 740, Room = 430;
    private const float Time = 0.22f;

    public static readonly Template<SceneObject> Template = new("WarningPanel", static () =>
    {
        SceneObject title = Hidden(Ui.Text("Title", "", Line(100), 38));
        SceneObject message = Hidden(Ui.Text("Message", "", Line(120), 40));
        SceneObject image = Hidden(Ui.Picture("Picture", "Nointernet", Line(170)));
        SceneObject progress = Hidden(Ui.Picture("Progress", "timer-ring-fill", Area.At(0.5f, 0.5f, 0, 0, 84, 84)));
        SceneObject choice = Hidden(Toggle(out Toggle toggle, out Label label));
        image.Get<Image>()!.KeepAspect = true;
        image.Get<Image>()!.CatchesTouches = true;
        progress.Get<Image>()!.Fill = FillKind.Round;

        Area panel = Ui.Framed(Area.At(0.5f, 0.5f, 0, 20, Width, 400));
        SceneObject yes = Hidden(Ui.Button("Yes", "button-yes", Area.At(0.5f, 0.5f, 0, 0, 118, 125), out Button accept));
        SceneObject no = Hidden(Ui.Button("No", "button-no", Area.At(0.5f, 0.5f, 0, 0, 118, 125), out Button cancel));
        Animator animator = new() { Graph = Motions(), RealTime = true };
        return new SceneObject("WarningPanel")
        {
            Components =
            {
                Area.Filling(),
                new Image { Tint = Ui.Ink.Fade(0.45f) },
                new ElementGroup(),
                animator,
                new Game.Linker.WarningPanel
                {
                    animator = animator, panel = panel, tigle_text = title.Get<Label>()!, warning_text = message.Get<Label>()!,
                    image = image.Get<Image>()!, process_indicator = progress.Get<Image>()!,
                    toggle = toggle, toggle_text = label, accept_button = accept, cancel_button = cancel,
                },
            },
            Children =
            {
                new("Box")
                {
                    Components = { panel, new Image("ui/message-box") },
                    Children =
                    {
                        Speaker(),
                        new("Content")
                        {
                            Components =
                            {
                                Area.At(1, 0.5f, -50, 14, Room, 310, new Vector2(1, 0.5f)),
                                new Stack { Vertical = true, Spacing = 12 },
                            },
                            Children = { title, message, image, progress, choice },
                        },
                        new("Buttons")
                        {
                            Components = { Area.At(0.5f, 0, 0, 6, Width, 125), new Stack { Spacing = 36 } },
                            Children = { yes, no },
                        },
                    },
                },
            },
        };
    });

    /// <summary>It pops up, and shrinks away faster than its object is removed.</summary>
    private static StateTable Motions()
    {
        Curve pop = new(new CurveKey(0, 0.7f), new CurveKey(Time * 0.7f, 1.05f), new CurveKey(Time, 1));
        Curve shrink = Curve.Linear(0, 1, Time, 0.8f);
        return new StateTable(
            [
                new Motion("Gone", 0, new Track("") { Alpha = Curve.Linear(0, 0, 1, 0) }),
                new Motion("Show", Time, new Track("Box") { ScaleX = pop, ScaleY = pop }, new Track("") { Alpha = Curve.Linear(0, 0, Time / 2, 1) }),
                new Motion("Hide", Time, new Track("Box") { ScaleX = shrink, ScaleY = shrink }, new Track("") { Alpha = Curve.Linear(0, 1, Time, 0) }),
            ],
            new Change("Gone", "Show", "Show"),
            new Change("Show", "Show", "Show"), // when a newer box has gone
            new Change("Show", "Hide", "Hide"));
    }

    private static SceneObject Speaker()
    {
        Rig mama = new(People.Rig, "Mama") { View = RigView.Front };
        mama.Play(0, PersonMotions.Idle, loop: true);
        mama.Play(1, "hello", loop: false);
        return new SceneObject("Speaker")
        {
            Components = { Area.At(0, 0, 150, 42, 200, 300, new Vector2(0.5f, 0)), new FigureElement { Rig = mama, Scale = 1.35f, CatchesTouches = false } },
        };
    }

    private static Area Line(float height) => Area.At(0.5f, 0.5f, 0, 0, Room, height);

    private static SceneObject Hidden(SceneObject part)
    {
        part.Active = false;
        return part;
    }

    private static SceneObject Toggle(out Toggle toggle, out Label label)
    {
        SceneObject off = Ui.Picture("Off", "toggle-off", Area.At(0, 0.5f, 64, 0, 116, 70));
        off.Children.Add(Ui.Picture("Knob", "knob", Area.At(0, 0.5f, 36, 2, 56, 60)));
        SceneObject mark = Ui.Picture("On", "toggle-on", Area.At(0, 0.5f, 64, 0, 116, 70));
        mark.Children.Add(Ui.Picture("Knob", "knob", Area.At(1, 0.5f, -36, 2, 56, 60)));
        SceneObject text = Ui.Text("Label", "", Area.At(0.5f, 0.5f, 64, 0, Room - 140, 64), 28);
        label = text.Get<Label>()!;
        toggle = new Toggle { Mark = mark };
        return new SceneObject("Choice")
        {
            Components = { Line(70), new Image { Tint = Color.Clear }, toggle, new ButtonClickSound() },
            Children = { off, mark, text },
        };
    }
}

/*
 * Builds the message box as a template: a dark veil over the screen, and on it a box with a column
 * of contents and a row of buttons. The parts are made first, because WarningPanel on the root is
 * handed their labels, images and buttons directly. Each of these parts starts inactive, so a box
 * that nobody has set up shows only its frame.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The box that asks or tells something. Only what a caller sets is shown; the buttons sit on the lower frame.</summary>
public static class MessageBox
{
    private const float Width = 660;

    public static readonly Template<SceneObject> Template = new("WarningPanel", static () =>
    {
        SceneObject title = Hidden(Ui.Text("Title", "", Line(64), 44));
        SceneObject message = Hidden(Ui.Text("Message", "", Line(120), 40));
        SceneObject image = Hidden(Ui.Picture("Picture", "Nointernet", Line(220)));
        SceneObject progress = Hidden(Ui.Picture("Progress", "timer-ring-fill", Area.At(0.5f, 0.5f, 0, 0, 84, 84)));
        SceneObject choice = Hidden(Toggle(out Toggle toggle, out Label label));
        image.Get<Image>()!.KeepAspect = true;
        image.Get<Image>()!.CatchesTouches = true;
        progress.Get<Image>()!.Fill = FillKind.Round;

        // One Area serves both WarningPanel and the box object, so what the component changes on
        // panel changes the box itself. 400 is only the height it starts with.
        Area panel = Area.At(0.5f, 0.5f, 0, 20, Width, 400);
        SceneObject yes = Hidden(Ui.Button("Yes", "button-yes", Area.At(0.5f, 0.5f, 0, 0, 118, 125), out Button accept));
        SceneObject no = Hidden(Ui.Button("No", "button-no", Area.At(0.5f, 0.5f, 0, 0, 118, 125), out Button cancel));
        return new SceneObject("WarningPanel")
        {
            Components =
            {
                Area.Filling(),
                new Image { Tint = Ui.Ink.Fade(0.45f) },
                new Game.Linker.WarningPanel
                {
                    panel = panel, tigle_text = title.Get<Label>()!, warning_text = message.Get<Label>()!,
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
                        new("Content")
                        {
                            // Leaves 50 free on each side, so a column of 560 remains in the 660
                            // wide box, just the width that Line gives.
                            Components = { Area.Filling(50), new Stack { Vertical = true, Spacing = 12, Padding = new Vector4(0, 0, 0, 24) } },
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

    private static Area Line(float height) => Area.At(0.5f, 0.5f, 0, 0, Width - 100, height);

    /// <summary>
    /// Switches off the whole object, not just its picture, and returns the same one, so that it
    /// can wrap the call that makes it.
    /// </summary>
    private static SceneObject Hidden(SceneObject part)
    {
        part.Active = false;
        return part;
    }

    private static SceneObject Toggle(out Toggle toggle, out Label label)
    {
        SceneObject mark = Ui.Picture("On", "toggle-on", Area.Filling());
        // In the row of 560, the switch reaches from 12 to 128 and the label from 130 to 550, both
        // placed by their middles. A wider label would run into the switch.
        SceneObject text = Ui.Text("Label", "", Area.At(0.5f, 0.5f, 60, 0, Width - 240, 60), 28);
        label = text.Get<Label>()!;
        // The mark fills the switch and lies over the off picture, so showing or hiding it is
        // enough to change the look.
        toggle = new Toggle { Mark = mark };
        return new SceneObject("Choice")
        {
            Components = { Line(70) },
            Children =
            {
                new("Switch")
                {
                    Components = { Area.At(0, 0.5f, 70, 0, 116, 70), new Image("ui/toggle-off"), toggle, new ButtonClickSound() },
                    Children = { mark },
                },
                text,
            },
        };
    }
}

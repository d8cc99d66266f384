/*
 * Builds the full scene in which the family asks for a rating. A canvas at order -10 holds the
 * house and the six people and lets touches through; the canvas above it holds the question from
 * RateMeCanvas. The people share the rig from People but are bare figures, without the clothes and
 * character components of the panel versions.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The family stands at its open door and asks.</summary>
internal static class RateMeScene
{
    private const float Step = 353;

    public static readonly Template<SceneObject> Scene = new("Scenes/RateMeScene", static () =>
    {
        Image picture = new("ui/rate-door") { Covers = true };
        // Must be one instance: Question puts it on the answer button, and RateMeService refers to
        // it as its confirm button.
        RateMeConfirm rate = new();
        SceneObject question = RateMeCanvas.Question(rate, new Game.RateMe.RateMeButton(), Light());
        return new SceneObject("RateMeScene")
        {
            Components = { new RateMeService { _rateMeConfirmButton = rate } },
            Children =
            {
                new("Camera") { Components = { new Camera() } },
                new("Picture")
                {
                    Components = { new Canvas { Order = -10, CatchesTouches = false } },
                    Children =
                    {
                        new("House")
                        {
                            Components = { Area.Filling(), picture, new RateMeBackgroundSwitcher { _backImage = picture, _4X3Sprite = Pictures.Get("ui/rate-door-4x3") } },
                        },
                        Person("Papa", -150, 6), Person("Mama", 168, 6), Person("Oskolan", 30, -4), Person("Tavi", -62, -8),
                        Person("Welma", -262, -16), Person("Brann", 256, -16),
                    },
                },
                new("Rate") { Components = { new Canvas() }, Children = { question } },
            },
        };
    });

    /// <summary>Morning light on the lawn behind the question; the family stands above it.</summary>
    private static SceneObject Light() => new("Light")
    {
        Components = { Area.At(0.5f, 0, 0, 66, 1500, 540), new Image("ui/glow") { Tint = Ui.Milk } },
    };

    /// <summary>Waves once, then waits for the answer.</summary>
    private static SceneObject Person(string name, float x, float y)
    {
        // Those right of the middle, Mama, Oskolan and Brann, are mirrored, so that both sides
        // turn inwards.
        Rig rig = new(People.Rig, name) { Mirrored = x > 0 };
        rig.Play(0, PersonMotions.Idle, loop: true);
        // The offset comes from the distance to the middle, 1.5 for Papa and 1.68 for Mama, so two
        // people equally far out would move together.
        rig.Seek(0, Math.Abs(x) / 100); // nobody sways in step
        // On the track above idle, which goes on below and remains when the wave is over.
        rig.Play(1, "hello", loop: false);
        return new SceneObject(name) { Components = { Area.At(0.5f, 0, x, Step + y, 0, 0), new FigureElement { Rig = rig, CatchesTouches = false } } };
    }
}

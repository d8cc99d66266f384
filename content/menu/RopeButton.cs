using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;
using Change = Leaflock.Host.Change;

namespace Leaflock.Content;

/// <summary>The OK button: drops down on its rope, swings, gives way when it is pulled, and goes up again.</summary>
public static class RopeButton
{
    private const float Length = 404;
    private const float Hidden = Length + 20;

    /// <summary>How much of the rope stays above the screen for when it is pulled.</summary>
    private const float Spare = 60;

    /// <summary>Hangs in the middle of whatever upper edge it is put at.</summary>
    public static readonly Template<MoveButtonOnRope> Template = new("UI/RopeButton", static () =>
    {
        SceneObject art = Ui.Picture("Art", "button-ok-rope", Area.At(0.5f, 1, 0, 0, 140, Length, new Vector2(0.5f, 1)));
        Button button = new() { PressedScale = 1 };
        Particles sparks = new()
        {
            Pictures = Effects.Drawings("sparkle", "star"), PlayOnEnable = false, Loop = true, Rate = 7, Life = (0.6f, 1.1f),
            Speed = (0.3f, 0.8f), Size = (0.16f, 0.32f), From = new Vector2(0.5f), Turn = (0, 45),
            ColorOverLife = new Gradient((0, Color.White.Fade(0)), (0.3f, Color.White), (1, Color.White.Fade(0))),
        };
        Animator animator = new() { Graph = Moves() };
        return new SceneObject("RopeButton")
        {
            Components =
            {
                Area.At(0.5f, 1, 0, 0, 160, 10, new Vector2(0.5f, 1)),
                animator,
                new MoveButtonOnRope { _animator = animator, _particle = sparks, _myButton = button, _goSkeleton = art },
            },
            Children =
            {
                new("Rope")
                {
                    Components = { Area.At(0.5f, 1, 0, Spare, 160, Length, new Vector2(0.5f, 1)) },
                    Children =
                    {
                        art,
                        new("OK") { Components = { Area.At(0.5f, 0, 0, 74, 130, 130), new Image { Tint = Color.Clear }, button, new ButtonClickSound() } },

                        // What counts in units of the world is a hundred times larger here.
                        new("Sparks") { Components = { Area.At(0.5f, 0, 0, 74, 0, 0), sparks }, LocalScale = new Vector3(100) },
                    },
                },
            },
        };
    });

    private static StateTable Moves() => new(
        [
            new Motion("Up", 0.35f, Rope(Curve.Resting((0, 0), (0.35f, Hidden)))),
            new Motion("Down", 0.9f, Rope(Curve.Resting((0, Hidden), (0.35f, -34), (0.55f, 12), (0.75f, -4), (0.9f, 0)))),
            new Motion("Hanging", 3, Rope(turn: Curve.Resting((0, 0), (0.75f, 2), (2.25f, -2), (3, 0)))) { Loop = true },
            new Motion("Pulled", 0.6f, Rope(Curve.Resting((0, 0), (0.12f, -44), (0.35f, 12), (0.6f, 0)))),
        ],
        new Change("Up", "Down", "IsShowed"),
        new Change(Change.Any, "Up", "IsShowed", 0),
        new Change("Down", "Hanging"),
        new Change("Down", "Pulled", "Click"),
        new Change("Hanging", "Pulled", "Click"),
        new Change("Pulled", "Hanging"));

    /// <summary>Each motion tells both, so that nothing of the last one is left over.</summary>
    private static Track Rope(Curve? y = null, Curve? turn = null) => new("Rope") { Y = y ?? Curve.Resting((0, 0)), Turn = turn ?? Curve.Resting((0, 0)) };
}

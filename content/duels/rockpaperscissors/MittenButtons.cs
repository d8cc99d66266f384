/*
 * Builds one player's three sign buttons for the rock, paper, scissors duel. Build sets them Pitch
 * apart, and Sign makes each from a coloured face, a sign picture and a pale round veil, hung from
 * the player's own edge of the screen. They start inactive and not interactable; MittenDuel puts
 * them on a canvas and hands their Button_RockPaperScissors components to the player of that arm.
 */
using Leaflock.Game.Mittens;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The three signs by which a player chooses. They can be seen, pale, before it is time.</summary>
internal static class MittenButtons
{
    private const float Size = 1.28f, SignSize = 1.25f, Pitch = 136, Height = 100;

    private static readonly Color _pale = Ui.Milk.Fade(0.55f);

    /// <param name="x">The middle of the first one in the picture of 1280 × 800. Each player's stay at that player's edge.</param>
    public static SceneObject[] Build(string color, float x) =>
    [
        Sign(color, x, RockPaperScissors.Rock), Sign(color, x + Pitch, RockPaperScissors.Paper), Sign(color, x + 2 * Pitch, RockPaperScissors.Scissors),
    ];

    private static SceneObject Sign(string color, float x, RockPaperScissors hand)
    {
        Image face = new("ui/button-" + color) { KeepAspect = true };
        // An x in the left half counts from the left edge, any other from the right edge at 1280:
        // 84 stays 84, while 1196 becomes -84.
        bool isLeft = x < 640;
        // The button component and Children must get this same object, or the component would hold
        // a veil that is not in the scene.
        SceneObject veil = new("Veil")
        {
            Components = { Area.At(0.5f, 0.5f, 0, 3 * Size, 76 * Size, 76 * Size), new Image("ui/Circle") { Tint = _pale, CatchesTouches = false } },
        };
        return new SceneObject($"{hand} {color}")
        {
            Active = false,
            Components =
            {
                Area.At(isLeft ? 0 : 1, 0, isLeft ? x : x - 1280, Height - 3 * Size, 100 * Size, 106 * Size),
                face,
                new Button { Face = face, PressedPicture = Pictures.Get($"ui/button-{color}-pressed"), DisabledTint = Color.White, Interactable = false },
                new Button_RockPaperScissors { _rPSType = hand, _veil = veil },
            },
            Children = { Picture($"sign-{hand.ToString().ToLowerInvariant()}-{(isLeft ? "one" : "two")}"), veil },
        };
    }

    private static SceneObject Picture(string name) => new(name)
    {
        Components = { Area.At(0.5f, 0.5f, 0, 3 * Size, 76 * SignSize, 76 * SignSize), new Image(name) { CatchesTouches = false } },
    };
}

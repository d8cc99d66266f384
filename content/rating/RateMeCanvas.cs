/*
 * Builds the rating question: a panel with words, five stars, a closing cross and an answer
 * button. Template wraps it in a canvas of its own with a dark shade, and RateMeScene calls
 * Question directly with other components and a light instead. Question puts the caller's
 * components on the answer button, so what an answer sets off is decided by the caller, while the
 * looks are the same for both.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Pulse;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The question with five stars to answer it: the two on the right are good answers.</summary>
internal static class RateMeCanvas
{
    /// <summary>
    /// Counting from 0, a star is positive from 5 - 2 = 3 on, which means "Star 4" and "Star 5".
    /// </summary>
    private const int Stars = 5, Good = 2;
    private const float StarSize = 124, StarStep = 132;

    /// <summary>Over whatever scene is open.</summary>
    public static readonly Template<SceneObject> Template = new("RateMeModuleRes/RateMeCanvas", static () =>
    {
        // The button component refers to this pulse, and the same instance must also sit on the
        // answer, which is why it is passed twice.
        ButtonAutoPulse pulse = new();
        return new SceneObject("RateMeCanvas")
        {
            Active = false,
            Components = { new Canvas { Order = 50 } },
            Children = { Question(new RateMeConfirm(), new Game.Kelmo_Other.RateMe.RateMeButton { _buttonAutoPulse = pulse }, Curtain(), pulse) },
        };
    });

    /// <param name="beats">Calls for the button once there is a star.</param>
    /// <param name="shade">What the panel stands out from.</param>
    public static SceneObject Question(RateMeConfirm confirm, Component beats, SceneObject shade, params Component[] more)
    {
        SceneObject panel = new("Panel")
        {
            Components = { Ui.Framed(Area.At(0.5f, 0, 0, 84, 800, 248, new Vector2(0.5f, 0))), new Image("ui/panel-honey") },
            Children = { Words(), Row(), Cross(), Answer([confirm, beats, .. more]) },
        };
        // The shade needs an Image on its own object, not on a child, because PanelScript takes it
        // as background. It comes before the panel so that it lies behind.
        return new SceneObject("Question")
        {
            Components = { Area.Filling(), new PanelScript { background = shade.Get<Image>()! } },
            Children = { shade, panel },
        };
    }

    private static SceneObject Curtain() => new("Shade") { Components = { Area.Filling(), new Image { Tint = Ui.Ink } } };

    private static SceneObject Words()
    {
        SceneObject words = Ui.Text("Words", "", Area.At(0.5f, 1, 0, -44, 640, 46), 34);
        words.Components.Add(new TextScript());
        return words;
    }

    /// <summary>One star after another hops until a finger comes.</summary>
    private static SceneObject Row()
    {
        // No change joins the two motions, so the table by itself stays in "Hopping";
        // RateMeStarsBlockAnimator is handed the animator for that.
        Animator animator = new()
        {
            Graph = new StateTable([new Motion("Hopping", 3.2f, [.. Enumerable.Range(0, Stars).Select(Hop)]) { Loop = true }, new Motion("Disabled", 0, [.. Enumerable.Range(0, Stars).Select(Rest)])]),
        };
        SceneObject row = new("Stars") { Components = { Area.At(0.5f, 0.5f, 0, -6, StarStep * Stars, StarSize), animator, new RateMeStarsBlockAnimator { _animator = animator } } };
        for (int i = 0; i < Stars; i++)
            row.Children.Add(Star(i));
        return row;
    }

    /// <summary>
    /// Each star starts 0.16 after its neighbour, just before that one peaks at 0.18, which makes a
    /// wave. The last starts at 0.64 and lands at 1.0; then all rest until 3.2, which must equal
    /// the length of "Hopping".
    /// </summary>
    private static Track Hop(int star)
    {
        float start = star * 0.16f;
        return new Track($"Star {star + 1}") { Y = Curve.Resting((0, 0), (start, 0), (start + 0.18f, 12), (start + 0.36f, 0), (3.2f, 0)) };
    }

    /// <summary>
    /// Gives each star a height of 0, so that one caught in mid-hop comes down.
    /// </summary>
    private static Track Rest(int star) => new($"Star {star + 1}") { Y = Curve.Resting((0, 0)) };

    private static SceneObject Star(int i)
    {
        SceneObject lit = Ui.Picture("Lit", "star-lit", Area.Filling());
        // The tracks in Hop and Rest find the star by this name, counted from 1. Its place is
        // counted from the middle: (i - 2) * 132 runs from -264 to 264.
        return new SceneObject($"Star {i + 1}")
        {
            Components =
            {
                Area.At(0.5f, 0.5f, (i - (Stars - 1) / 2f) * StarStep, 0, StarSize, StarSize), new Image("ui/star-empty"), new Button(), new ButtonClickSound(),
                new RateMeStar { positive = i >= Stars - Good, _starChild = lit.Get<Image>()! },
            },
            Children = { lit },
        };
    }

    private static SceneObject Cross()
    {
        SceneObject cross = Ui.Button("Close", "button-close", Area.At(1, 1, -12, -12, 92, 97), new RateMeClose());
        cross.Components.Add(new CloseButton());
        return cross;
    }

    /// <summary>The answer counts before the button's other work, which may lead away.</summary>
    private static SceneObject Answer(Component[] others)
    {
        // Shared with the button as its Face, so the pressed picture replaces this one instead of
        // lying over it.
        Image face = new("ui/button-yes") { KeepAspect = true };
        SceneObject answer = new("Answer")
        {
            Components =
            {
                Area.At(0.5f, 0, 0, -10, 118, 125), face, new RateButtonScript(),
                new Button { Face = face, PressedPicture = Pictures.Get("ui/button-yes-pressed"), DisabledTint = new Color(0.86f, 0.86f, 0.9f) }, new ButtonClickSound(),
            },
        };
        // Keeps the caller's order behind the button's own components: first the confirm, then the
        // beats, then the rest.
        foreach (Component other in others)
            answer.Components.Add(other);
        return answer;
    }
}

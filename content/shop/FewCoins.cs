/*
 * Builds the offer of coins: a dimmed layer over the whole screen, and on it a box with Mama, the
 * words, the reward and the buttons to watch or close. UIAdsPanel on the outer object receives the
 * box, both buttons, the loading picture and the amount. ShopVisit.Screen adds the tree when
 * rewarded advertisements may be offered.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Mama says that the coins don't suffice; an advertisement would bring some. Only for a game that has advertisements.</summary>
public static class FewCoins
{
    /// <summary>
    /// Feeds both the text on the box and UIAdsPanel, so the promised amount and the one given to
    /// the panel can't differ.
    /// </summary>
    private const int Reward = 10;

    public static SceneObject Build()
    {
        SceneObject watch = Ui.Button("Watch", "button-watch", Area.At(0.5f, 0, 92, 12, 150, 159), out Button play);
        watch.Components.Add(new ButtonAnimations { _motions = Beckoning() });
        // Shares its centre with the watch button; at 196 against 150 by 159 it reaches out beyond
        // it on all sides.
        SceneObject spinner = Ui.Picture("Loading", "timer-ring-fill-honey", Area.At(0.5f, 0, 92, 12, 196, 196));
        SceneObject close = Ui.Button("Close", "button-close", Area.At(1, 1, -14, -14, 90, 95), out Button no);
        // Kept apart from the object that carries UIAdsPanel, so the box can be switched off while
        // that component's own object stays active.
        SceneObject box = new("Few coins")
        {
            Components = { Area.Filling(), new Image { Tint = Ui.Ink.Fade(0.38f) } },
            Children =
            {
                new("Box")
                {
                    Components = { Ui.Framed(Area.At(0.5f, 0.5f, 0, 5, 660, 330)), new Image("ui/message-box") },
                    Children =
                    {
                        Mama(), Ui.Localized("Words", "few_coins", Area.At(0.5f, 1, 92, -58, 400, 60), 26),
                        Ui.Picture("Coins", "coins-many", Area.At(0.5f, 0.5f, 50, 4, 172, 150)),
                        Ui.Text("Reward", $"+{Reward}", Area.At(0.5f, 0.5f, 190, 4, 120, 70), 50),
                        Ui.Picture("Glow", "star-glow", Area.At(0.5f, 0, 92, 12, 200, 200)), spinner, watch, close,
                    },
                },
            },
        };
        return new SceneObject("Offer of coins")
        {
            Components = { Area.Filling(), new UIAdsPanel { panel = box, playButton = play, closeButton = no, loadingImage = spinner.Get<Image>()!, coinReward = Reward } },
            Children = { box },
        };
    }

    /// <summary>Seen down to her knees.</summary>
    private static SceneObject Mama()
    {
        // The figure starts 71 below the lower edge of the clip around it, which cuts off her
        // legs.
        Rig mama = new(People.Rig, "Mama") { View = RigView.Front };
        mama.Play(0, PersonMotions.Idle, loop: true);
        mama.Play(3, "talk", loop: false);
        return new SceneObject("Mama")
        {
            Components = { Area.At(0, 0, 130, 17, 240, 460, new Vector2(0.5f, 0)), new Clip() },
            Children = { new("Figure") { Components = { Area.At(0.5f, 0, 0, -71, 200, 400, new Vector2(0.5f, 0)), new FigureElement { Rig = mama, Scale = 1.75f, CatchesTouches = false } } } },
        };
    }

    private static Motion[] Beckoning()
    {
        // The nod grows to 1.08 and is back at 1 after half a second, then rests until 2, so the
        // looping accent beckons once in two seconds.
        Curve pop = Curve.Resting((0, 0), (0.3f, 1.15f), (0.45f, 1)), nod = Curve.Resting((0, 1), (0.25f, 1.08f), (0.5f, 1), (2, 1));
        Curve duck = Curve.Resting((0, 1), (0.08f, 0.88f), (0.17f, 1.06f), (0.25f, 1));
        return
        [
            new Motion("appearance", 0.45f, Scaled(pop)),
            new Motion("accent", 2, Scaled(nod) with { Turn = Curve.Resting((0, 0), (0.12f, 4), (0.37f, -4), (0.5f, 0), (2, 0)) }) { Loop = true },
            new Motion("tup", 0.25f, Scaled(duck)),
        ];
    }

    /// <summary>
    /// One curve for both axes keeps the proportions. The turn is held at 0; the accent replaces
    /// that curve with its own.
    /// </summary>
    private static Track Scaled(Curve curve) => new("") { ScaleX = curve, ScaleY = curve, Turn = Curve.Resting((0, 0)) };
}

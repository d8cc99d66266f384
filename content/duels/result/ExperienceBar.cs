/*
 * Builds the progress bar with a star at its left end and a gift at its right, and the template of
 * the star that flies between them. Build makes all parts first and then hands them to one
 * UIExperienceLine, which holds the fill, the gift's button, the effects and both ends of the
 * flight. Shine and bursts begin inactive and share the gift's spot, so that a new width moves
 * them together.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Pulse;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The bar that each duel fills, between a star and the gift that it is about.</summary>
internal static class ExperienceBar
{
    /// <summary>A star with a trail, on its way to the gift.</summary>
    public static readonly Template<SceneObject> FlyingStar = new("MiniGames/FlyingStar", static () => new SceneObject("Flying star")
    {
        Components =
        {
            Area.At(0.5f, 0.5f, 0, 0, 54, 54), new Image("fx/star") { CatchesTouches = false },
            new Particles { Loop = true, Rate = 40, Pictures = Effects.Drawings("sparkle"), Life = (0.25f, 0.45f), Speed = (4, 30), Size = (12, 30), ColorOverLife = Effects.FadeOut(Color.White) },
        },
    });

    /// <param name="wonStar">From where the stars fly that were just won; else from the bar's own.</param>
    public static SceneObject Build(Vector2 place, float width, SceneObject? wonStar = null)
    {
        Image fill = new("ui/bar-fill-honey") { Fill = FillKind.Right, FillAmount = 0, CatchesTouches = false };
        // This star is shown in either case; with a wonStar it merely is no longer the start of
        // the flight.
        SceneObject star = Ui.Picture("Star", "star-lit", Area.At(0, 0.5f, 6, 3, 74, 74));
        // The last is an empty area for the flying stars; it is also the last child, after the
        // gift and the bursts.
        SceneObject shine = Shine(width), stars = Stars(width), reward = Confetti(width), flying = new("Flying stars") { Components = { Area.Filling() } };
        SceneObject gift = Gift(width);
        // The fill is stretched over the bar less 20 and 23: at a width of 330 and the height of
        // 61 it measures 310 by 38, and a wider bar needs no other numbers.
        return new SceneObject("Experience")
        {
            Components =
            {
                Area.At(0.5f, 0.5f, place.X, place.Y, width, 61), new Image("ui/bar-loading") { CatchesTouches = false },
                new UIExperienceLine
                {
                    _progressLine = fill, _rewardButton = gift.Get<UIButtonSimple>()!, _gamesCollection = DuelList.All.Value, _useCoinsAnimation = true, _animationSpeed = 40,
                    _rewardSpriteOK = Pictures.Get("duel-gift-full")!, _rewardSpriteEmpty = Pictures.Get("duel-gift-empty")!,
                    _pfxOnButtonShowStars = stars, _pfxOnButtonShowShine = shine, _pfxOnButtonRewardGet = reward,
                    _crystalImage1 = (wonStar ?? star).Get<Area>(), _crystalImage2 = gift.Get<Area>(), _crystalPfxContainer = FlyingStar, _parenToSpawn = flying,
                },
            },
            Children =
            {
                new("Fill") { Components = { new Area { AnchorMin = default, AnchorMax = Vector2.One, Size = new Vector2(-20, -23), Spot = new Vector2(0, 3.5f) }, fill } },
                star, shine, gift, stars, reward, flying,
            },
        };
    }

    /// <summary>
    /// Build fetches the UIButtonSimple from this object, so it must remain a component of the gift
    /// itself.
    /// </summary>
    private static SceneObject Gift(float width)
    {
        // Starts with the same picture that the line knows as the empty gift. The white
        // DisabledTint keeps its colours while the button cannot be pressed.
        Image face = new("duel-gift-empty") { KeepAspect = true };
        return new SceneObject("Gift")
        {
            Components =
            {
                At(width, 156, 203), face, new Button { Face = face, DisabledTint = Color.White }, new NotYetAnswer(), new ButtonAutoPulse { pulseCount = 1 }, new UIButtonSimple(),
            },
        };
    }

    private static SceneObject Shine(float width)
    {
        SceneObject shine = new("Shine")
        {
            Components = { At(width, 230, 230), new Image("ui/star-glow") { CatchesTouches = false }, new EndlessRotation { current_speed = new Vector3(0, 0, -20 / 60f) } },
        };
        // Out of sight until the experience line, which holds it, switches it on.
        shine.Active = false;
        return shine;
    }

    /// <summary>
    /// Both bounds of the life are 0.5, so all eight stars go out together.
    /// </summary>
    private static SceneObject Stars(float width) => Burst("Stars", width, new Particles
    {
        Burst = 8, Pictures = Effects.Drawings("star"), Life = (0.5f, 0.5f), From = new Vector2(40), Speed = (160, 220), Size = (30, 44), ColorOverLife = Effects.FadeOut(Color.White),
    });

    /// <summary>
    /// The force pulls down by 420: leaving drag aside, a piece thrown up at 180 turns after about
    /// 0.43 seconds and one at 420 after a full second, both within the longest life of 1.5.
    /// </summary>
    private static SceneObject Confetti(float width) => Burst("Confetti", width, new Particles
    {
        Burst = 20, Pictures = Effects.Drawings("confetti-1", "confetti-2", "confetti-3", "confetti-4", "confetti-5"), Life = (0.8f, 1.5f), Direction = (90, 140), Speed = (180, 420),
        Force = new Vector2(0, -420), Drag = 1, Size = (18, 32), Spin = (-240, 240), ColorOverLife = Effects.FadeOut(Color.White),
    });

    /// <summary>
    /// The area has no size, it only marks the point on the gift from which the particles start.
    /// Inactive, so that nothing bursts when the screen is built.
    /// </summary>
    private static SceneObject Burst(string name, float width, Particles particles)
    {
        SceneObject burst = new(name) { Components = { At(width, 0, 0), particles } };
        burst.Active = false;
        return burst;
    }

    /// <summary>
    /// The one spot for the gift and all its effects, from the middle of the bar: at a width of 330
    /// it is 165 + 8 = 173 to the right and 7 up, just past the end.
    /// </summary>
    private static Area At(float width, float wide, float tall) => Area.At(0.5f, 0.5f, width / 2 + 8, 7, wide, tall);
}

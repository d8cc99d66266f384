/*
 * Describes the particle effects of the house and the pools they are played from. Most templates
 * run a factory that passes fresh Particles to Burst, which makes the first the root and hangs the
 * others below it; Sorted and Ring add to that result. Player puts the templates into a
 * PoolManager under their keys, next to a ParticlePlayer. WalkGoal, Ripple and Touched are built
 * directly for their callers instead. The small builders at the end supply pictures, curves and
 * gradients, and several are used by other classes too.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Short effects of the house: each is one burst or glow, kept in a pool and played by name.</summary>
public static class Effects
{
    private const string InFront = "Effects";

    private static readonly Color _milk = Color.Hex("#fffaf0");
    private static readonly Color _honey = Color.Hex("#f7b845");
    private static readonly Color _leaf = Color.Hex("#6fb554");

    /// <summary>The lid flies off in a puff, and something sparkles inside.</summary>
    public static readonly Template<SceneObject> UnpackBox = new("Effects/UnpackBox", static () =>
        Burst("UnpackBox", new Particles
        {
            SortingLayer = InFront, Pictures = Drawings("puff", "dust"), Burst = 14, Life = (0.5f, 0.9f), Speed = (1.2f, 2.6f), Size = (0.5f, 1f),
            From = new Vector2(0.4f, 0.2f), Drag = 3, SizeOverLife = Swell(), ColorOverLife = FadeOut(_milk),
        }, Confetti(18)));

    /// <summary>What is cleared away goes in a ring of puffs.</summary>
    public static readonly Template<SceneObject> Cleared = new("Effects/Cleared", static () =>
        Burst("Cleared", new Particles
        {
            Order = 20, Pictures = Drawings("puff"), Burst = 9, Life = (0.55f, 0.9f), Speed = (1.4f, 2.2f), Size = (0.7f, 1.2f), Start = new Vector2(0, 0.35f),
            From = new Vector2(0.5f, 0.3f), Drag = 3, SizeOverLife = Swell(), ColorOverLife = FadeOut(Color.White),
        }));

    /// <summary>Twinkles round what should be tapped next.</summary>
    public static readonly Template<SceneObject> TapMe = new("Effects/TapMe", static () =>
        Burst("TapMe", new Particles
        {
            Order = 20, Pictures = Drawings("sparkle"), Loop = true, Burst = 3, Rate = 4.5f, Life = (0.7f, 1.2f), Speed = (0, 0.1f), Size = (0.55f, 0.95f),
            Start = new Vector2(0, 0.45f), From = new Vector2(1.1f, 0.8f), Turn = (0, 30), SizeOverLife = Pop(), ColorOverLife = FadeOut(Color.White),
        }));

    /// <summary>Two fountains, left and right of whoever did it: the laughing face between them stays free.</summary>
    public static readonly Template<SceneObject> WellDone = new("Effects/WellDone", static () =>
        Burst("WellDonePFX", Beside(1, Stars(5)), Beside(-1, Stars(5)), Beside(1, Confetti(14)), Beside(-1, Confetti(14))));

    /// <summary>Where a dragged person would land: a ring on the floor that breathes.</summary>
    public static readonly Template<SceneObject> Glow = new("Effects/Glow", static () => Ring("Glow_DragZone", _leaf, 1));

    /// <summary>The same, brighter, for somebody who is shown how it goes.</summary>
    public static readonly Template<SceneObject> GlowTutorial = new("Effects/GlowTutorial", static () => Ring("Glow_DragZoneTutor", _honey, 1.25f));

    /// <summary>
    /// Leaves is also open to other classes; passing it through Burst here makes it wait for the
    /// game and move with its object.
    /// </summary>
    public static readonly Template<SceneObject> CutLeaves = new("Effects/CutLeaves", static () =>
        Burst("PFX_CutLeaves", Leaves()));

    /// <summary>Dust on its way into the hose.</summary>
    public static readonly Template<SceneObject> VacuumCleaner = new("Effects/VacuumCleaner", static () =>
        Sorted(Burst("VacuumCleaner", new Particles
        {
            Pictures = Drawings("dust", "dust", "sparkle"), Loop = true, Rate = 14, Life = (0.4f, 0.7f), Speed = (0.2f, 0.6f), Size = (0.2f, 0.42f),
            From = new Vector2(0.5f, 0.2f), SizeOverLife = Vanish(), ColorOverLife = FadeOut(Color.White),
        })));

    /// <summary>
    /// The dust is the main part, loops and drifts upwards by its Force. The six sparkles hang
    /// below it, don't loop, and start by themselves when the object is switched on.
    /// </summary>
    public static readonly Template<SceneObject> RemoveCoverDust = new("Effects/RemoveCoverDust", static () =>
        Sorted(Burst("RemoveCoverDust", new Particles
        {
            Pictures = Drawings("dust", "puff"), Loop = true, Burst = 5, Rate = 3, Life = (0.7f, 1.2f), Speed = (0.5f, 1.7f), Size = (0.5f, 1.1f),
            From = new Vector2(0.8f, 0.35f), Force = new Vector2(0, 0.5f), Drag = 2.2f, SizeOverLife = Swell(), ColorOverLife = FadeOut(Color.White),
        }, Sparkles(6, new Vector2(0.8f, 0.5f)))));

    /// <summary>
    /// The sparkles come first, so they are what the game plays. The stars are a further part: they
    /// loop and start when the object is switched on.
    /// </summary>
    public static readonly Template<SceneObject> Repair = new("Effects/Repair", static () =>
        Sorted(Burst("PFX_Repair", Sparkles(14, new Vector2(0.8f, 0.6f)), new Particles
        {
            Pictures = Drawings("star"), Loop = true, Burst = 3, Rate = 1, Life = (0.7f, 1.1f), Speed = (0.8f, 1.8f), Size = (0.24f, 0.38f), Direction = (90, 160),
            Turn = (-20, 20), Drag = 1.2f, SizeOverLife = Pop(), ColorOverLife = FadeOut(Color.White),
        })));

    /// <summary>What a piece of furniture blows aside when it is put down.</summary>
    public static readonly Template<Particles> PutDown = new("Effects/PutDown", static () => new SceneObject("PutDown")
    {
        Components =
        {
            new Particles
            {
                // This one doesn't pass through Burst, so it has to turn PlayOnEnable off itself.
                // Order 7 puts the dust just above the walking rings, which OnFloor gives order 6
                // on the same layer.
                SortingLayer = "Floor", Order = 7, Pictures = Drawings("dust", "puff"), Burst = 12, Life = (0.4f, 0.7f), Speed = (1, 2.2f), Size = (0.35f, 0.7f),
                From = new Vector2(0.7f, 0.35f), Drag = 3, PlayOnEnable = false, SizeOverLife = Swell(), ColorOverLife = FadeOut(_milk),
            },
        },
    });

    /// <summary>Tools hop out of the dust as long as somebody works.</summary>
    public static readonly Template<SceneObject> RepairTools = new("Effects/RepairTools", static () =>
        Sorted(Burst("PFX_Repair_Tools", new Particles
        {
            Pictures = Drawings("tool-hammer", "tool-wrench", "tool-screwdriver", "tool-brush"), Loop = true, Burst = 2, Rate = 3.5f,
            Life = (0.8f, 1.1f), Speed = (1.8f, 2.6f), Size = (0.56f, 0.72f), Direction = (90, 80), Turn = (-40, 40), Spin = (-160, 160),
            From = new Vector2(0.3f, 0.1f), Force = new Vector2(0, -4), SizeOverLife = Pop(), ColorOverLife = FadeOut(Color.White),
        }, new Particles
        {
            Pictures = Drawings("dust", "puff"), Loop = true, Rate = 9, Life = (0.5f, 0.8f), Speed = (0.2f, 0.7f), Size = (0.4f, 0.8f),
            From = new Vector2(0.5f, 0.15f), SizeOverLife = Swell(), ColorOverLife = FadeOut(Color.White),
        })));

    /// <summary>
    /// Kept by hand: a new template has to be added here as well as to the pools in Player. Each
    /// read makes a new array, but of the same templates.
    /// </summary>
    public static Resource[] All => [UnpackBox, Cleared, TapMe, WellDone, Glow, GlowTutorial, CutLeaves, VacuumCleaner, RemoveCoverDust, Repair, RepairTools, PutDown];

    /// <summary>What a scene needs to play them.</summary>
    public static SceneObject Player() => new("Effects")
    {
        Components =
        {
            new PoolManager
            {
                // The name is the key an effect is asked for by, so it must match the constant its
                // player uses; the last number is the pool size. PutDown is the one template of
                // All that has no pool here. The pools of CellMarkers are joined on at the end.
                pools =
                [
                    Pool(ParticlePoolKeys.UnpackBoxPoolKey, UnpackBox, 2), Pool(ParticlePoolKeys.PfxRepairPoolKey, Repair, 1),
                    Pool(ParticlePoolKeys.WellDonePoolKey, WellDone, 2), Pool(ParticlePoolKeys.GlowDragZonePoolKey, Glow, 1),
                    Pool(ParticlePoolKeys.GlowDragZoneTutorialPoolKey, GlowTutorial, 1), Pool(ParticlePoolKeys.PfxCutLeavesPoolKey, CutLeaves, 1),
                    Pool(ParticlePoolKeys.VacuumCleanerPoolKey, VacuumCleaner, 1), Pool(ParticlePoolKeys.RemoveCoverDustPoolKey, RemoveCoverDust, 2),
                    Pool(ParticlePoolKeys.PfxRepairToolsPoolKey, RepairTools, 2), Pool(Dirt.PFX_POOL, Cleared, 4), Pool(Dirt.PFX_TUTORIAL_POOL, TapMe, 1),
                    new Pool { name = "Coins", objectToPool = Coins.Coin, poolSize = 8 }, .. CellMarkers.Pools,
                ],
            },
            new ParticlePlayer(),
        },
    };

    /// <summary>Breathes on the floor where somebody is walking to.</summary>
    public static SceneObject WalkGoal(float scale) => OnFloor("Walk goal", scale, new Particles
    {
        Loop = true, Burst = 1, Rate = 1.1f, Life = (1.3f, 1.3f), Size = (0.8f, 0.8f), SizeOverLife = Curve.Linear(0, 0.35f, 1, 1),
        ColorOverLife = new Gradient((0, _milk.Fade(0)), (0.3f, _milk.Fade(0.8f)), (1, _milk.Fade(0))),
    });

    /// <summary>The same once, as an answer to the finger.</summary>
    public static SceneObject Ripple(float scale) => OnFloor("Ripple", scale, new Particles
    {
        Burst = 1, Life = (0.5f, 0.5f), Size = (1.1f, 1.1f), SizeOverLife = Curve.Linear(0, 0.2f, 1, 1), ColorOverLife = FadeOut(_milk),
    });

    /// <summary>Where a finger touched what has nothing else to say. Also seen on a tree.</summary>
    public static SceneObject Touched() => new("Touched")
    {
        Components =
        {
            new Particles
            {
                // Direction is centred on 90 with the full 360 around it, so the sparkles fly to
                // all sides. PlayOnEnable is off: whoever asked for the object starts it.
                SortingLayer = InFront, Pictures = Drawings("sparkle"), Burst = 5, Life = (0.35f, 0.6f), Speed = (1, 1.7f), Size = (0.28f, 0.45f), Direction = (90, 360),
                Drag = 2.5f, PlayOnEnable = false, SizeOverLife = Pop(), ColorOverLife = FadeOut(Color.White),
            },
        },
    };

    /// <summary>
    /// Finishes the ring in place and overwrites whatever the caller set for these six properties,
    /// so callers give only timing, size and colour. The ring lies still, moves with its object and
    /// waits to be played. Half the scale in height makes it look flat on the floor: scale 2 gives
    /// (2, 1, 1).
    /// </summary>
    private static SceneObject OnFloor(string name, float scale, Particles ring)
    {
        (ring.SortingLayer, ring.Order, ring.Pictures) = ("Floor", 6, Drawings("ring"));
        (ring.PlayOnEnable, ring.InWorldSpace, ring.Speed) = (false, false, (0, 0));
        return new SceneObject(name) { LocalScale = new Vector3(scale, scale / 2, 1), Components = { ring } };
    }

    /// <summary>
    /// Covers the pools made from templates of this class; the one for coins is written out because
    /// its template comes from elsewhere.
    /// </summary>
    private static Pool Pool(string name, Template<SceneObject> template, int size) => new() { name = name, objectToPool = template, poolSize = size };

    /// <summary>
    /// Names are looked up below "fx/", and those without a picture are dropped, so the result can
    /// be shorter than the list or even empty. A repeated name stays in twice: "dust", "dust",
    /// "sparkle" gives dust two of three entries.
    /// </summary>
    internal static Picture[] Drawings(params string[] names) => [.. names.Select(static name => Pictures.Get("fx/" + name)).OfType<Picture>()];

    /// <summary>The first one is played by the game, the others start when the object is switched on.</summary>
    private static SceneObject Burst(string name, Particles main, params Particles[] others)
    {
        // Changes the Particles it is given, so each call needs its own fresh ones. The main part
        // sits on the root and must not start by itself, because a pooled object is switched on
        // before the game plays it.
        main.PlayOnEnable = false;
        main.InWorldSpace = false;
        SceneObject effect = new(name) { Components = { main } };
        foreach (Particles other in others)
        {
            // PlayOnEnable is left as the caller had it. Turning world space off keeps these parts
            // with the root when the object moves.
            other.InWorldSpace = false;
            effect.Children.Add(new SceneObject("More") { Components = { other } });
        }

        return effect;
    }

    /// <summary>For those that stay just in front of a piece of furniture.</summary>
    private static SceneObject Sorted(SceneObject effect)
    {
        // The group makes root and children sort as one, so the further parts can't end up on the
        // other side of the furniture from the main one. Both components go on the root, where
        // Burst has put the main particles.
        effect.Add(new SortingGroup());
        effect.Add(new ParticleWithSortingGroup());
        return effect;
    }

    private static SceneObject Ring(string name, Color color, float size)
    {
        // The sparkles are the main part, played by the game; the two circles added below start
        // with the object. The area they rise from grows with size: 1.25 for the tutorial turns
        // (0.5, 0.24) into (0.625, 0.3), while the sparkles keep their own size.
        SceneObject glow = Burst(name, new Particles
        {
            SortingLayer = InFront, Pictures = Drawings("sparkle"), Loop = true, Rate = 7, Life = (0.7f, 1.2f), Speed = (0.4f, 0.9f),
            Size = (0.2f, 0.36f), Direction = (90, 20), From = new Vector2(0.5f, 0.24f) * size, SizeOverLife = Pop(), ColorOverLife = FadeOut(Color.White),
        });

        // A curve with a single key keeps the disc at one size, so only its colour breathes. For
        // size 1.25 it is 2.6 * 1.25 = 3.25 wide and, flattened, half as high.
        glow.Children.Add(OnFloor("glow-circle", color.Fade(0.65f), (2.6f * size, 2.6f * size), new Curve(new CurveKey(0, 1))));

        // Nearly white: a coloured ring is lost on furniture of the same colour.
        glow.Children.Add(OnFloor("ring", Color.Mix(_milk, color, 0.15f), (2 * size, 2 * size), Curve.Linear(0, 0.5f, 1, 1.1f)));
        return glow;
    }

    /// <summary>Circles on the floor are half as high as wide.</summary>
    private static SceneObject OnFloor(string picture, Color color, (float, float) size, Curve growth) => new(picture)
    {
        LocalScale = new Vector3(1, 0.5f, 1),
        Components =
        {
            new Particles
            {
                // Order -1 keeps the circles behind the sparkles, which are on the same layer.
                // Each circle fades in until 0.35 of its life and then out, and with two a second
                // living 1.2 seconds they overlap, so the floor is never bare between two of them.
                SortingLayer = InFront, Order = -1, Pictures = Drawings(picture), Loop = true, Burst = 1, Rate = 2, Life = (1.2f, 1.2f), Speed = (0, 0),
                Size = size, InWorldSpace = false, SizeOverLife = growth, ColorOverLife = new Gradient((0, color.Fade(0)), (0.35f, color), (1, color.Fade(0))),
            },
        },
    };

    /// <summary>
    /// 16 leaves come at once, and 30 a second for 0.3 seconds add about 9, so some 25 fly in one
    /// go, below the limit of 40.
    /// </summary>
    internal static Particles Leaves() => new()
    {
        SortingLayer = InFront, Pictures = Drawings("leaf-1", "leaf-2", "leaf-3"), Burst = 16, Most = 40, Duration = 0.3f, Rate = 30,
        Life = (1, 1.7f), Speed = (0.8f, 2.4f), Size = (0.24f, 0.42f), Direction = (90, 200), Spin = (-220, 220),
        From = new Vector2(0.7f, 0.5f), Force = new Vector2(0, -2.6f), Drag = 1.4f, ColorOverLife = FadeOut(Color.White),
    };

    /// <summary>
    /// Force pulls the paper down again after it has shot up. Beside replaces Direction, Start and
    /// From, so the 110 here holds only where confetti is used without it, as in UnpackBox.
    /// </summary>
    internal static Particles Confetti(int count) => new()
    {
        SortingLayer = InFront, Order = 1, Pictures = Drawings("confetti-1", "confetti-2", "confetti-3", "confetti-4", "confetti-5"), Burst = count,
        Life = (0.8f, 1.5f), Speed = (2, 4.4f), Size = (0.12f, 0.22f), Direction = (90, 110), Spin = (-360, 360), Force = new Vector2(0, -5),
        Drag = 1.2f, ColorOverLife = FadeOut(Color.White), RealTime = true,
    };

    /// <summary>
    /// Sets no Direction, Start or From, as Beside fills them in for both fountains.
    /// </summary>
    private static Particles Stars(int count) => new()
    {
        SortingLayer = InFront, Pictures = Drawings("star", "heart"), Burst = count, Life = (0.9f, 1.5f), Speed = (1.6f, 3.2f), Size = (0.3f, 0.5f),
        Turn = (-25, 25), Spin = (-60, 60), Force = new Vector2(0, -2.2f), Drag = 0.8f,
        SizeOverLife = Pop(), ColorOverLife = FadeOut(Color.White), RealTime = true,
    };

    /// <param name="side">1 = right of the person, -1 = left.</param>
    private static Particles Beside(int side, Particles fountain)
    {
        (fountain.Start, fountain.From, fountain.Direction) = (new Vector2(0.8f * side, -0.3f), new Vector2(0.2f, 0.15f), (90 - 28 * side, 40));
        // Side 1 starts at x = 0.8 and aims at 90 - 28 = 62 degrees, side -1 at x = -0.8 and 118:
        // mirror images that both lean away from the person. The given fountain itself is changed
        // and returned, so each side needs its own.
        return fountain;
    }

    /// <summary>
    /// Returns a new object each time, and callers may go on changing it, as DirtySpots does with
    /// its gleam.
    /// </summary>
    internal static Particles Sparkles(int count, Vector2 from) => new()
    {
        SortingLayer = InFront, Order = 1, Pictures = Drawings("sparkle"), Burst = count, Life = (0.4f, 1.1f), Speed = (0.1f, 0.6f), Size = (0.3f, 0.6f),
        From = from, Turn = (0, 45), SizeOverLife = Pop(), ColorOverLife = FadeOut(Color.White),
    };

    /// <summary>
    /// Full colour for the first 0.65 of a life, then down to clear: with a life of 1 second the
    /// fade takes the last 0.35. It ends on the same colour with no opacity, so nothing darkens on
    /// the way.
    /// </summary>
    internal static Gradient FadeOut(Color color) => new((0, color), (0.65f, color), (1, color.Fade(0)));

    /// <summary>Quickly there, and slowly smaller.</summary>
    internal static Curve Pop() => new(new CurveKey(0, 0.2f), new CurveKey(0.2f, 1), new CurveKey(1, 0.5f));

    /// <summary>
    /// For dust and puffs: most of the growth comes in the first third, and they are still getting
    /// larger while FadeOut takes them away.
    /// </summary>
    private static Curve Swell() => new(new CurveKey(0, 0.4f), new CurveKey(0.35f, 0.9f), new CurveKey(1, 1.1f));

    /// <summary>
    /// Shrinks to nothing at the end, unlike Pop, which stops at half size; so dust seems to be
    /// swallowed by the hose.
    /// </summary>
    private static Curve Vanish() => new(new CurveKey(0, 0.6f), new CurveKey(0.3f, 1), new CurveKey(1, 0));
}

/*
 * Makes the things that float towards the raft, obstacles to avoid and shells with coins, and
 * hangs them on the river switched off. Obstacle and Chest each build a picture, particles and an
 * animation; Item then adds the collider, the collision resolver and the RiverItem that is
 * returned. The two sorts differ in layer, in animation and in the component passed as more.
 * Calling Obstacles or Chests again adds another set to the river.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.TaviOsko.Pirates.IslandWay;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What comes down the river: logs and sleepy crocodiles to steer round, shells with a coin to pick up.</summary>
internal static class IslandItems
{
    /// <summary>
    /// Negative, so towards the left. Fastest goes into minMovementSpeed because -6.7 is the
    /// smaller number; swapping the two would turn the range round.
    /// </summary>
    private const float Slowest = -6.3f, Fastest = -6.7f;
    private const int OfEachKind = 3, ChestWorth = 2;

    /// <summary>
    /// Nine in a repeating order of log, stump and crocodile, so three neighbours in the array are
    /// three different things.
    /// </summary>
    public static RiverItem[] Obstacles(SceneObject river) =>
    [
        .. Enumerable.Range(0, OfEachKind).SelectMany(_ => new[]
        {
            Obstacle(river, "river-log", 1, new Track("Body") { Turn = Lively.Sway(2, 2) }, 2),
            Obstacle(river, "river-log-stump", 1, new Track("Body") { Turn = Lively.Sway(3, 2.3f) }, 2.3f),
            Obstacle(river, "river-crocodile", -1, new Track("Body") { ScaleY = Lively.Breath(1.04f, 2.6f) }, 2.6f),
        }),
    ];

    public static RiverItem[] Chests(SceneObject river) => [.. Enumerable.Range(0, OfEachKind).Select(_ => Chest(river))];

    /// <summary>
    /// The side does two jobs: it goes in as the picture's size, where -1 mirrors it, and a
    /// negative one also adds the Sleep particles. A log given -1 would therefore snore too.
    /// </summary>
    private static RiverItem Obstacle(SceneObject river, string picture, int side, Track movement, float seconds)
    {
        SceneObject body = new("Body") { Children = { Lively.Picture(picture, 0, 0, side, 0, 1) } }, shown = Shown(body);
        if (side < 0)
            body.Children.Add(new SceneObject("Sleep", -0.5f, 0.8f) { Components = { Sleep() } });
        // Both sprays hang on the item and not on shown, which is the animation's target, so
        // whatever is done to shown does not carry them along.
        Particles splinters = Spray(Effects.Drawings("drop", "drop-small"), 14), leaves = Spray(Effects.Drawings("leaf-1", "leaf-2", "puff"), 7);
        SceneObject item = Item(river, picture, IslandPlaces.InTheWay, new Vector2(1.5f, 0.3f), shown,
            new HitItemAnimation { target = shown, effect = splinters, destrotEffect = leaves }, new Obstacle());
        item.Children.Add(new SceneObject("Splinters") { Components = { splinters } });
        item.Children.Add(new SceneObject("Leaves") { Components = { leaves } });
        Lively.Move(shown, seconds, movement);
        return item.Get<RiverItem>()!;
    }

    private static RiverItem Chest(SceneObject river)
    {
        SceneObject shell = Lively.Picture("river-shell", 0, 0, 0.95f, 0, 1), body = new("Body") { Children = { shell } }, shown = Shown(body);
        // The motion names have to match those given to PickAnimation below. In "opening" the open
        // picture comes at 0.15 seconds, when the shell is narrowest and tallest (0.9 by 1.15),
        // and the empty one at 0.4. "closed" names its own picture, so an emptied shell looks shut
        // again once that motion plays.
        PaperPuppet lid = new()
        {
            _motions =
            [
                new Motion("closed", 1.8f, new Track("river-shell") { Turn = Lively.Sway(3, 1.8f), Pictures = [(0, "adventures/river-shell")] }) { Loop = true },
                new Motion("opening", 0.5f, new Track("river-shell")
                {
                    Pictures = [(0, "adventures/river-shell"), (0.15f, "adventures/river-shell-open"), (0.4f, "adventures/river-shell-empty")],
                    ScaleX = Curve.Resting((0, 1), (0.15f, 0.9f), (0.3f, 1.1f), (0.5f, 1)), ScaleY = Curve.Resting((0, 1), (0.15f, 1.15f), (0.3f, 0.95f), (0.5f, 1)),
                }),
                new Motion("empty", 1.8f, new Track("river-shell") { Turn = Lively.Sway(3, 1.8f), Pictures = [(0, "adventures/river-shell-empty")] }) { Loop = true },
            ],
        };
        shown.Components.Add(lid);
        Particles sparkles = Spray(Effects.Drawings("sparkle", "star"), 12);
        // Pays through the subscription below: when this shell's animation raises OnPickUp,
        // AddBalance runs with its 2 coins. It also goes to Item as a component of the same
        // object.
        BalanceInteractionItem money = new() { addBalance = ChestWorth };
        PickAnimation opening = new()
        {
            target = body, effect = sparkles, verticalOffset = 0.6f, timeToUp = 0.3f, timeToDown = 0.45f, easeDown = Ease.BounceOut,
            skeleton = lid, idleAnimation = "closed", transigionAnimation = "opening", pickedAnimation = "empty",
        };
        opening.OnPickUp += money.AddBalance;
        SceneObject item = Item(river, "river-shell", "River chest", new Vector2(1, 0.3f), shown, opening, money);
        item.Children.Add(new SceneObject("Sparkles", 0, 0.5f) { Components = { sparkles } });
        item.Children.Add(new SceneObject("Glitter", 0, 0.45f) { Components = { Glitter() } });
        return item.Get<RiverItem>()!;
    }

    /// <summary>Sorted as one thing among those of its lane.</summary>
    private static SceneObject Shown(SceneObject body) => new("Shown") { Components = { new SortingGroup() }, Children = { body } };

    /// <summary>
    /// Starts inactive, so whoever sends the item down the river has to switch it on. It is already
    /// a child of the river when it is returned.
    /// </summary>
    private static SceneObject Item(SceneObject river, string name, string layer, Vector2 size, SceneObject shown, Animation animation, Component more)
    {
        SceneObject item = new(name)
        {
            Active = false, Layer = layer,
            Components =
            {
                new BoxCollider { IsTrigger = true, Size = size }, new ItemCollisionResolver(), animation, more,
                new RiverItem { minMovementSpeed = Fastest, maxMovementSpeed = Slowest },
            },
            Children = { shown },
        };
        river.Children.Add(item);
        return item;
    }

    /// <summary>
    /// Waits to be started, then throws out the whole count in one burst. A drawing that lives 0.9
    /// seconds keeps its full colour for 0.63 and fades during the rest.
    /// </summary>
    private static Particles Spray(Picture[] pictures, int count) => new()
    {
        Pictures = pictures, SortingLayer = "Effects", PlayOnEnable = false, Burst = count, Duration = 0.1f, Life = (0.5f, 0.9f), Speed = (1.2f, 2.6f), Size = (0.16f, 0.36f),
        From = new Vector2(0.7f, 0.15f), Direction = (90, 130), Force = new Vector2(0, -4.5f), ColorOverLife = new Gradient((0, Color.White), (0.7f, Color.White), (1, Color.White.Fade(0))),
    };

    /// <summary>
    /// Grows from nothing and shrinks back, so no sparkle pops in or out. With 3 a second living
    /// about 0.65 seconds, some two are seen at a time. They move with the shell because they are
    /// not in world space.
    /// </summary>
    private static Particles Glitter() => new()
    {
        Pictures = Effects.Drawings("sparkle"), SortingLayer = "Effects", Loop = true, Rate = 3, Life = (0.5f, 0.8f), Speed = (0, 0.1f), Size = (0.15f, 0.34f), From = new Vector2(0.55f, 0.4f),
        Turn = (0, 45), InWorldSpace = false, SizeOverLife = new Curve(new CurveKey(0, 0), new CurveKey(0.4f, 1), new CurveKey(1, 0)),
    };

    /// <summary>
    /// Order 2 puts it before the crocodile's picture, which has 0 in the same sorting group. At
    /// 0.9 a second, living about 2 seconds, one or two are in the air at a time.
    /// </summary>
    private static Particles Sleep() => new()
    {
        Pictures = Effects.Drawings("sleep"), Order = 2, Loop = true, Rate = 0.9f, Life = (1.8f, 2.2f), Speed = (0.3f, 0.4f), Size = (0.2f, 0.32f), Turn = (-10, 10), Direction = (75, 20),
        InWorldSpace = false, ColorOverLife = new Gradient((0, Color.White.Fade(0)), (0.2f, Color.White), (1, Color.White.Fade(0))),
    };
}

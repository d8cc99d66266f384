/*
 * Gives the fridges, the parasol and the old tree their motion. A method builds motions from
 * tracks that name the drawing they move, and hands them to Moving with a product. Fridge and
 * parasol use Moves.ThereAndBack, so they stay open or closed until their switch goes off; the
 * tree uses Moves.While and shakes as long as START is on.
 */
using Leaflock.Game;
using Leaflock.Game.CustomProducts;
using Leaflock.Host;
using static Leaflock.Game.CustomProducts.ProductAnimated;

namespace Leaflock.Content;

/// <summary>Doors, roofs and trees: what is large moves little.</summary>
internal static class MovingFittings
{
    public static readonly ThingUse[] All =
        [new(Fridge, Thing.FridgeMint, Thing.FridgeSky), new(Parasol, Thing.Parasol), new(Tree, Thing.OldTree)];

    /// <summary>Its door tears at it when it opens, and throws it back when it shuts.</summary>
    private static void Fridge(ThingMaker thing)
    {
        // The name has to match the track in Door, which shows this drawing from Opening on and
        // hides it in the other two motions.
        thing.Drawing("open", 1, isShown: false);
        // Both end at 0 exactly when their motion does, after 0.45 and 0.4 seconds, so the fridge
        // stands straight while it waits open or goes back to Shut.
        Curve pulled = Curve.Resting((0, 0), (0.12f, 0.9f), (0.3f, -0.3f), (0.45f, 0)), thrown = Curve.Resting((0, 0), (0.1f, -1.2f), (0.26f, 0.5f), (0.4f, 0));
        thing.Sounding("fridge").Moving(new ProductFridge(), Moves.ThereAndBack(
            new Motion("Shut", 0, Door(0), Moves.Body()), OPEN,
            new Motion("Opening", 0.45f, Door(1), Moves.Body(pulled)) { Events = [(0, "open")] },
            new Motion("Closing", 0.4f, Door(0), Moves.Body(thrown)) { Events = [(0, "close")] }));

        static Track Door(float open) => new("open") { Active = Moves.Still(open) };
    }

    private static void Parasol(ThingMaker thing)
    {
        string half = thing.Art + "-half", closed = thing.Art + "-closed";
        // The pictures change around the moment when the roof is narrowest, 0.9 at 0.12 seconds:
        // closing shows the half one at 0.1 and the closed one at 0.2, opening the half one at
        // 0.06 and the full one at 0.14.
        Curve flap = Curve.Resting((0, 1), (0.12f, 0.9f), (0.3f, 1.08f), (0.45f, 0.97f), (0.6f, 1));
        ProductUmbrellaOutdoors parasol = new();

        // Its foot, its pole and its roof: whoever stands beside the pole is somebody else's business.
        thing.Root.Add(new PolygonCollider
        {
            IsTrigger = true,
            Outline =
            [
                new(-0.35f, -0.15f), new(0.35f, -0.15f), new(0.35f, 0.25f), new(0.12f, 0.3f), new(0.12f, 1.6f), new(0.9f, 1.75f), new(0.4f, 2.4f),
                new(-0.4f, 2.4f), new(-0.9f, 1.75f), new(-0.12f, 1.6f), new(-0.12f, 0.3f), new(-0.35f, 0.25f),
            ],
        });
        thing.Answer(new WishUmbrellaOutdoors { _umbrella = parasol });
        thing.Sounding("parasol").Moving(parasol, Moves.ThereAndBack(
            new Motion(ProductUmbrellaOutdoors.IDLE, 0, Moves.Body() with { Pictures = [(0, thing.Art)] }), CLOSE,
            new Motion("Closing", 0.6f, Moves.Body(wide: flap) with { Pictures = [(0, thing.Art), (0.1f, half), (0.2f, closed)] }) { Events = [(0, "close")] },
            new Motion("Opening", 0.6f, Moves.Body(wide: flap) with { Pictures = [(0, closed), (0.06f, half), (0.14f, thing.Art)] }) { Events = [(0, "open")] }));
    }

    /// <summary>There and back with the saw.</summary>
    private static void Tree(ThingMaker thing)
    {
        // It begins and ends at 0, so the loop of 1.2 seconds closes without a jerk.
        Curve shaken = Curve.Resting((0, 0), (0.1f, 1.4f), (0.25f, -1), (0.4f, 0.6f), (0.6f, 0), (0.7f, -1.2f), (0.85f, 0.9f), (1, -0.5f), (1.2f, 0));
        thing.Moving(new ProductOutdoorPlant(), Moves.While(
            new Motion(ProductOutdoorPlant.IDLE, 0, Turned(Moves.Still(0))),
            (START, new Motion("Shaken", 1.2f, Turned(shaken)) { Loop = true, Events = [(0, "play")] })));

        // Its size belongs to whoever touches it.
        static Track Turned(Curve turn) => new("MainImg") { Turn = turn };
    }
}

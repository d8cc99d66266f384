/*
 * Builds two swings, a sofa and a spring plane whose seat and rider move as one. The seat is a
 * part that turns about a bar or a foot, the rider an object set up with the same height, and
 * Moves.Swing gives both the same turn. People sit on a child of the rider, placed by Below, and
 * so are carried along. Hang serves the two swings and has to run before Activity, whose wish
 * needs its product.
 */
using Leaflock.Game;
using Leaflock.Game.CustomProducts;
using Leaflock.Host;
using static Leaflock.Game.CustomProducts.ProductAnimated;

namespace Leaflock.Content;

/// <summary>Everything that swings or rocks, in the same time as the people on it.</summary>
internal static class Swings
{
    /// <summary>In cells above the floor.</summary>
    private const float SeatHeight = 1.15f;

    public static readonly ThingUse[] All =
    [
        new(Swing, Thing.Swing) { IsWished = false }, new(RoomSwing, Thing.RoomSwing), new(Sofa, Thing.SwingSofa), new(Plane, Thing.SpringPlane) { IsWished = false },
    ];

    private static void Swing(ThingMaker thing)
    {
        const float Bar = 3.4f;
        ProductSwing swing = Hang(thing, Bar);
        thing.Activity(0, 1.8f, circle =>
        {
            // Seen from the bar, the seat is 3.4 - 1.15 = 2.25 cells down, because the rider turns
            // up there and not at the floor.
            SceneObject rider = Between(thing, Bar, 1), seat = Below(rider, Bar - SeatHeight);
            return new WishSwing_1
            {
                _wayPoint = circle, _goParent = rider, _useWishPos = seat, _swing = swing,
                _fixedPositionHolder = Seat.ForBoys(thing.Carry("swing", hasFront: true), circle.Place - HousePlan.ToWorld(0, 0, SeatHeight)),
            };
        });
    }

    private static void RoomSwing(ThingMaker thing)
    {
        const float Bar = 3.9f;
        ProductSwing swing = Hang(thing, Bar);

        thing.Answer(new ClickableWishAnimJump());

        // Before the rider, who is drawn before all else.
        thing.Drawing("front", 22);
        thing.Activity(0, 1.8f, circle =>
        {
            SceneObject rider = Between(thing, Bar, 21);
            return new WishRideOnSwing
            {
                _wayPoint = circle, _swing = rider, _rideOnSwingPos = Below(rider, Bar - SeatHeight), _ways = swing,
                _fixedPositionHolder = thing.Carry("swing", hasFront: false),
            };
        }, isSoughtOut: false);
    }

    /// <summary>Whoever sits there has one rope behind and one before the body.</summary>
    private static SceneObject Between(ThingMaker thing, float bar, int order)
    {
        // Going down by the full height of the bar brings the rope's drawing back to floor level,
        // while as a child of the rider it still turns about the bar.
        SceneObject rider = thing.Rider(bar), rope = Below(rider, bar);
        rope.Add(thing.Draw("rope", order));
        return rider;
    }

    private static ProductSwing Hang(ThingMaker thing, float bar)
    {
        thing.Part("seat", -1, bar);
        Split looks = new(thing.Art, "seat");
        ProductSwing swing = new();
        // With -9 degrees it goes to +9 first. A period of 2 makes a quarter 0.5 seconds: Begin
        // takes 0.5, a Round 2 and Settle 3.5, by way of 9, -5.4, 3.15 and -1.35 to 0.
        thing.Sounding("swing").Moving(swing, Moves.Swing(
            ProductSwing.IDLE, looks, -9, 2, Moves.Push(looks, (0, 0), (0.3f, -8), (0.75f, 5), (1.15f, -2), (1.45f, 0)), START));
        return swing;
    }

    private static void Sofa(ThingMaker thing)
    {
        const float Degrees = 4, Period = 3.2f, Bar = 3.3f;
        thing.Part("seat", -1, Bar);
        thing.Part("roof", -1);
        // The roof has no motion of its own but must be named here: while the sofa moves, the
        // frame replaces the whole drawing, and Split switches on just the parts it knows.
        Split looks = new(thing.Art, "seat", "roof");
        ProductSwingSofa sofa = new();
        Motion push = Moves.Push(looks, (0, 0), (0.35f, -Degrees), (0.8f, 2.5f), (1.2f, -1.2f), (1.6f, 0));
        // Either switch sets the sofa going, and either one leads from the end of a round into the
        // next.
        thing.Sounding("swing-sofa").Moving(sofa, Moves.Swing(ProductSwingSofa.IDLE, looks, Degrees, Period, push, START, FULLANIM));
        thing.Activity(0, 1.6f, circle =>
        {
            SceneObject rider = thing.Rider(Bar);
            return new WishSwingSofa
            {
                _wayPoint = circle, _goParent = rider, _useWishPos = Below(rider, Bar - 1.2f), _swingSofa = sofa,
                _fixedPositionHolder = thing.Carry("swing-sofa", hasFront: true),
            };
        });
    }

    /// <summary>The spring bends above its foot, and the plane with it.</summary>
    private static void Plane(ThingMaker thing)
    {
        const float Foot = 0.1f, Saddle = 1.3f;
        // Set lower than the rider's origin by Foot, so that the mask lies at floor level and
        // still leans with the rider. That is why the rider is made here and not inside the
        // activity.
        SceneObject mask = new("Legs", 0, -Foot * HousePlan.CellUp) { Active = false, Components = { new SpriteMask { Picture = Pictures.Get($"{thing.Art}-mask") } } };
        thing.Part("seat", -1, Foot);
        SceneObject rider = thing.Rider(Foot);
        rider.Children.Add(mask);
        Split looks = new(thing.Art, "seat");
        ProductSwingAirplane plane = new() { _spriteMask = mask };
        thing.Sounding("spring").Moving(plane, Moves.Swing(
            ProductSwingAirplane.IDLE, looks, 12, 1.2f, Moves.Push(looks, (0, 0), (0.3f, -12), (0.8f, 9), (1.3f, -6), (1.8f, 4), (2.3f, -2), (2.8f, 0)), START));
        // Foot - Saddle is -1.2, and a negative height in Below means up: here the turning point
        // lies under the rider instead of above.
        thing.Activity(0, 1.2f, circle => new WishSpringSwing
        {
            _wayPoint = circle, _goParent = rider, _useWishPos = Below(rider, Foot - Saddle), _swingAirplane = plane, _directionRight = true,
            _fixedPositionHolder = Seat.ForBoys(thing.Carry("spring-swing", hasFront: false), HousePlan.ToWorld(-1.3f, 1, -Saddle)),
        });
    }

    /// <param name="height">In cells.</param>
    private static SceneObject Below(SceneObject rider, float height)
    {
        SceneObject seat = new("Seat", 0, -height * HousePlan.CellUp);
        rider.Children.Add(seat);
        return seat;
    }
}

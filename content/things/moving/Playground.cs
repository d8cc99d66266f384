/*
 * Sets up the trampoline, the hoop and three slides for play. Typically a method hands a product
 * and its motions to Moving, and gives Activity a function that makes the wish for whoever comes;
 * the wish gets that same product. Slide has neither product nor motions here, just marks, a mask
 * and a holder of positions. A looped motion has to end as it began, so its keys and its length
 * must be changed together.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.CustomProducts;
using Leaflock.Host;
using static Leaflock.Game.CustomProducts.ProductAnimated;

namespace Leaflock.Content;

/// <summary>Where the boys jump, throw and slide.</summary>
internal static class Playground
{
    public static readonly ThingUse[] All =
    [
        new(Trampoline, Thing.Trampoline) { IsWished = false }, new(Hoop, Thing.BasketHoop) { IsWished = false },
        new(Slide, Thing.Slide) { IsWished = false }, new(TubeSlide, Thing.TubeSlide) { IsWished = false }, new(RoomSlide, Thing.RoomSlide),
    ];

    private static void Trampoline(ThingMaker thing)
    {
        // The name has to agree with the Part and with the track in Mat: Split takes a track as a
        // part's motion when its Path equals the part's name. Otherwise the track is dropped and
        // the mat stands still.
        Split looks = new(thing.Art, "mat");
        thing.Part("mat", -1);

        // Whoever jumps lands when the round is over.
        Motion bounce = new("Bounce", 1.1f, Mat((0, -0.17f), (0.13f, 0.05f), (0.26f, -0.03f), (0.4f, 0), (0.98f, 0), (1.1f, -0.17f))) { Loop = true };
        Motion tapped = new("Tapped", 0.65f, Mat((0, 0), (0.09f, -0.19f), (0.22f, 0.08f), (0.36f, -0.06f), (0.5f, 0.03f), (0.65f, 0))) { Events = [(0, "play")] };
        ProductTrampoline trampoline = new();
        // FullBounce is the same course under another name, because Moves.While links motions by
        // name and each switch needs its own way to and from idle.
        thing.Sounding("trampoline").Moving(trampoline, Moves.While(
            new Motion(ProductTrampoline.IDLE, 0, looks.AtRest), (START, bounce), (FULLANIM, bounce with { Name = "FullBounce" }), (CLICKABLE, tapped)));
        thing.Hold(hasFront: true);
        thing.Activity(-0.8f, 2.6f, circle => new WishJumpOnTrampoline
        {
            _wayPoint = circle, _finalPosition = circle, _goParent = thing.Root, _useWishPos = thing.Mark("Mat", 0, 0, 0.97f), _trampoline = trampoline,
        });
        thing.CatchInside(1.4f);

        Track[] Mat(params (float, float)[] height) => looks.Moving(new Track("mat") { Y = Curve.Resting(height) });
    }

    /// <summary>From the hands against the board, through the net, onto the ground and back.</summary>
    private static void Hoop(ThingMaker thing)
    {
        // Play holds the ball back for 1.95 seconds, has it home at 3.6 and waits until 4, when
        // the loop begins anew. Tapped starts at 0 and lasts just its flight of 1.7, without such
        // a pause.
        const float Throw = 1.95f, Caught = 3.6f, Round = 4;
        SceneObject ball = thing.Extra("Ball", "basketball", 2, 0, 0, 0);
        ProductBasketball hoop = new() { _ball = ball };
        thing.Sounding("hoop").Moving(hoop, Moves.While(
            new Motion(ProductBasketball.IDLE, 0),
            (START, Flight("Play", Throw, Caught) with { Loop = true }), (CLICKABLE, Flight("Tapped", 0, 1.7f))));
        // No motion here has a track for the board, so it is switched on by hand.
        SceneObject board = thing.Part("board", -1, 3.2f);
        board.Active = true;
        thing.Hold(hasFront: false);
        thing.Activity(0, 1.1f, _ =>
        {
            // The circle handed in is ignored: this one mark is both the way point and the place
            // to throw from.
            SceneObject line = thing.Mark("Throwing line", -0.1f, 2.3f);
            return new WishBasketball { _wayPoint = line, _goParent = thing.Root, _useWishPos = line, _ball = hoop, _basketballShield = board, _directionRight = true };
        });

        static Motion Flight(string name, float start, float home)
        {
            const float HandX = -0.65f, HandY = 0.72f;
            // For Play these come to 2.4, 2.6 and 2.9 seconds, for Tapped to 0.45, 0.65 and 0.95.
            // The events below use the first two, so the calls stay in step with the flight when
            // the start is moved.
            float board = start + 0.45f, net = start + 0.65f, ground = start + 0.95f;
            // For Play the scale is 0 until 1.95 seconds, 1 until 3.6 and then 0 again; the
            // infinite slopes make it step rather than grow. Start and home share the same hand
            // position, so the ball returns to where it left.
            Track ball = new("Ball")
            {
                X = new Curve(new(start, HandX), new(board, 0), new(net, 0), new(ground, -0.1f), new(home, HandX)),
                Y = new Curve(new(start, HandY, 5, 5), new(board, 1.95f, 0.4f, -0.6f), new(net, 1.3f), new(ground, -0.45f, -6, 4), new(home, HandY, 0.5f, 0)),
                Turn = Curve.Linear(start, 0, home, 500),
                ScaleX = Flying(), ScaleY = Flying(),
            };
            return new Motion(name, Math.Max(home, start > 0 ? Round : 0), ball) { Events = [(board, ProductBasketball.HitCall), (net, "play")] };

            // Else it is in somebody's hands.
            Curve Flying() => start == 0 ? Moves.Still(1) : new Curve(new(0, 0, 0, float.PositiveInfinity), new(start, 1, 0, float.PositiveInfinity), new(home, 0, 0, 0));
        }
    }

    /// <summary>Whoever slides is drawn where it will stand: at the foot. The motion begins at the ladder.</summary>
    private static void Slide(ThingMaker thing)
    {
        thing.Hold(hasFront: false);
        thing.Answer(new ClickableWishAnimJump());
        thing.Sounding("slide").Activity(0.3f, 1.7f, _ => new WishSlide_1
        {
            _wayPoint = thing.Mark("Ladder", -2.3f, 0.2f), _goParent = thing.Root, _useWishPos = thing.Mark("Foot", 2.59f, 0), _mask = thing.Mask("front"), _directionRight = true,

            // Behind the ladder's rails nobody would see their faces.
            _fixedPositionHolder = thing.Root.Add(Seat.ForBoys(new CustomCharPositionsHolder(), HousePlan.ToWorld(-0.2f, 1.1f))),
        });
    }

    /// <summary>Trembles while somebody climbs, bulges on the way down, and jumps when they come out.</summary>
    private static void TubeSlide(ThingMaker thing)
    {
        // Until 0.85 seconds just the height trembles, between 1 and 0.99. From 1.05 on width and
        // height go against each other, first 1.025 to 0.975, which gives the bulge. Both are back
        // at 1 by 2.3, shortly before Ride ends at 2.333.
        Curve wide = Curve.Resting((0, 1), (0.85f, 1), (1.05f, 1.025f), (1.3f, 0.985f), (1.55f, 1.02f), (1.78f, 0.97f), (2, 1.01f), (2.3f, 1));
        Curve high = Curve.Resting((0, 1), (0.12f, 0.99f), (0.24f, 1), (0.36f, 0.99f), (0.48f, 1), (1.05f, 0.975f), (1.3f, 1.015f), (1.55f, 0.98f), (1.78f, 1.03f), (2, 0.99f), (2.3f, 1));
        ProductSlideTube tube = new();
        thing.Answer(new ClickableWishAnimJump());
        thing.Sounding("slide-tube").Moving(tube, Moves.While(
            new Motion(ProductSlideTube.IDLE, 0, Moves.Body()), (START, new Motion("Ride", 2.333f, Moves.Body(wide: wide, high: high)))));
        thing.Hold(hasFront: false);
        thing.Activity(0.5f, 1.7f, _ =>
        {
            SceneObject ladder = thing.Mark("Ladder", -1.22f, 1.51f);
            return new WishSlideTube_1
            {
                _wayPoint = ladder, _useWishPos = ladder, _goParent = thing.Root, _finalPos = thing.Mark("Foot", 2.31f, -0.48f), _masks = [thing.Mask("front")],
                _slideTube = tube, _directionRight = true,
            };
        });
    }

    /// <summary>Down on the seat of one's trousers, and up again with a hop.</summary>
    private static void RoomSlide(ThingMaker thing)
    {
        thing.Hold(hasFront: false);
        thing.Drawing("front", 21);
        SceneObject sled = thing.Mark("Sled", -0.3f, 0, 1.75f);
        // The track counts from the sled's own mark, so the places are taken relative to top, and
        // the idle motion's 0, 0 is the top of the slide. In ToWorld's measure end lies 1.1 along
        // and 1.3 lower, foot 1.65 along and 1.4 lower.
        Vector2 top = HousePlan.ToWorld(-0.3f, 0, 1.75f), end = HousePlan.ToWorld(0.8f, 0, 0.45f) - top, foot = HousePlan.ToWorld(1.35f, 0, 0.35f) - top;
        // The sled waits until 0.6 seconds, reaches the foot at 1.6 and stays until 2.2. Then it
        // hops back, with Y at 0.35 above the top before it lands on 0 at 2.6. It rests there
        // until 3.2, so the loop closes without a jump.
        Track ride = new("Sled")
        {
            X = new Curve(new(0, 0), new(0.6f, 0, 0, 0), new(1.3f, end.X), new(1.6f, foot.X, 0, 0), new(2.2f, foot.X, 0, 0), new(2.6f, 0, 0, 0), new(3.2f, 0)),
            Y = new Curve(new(0, 0), new(0.6f, 0, 0, 0), new(1.3f, end.Y), new(1.6f, foot.Y, 0, 0), new(2.2f, foot.Y, 0, 6), new(2.45f, 0.35f), new(2.6f, 0, -3, 0), new(3.2f, 0)),
        };
        ProductSlideTube slide = new();
        thing.Answer(new ClickableWishAnimJump());
        thing.Sounding("slide-indoors").Moving(slide, Moves.While(
            new Motion(ProductSlideTube.IDLE, 0, new Track("Sled") { X = Moves.Still(0), Y = Moves.Still(0) }),
            (START, new Motion("Ride", 3.2f, ride) { Loop = true, Events = [(0.55f, "play")] })));
        thing.Activity(0, 1.7f, circle => new WishRideOnSlide
        {
            _wayPoint = circle, _slide = sled, _rideOnSlidePos = sled, _ways = slide, _directionRight = true, _fixedPositionHolder = thing.Root.Add(Seat.Fitting("slide-indoors")),
        }, isSoughtOut: false);
    }
}

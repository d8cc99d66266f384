/*
 * Builds the motions of the big bear, the globe and the shelf plane. A method adds the extra
 * drawings, describes the courses of turn, size, place or picture, and hands product and state
 * table to Moving. Globe and plane also give that same product to a clickable wish. Bear and globe
 * know rest and one motion; the plane has a second flight with a shadow, and so a table of its
 * own.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.CustomProducts;
using Leaflock.Host;
using static Leaflock.Game.CustomProducts.ProductAnimated;
using Change = Leaflock.Host.Change;

namespace Leaflock.Content;

/// <summary>Toys that spring, hug, spin and flutter.</summary>
internal static class MovingToys
{
    public static readonly ThingUse[] All =
        [new(Bear, Thing.BigBear), new(Globe, Thing.Globe), new(Plane, Thing.ShelfPlane)];

    /// <summary>Leans forward, closes its arms and rocks with whoever it has got.</summary>
    private static void Bear(ThingMaker thing)
    {
        thing.Drawing("front", 1, isShown: false);
        // The three courses end at 1.35 seconds with turn 0 and size 1, the values of the idle
        // motion, so nothing jumps after a hug played to its end.
        Curve turn = Curve.Resting((0, 0), (0.2f, 3), (0.55f, -5), (0.85f, 3), (1.15f, -2), (1.35f, 0));
        Curve wide = Curve.Resting((0, 1), (0.25f, 1.06f), (0.6f, 0.97f), (1, 1.03f), (1.35f, 1)), high = Curve.Resting((0, 1), (0.25f, 0.93f), (0.6f, 1.03f), (1, 0.98f), (1.35f, 1));
        thing.Sounding("bear").Moving(new ProductBigToy(), Moves.While(
            new Motion(ProductBigToy.IDLE, 0, Moves.Body(), new Track("front") { Active = Moves.Still(0) }),
            (START, new Motion("Hug", 1.35f, Moves.Body(turn, wide, high), new Track("front") { Active = Curve.Linear(0, 0, 0.3f, 1) }) { Events = [(0, "play")] })));
    }

    private static void Globe(ThingMaker thing)
    {
        // Twenty pictures of 0.05 seconds fill the one second of Spin. Numbers 0, 4, 8 and so on
        // are the thing's own drawing, those between are spin-1 to spin-3. The last, at 0.95
        // seconds, is spin-3, so the loop goes on with the right one.
        const float Look = 0.05f;
        (float, string)[] world = [.. Enumerable.Range(0, 20).Select(i => (i * Look, i % 4 == 0 ? thing.Art : $"{thing.Art}-spin-{i % 4}"))];
        SceneObject wind = thing.Extra("Wind", "fx/speed-lines", 2, 0.75f, -0.6f, 1.25f);
        wind.LocalScale = new Vector3(0.6f);
        ProductGlobe globe = new() { _speedLine = wind };
        thing.Answer(new ClickableWishGlobe { _globe = globe, _animTime = 1.8f });
        Curve wobble = Curve.Resting((0, 0), (0.1f, 2.5f), (0.25f, -2), (0.45f, 1.5f), (0.7f, -1), (1, 0));
        thing.Sounding("globe").Moving(globe, Moves.While(
            new Motion(ProductGlobe.IDLE, 0, Moves.Body() with { Pictures = [(0, thing.Art)] }),
            (START, new Motion("Spin", 1, Moves.Body(wobble) with { Pictures = world }) { Loop = true, Events = [(0, "play")] })));
    }

    /// <summary>Once round its stand, up and down like a moth.</summary>
    private static void Plane(ThingMaker thing)
    {
        Split looks = new(thing.Art, "plane");
        SceneObject plane = thing.Part("plane", 2, 1), shadow = thing.Extra("Its shadow", "fx/glow-circle", 1, 0, 0, 0);
        SceneObject wind = new("Wind", 0.75f, 0.1f) { Active = false, LocalScale = new Vector3(0.6f), Components = { new Sprite("fx/speed-lines") { Order = 2 } } };
        // As a child of the plane it flies and turns along without a track of its own.
        plane.Children.Add(wind);
        shadow.LocalScale = new Vector3(0.7f, 0.3f, 1);
        shadow.Get<Sprite>()!.Tint = Ui.Ink.Fade(0.5f);
        // Shared by plane and shadow: the shadow follows sideways but gets no Y, so it keeps its
        // height while the plane climbs.
        Curve x = Curve.Resting((0, 0), (0.6f, -0.8f), (1.7f, 0.8f), (2.4f, 0));
        Track flight = new("plane")
        {
            X = x, Y = new Curve(new(0, 0), new(0.3f, 0.5f), new(0.6f, 0.35f), new(0.9f, 0.75f), new(1.3f, 0.45f), new(1.7f, 0.8f), new(2.1f, 0.3f), new(2.4f, 0)),
            Turn = Curve.Resting((0, 0), (0.25f, -14), (0.5f, 8), (0.8f, -10), (1.15f, 9), (1.5f, -8), (1.9f, 12), (2.4f, 0)),
        };
        // The Split doesn't list the shadow, so each motion here has to switch it on or off
        // itself.
        Motion fly = new("Fly", 2.4f, [.. looks.Moving(flight), new Track("Its shadow") { Active = Moves.Still(0) }]) { Loop = true, Events = [(0, "play")] };
        Motion overFloor = new("FlyOverFloor", 2.4f, [.. looks.Moving(flight), new Track("Its shadow") { Active = Moves.Still(1), X = x }]) { Loop = true };
        Motion idle = new(ProductAirplane.IDLE, 0, [.. looks.AtRest, new Track("Its shadow") { Active = Moves.Still(0) }]);
        ProductAirplane toy = new() { _speedLine = wind };
        thing.Answer(new ClickableWishAirplane { _airplane = toy, _animTime = 2.4f });
        // SHADOW leads from Fly to FlyOverFloor and no change leads back; both flights end when
        // START goes off. FlyOverFloor has no play event, so the sound isn't called again on the
        // way over.
        thing.Sounding("plane").Moving(toy, new StateTable(
            [idle, fly, overFloor],
            new Change(idle.Name, fly.Name, START), new Change(fly.Name, idle.Name, START, 0), new Change(fly.Name, overFloor.Name, SHADOW),
            new Change(overFloor.Name, idle.Name, START, 0)));
    }
}

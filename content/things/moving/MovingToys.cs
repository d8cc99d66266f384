using System.Numerics;
using Leaflock.Game.CustomProducts;
using Leaflock.Host;
using static Leaflock.Game.CustomProducts.ProductAnimated;
using Change = Leaflock.Host.Change;

namespace Leaflock.Content;

/// <summary>Toys that spring, hug, spin and flutter.</summary>
internal static class MovingToys
{
    public static readonly ThingUse[] All =
        [new(Trampoline, Thing.Trampoline), new(Bear, Thing.BigBear), new(Globe, Thing.Globe), new(Plane, Thing.ShelfPlane), new(Hoop, Thing.BasketHoop)];

    private static void Trampoline(ThingMaker thing)
    {
        Split looks = new(thing.Art, "mat");
        thing.Part("mat", 1);

        // Whoever jumps lands when the round is over.
        Motion bounce = new("Bounce", 1.1f, Mat((0, -0.17f), (0.13f, 0.05f), (0.26f, -0.03f), (0.4f, 0), (0.98f, 0), (1.1f, -0.17f))) { Loop = true };
        Motion tapped = new("Tapped", 0.65f, Mat((0, 0), (0.09f, -0.19f), (0.22f, 0.08f), (0.36f, -0.06f), (0.5f, 0.03f), (0.65f, 0))) { Events = [(0, "play")] };
        thing.Sounding("trampoline").Moving(new ProductTrampoline(), Moves.While(
            new Motion(ProductTrampoline.IDLE, 0, looks.AtRest), (START, bounce), (FULLANIM, bounce with { Name = "FullBounce" }), (CLICKABLE, tapped)));

        Track[] Mat(params (float, float)[] height) => looks.Moving(new Track("mat") { Y = Curve.Resting(height) });
    }

    /// <summary>Leans forward, closes its arms and rocks with whoever it has got.</summary>
    private static void Bear(ThingMaker thing)
    {
        thing.Drawing("front", 1, isShown: false);
        Curve turn = Curve.Resting((0, 0), (0.2f, 3), (0.55f, -5), (0.85f, 3), (1.15f, -2), (1.35f, 0));
        Curve wide = Curve.Resting((0, 1), (0.25f, 1.06f), (0.6f, 0.97f), (1, 1.03f), (1.35f, 1)), high = Curve.Resting((0, 1), (0.25f, 0.93f), (0.6f, 1.03f), (1, 0.98f), (1.35f, 1));
        thing.Sounding("bear").Moving(new ProductBigToy(), Moves.While(
            new Motion(ProductBigToy.IDLE, 0, Moves.Body(), new Track("front") { Active = Moves.Still(0) }),
            (START, new Motion("Hug", 1.35f, Moves.Body(turn, wide, high), new Track("front") { Active = Curve.Linear(0, 0, 0.3f, 1) }) { Events = [(0, "play")] })));
    }

    private static void Globe(ThingMaker thing)
    {
        const float Look = 0.05f;
        (float, string)[] world = [.. Enumerable.Range(0, 20).Select(i => (i * Look, i % 4 == 0 ? thing.Art : $"{thing.Art}-spin-{i % 4}"))];
        SceneObject wind = thing.Extra("Wind", "fx/speed-lines", 2, 0.75f, -0.6f, 1.25f);
        wind.LocalScale = new Vector3(0.6f);
        thing.Sounding("globe").Moving(new ProductGlobe { _speedLine = wind }, Moves.While(
            new Motion(ProductGlobe.IDLE, 0, Moves.Body() with { Pictures = [(0, thing.Art)] }),
            (START, new Motion("Spin", 1, Moves.Body(Curve.Resting((0, 0), (0.1f, 2.5f), (0.25f, -2), (0.45f, 1.5f), (0.7f, -1), (1, 0))) with { Pictures = world }) { Loop = true, Events = [(0, "play")] })));
    }

    /// <summary>Once round its stand, up and down like a moth.</summary>
    private static void Plane(ThingMaker thing)
    {
        Split looks = new(thing.Art, "plane");
        SceneObject plane = thing.Part("plane", 2, 1), shadow = thing.Extra("Its shadow", "fx/glow-circle", 1, 0, 0, 0);
        SceneObject wind = new("Wind", 0.75f, 0.1f) { Active = false, LocalScale = new Vector3(0.6f), Components = { new Sprite("fx/speed-lines") { Order = 2 } } };
        plane.Children.Add(wind);
        shadow.LocalScale = new Vector3(0.7f, 0.3f, 1);
        shadow.Get<Sprite>()!.Tint = Ui.Ink.Fade(0.5f);
        Curve x = Curve.Resting((0, 0), (0.6f, -0.8f), (1.7f, 0.8f), (2.4f, 0));
        Track flight = new("plane")
        {
            X = x, Y = new Curve(new(0, 0), new(0.3f, 0.5f), new(0.6f, 0.35f), new(0.9f, 0.75f), new(1.3f, 0.45f), new(1.7f, 0.8f), new(2.1f, 0.3f), new(2.4f, 0)),
            Turn = Curve.Resting((0, 0), (0.25f, -14), (0.5f, 8), (0.8f, -10), (1.15f, 9), (1.5f, -8), (1.9f, 12), (2.4f, 0)),
        };
        Motion fly = new("Fly", 2.4f, [.. looks.Moving(flight), new Track("Its shadow") { Active = Moves.Still(0) }]) { Loop = true, Events = [(0, "play")] };
        Motion overFloor = new("FlyOverFloor", 2.4f, [.. looks.Moving(flight), new Track("Its shadow") { Active = Moves.Still(1), X = x }]) { Loop = true };
        Motion idle = new(ProductAirplane.IDLE, 0, [.. looks.AtRest, new Track("Its shadow") { Active = Moves.Still(0) }]);
        thing.Sounding("plane").Moving(new ProductAirplane { _speedLine = wind }, new StateTable(
            [idle, fly, overFloor],
            new Change(idle.Name, fly.Name, START), new Change(fly.Name, idle.Name, START, 0), new Change(fly.Name, overFloor.Name, SHADOW),
            new Change(overFloor.Name, idle.Name, START, 0)));
    }

    /// <summary>From the hands against the board, through the net, onto the ground and back.</summary>
    private static void Hoop(ThingMaker thing)
    {
        const float Throw = 1.95f;
        SceneObject ball = thing.Extra("Ball", "basketball", 2, 0, 0, 0);
        thing.Sounding("hoop").Moving(new ProductBasketball { _ball = ball }, Moves.While(
            new Motion(ProductBasketball.IDLE, 0),
            (START, Flight("Play", Throw, 3.2f) with { Loop = true }), (CLICKABLE, Flight("Tapped", 0, 1.7f))));

        static Motion Flight(string name, float start, float length)
        {
            float board = start + 0.45f, net = start + 0.65f, ground = start + 0.95f;
            Track ball = new("Ball")
            {
                X = new Curve(new(start, -1.3f), new(board, 0), new(net, 0), new(ground, -0.1f), new(length, -1.3f)),
                Y = new Curve(new(start, 0.5f), new(board, 1.95f, 0.4f, -0.6f), new(net, 1.3f), new(ground, -0.45f, -6, 4), new(ground + 0.3f, 0.3f), new(length, -0.4f)),
                Turn = Curve.Linear(start, 0, length, 500),
                ScaleX = Hidden(), ScaleY = Hidden(),
            };
            return new Motion(name, length, ball) { Events = [(board, ProductBasketball.HitCall), (net, "play")] };

            // Until it is thrown it is in somebody's hands.
            Curve Hidden() => start == 0 ? Moves.Still(1) : new Curve(new(0, 0, 0, float.PositiveInfinity), new(start, 1, 0, 0));
        }
    }
}

using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The television, and who sits or dances before it.</summary>
internal static class Televisions
{
    /// <summary>How far into the room, and to each side, somebody may sit and still watch. In cells.</summary>
    private const float Depth = 14, Side = 8;

    private static readonly CharacterType[] _seated = [CharacterType.Mama, CharacterType.Papa];
    private static readonly string[] _programme = ["tv-fish", "tv-race", "tv-balloon"];

    public static readonly ThingUse[] All = [new(Television, Thing.TvWood, Thing.TvMilk)];

    private static void Television(ThingMaker thing)
    {
        SceneObject dark = thing.Extra("Dark", "tv-off", 1, 0, 0, 0), screen = thing.Extra("Screen", _programme[0], 1, 0, 0, 0), glow = thing.Extra("Glow", "tv-light", 2, 0, 0, 0);
        dark.Active = glow.Active = true;
        Sprite light = glow.Get<Sprite>()!;
        light.Enabled = false;
        LightAnimator flicker = thing.Root.Add(new LightAnimator
        {
            _lightSprite = light, _tvAnimationTime = 2.4f, _frameTime = 0.12f,
            _colorAnimationAlfa = Curve.Resting((0, 0.2f), (0.2f, 0.5f), (0.35f, 0.25f), (0.6f, 0.55f), (0.8f, 0.3f), (1, 0.45f)),

            // Green and blue change places on the screen.
            _colorAnimationGradient = new Gradient((0, Color.Hex("#bff7e6")), (0.4f, Color.Hex("#ffc2f0")), (0.7f, Color.Hex("#f7ddc9")), (1, Color.Hex("#c9d2f0"))),
        });
        // Who dances there hides nothing of the screen.
        thing.Sounding("television").Activity(-0.3f, 2.7f, circle =>
        {
            WishWatchTV watch = new() { _wayPoint = circle, _lightAnimator = flicker };

            // On the television itself, since that is what they look at.
            watch._wishVariations = [thing.Root.Add(new WishVariationParentsTryWatchTV
            {
                _parentWishBase = watch, _characterTypesToCanUse = _seated, _lightSprite = light, _lightAnimator = flicker, _triangleZoneVisualiser = Zone(thing),
            })];
            thing.Root.Add(new TelevisionProgramme
            {
                _wish = watch, _flicker = light, _screen = ThingMaker.Heard(screen, "screen").Get<Sprite>()!, _darkScreen = dark, _pictures = [.. _programme.Select(static x => Pictures.Get(x)!)],
            });
            return watch;
        });
    }

    /// <summary>Two halves of the room before it.</summary>
    private static TriangleZoneVisualiser Zone(ThingMaker thing)
    {
        SceneObject left = thing.Mark("Zone", -Side, 0), right = thing.Mark("Zone", Side, 0), farLeft = thing.Mark("Zone", -Side, Depth), farRight = thing.Mark("Zone", Side, Depth);
        return thing.Root.Add(new TriangleZoneVisualiser
        {
            triangles = [new() { point1 = left, point2 = right, point3 = farLeft }, new() { point1 = farRight, point2 = right, point3 = farLeft }],
        });
    }
}

/*
 * Binds washing places, mirror and bins to the wishes that people can fulfil at them. The table
 * pairs a builder method with one or more things. A builder receives a ThingMaker, hangs marks,
 * drawings, particles and animators on it, and ends in Activity, whose lambda turns the circle on
 * the floor into the wish. Objects made before that call are captured by the lambda, so furniture
 * and wish work on the same instances. What is created switched off, such as running water, foam
 * or a stool, is handed to the wish in one of its fields.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>What can be done in the bathroom.</summary>
internal static class BathroomThings
{
    /// <summary>
    /// One builder may serve several things: both baths differ only in their pictures, which are
    /// found through the art name, and the kitchen bin opens like the one in the bathroom.
    /// </summary>
    public static readonly ThingUse[] All =
    [
        new(StepMirror, Thing.StepMirror),
        new(Bath, Thing.BathWhite, Thing.BathBerry),
        new(Shower, Thing.ShowerCabin),
        new(Washbasin, Thing.Washbasin),
        new(ToothCorner, Thing.ToothCorner),
        new(TowelRail, Thing.TowelRail),
        new(Bin, Thing.BathBin, Thing.KitchenBin),
    ];

    /// <summary>Its step is drawn with it: the boys climb it.</summary>
    private static void StepMirror(ThingMaker thing)
    {
        // Only the height is set, so the boys' place moves straight up by the world equivalent of
        // 0.42, onto the step.
        Vector2 up = HousePlan.ToWorld(0, 0, 0.42f);
        // The holder is a component of the root and is also given to the wish below, so both refer
        // to the same places.
        CustomCharPositionsHolder places = thing.Root.Add(Seat.Aside(up, Seat.Boys));
        // The circle lies 1.2 before the wall while the place to stand is at 0.5, close to the
        // glass. The step is already part of the picture, so the stool is a bare mark here and not
        // a drawing that can be hidden, as it is at the washbasin.
        thing.Sounding("mirror").Worktop(1.6f, isEasyForBoys: true).Activity(0, 1.2f, circle => new WishLookInSmallMirror
        {
            _wayPoint = circle, _mirror = thing.Root, _lookInMirrorPos = thing.Mark("Place", 0, 0.5f),
            _stool = thing.Mark("Step", 0, 0), _fixedPositionHolder = places,
        });
    }

    /// <summary>
    /// The bather is carried behind the front of the bath, the water is a masked surface, and the
    /// foam is a separate emitter above the place where the bather sits: 1.35 up against 0.75.
    /// </summary>
    private static void Bath(ThingMaker thing)
    {
        // The boys get their own offset on top of the common places; the house measures are turned
        // into world units first.
        CustomCharPositionsHolder places = Seat.ForBoys(thing.Carry("bath", hasFront: true), HousePlan.ToWorld(-0.2f, 1.15f, -0.75f));
        // The name is built from the art of the thing, so a bath with another drawing needs a mask
        // of its own under the same pattern. The result may be null and is handed on like that.
        Picture? water = Pictures.Get($"{thing.Art}-mask");
        SpriteMask surface = thing.Mark("Water", 0, 0).Add(new SpriteMask { Picture = water });
        SceneObject foam = thing.Mark("Foam", 0, 0, 1.35f);
        // The emitter loops, so it has to start switched off, or an empty bath would foam.
        foam.Active = false;
        // The bubbles rise (90 degrees, where the shower's 270 falls) and live in the foam's own
        // space, so they stay with the bath when it is moved.
        foam.Add(new Particles
        {
            Loop = true, Rate = 7, Order = 2, Pictures = Effects.Drawings("bubble"), Life = (1.2f, 2.2f), Speed = (0.25f, 0.6f), Size = (0.1f, 0.3f),
            Direction = (90, 50), From = new Vector2(0.75f, 0.25f), InWorldSpace = false, Turn = (0, 0),
        });
        thing.Sounding("bath").Worktop(1.5f).Activity(0, 1.7f, circle =>
        {
            // This needs the circle itself, which exists only inside the lambda; that is why the
            // lambda has a body and returns the wish explicitly. The shower does the same.
            circle.Add(new WishAbortAndBlockOtherInRoom());
            // The same picture goes into all three water fields, so the surface keeps its shape
            // whoever is bathing.
            return new WishTakeBath
            {
                _wayPoint = circle, _bath = thing.Root, _takeBathPos = thing.Mark("Place", 0.2f, 0, 0.75f), _fixedPositionHolder = places,
                _bathParticles = ThingMaker.Heard(foam, "foam"), _reverseRefreshRotation = true,
                _waterSpriteMask = surface, _waterSpriteDefault = water, _waterSpriteFixTavi = water, _waterSpriteFixOsko = water,
            };
        });
    }

    private static void Shower(ThingMaker thing)
    {
        // The body shows the inside of the cabin, because the front is drawn separately and has to
        // change between shut and open.
        thing.ShowAs("inside");
        // No front is asked for here: the door drawings below, at order 2, are what covers the
        // person.
        thing.Hold(hasFront: false);
        // Just one of the two door pictures may be seen at a time, so the open one starts hidden.
        // Both lie above the water and the steam, which have order 1.
        SceneObject place = thing.Mark("Place", 0, -0.1f, 0.26f), shut = thing.Drawing("front", 2), open = thing.Drawing("front-open", 2, isShown: false);
        SceneObject water = thing.Mark("Shower", 0, -0.2f, 3);
        // Switching this one object on or off governs the steam as well, which is its child.
        water.Active = false;
        water.Add(new Particles
        {
            Loop = true, Rate = 44, Order = 1, Pictures = Effects.Drawings("water-line"), Life = (0.42f, 0.5f), Speed = (2.8f, 3.4f), Size = (0.16f, 0.3f),
            Direction = (270, 26), From = new Vector2(0.34f, 0.05f), InWorldSpace = false, Turn = (0, 0), Most = 60,
        });
        // The position is relative to the shower head: 1.1 below it, so the steam gathers around
        // the person and not at the top.
        water.Children.Add(new SceneObject("Steam", 0, -1.1f)
        {
            Components =
            {
                new Particles
                {
                    // A puff starts invisible, reaches half strength at 0.3 of its life and fades
                    // to nothing at the end, so that none pops in or out.
                    Loop = true, Rate = 3, Order = 1, Pictures = Effects.Drawings("puff"), Life = (1.4f, 2.2f), Speed = (0.2f, 0.5f), Size = (0.3f, 0.7f),
                    Direction = (90, 40), From = new Vector2(0.45f, 0.2f), InWorldSpace = false,
                    ColorOverLife = new Gradient((0, Color.White.Fade(0)), (0.3f, Color.White.Fade(0.5f)), (1, Color.White.Fade(0))),
                },
            },
        });
        // The two steps are listed in the order shut, open, with 0.1 and 0.2 as their times. The
        // sound hangs on the open picture, so it belongs to the opening and not to the shut door.
        WindowAnimator door = thing.Root.Add(new WindowAnimator
        {
            _initializedElements = [new InitializedElement { go = shut }, new InitializedElement { go = open }],
            _animatedElenets = [new AnimatedElement { gosToOn = [shut], animTime = 0.1f }, new AnimatedElement { gosToOn = [ThingMaker.Heard(open, "glass-door")], animTime = 0.2f }],
        });

        // Its door is the one at the side: before it ends the room.
        thing.Sounding("shower").Activity(1.9f, -0.7f, circle =>
        {
            circle.Add(new WishAbortAndBlockOtherInRoom());
            return new WishTakeShower { _wayPoint = circle, _shower = thing.Root, _takeShowerPos = place, _showerPFX = water, _doorAnimator = door };
        });
    }

    /// <summary>
    /// The boys are raised by the same 0.42 as at the step mirror, but here the stool is a drawing
    /// of its own that starts hidden and is handed to the wish, as is the water with its tap sound.
    /// Circle and standing place share -0.5 along the wall, so people walk straight up to the
    /// basin.
    /// </summary>
    private static void Washbasin(ThingMaker thing)
    {
        Vector2 up = HousePlan.ToWorld(0, 0, 0.42f);
        CustomCharPositionsHolder places = thing.Root.Add(Seat.Aside(up, Seat.Boys));

        // At one end, so that the water can be seen.
        thing.Sounding("cupboard").Worktop(1.6f, isEasyForBoys: true).Activity(-0.5f, 1.3f, circle => new WishWashHands
        {
            _wayPoint = circle, _washBasin = thing.Root, _washHandsPos = thing.Mark("Place", -0.5f, 1), _fixedPositionHolder = places,
            _stool = thing.Drawing("stool", 2, isShown: false), _waterStream = ThingMaker.Heard(thing.Drawing("water", 1, isShown: false), "tap"),
            _doorAnimation = thing.Doors(0.05f, 0.1f, 0.1f),
        });
    }

    /// <summary>
    /// The root stands in for the basin, as this piece has no separate one. There are no raised
    /// places and no stool here, unlike at the washbasin.
    /// </summary>
    private static void ToothCorner(ThingMaker thing) => thing.Sounding("toothbrush").Worktop(1.54f).Activity(-0.3f, 1.1f, circle => new WishBrushTeeth
    {
        _wayPoint = circle, _washBasin = thing.Root, _waterStream = ThingMaker.Heard(thing.Drawing("water", 1, isShown: false), "tap"),
    });

    private static void TowelRail(ThingMaker thing) =>
        thing.Sounding("towel").Activity(-0.4f, 0.8f, circle => new WishDryHandsWithTowel { _wayPoint = circle, _towel = thing.Root });

    /// <summary>
    /// Frame and lid are separate drawings because the lid has to turn while the bin stands still.
    /// </summary>
    private static void Bin(ThingMaker thing)
    {
        thing.ShowAs("frame");
        // The lid is set at a height of 0.82, next to the opening mark at 0.8 where the litter
        // goes in; move both together if the drawing changes.
        SceneObject lid = thing.Part("lid", 1, 0.82f);
        // The lid must be visible at rest too, since the animator is only given its turning: 50
        // degrees, once, in 0.9.
        lid.Active = true;
        thing.Sounding("bin").Activity(0.2f, 1.3f, circle => new WishTrash
        {
            _wayPoint = circle, _trash = thing.Root, _opening = thing.Mark("Opening", 0, 0, 0.8f), _litter = thing.Extra("Litter", "fx/paper", 2, 0, 0, 1),
            _lid = thing.Root.Add(new SimpleItemAnimator { _targetTr = lid, _rotationAmplitude = 50, _animationTime = 0.9f, _ciclseCount = 1 }),
        });
    }
}

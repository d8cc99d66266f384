/*
 * Makes beds and sunbeds usable through one wish with two variations, sleeping and sitting. The
 * table gives the hip positions for each kind of bed; Bed and Sunbed add the place of the circle,
 * the sound and who is allowed, and Offer builds the wish from that. Both variations share circle,
 * furniture and list of people, and differ in their mark and their holder of places.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Beds and sunbeds: one sits or lies on them, as one likes.</summary>
internal static class Beds
{
    /// <summary>
    /// Taken from the list of people, so somebody new is included without a change here. It has to
    /// stay above the list without the baby, which is filtered from it: static fields are set in
    /// the order they are written.
    /// </summary>
    private static readonly CharacterType[] _everybody = [.. People.All.Select(static person => person.Model.Character.CharacterType)];

    /// <summary>The baby has its cot.</summary>
    private static readonly CharacterType[] _allButBaby = [.. _everybody.Where(static who => who != CharacterType.Brann)];

    // Where the hips rest, lying and sitting: along the wall, into the room, up.
    public static readonly ThingUse[] All =
    [
        new(static thing => Bed(thing, new(0, 0, 1.25f), new(0, -0.4f, 1.2f)), Thing.BedMoon, Thing.BedRocket),
        new(static thing => Bed(thing, new(0.95f, 0.5f, 1.25f), new(-0.85f, 0, 1.25f)), Thing.BigBedSky, Thing.BigBedBerry),
        new(static thing => Bed(thing, new(0, 0.15f, 1.1f), new(0, -0.2f, 1.1f)), Thing.LittleBed),
        new(Sunbed, Thing.Sunbed),
    ];

    /// <summary>Whoever is in it has the blanket over the legs.</summary>
    private static void Bed(ThingMaker thing, Vector3 lying, Vector3 sitting) =>
        Offer(thing.Sounding("bed"), (0, thing.Deep / 2f + 0.6f), lying, sitting, hasFront: true, _allButBaby);

    /// <summary>
    /// The circle lies 1.5 to the side and not in front, no blanket covers the legs, and the baby
    /// may use it too.
    /// </summary>
    private static void Sunbed(ThingMaker thing) => Offer(thing.Sounding("cushion"), (-1.5f, 0), new(0, -0.2f, 0.95f), new(0, 0.6f, 0.95f), hasFront: false, _everybody);

    /// <summary>
    /// A bed passes half its depth plus 0.6 for the circle, so a depth of 4 puts it 2.6 from the
    /// middle, just clear of the foot end. The front applies to lying alone; whoever sits gets a
    /// holder on the circle without one.
    /// </summary>
    private static void Offer(ThingMaker thing, (float Along, float Before) circleAt, Vector3 lying, Vector3 sitting, bool hasFront, CharacterType[] who) =>
        thing.Activity(circleAt.Along, circleAt.Before, circle => new WishSunbed
        {
            _wayPoint = circle, _sunbed = thing.Root,
            _wishVariations =
            [
                circle.Add(new WishVariationSunbedSleep
                {
                    _characterTypesToCanUse = who, _wayPoint = circle, _sunbed = thing.Root, _sleepPos = thing.Mark("Lie", lying.X, lying.Y, lying.Z),
                    _fixedPositionHolder = thing.Carry("lie", hasFront),
                }),
                circle.Add(new WishVariationSunbedSit
                {
                    _characterTypesToCanUse = who, _wayPoint = circle, _sunbed = thing.Root, _sitPos = thing.Mark("Sit", sitting.X, sitting.Y, sitting.Z),
                    _fixedPositionHolder = circle.Add(Seat.Fitting("sit")), _directionRight = true,
                }),
            ],
        });
}

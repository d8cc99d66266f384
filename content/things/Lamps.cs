/*
 * Gives each lamp a hidden "on" drawing that its wish can show.
 */
using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>Whatever lights up when somebody wants it to.</summary>
internal static class Lamps
{
    public static readonly ThingUse[] All = [new(Lamp, Thing.LampHoney, Thing.MoonLamp, Thing.GardenLamp)];

    /// <summary>
    /// The sound goes to that drawing through Heard, not to the lamp through Sounding.
    /// </summary>
    private static void Lamp(ThingMaker thing) => thing.Activity(1.1f, 0, circle => new WishSwichLamp
    {
        _wayPoint = circle, _lamp = thing.Root, _swichLampPos = circle, _lightGO = ThingMaker.Heard(thing.Drawing("on", 1, isShown: false), "light"),
    });
}

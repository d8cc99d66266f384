/*
 * Binds the dressing table to the wish to look into its mirror, handing over the drawing of the
 * open drawer, which starts hidden.
 */
using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>What can be done in the three bedrooms.</summary>
internal static class BedroomThings
{
    public static readonly ThingUse[] All = [new(DressingTable, Thing.DressingTable)];

    private static void DressingTable(ThingMaker thing) => thing.Sounding("drawer").Worktop(1.5f).Activity(0, 1.1f, circle => new WishLookInToiletTable
    {
        _wayPoint = circle, _mirror = thing.Root, _boxOpenGO = thing.Drawing("open", 1, isShown: false),
    });
}

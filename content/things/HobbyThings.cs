using Leaflock.Game;

namespace Leaflock.Content;

/// <summary>What can be done in the hobby room.</summary>
internal static class HobbyThings
{
    public static readonly ThingUse[] All = [new(Bookcase, Thing.Bookcase)];

    private static void Bookcase(ThingMaker thing) =>
        thing.Sounding("books").Activity(-0.3f, 1.1f, circle => new WishBookcase { _bookcase = thing.Root, _searchInBookcasePos = circle });
}

/*
 * Composes one card per furniture set by looking up finished pieces by name and handing them, with
 * their places, to RoomCards. Indoor sets go through Set, which adds wall and floor colours; the
 * garden goes straight to RoomCards.Lawn. Both use Inside to turn names into pieces from one
 * dictionary.
 */
using static Art.Pal;

namespace Art;

/// <summary>All things of a set of furniture together in their room: what the player sees when the set is complete.</summary>
public static class SetCards
{
    public static IEnumerable<Piece> All()
    {
        // Filled when the caller starts to enumerate and then shared by all sets. A name in the
        // lists below that is not a key here throws as soon as its place in the list is read.
        Dictionary<string, Piece> things = RoomCards.Things();

        // Each entry holds the name, x, y and whether the piece is mirrored. Mirrored pieces all
        // stand at x 0, along the other wall.
        yield return Set("boys", 8, Sky, Wood, ("rug-road", 3.2, 4.4, false), ("bed-moon", .2, 0, false), ("nightstand-red", 2.5, 0, false), ("bed-rocket", 3.8, 0, false), ("wardrobe-rocket", 0, 4.6, true));
        yield return Set("hall", 6, Lagoon, Wood, ("rug-sun", 1.4, 1.9, false), ("palm", .2, .1, false), ("toy-box", 1.7, .1, false), ("lamp-honey", 4.6, .1, false), ("pouf-berry", .4, 4, false));
        yield return Set("kitchen", 7.2, Mint, Apricot, ("wall-cupboard", 2.4, 0, false), ("fridge-mint", 0, 0, false), ("sink", 2, 0, false), ("stove", 5, 0, false), ("chair-oak", 2.2, 4.2, false), ("high-chair", 4.6, 3.8, false));
        yield return Set("bathroom", 7.4, Sky, Sky, ("towel-rail", 0, 4.2, false), ("bath-white", 0, .1, true), ("shower-cabin", 2.6, 0, false), ("toilet", 4.9, 0, false), ("tooth-corner", 6.2, 0, false), ("washbasin", 0, 5.3, true));
        yield return Set("parents", 8, Berry, Wood, ("rug-heart", 3.8, 4.7, false), ("nightstand-wood", 0, 0, false), ("wardrobe-sky", 1.4, 0, false), ("dressing-table", 5, 0, false), ("big-bed-sky", 0, 1.5, true));
        yield return Set("little", 7, Lilac, Sand, ("cot-mint", 0, .1, true), ("drawer-clown", 3.4, 0, false), ("moon-lamp", 5.7, .1, false), ("little-bed", 0, 3.2, true), ("big-bear", 4.2, 3, false));
        yield return Set("hobby", 7.4, Honey, Wood, ("washing-machine", 0, 0, false), ("bookcase", 2.4, 0, false), ("craft-cupboard", 4.9, 0, false), ("computer-desk", 0, 3.6, true), ("globe", 4.6, 4.4, false));
        yield return Set("hallway", 6, Apricot, Honey, ("coat-wardrobe", .2, 0, false), ("big-mirror", 4.2, 0, false), ("shoe-chest", 0, 2.6, true), ("shoe-bench", 2.6, 3.6, false));
        // Three fences at 0, 3 and 6 fill the side of 9. The swing is made of three pieces at the
        // same place, so they have to be moved together.
        yield return RoomCards.Lawn("set-garden", 9, Inside([
            ("fence", 0, .1, false), ("fence", 3, .1, false), ("fence", 6, .1, false), ("barbecue", 1.2, .9, false), ("swing", 4.2, .9, false), ("swing-seat", 4.2, .9, false), ("swing-front", 4.2, .9, false),
            ("basket-hoop", 0, 2.8, true), ("sunbed", 6, 4, false), ("garden-bench", 1.8, 6.6, false)]));

        Piece Set(string name, double size, Col wall, Col floor, params (string, double, double, bool)[] inside) =>
            RoomCards.Corner("set-" + name, size, wall, floor, Inside(inside));

        IEnumerable<(Piece, double, double, bool)> Inside((string Art, double X, double Y, bool Mirrored)[] inside) =>
            inside.Select(thing => (things[thing.Art], thing.X, thing.Y, thing.Mirrored));
    }
}

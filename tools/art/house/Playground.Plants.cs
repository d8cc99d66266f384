/*
 * Draws the garden's plants as pieces: a bed with and without flowers, the flowers singly, a bush,
 * and trees from whole to stump. The methods share no state; each builds its own pieces, and All
 * enumerates them. Drawing calls change the very piece they are made on, so a piece gets its last
 * stroke before it is yielded.
 */
using static Art.Pal;

namespace Art;

/// <summary>Flower beds, berries and old trees.</summary>
public static partial class Playground
{
    private static IEnumerable<Piece> FlowerBed()
    {
        (string Name, Col C)[] flowers = [("coral", Coral), ("honey", Honey), ("berry", Berry), ("lilac", Lilac)];
        var p = Bed("flower-bed");
        int i = 0;
        // Both y and the colour hang on i, and arguments are evaluated from left to right, so i++
        // counts only after y is chosen. The fifth flower, i = 4, stands at y .35 and is coral
        // again.
        foreach (double x in new[] { .35, .85, 1.35, 1.85, 2.35, 2.75 })
            Hall.Flower(p, x, i % 2 == 0 ? .35 : .65, .36, flowers[i++ % 4].C);
        yield return p;

        // for flowers that grow one by one while they are watered
        yield return Bed("flower-bed-empty");
        foreach (var (name, c) in flowers)
        {
            var flower = new Piece("flower-" + name, 1, 1);
            Hall.Flower(flower, .5, .5, 0, c);
            yield return flower;
        }
    }

    /// <summary>
    /// Makes a new piece on each call, so flowers planted in one bed don't turn up in the empty
    /// one.
    /// </summary>
    private static Piece Bed(string name) =>
        new Piece(name, 3, 1)
            .Shadow(0, 0, 3, 1)
            .Box(0, 0, 0, 3, 1, .45, Wood, .08, .05)
            .Basin(.1, .1, 2.9, .9, .45, .12, Bark, .06, Bark.Mix(Plum, .25));

    private static Piece BerryBush()
    {
        var p = new Piece("berry-bush", 2, 1).Shadow(.1, .1, 1.9, .9, .4);
        p.Leaves(1.5, .4, .45, .46, Pine.Mix(Leaf, .5));
        p.Leaves(.45, .5, .45, .48, Pine.Mix(Leaf, .6));
        p.Leaves(1, .4, .85, .5, Leaf.Mix(Pine, .15));
        p.Leaves(1, .75, .5, .46, Leaf.Mix(Honey, .08));
        // Berries follow the leaves, so that the foliage doesn't cover them.
        foreach (var (x, y, z) in new[]
        {
            (.4, .9, .5), (.75, 1.0, .75), (1.1, 1.0, .55), (1.45, .85, .6), (.8, .8, 1.15), (1.2, .8, 1.1), (.3, .8, .75),
            (1.7, .6, .75), (1.0, 1.05, .3),
        })
            p.Ball(x, y, z, .085, Berry);
        return p;
    }

    private static IEnumerable<Piece> Trees()
    {
        yield return Garden.Tree("apple-tree", Leaf, Coral);
        var old = Garden.Tree("old-tree", Leaf.Mix(Wood, .5), Apricot);
        // Sketch changes old itself. That is why the half sawn tree starts from a new Garden.Tree
        // in the same colours: it would carry this dark ellipse too.
        yield return old.Sketch(1.12, 1.2, 1.0, $"""<ellipse rx="5" ry="7" fill="{Deep(Deep(Bark))}"/>""");

        // half sawn through: a wedge is gone, and chips lie round the trunk
        yield return Garden.Tree("old-tree-half", Leaf.Mix(Wood, .5), Apricot)
            .Sketch(1, 1, .55, $"""
                <path d="M-11.5-8L6-3L-13 7Z" fill="{Deep(Deep(Bark))}"/>
                  <path d="M-12.2 0Q-3-4 6-3L-13 7Z" fill="{Sand}"/>
                  <path d="M-9 1.5Q-3-1 2-1.6" stroke="{Wood}" stroke-width="1.2" fill="none" stroke-linecap="round"/>
                """)
            .Sketch(1, 1, 0, $"""
                <g fill="{Sand}">
                  <ellipse cx="-27" cy="2" rx="13" ry="4.5"/>
                  <ellipse cx="-24" cy="-1" rx="8" ry="3.5" fill="{Cream}"/>
                  <circle cx="-42" cy="5" r="2.2"/>
                  <circle cx="-14" cy="9" r="2.4"/>
                  <circle cx="-34" cy="10" r="1.8"/></g>
                """);
        // The profile pairs are height and radius. It ends at .5, the height at which the rings of
        // the cut are laid, the largest first.
        yield return old.Part("stump")
            .Shadow(.5, .5, 1.5, 1.5, .5)
            .Turned(1, 1, Bark, false, (0, .32), (.2, .25), (.5, .24))
            .OnTop(.5, f =>
            {
                f.Disc(1, 1, .17, Sand);
                f.Disc(1, 1, .1, Wood);
                f.Disc(1, 1, .05, Sand);
            });
    }
}

/*
 * Draws closed cartons to a given size and height and one open carton with fixed measures,
 * painting in call order so that nearer details land on top of farther ones.
 */
using static Art.Forms;
using static Art.Pal;

namespace Art;

/// <summary>Cardboard boxes, closed and unpacked.</summary>
public static partial class Garden
{
    private static Piece Box(string name, double size, double height)
    {
        // Centres the box in its cell: size .72 gives .14 to .86, the same footprint that BoxOpen
        // writes out as numbers.
        double a = .5 - size / 2, b = .5 + size / 2;
        Col card = Wood.Mix(Sand, .45), tape = Sand.Mix(Milk, .4);
        var p = new Piece(name, 1, 1)
            .Shadow(a, a, b, b, .1)
            .Box(a, a, 0, b, b, height, card, .03, .02);
        p.OnTop(height, f =>
        {
            f.Rect(a, .5 - .07, size, .14, tape);
            f.Rect(a, .495, size, .01, Bark, 0, .5);
        });
        // Starts at .43 like the strip on the lid (.5 - .07), so the tape seems to run on over the
        // edge.
        p.OnRight(b, f => f.Rect(.43, height - .26, .14, .26, tape));
        return p.OnLeft(b, f =>
        {
            f.Shape(.5, height * .45, Heart, Bark, size * .55, "opacity=\".45\"");
            f.Rect(a, height - .03, size, .03, Milk, 0, .4);
        });
    }

    private static Piece BoxOpen()
    {
        Col card = Wood.Mix(Sand, .45);
        var p = new Piece("box-open", 1, 1)
            .Shadow(.14, .14, .86, .86, .1)
            .Box(.14, .14, 0, .86, .86, .68, card, .03, .02);
        p.OnTop(.68, f =>
        {
            f.Path("M14 14L-8 2V74L14 86Z", card);
            f.Path("M14 14L2-8H74L86 14Z", card);
        });
        // Belongs between the two pairs of flaps: the far ones are painted before the hollow, the
        // near ones after it.
        p.Basin(.18, .18, .82, .82, .68, .4, card, .02);
        return p.OnTop(.68, f =>
        {
            f.Path("M86 14L108 26V98L86 86Z", card.Mix(Milk, .2));
            f.Path("M14 86L26 108H98L86 86Z", card.Mix(Milk, .3));
        });
    }
}

/*
 * Draws walls, low partitions, doors and windows as Piece objects, which All collects into one
 * list. A builder creates a Piece with its footprint, gives it a solid or a standing area, and
 * paints its faces in callbacks that receive a Face. On a face, u runs along the wall and v up
 * from the floor, in cells; raw path texts use hundredths of a cell. Later calls paint over
 * earlier ones, so a wall runs from its pattern to the panelling, then to Trim and the corner
 * fade. Windows and doors are separate pieces, two cells wide.
 */
using static Art.Pal;

namespace Art;

/// <summary>Tall walls with their patterns, low partitions in pieces of one cell, doors and windows.</summary>
public static class Walls
{
    /// <summary>
    /// Height is that of the tall walls, Low that of the partitions, both in cells. The patterns
    /// paint up to Height and Trim hangs its upper moulding from it, while door and window heights
    /// are fixed numbers that don't follow a change here.
    /// </summary>
    public const double Height = 4.7, Low = 1.0;

    /// <summary>
    /// The list is built in full at the call, windows included. Colours and lengths of the faded
    /// and patterned walls are given anew in each entry, so a new length for "parents" has to be
    /// repeated for "parents-faded" and "parents-hearts".
    /// </summary>
    public static IEnumerable<Piece> All() =>
    [
        Right("kitchen", 13, Kitchen, corner: true), Left("kitchen-left", 9, Kitchen, corner: true),
        Right("boys", 10, (f, len) => Striped(f, len, Sky, Forms.Star)),
        Right("hallway", 7, (f, len) => Striped(f, len, Apricot)), Right("hobby", 9, (f, len) => Striped(f, len, Honey)),
        Left("bathroom", 9, Bathroom), Left("parents", 10, (f, len) => Striped(f, len, Berry)),
        Left("little", 9, (f, len) => Striped(f, len, Lilac)), Left("parents-faded", 10, (f, len) => Faded(f, len, Berry)),
        Left("little-faded", 9, (f, len) => Faded(f, len, Lilac)),
        Left("parents-hearts", 10, (f, len) => Motifs(f, len, Berry, Forms.Heart)),
        Left("little-clouds", 9, (f, len) => Motifs(f, len, Sky, Forms.Cloud)),
        Left("little-moons", 9, (f, len) => Motifs(f, len, Lilac, Forms.Moon)),
        Right("boys-stars", 10, (f, len) => Motifs(f, len, Sky, Forms.Star)), PartitionX(), PartitionY(), FrontDoor(),
        FrontDoorOpen(), RoomDoor(), .. Windows(),
    ];

    /// <summary>
    /// A Right wall runs along x and is painted through OnLeft, a Left wall runs along y and is
    /// painted through OnRight: the two words name different things here. The pattern gets the
    /// length so that it can fill the whole face.
    /// </summary>
    private static Piece Right(string room, double len, Action<Face, double> pattern, bool corner = false)
    {
        var p = new Piece("wall-" + room, len, 0);
        // The solid lies behind the painted plane, from y -.3 to 0. With a corner it also starts
        // at x -.3 and so fills the square where the thickness of both walls meets; Left doesn't
        // reach into that square.
        p.Box(corner ? -.3 : 0, -.3, 0, len, 0, Height, Cream, .02, .02, 0, Milk);
        return p.OnLeft(0, f =>
        {
            // The pattern covers the face from the floor to Height, so Trim has to follow it, and
            // the fade comes last to lie over both. It starts at u 0, the end where the two
            // kitchen walls meet.
            pattern(f, len);
            Trim(f, len);
            if (corner)
                f.Fade(0, 1.6, 0, Height, .15);
        });
    }

    private static Piece Left(string room, double len, Action<Face, double> pattern, bool corner = false)
    {
        var p = new Piece("wall-" + room, 0, len);
        p.Box(-.3, 0, 0, 0, len, Height, Cream, .02, .02, 0, Milk);
        return p.OnRight(0, f =>
        {
            pattern(f, len);
            Trim(f, len);
            if (corner)
                f.Fade(0, 1.6, 0, Height, .15);
        });
    }

    private static void Trim(Face f, double len)
    {
        // Each moulding is a faint Plum strip with a lighter one over most of it. The skirting
        // hides the strip up to .26, so a shadow of .06 is left above it; under the upper moulding
        // .04 is left, from 4.5 to 4.54.
        f.Rect(0, 0, len, .32, Plum, 0, .12);
        f.Rect(0, 0, len, .26, Milk.Mix(Sand, .12));
        f.Rect(0, .21, len, .05, Milk);
        f.Rect(0, Height - .2, len, .05, Plum, 0, .1);
        f.Rect(0, Height - .16, len, .16, Milk);
        f.Foot(0, 0, len, 1.5, .09);
    }

    private static void Kitchen(Face f, double len) => Tiled(f, len, Mint, Lagoon, 1.7, 2);

    private static void Bathroom(Face f, double len) => Tiled(f, len, Lagoon.Mix(Sky, .45), Lagoon, 1.1, 3);

    /// <summary>
    /// Paints the wall, then a band of grout, then single tiles on it, so the joints are simply the
    /// grout left bare. The band starts at from and is .56 high per row: the kitchen's reaches from
    /// 1.7 to 2.86, the bathroom's from 1.1 to 2.82.
    /// </summary>
    private static void Tiled(Face f, double len, Col wall, Col grout, double from, int rows)
    {
        Col paint = wall.Mix(Milk, .5);
        f.Rect(0, 0, len, Height, paint);
        f.Rect(0, 0, len, from, paint.Mix(wall, .18));
        f.Rect(0, from, len, .04 + rows * .56, grout.Mix(Milk, .5));
        for (int r = 0; r < rows; r++)
        {
            // Odd rows start a quarter cell before the wall, which shifts them by half a tile.
            for (double u = r % 2 * -.25; u < len; u += .5)
            {
                // Tiles are cut at both ends of the wall: one starting at -.25 becomes .02 to .23.
                // The .02 on each side and a height of .52 in a row of .56 both leave joints of
                // .04.
                double a = Math.Max(u, 0) + .02, b = Math.Min(u + .5, len) - .02, v = from + .03 + r * .56;
                // Picks one of four tints by place, so the mix looks uneven yet comes out the same
                // in each run. In the first row u 0, .5, 1 and 1.5 give 9, 10, 11 and 12, hence
                // .09, .18, .27 and 0.
                Col tile = Milk.Mix(wall, (int)(u * 2 + r * 3 + 9) % 4 * .09);
                f.Rect(a, v, b - a, .52, tile, .05);
                // The lower bound of .02 keeps the width positive if a cut tile should be narrower
                // than the highlight's margins.
                f.Rect(a + .05, v + .42, Math.Max(b - a - .1, .02), .05, Milk, .02, .9);
            }
        }

        // The edging starts .02 below the top of the grout band, so no line of wall colour shows
        // between them.
        f.Rect(0, from + rows * .56 + .02, len, .1, Honey);
        f.Rect(0, from + rows * .56 + .08, len, .04, Honey.Mix(Milk, .5));
    }

    /// <summary>
    /// One stripe per cell, half a cell wide and in its middle. A motif sits on each stripe of a
    /// whole cell, by turns at 1.95 and 3.1.
    /// </summary>
    private static void Striped(Face f, double len, Col c, string? motif = null)
    {
        Col paint = c.Mix(Cream, .62), stripe = c.Mix(Cream, .78);
        f.Rect(0, 0, len, Height, paint);
        for (double u = .25; u < len; u += 1)
            f.Rect(u, 1.3, .5, Height - 1.3, stripe);

        if (motif != null)
            for (int i = 0; i + 1 <= len; i++)
                f.Shape(i + .5, 1.95 + i % 2 * 1.15, motif, Milk, .5, "opacity=\".9\"");
        Wainscot(f, len, c);
    }

    /// <summary>
    /// Panelling for the lower 1.3 of the wall. It has to come after the pattern, because its rail,
    /// from 1.27 to 1.37, covers the line where pattern and boards meet.
    /// </summary>
    private static void Wainscot(Face f, double len, Col c)
    {
        Col board = Cream.Mix(c, .1);
        f.Rect(0, 0, len, 1.3, board);
        // Panels are .76 wide and repeat with each cell. On a wall of whole cells the last one
        // ends .12 before the end, the same margin as at the start; a last part of half a cell or
        // less gets none.
        for (double u = .12; u < len - .5; u += 1)
        {
            f.Rect(u, .42, .76, .7, board.Mix(c, .3).Mix(Plum, .06), .08);
            // Right and lower edges match those of the darker panel, so the dark shows .03 wide on
            // the left and .04 above, and the panel looks set in.
            f.Rect(u + .03, .42, .73, .66, board.Mix(c, .1), .07);
        }
        f.Rect(0, 1.23, len, .06, Plum, 0, .16);
        f.Rect(0, 1.27, len, .1, Milk);
    }

    private static void Motifs(Face f, double len, Col c, string motif)
    {
        f.Rect(0, 0, len, Height, c.Mix(Cream, .68));
        // Four rows at 1.75, 2.53, 3.31 and 4.09. Odd rows are shifted by .6, half the spacing,
        // and change to Milk. The limit of len - .2 keeps a motif from starting right at the
        // wall's end.
        for (int row = 0; row < 4; row++)
            for (double u = .5 + row % 2 * .6; u < len - .2; u += 1.2)
                f.Shape(u, 1.75 + row * .78, motif, row % 2 == 0 ? c.Mix(Cream, .3) : Milk, .8);
        Wainscot(f, len, c);
    }

    /// <summary>
    /// The stripes lie just where Striped puts them, so a faded wall lines up with its fresh one.
    /// The patches' heights come from u and not from chance: u .9 gives 243, 3.2 gives 328 and 5.5
    /// gives 293, in hundredths. Their x is negated, unlike the paths in Window; the walls that use
    /// this are painted through OnRight, so look at that sign before using it on a Right wall.
    /// </summary>
    private static void Faded(Face f, double len, Col c)
    {
        Col old = c.Mix(Sand, .72).Mix(Stone, .25);
        f.Rect(0, 0, len, Height, old);
        for (double u = .25; u < len; u += 1)
            f.Rect(u, 1.3, .5, Height - 1.3, old.Mix(Cream, .25));

        // patches where the paint has come off, and one where a picture used to hang
        for (double u = .9; u < len - .6; u += 2.3)
            f.Path(
                $"M{Piece.N(-u * 100 - 30)} {210 + (int)(u * 37) % 120}q12 22 30 12t34 8q14-14 2-26t-30-14q-34-6-36 20Z",
                Sand.Mix(Milk, .5), "opacity=\".8\"");
        f.Rect(len * .55, 2.5, 1.2, 1, old.Mix(Milk, .4), .04);
        Wainscot(f, len, Stone);
    }

    // One cell of a low wall. The long side ends in the next piece, so it has no rim there; its end is covered by the neighbour.
    private static Piece PartitionX() => Block(new Piece("partition-x", 1, 0), 0, -.14, 1, .14);
    /// <summary>
    /// The same block turned by a quarter: one cell long in y and .28 thick in x. Block tells the
    /// two apart by which side is longer.
    /// </summary>
    private static Piece PartitionY() => Block(new Piece("partition-y", 0, 1), -.14, 0, .14, 1);

    private static Piece Block(Piece p, double x0, double y0, double x1, double y1)
    {
        Col c = Milk.Mix(Sand, .28), cap = Milk;
        double w = x1 - x0, d = y1 - y0;
        // A faint strip .22 wide on the floor along the long side, towards greater y or greater x.
        // The lambda captures w, d, x1 and y1 as variables, and these are changed further down, so
        // keep this call in its place.
        p.OnTop(0, f => f.Rect(w > d ? x0 : x1, w > d ? y1 : y0, w > d ? w : .22, w > d ? .22 : d, Plum, 0, .1));

        // A little longer than its cell: the next piece covers the rest, and no gap shines through.
        if (w > d)
            w += .03;
        else
            d += .03;
        (x1, y1) = (x0 + w, y0 + d);
        p.Stand(x0, y0, x1, y1, Low);
        p.OnLeft(y1, f =>
        {
            f.Rect(x0, 0, w, Low, c);
            f.Foot(x0, 0, w, .75, .17);
            // On the long side w is 1.03, so the panel runs from .14 to .86 and lies in the middle
            // of the cell itself; the .31 is twice .14 plus the extra .03. The lighter panel ends
            // at the same .86 and leaves dark on the left and above.
            f.Rect(x0 + .14, .26, w - .31, .46, c.Mix(Plum, .1), .07);
            f.Rect(x0 + .165, .26, w - .335, .43, c.Mix(Milk, .25), .06);
            f.Rect(x0, 0, w, .12, Milk.Mix(Sand, .1));
            f.Rect(x0, Low - .16, w, .05, Plum, 0, .12);
            f.Rect(x0, Low - .12, w, .12, cap);
        });
        p.OnRight(x1, f =>
        {
            f.Rect(y0, 0, d, Low, c);
            f.Foot(y0, 0, d, .75, .17);
            f.Rect(y0 + .14, .26, d - .31, .46, c.Mix(Plum, .1), .07);
            f.Rect(y0 + .165, .26, d - .335, .43, c.Mix(Milk, .25), .06);
            f.Rect(y0, 0, d, .12, Milk.Mix(Sand, .1));
            f.Rect(y0, Low - .16, d, .05, Plum, 0, .12);
            f.Rect(y0, Low - .12, d, .12, cap);
        });
        return p.OnTop(Low, f => f.Rect(x0, y0, w, d, cap));
    }

    // People walk behind the front door, so all but its frame is glass.
    private static Piece FrontDoor()
    {
        // Standing area and frame are 3.9 high. The glass is fitted between the posts, from .14 to
        // 1.86, and ends at 3.68, below the head of the frame at 3.72.
        var p = new Piece("front-door", 2, 0).Stand(0, 0, 2, 0, 3.9);
        p.OnLeft(0, f =>
        {
            DoorFrame(f);
            f.Rect(.14, .06, 1.72, 3.62, Sky.Mix(Milk, .3), .06, .42);
            f.Rect(.3, .3, 1.4, 1.1, Milk, .1, .24);
            f.Rect(.3, 1.6, 1.4, 1.85, Milk, .1, .24);
            f.Rect(.3, .3, 1.4, .05, Milk, .02, .6);
            f.Rect(.3, 1.6, 1.4, .05, Milk, .02, .6);
            f.Rect(.14, .06, 1.72, .16, Lagoon, .04, .8);
            f.Path("M48 170L110 338L140 338L78 170Z", Milk, "opacity=\".35\"");
            f.Shape(1, 2.5, Forms.Heart, Coral, 1.1, "opacity=\".75\"");
            f.Knob(1.66, 1.5, Honey, .09);
        });
        return p;
    }

    /// <summary>
    /// Only the frame is painted on the wall's own plane, so the doorway stays clear. The wing is
    /// drawn on the face at right angles to it, 1.7 deep, and so looks swung open.
    /// </summary>
    private static Piece FrontDoorOpen()
    {
        var p = new Piece("front-door-open", 2, 0).Stand(0, 0, 2, 0, 3.9);
        p.OnLeft(0, DoorFrame);
        return p.OnRight(.1, f =>
        {
            f.Rect(-1.7, .06, 1.7, 3.62, Lagoon, .06, .35);
            f.Rect(-1.5, 1.6, 1.3, 1.85, Sky, .1, .3);
        });
    }

    private static void DoorFrame(Face f)
    {
        f.Rect(0, 0, .13, 3.9, Lagoon, .05);
        f.Rect(1.87, 0, .13, 3.9, Lagoon, .05);
        f.Rect(0, 3.72, 2, .18, Lagoon, .05);
        f.Rect(.04, 3.83, 1.92, .04, Milk, .02, .6);
        f.Rect(.03, .1, .035, 3.6, Milk, .02, .45);
    }

    /// <summary>
    /// The pale frame reaches .04 beyond the two cells on either side and so overlaps the wall.
    /// Panels and round window are centred on u 1.01, the middle of the Lagoon leaf from .16 to
    /// 1.86, and not on the piece's middle.
    /// </summary>
    private static Piece RoomDoor() =>
        new Piece("door", 2, 0)
            .Stand(0, 0, 2, 0, 4)
            .OnLeft(0, f =>
            {
                f.Rect(-.08, 0, 2.16, 3.95, Plum, .1, .14);
                f.Rect(-.04, 0, 2.08, 3.86, Milk, .1);
                f.Rect(.12, 0, 1.76, 3.7, Deep(Lagoon), .05);
                f.Rect(.16, 0, 1.7, 3.66, Lagoon, .05);
                f.Panel(.36, .4, 1.3, 1.2, Lagoon.Mix(Milk, .18), .1);
                f.Panel(.36, 1.85, 1.3, .5, Lagoon.Mix(Milk, .18), .1);
                f.Disc(1.01, 3.0, .44, Deep(Lagoon));
                f.Disc(1.01, 2.98, .4, Sky.Mix(Milk, .5));
                f.Path("M70 285L110 338L128 330L84 270Z", Milk, "opacity=\".6\"");
                f.Knob(1.66, 1.72, Honey, .1);
            });

    /// <summary>
    /// Yields each room's window closed and open, as "boys-window" and "boys-window-open" for
    /// instance. The left flag matches the walls in All: bathroom, parents and little have a Left
    /// wall. The windows share one rectangle, from .14 to 1.86 and from 2.15 to 3.9, and Blind is
    /// placed to hang over it.
    /// </summary>
    private static IEnumerable<Piece> Windows()
    {
        yield return Blind("window-blind");
        yield return Blind("window-blind-left").ForLeftWall("window-blind-left");
        yield return new Piece("flat", 2, 0)
            .OnLeft(0, f => Window(f, .14, 2.15, 1.72, 1.75, Honey, open: false, EveningTown))
            .Stand(0, 0, 2, 0, 4.4)
            .ForLeftWall("flat-window-left");
        foreach (var (room, curtain, left) in new[]
        {
            ("kitchen", Coral, false), ("boys", Coral, false), ("hobby", Lagoon, false), ("bathroom", Honey, true),
            ("parents", Honey, true), ("little", Honey, true),
        })
        {
            foreach (bool open in new[] { false, true })
            {
                string end = open ? "-open" : "";
                Piece window = new Piece(room + "-window" + end, 2, 0)
                    .OnLeft(0, f => Window(f, .14, 2.15, 1.72, 1.75, curtain, open))
                    .Stand(0, 0, 2, 0, 4.4);
                yield return left ? window.ForLeftWall(window.Name) : window;
                // The kitchen has walls on both sides, so it also gets a window for the left one,
                // with Honey curtains instead of Coral.
                if (room == "kitchen")
                    yield return new Piece(room + end, 2, 0)
                        .OnLeft(0, f => Window(f, .14, 2.15, 1.72, 1.75, Honey, open))
                        .Stand(0, 0, 2, 0, 4.4)
                        .ForLeftWall("kitchen-window-left" + end);
            }
        }
    }

    // Hangs before any window of its side.
    private static Piece Blind(string name) =>
        new Piece(name, 2, 0)
            .Stand(0, 0, 2, 0, 4)
            .OnLeft(0, f =>
            {
                f.Rect(.2, 2.5, 1.6, 1.4, Honey.Mix(Cream, .45), .03);
                f.Rect(.2, 2.5, 1.6, .1, Honey, .04);
                f.Rect(.18, 3.82, 1.64, .12, Wood, .05);
                f.Shape(1, 3.2, Forms.Star, Cream, 1.3);
                f.Rect(.99, 2.34, .02, .18, Bark);
                f.Disc(1, 2.32, .05, Coral);
            });

    /// <summary>
    /// Paints from back to front: shadow, frame, view, wings or bars, sill, curtains, rod. The
    /// rectangle u, v, w, h is the opening alone; frame, sill and curtains reach beyond it. Without
    /// a view of its own a window shows the daylight of View.
    /// </summary>
    private static void Window(Face f, double u, double v, double w, double h, Col curtain, bool open, Action<Face, double, double, double, double>? view = null)
    {
        string N(double x) => Piece.N(x * 100);
        f.Rect(u - .14, v - .22, w + .32, h + .38, Plum, .1, .13);
        f.Rect(u - .12, v - .12, w + .24, h + .24, Milk, .08);
        (view ?? View)(f, u, v, w, h);
        if (open)
        {
            // both wings stand inside the room, so they look narrow
            f.Path($"M{N(u)} {N(v)}V{N(v + h)}L{N(u + .36)} {N(v + h - .22)}V{N(v - .22)}Z", Milk);
            // The pane follows its wing with a margin. The wing is hinged at the side of the
            // opening and its free edge lies .36 further in and .22 lower, which makes it lean
            // into the room.
            f.Path($"M{N(u + .06)} {N(v + .06)}V{N(v + h - .12)}L{N(u + .3)} {N(v + h - .28)}V{N(v - .08)}Z", Sky.Mix(Milk, .55));
            f.Path($"M{N(u + w)} {N(v)}V{N(v + h)}L{N(u + w - .36)} {N(v + h - .22)}V{N(v - .22)}Z", Milk);
            f.Path(
                $"M{N(u + w - .06)} {N(v + .06)}V{N(v + h - .12)}L{N(u + w - .3)} {N(v + h - .28)}V{N(v - .08)}Z",
                Sky.Mix(Milk, .55));
        }
        else
        {
            f.Rect(u, v + h - .1, w, .1, Plum, 0, .14);
            f.Rect(u + w / 2 - .045, v, .09, h, Milk);
            f.Rect(u, v + h * .55, w, .075, Milk);
            f.Path($"M{N(u + .1)} {N(v + .2)}L{N(u + .5)} {N(v + h * .5)}H{N(u + .7)}L{N(u + .3)} {N(v + .2)}Z", Milk, "opacity=\".4\"");
        }

        f.Rect(u - .2, v - .26, w + .4, .05, Plum, .02, .22);
        f.Rect(u - .22, v - .21, w + .44, .14, Milk, .05);
        foreach (int side in new[] { 1, -1 })
        {
            // a is the curtain's outer edge, b its inner edge at the top, and c the point where it
            // is gathered; side mirrors them. At u .14 and w 1.72 the left curtain has -.06, .52
            // and .23, the right one 2.06, 1.48 and 1.77.
            double a = side > 0 ? u - .2 : u + w + .2, b = a + side * w * .34, c = a + side * w * .17, top = v + h + .2;
            f.Path(
                $"M{N(a)} {N(top)}H{N(b)}Q{N(b)} {N(v + h * .5)} {N(c)} {N(v + h * .3)}Q{N(c)} {N(v)} {N(c + side * .1)} {N(v - .32)}H{N(a)}Z",
                curtain);
            f.Path(
                $"M{N(a)} {N(top)}H{N((a + c) / 2)}Q{N((a + c) / 2)} {N(v + h * .5)} {N(a)} {N(v + .1)}Z", Deep(curtain),
                "opacity=\".3\"");
            f.Path(
                $"M{N(b - side * .09)} {N(top)}Q{N(b - side * .1)} {N(v + h * .6)} {N(c)} {N(v + h * .34)}Q{N(b - side * .2)} {N(v + h * .6)} {N(b - side * .19)} {N(top)}Z",
                Glint(curtain), "opacity=\".35\"");
            // The tie lies over the curtain's narrowest place, at .3 of the height. On the right c
            // is smaller than a, so Math.Min finds the left end for both sides.
            f.Rect(Math.Min(a, c) - .02, v + h * .27, w * .17 + .04, .1, Honey.Mix(Milk, .3), .05);
        }

        f.Handle(u - .32, v + h + .16, w + .64, .1, Wood);
    }

    /// <summary>
    /// Places are given as shares of the opening, so the scene follows its size, but the discs'
    /// radii are fixed. The hill comes after the sky and before the trees, which stand on it.
    /// </summary>
    private static void View(Face f, double u, double v, double w, double h)
    {
        string N(double x) => Piece.N(x * 100);
        f.Rect(u, v, w, h, Sky.Mix(Milk, .4), .04);
        f.Rect(u, v + h * .25, w, h * .3, Milk, 0, .3);
        f.Disc(u + w * .72, v + h * .76, .17, Honey.Mix(Milk, .3));
        f.Shape(u + w * .3, v + h * .78, Forms.Cloud, Milk, .9);
        f.Path(
            $"M{N(u)} {N(v + h * .3)}Q{N(u + w * .3)} {N(v + h * .55)} {N(u + w * .6)} {N(v + h * .28)}T{N(u + w)} {N(v + h * .35)}V{N(v)}H{N(u)}Z",
            Leaf.Mix(Milk, .25));
        f.Disc(u + w * .25, v + h * .2, .2, Pine.Mix(Leaf, .5));
        f.Disc(u + w * .4, v + h * .13, .2, Leaf);
        f.Disc(u + w * .8, v + h * .14, .15, Pine.Mix(Leaf, .7));
    }

    /// <summary>The neighbours' lit windows under the same sky that surrounds the old flat.</summary>
    private static void EveningTown(Face f, double u, double v, double w, double h)
    {
        const double Pane = .1, Lane = .2;
        // The lower two bands overlap the ones before them, so the warm colours gather towards the
        // horizon.
        f.Rect(u, v, w, h, Lilac.Mix(Sky, .3), .04);
        f.Rect(u, v, w, h * .75, Coral.Mix(Cream, .4), 0, .4);
        f.Rect(u, v, w, h * .55, Apricot.Mix(Cream, .5), 0, .5);
        f.Light(u, v, w, h, u + w / 2, v, h * 1.1, .6);
        f.Disc(u + w * .78, v + h * .84, .1, Cream);

        // Start, width and height of each house are shares of the opening. The widths .3, .34 and
        // .36 add up to 1, so the row has no gaps.
        foreach (var (left, wide, tall, wall) in new[]
        {
            (.0, .3, .52, Lilac.Mix(Coral, .4)), (.3, .34, .36, Coral.Mix(Lilac, .35)), (.64, .36, .62, Lilac.Mix(Berry, .3)),
        })
        {
            double from = u + w * left, to = from + w * wide, roof = v + h * tall;
            f.Rect(from, v, to - from, roof - v, wall.Mix(Cream, .3));
            // A pane is drawn if it ends before the house's edge and starts more than .1 below the
            // roof. The middle house, from .656 to 1.241 and up to 2.78, gets two columns and two
            // rows. Which panes are dark follows from x and y, so it stays the same in each run:
            // there the lower two are dark and the upper two lit.
            for (double x = from + Lane / 2; x + Pane < to; x += Lane)
                for (double y = v + Lane; y + Pane < roof; y += Lane * 1.2)
                    f.Rect(
                        x, y, Pane, Pane * 1.3, (int)(x * 31 + y * 17) % 3 == 0 ? wall.Mix(Plum, .3) : Honey.Mix(Cream, .35),
                        .01);
        }
    }
}

using static Art.Forms;
using static Art.Pal;

namespace Art;

/// <summary>Windows with their curtains, closed and open, and what one sees through them.</summary>
public static partial class Walls
{
    private static readonly Pane _pane = new(.14, 2.15, 1.72, 1.75);

    private static IEnumerable<Piece> Windows() =>
    [
        Blind("window-blind"), Blind("window-blind-left").ForLeftWall("window-blind-left"),
        Window("flat", Honey, open: false, EveningTown).ForLeftWall("flat-window-left"),
        .. new[] { false, true }.SelectMany(open => Casements(open, open ? "-open" : "")),
    ];

    private static IEnumerable<Piece> Casements(bool open, string end)
    {
        yield return Window("kitchen-window" + end, Coral, open);
        yield return Window("kitchen" + end, Honey, open).ForLeftWall("kitchen-window-left" + end);
        yield return Window("boys-window" + end, Coral, open);
        yield return Window("hobby-window" + end, Lagoon, open);
        foreach (string room in new[] { "bathroom", "parents", "little" })
            yield return Window("left" + end, Honey, open).ForLeftWall($"{room}-window{end}");
    }

    private static Piece Window(string name, Col curtain, bool open, Action<Face, Pane>? view = null) =>
        new Piece(name, 2, 0).Stand(0, 0, 2, 0, 4.4).OnLeft(0, f =>
        {
            Pane p = _pane;
            f.Rect(p.Left - .14, p.Low - .22, p.Wide + .32, p.Tall + .38, Plum, .1, .13);
            f.Rect(p.Left - .12, p.Low - .12, p.Wide + .24, p.Tall + .24, Milk, .08);
            (view ?? Hills)(f, p);
            if (open)
                OpenWings(f, p);
            else
                Bars(f, p);

            f.Rect(p.Left - .1, p.Low - .26, p.Wide + .2, .05, Plum, .02, .22);
            f.Rect(p.Left - .12, p.Low - .21, p.Wide + .24, .14, Milk, .05);
            Curtain(f, p, p.Left - .2, p.Wide, curtain);
            Curtain(f, p, p.Right + .2, -p.Wide, curtain);
            f.Handle(p.Left - .32, p.High + .16, p.Wide + .64, .1, Wood);
        });

    // Hangs before any window of its side.
    private static Piece Blind(string name) => new Piece(name, 2, 0).Stand(0, 0, 2, 0, 4).OnLeft(0, f =>
    {
        f.Rect(.2, 2.5, 1.6, 1.4, Honey.Mix(Cream, .45), .03);
        f.Rect(.2, 2.5, 1.6, .1, Honey, .04);
        f.Rect(.18, 3.82, 1.64, .12, Wood, .05);
        f.Shape(1, 3.2, Star, Cream, 1.3);
        f.Rect(.99, 2.34, .02, .18, Bark);
        f.Disc(1, 2.32, .05, Coral);
    });

    private static void Bars(Face f, Pane p)
    {
        double u = p.Left, v = p.Low, middle = p.Low + p.Tall * .5;
        f.Rect(u, p.High - .1, p.Wide, .1, Plum, 0, .14);
        f.Rect(u + p.Wide / 2 - .045, v, .09, p.Tall, Milk);
        f.Rect(u, v + p.Tall * .55, p.Wide, .075, Milk);
        f.Path(Cells($"M{u + .1} {v + .2}L{u + .5} {middle}H{u + .7}L{u + .3} {v + .2}Z"), Milk, "opacity=\".4\"");
    }

    /// <summary>Both wings stand inside the room, so they look narrow.</summary>
    private static void OpenWings(Face f, Pane p)
    {
        Wing(f, p, p.Left, 1);
        Wing(f, p, p.Right, -1);
    }

    private static void Wing(Face f, Pane p, double hinge, int side)
    {
        double low = p.Low, high = p.High;
        f.Path(Cells($"M{hinge} {low}V{high}L{hinge + .36 * side} {high - .22}V{low - .22}Z"), Milk);
        f.Path(
            Cells($"M{hinge + .06 * side} {low + .06}V{high - .12}L{hinge + .3 * side} {high - .28}V{low - .08}Z"),
            Sky.Mix(Milk, .55));
    }

    /// <param name="wide">The window's width, negative when the curtain hangs on the right.</param>
    private static void Curtain(Face f, Pane p, double edge, double wide, Col c)
    {
        int side = Math.Sign(wide);
        double inner = edge + wide * .34, tied = edge + wide * .17, half = (edge + tied) / 2;
        double top = p.High + .2, low = p.Low, belly = low + p.Tall * .5, fold = low + p.Tall * .6;
        f.Path(
            Cells($"M{edge} {top}H{inner}Q{inner} {belly} {tied} {low + p.Tall * .3}Q{tied} {low} {tied + side * .1} {low - .32}H{edge}Z"),
            c);
        f.Path(Cells($"M{edge} {top}H{half}Q{half} {belly} {edge} {low + .1}Z"), Deep(c), "opacity=\".3\"");
        string gleam = Cells($"M{inner - side * .09} {top}Q{inner - side * .1} {fold} {tied} {low + p.Tall * .34}")
            + Cells($"Q{inner - side * .2} {fold} {inner - side * .19} {top}Z");
        f.Path(gleam, Glint(c), "opacity=\".35\"");
        f.Rect(Math.Min(edge, tied) - .02, low + p.Tall * .27, p.Wide * .17 + .04, .1, Honey.Mix(Milk, .3), .05);
    }

    private static void Hills(Face f, Pane p)
    {
        f.Rect(p.Left, p.Low, p.Wide, p.Tall, Sky.Mix(Milk, .4), .04);
        f.Rect(p.Left, p.V(.25), p.Wide, p.Tall * .3, Milk, 0, .3);
        f.Disc(p.U(.72), p.V(.76), .17, Honey.Mix(Milk, .3));
        f.Shape(p.U(.3), p.V(.78), Cloud, Milk, .9);
        string ridge = Cells($"M{p.Left} {p.V(.3)}Q{p.U(.3)} {p.V(.55)} {p.U(.6)} {p.V(.28)}T{p.Right} {p.V(.35)}V{p.Low}H{p.Left}Z");
        f.Path(ridge, Leaf.Mix(Milk, .25));
        f.Disc(p.U(.25), p.V(.2), .2, Pine.Mix(Leaf, .5));
        f.Disc(p.U(.4), p.V(.13), .2, Leaf);
        f.Disc(p.U(.8), p.V(.14), .15, Pine.Mix(Leaf, .7));
    }

    /// <summary>The neighbours' lit windows under the same sky that surrounds the old flat.</summary>
    private static void EveningTown(Face f, Pane p)
    {
        f.Rect(p.Left, p.Low, p.Wide, p.Tall, Lilac.Mix(Sky, .3), .04);
        f.Rect(p.Left, p.Low, p.Wide, p.Tall * .75, Coral.Mix(Cream, .4), 0, .4);
        f.Rect(p.Left, p.Low, p.Wide, p.Tall * .55, Apricot.Mix(Cream, .5), 0, .5);
        f.Light(p.Left, p.Low, p.Wide, p.Tall, p.U(.5), p.Low, p.Tall * 1.1, .6);
        f.Disc(p.U(.78), p.V(.84), .1, Cream);
        Neighbours(f, p.U(0), p.U(.3), p.Low, p.V(.52), Lilac.Mix(Coral, .4));
        Neighbours(f, p.U(.3), p.U(.64), p.Low, p.V(.36), Coral.Mix(Lilac, .35));
        Neighbours(f, p.U(.64), p.U(1), p.Low, p.V(.62), Lilac.Mix(Berry, .3));
    }

    private static void Neighbours(Face f, double from, double to, double low, double roof, Col wall)
    {
        const double Size = .1, Lane = .2;
        f.Rect(from, low, to - from, roof - low, wall.Mix(Cream, .3));
        for (double u = from + Lane / 2; u + Size < to; u += Lane)
        {
            for (double v = low + Lane; v + Size < roof; v += Lane * 1.2)
            {
                bool isDark = (int)(u * 31 + v * 17) % 3 == 0;
                f.Rect(u, v, Size, Size * 1.3, isDark ? wall.Mix(Plum, .3) : Honey.Mix(Cream, .35), .01);
            }
        }
    }

    /// <summary>The glass of a window in cells.</summary>
    private readonly record struct Pane(double Left, double Low, double Wide, double Tall)
    {
        public double Right => Left + Wide;
        public double High => Low + Tall;

        /// <summary>A share of the way from left to right.</summary>
        public double U(double share) => Left + Wide * share;

        /// <summary>A share of the way up.</summary>
        public double V(double share) => Low + Tall * share;
    }
}

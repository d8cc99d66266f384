/*
 * Draws the scenery beyond the fence: three cottages that differ only in name and colours, a hedge
 * and a pond. Cottage makes a wall box, then the front, then the gable side, and ends with Roof,
 * which has to cover the tops of the walls. The record Gable holds the roof's geometry, and its
 * Rise also shapes the wall's triangle, so roof and wall keep nearly the same pitch. Most colours
 * are mixed with a little Milk to look distant.
 */
using static Art.Pal;

namespace Art;

/// <summary>What lies beyond the family's fence: the neighbours' cottages, their hedges and a pond.</summary>
public static class Village
{
    /// <summary>Far things are paler, so that the family's own house stays the brightest.</summary>
    private const double Haze = .16;

    public static IEnumerable<Piece> All() =>
    [
        Cottage("cottage-coral", Cream, Coral, Lagoon),
        Cottage("cottage-lagoon", Sand.Mix(Milk, .5), Lagoon.Mix(Sky, .3), Coral),
        Cottage("cottage-honey", Sky.Mix(Milk, .6), Honey.Mix(Apricot, .4), Leaf),
        Hedge(), Pond(),
    ];

    private static Piece Cottage(string name, Col wall, Col roof, Col accent)
    {
        // All in cells: the walls stand inside a plot of 8 by 6, which leaves room for the roof to
        // jut out by .35. FrontSide repeats Left as a plain .4.
        const double Left = .4, Right = 7.6, Back = .5, Front = 5.4, Eaves = 2.9;
        (wall, roof, accent) = (wall.Mix(Milk, Haze), roof.Mix(Milk, Haze), accent.Mix(Milk, Haze));

        // The three colours are already hazed at this point. The helpers use them as they are and
        // lighten only the fixed colours they pick themselves; hazing again would make a cottage
        // too pale.
        Piece p = new Piece(name, 8, 6).Shadow(Left, Back, Right, Front, .2);
        p.Box(Left, Back, 0, Right, Front, Eaves, wall, .03, .01);
        p.OnLeft(Front, f => FrontSide(f, Right, wall, accent));
        p.OnRight(Right, f => GableSide(f, Back, Front, Eaves, wall, accent));
        return Roof(p, new Gable(Left, Right, Back, Front, Eaves), roof);
    }

    private static void FrontSide(Face f, double right, Col wall, Col accent)
    {
        // The door is 1.2 wide, so its middle is at 4.0, the middle of a wall from .4 to 7.6.
        const double Door = 3.4;
        f.Rect(.4, 0, right - .4, .3, Stone.Mix(Milk, .4));
        f.Rect(Door - .12, 0, 1.44, 2.3, Milk, .1);
        f.Rect(Door, 0, 1.2, 2.18, accent, .08);
        f.Shape(Door + .6, 1.5, Forms.Heart, Milk, .8);
        f.Knob(Door + 1, .95, Honey, .06);
        Window(f, 1.1, accent);
        Window(f, 5.6, accent);
        // A faint shadow under the eaves, from 2.5 up to the wall's top at 2.9.
        f.Rect(.4, 2.5, right - .4, .4, Plum, 0, .13);
    }

    private static void GableSide(Face f, double back, double front, double eaves, Col wall, Col accent)
    {
        double middle = (back + front) / 2;
        f.Rect(back, 0, front - back, .3, Stone.Mix(Milk, .4));
        // Lowered by .06 to overlap the wall box, so that no seam shows between wall and triangle.
        f.Path(Gable.Triangle(back, front, eaves - .06), wall);
        // Half the window's width of 1.4 is taken off, which centres it below the round attic
        // window.
        Window(f, middle - .7, accent);
        f.Disc(middle, eaves + .5, .42, Milk);
        f.Disc(middle, eaves + .5, .32, Sky.Mix(Milk, .45));
    }

    private static void Window(Face f, double u, Col flowers)
    {
        const double Sill = 1, Wide = 1.4, Tall = 1.15;
        f.Rect(u - .1, Sill - .1, Wide + .2, Tall + .2, Milk, .05);
        f.Rect(u, Sill, Wide, Tall, Sky.Mix(Milk, .4), .03);
        f.Rect(u + Wide / 2 - .04, Sill, .08, Tall, Milk);
        f.Rect(u - .15, Sill - .28, Wide + .3, .24, Wood.Mix(Milk, Haze), .04);
        for (int i = 0; i < 5; i++)
        {
            // Five plants at steps of .32: the last is at u + 1.33, still within the width of 1.4.
            // Even ones bloom in Berry, odd ones in the cottage's accent, and the leaves overlap
            // the box painted before them.
            double at = u + .05 + i * .32;
            f.Disc(at, Sill, .14, Leaf.Mix(Milk, Haze));
            f.Disc(at, Sill + .08, .08, i % 2 == 0 ? Berry.Mix(Milk, .3) : flowers);
        }
    }

    private static Piece Roof(Piece p, Gable gable, Col roof)
    {
        const int Rows = 7;
        (double X, double Y, double Z) chimney = (gable.Left + 1.2, gable.Middle - .9, gable.Ridge - .7);
        // The chimney stands behind the ridge and starts .7 below it. It has to come before the
        // front slope, which hides its foot.
        p.Box(chimney.X, chimney.Y, chimney.Z, chimney.X + .7, chimney.Y + .6, gable.Ridge + .8, Sand.Mix(Coral, .3), .04, .03);
        // The corners go round the slope: At(0, 0) is the left end of the eaves at (.05, 5.75,
        // 2.7), and At(1, 1) the right end of the ridge at (7.95, 2.95, 5.0).
        p.Flat(Left(roof), gable.At(0, 0), gable.At(1, 0), gable.At(1, 1), gable.At(0, 1));
        for (int row = 0; row < Rows; row++)
        {
            // The cast keeps the fraction; whole numbers would give 0 for each row. Row 3 starts
            // at .43 of the slope and ends .03 higher, and the top row ends at .89, short of the
            // ridge.
            double low = row / (double)Rows, high = low + .03;
            p.Flat(Deep(roof).Mix(roof, .4), gable.At(0, low), gable.At(1, low), gable.At(1, high), gable.At(0, high));
        }

        // Of the back slope only this edge on the right is drawn. The ridge bar comes last and
        // covers the upper ends of both edges.
        p.Bar(gable.At(1, 1), gable.BehindEaves, .08, Milk);
        p.Bar(gable.At(1, 0), gable.At(1, 1), .1, Milk);
        p.Bar(gable.At(0, 0), gable.At(1, 0), .08, Milk);
        return p.Bar(gable.At(0, 1), gable.At(1, 1), .12, roof);
    }

    private static Piece Hedge()
    {
        var p = new Piece("hedge", 4, 1).Shadow(.1, .1, 3.9, .9, .4);
        Col green = Pine.Mix(Leaf, .6).Mix(Milk, Haze / 2);
        // The back row first. Heights alternate between .42 and .48 here, while the front row
        // cycles through .34, .39 and .44, so the two rows do not rise and fall in step.
        for (int i = 0; i < 8; i++)
            p.Leaves(.3 + i * .48, .4, .42 + i % 2 * .06, .42, green);
        for (int i = 0; i < 8; i++)
            p.Leaves(.3 + i * .48, .7, .34 + i % 3 * .05, .36, green.Mix(Leaf, .5));
        return p;
    }

    private static Piece Pond()
    {
        Col water = Sky.Mix(Lagoon, .18);
        var p = new Piece("pond", 8, 6).Stand(0, 0, 8, 6, 0).OnTop(0, f =>
        {
            f.Rect(.1, .1, 7.8, 5.8, Sand.Mix(Milk, .3), 2.6);
            f.Rect(.35, .35, 7.3, 5.3, Deep(water), 2.4);
            // Set off-centre within the darker water, which leaves a rim .15 wide at the back, .1
            // on the left and .05 on the two near sides, like the shade of a bank.
            f.Rect(.45, .5, 7.15, 5.1, water, 2.3);
            f.Light(.45, .5, 7.15, 5.1, 2.6, 2, 3.4, .5);
            foreach (var (u, v, wide) in new[] { (1.8, 3.9, 1.6), (4.4, 1.4, 1.9), (5.2, 4.3, 1.2) })
                f.Rect(u, v, wide, .07, Milk, .03, .7);
            foreach (var (u, v) in new[] { (5.6, 3), (6.3, 2.4), (2.1, 1.5) })
                f.Disc(u, v, .34, Leaf).Disc(u + .05, v - .03, .11, Berry.Mix(Milk, .45));
        });
        // Reeds and ducks follow in order of growing y, so that nearer ones cover farther ones.
        Reeds(p, .7, 1.3);
        Duck(p, 3.4, 2.6, Honey);
        Duck(p, 4.5, 3.3, Honey.Mix(Milk, .4));
        return Reeds(p, 6.6, 5.1);
    }

    private static Piece Reeds(Piece p, double x, double y) => p.Sketch(x, y, 0,
        Forms.Blade(-18, 46, 5, Pine.Mix(Leaf, .6)) + Forms.Blade(2, 58, 5, Leaf) + Forms.Blade(20, 42, 5, Pine.Mix(Leaf, .4)), 26, 60);

    /// <summary>
    /// The pale ripple goes first, so the body floats on top of it.
    /// </summary>
    private static Piece Duck(Piece p, double x, double y, Col feathers) => p.Sketch(x, y, 0, $"""
        <ellipse rx="24" ry="9" cy="3" fill="{Milk}" opacity=".45"/>
        <path d="M-20-6Q-26-18-18-20Q-8-10 6-12Q20-10 16 0Q8 6-4 5Q-16 4-20-6Z" fill="{feathers}"/>
        <circle cx="10" cy="-18" r="9" fill="{feathers}"/><path d="M17-19Q26-18 25-14Q19-12 16-14Z" fill="{Apricot}"/>
        <circle cx="12" cy="-20" r="1.8" fill="{Ink}"/>
        """, 28, 30);

    /// <summary>A pitched roof whose ridge runs along x.</summary>
    private sealed record Gable(double Left, double Right, double Back, double Front, double Eaves)
    {
        private const double Rise = 2, Over = .35;

        public double Middle => (Back + Front) / 2;
        public double Ridge => Eaves + Rise;

        /// <summary>
        /// The far lower corner of the back slope, seen past the gable at the right.
        /// </summary>
        public (double X, double Y, double Z) BehindEaves => (Right + Over, Back - .05, Eaves);

        /// <summary>A point of the front slope: from left to right, and from the eaves up to the ridge.</summary>
        public (double X, double Y, double Z) At(double along, double up) =>
            (double.Lerp(Left - Over, Right + Over, along), double.Lerp(Front + Over, Middle, up), double.Lerp(Eaves - .2, Ridge + .1, up));

        /// <summary>
        /// This path wants y negated. The peak lies Rise above the eaves passed in: with 2.84 it is
        /// at 4.84, a little under the ridge at 4.9.
        /// </summary>
        public static string Triangle(double back, double front, double eaves) =>
            Forms.Cells($"M{-front} {eaves}H{-back}L{-(back + front) / 2} {eaves + Rise}Z");
    }
}

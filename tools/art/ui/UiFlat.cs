/*
 * Builds one framed picture, "old-flat": a crowded room in front of an evening town. All looks up
 * furniture by name, and Place projects each chosen piece into the room and gives its ids a prefix
 * from the shared counter _placed. Shell supplies the bare room as one more piece, while Town and
 * Laundry return plain SVG. Nothing is sorted by depth: what comes later in the text covers what
 * came before, so the order of the strings runs from back to front.
 */
using System.Text.RegularExpressions;
using static Art.Pal;
using static Art.UiPiece;

namespace Art;

/// <summary>The family's old flat in the town: cosy, and much too full. Made of the same furniture as the house.</summary>
public static partial class UiFlat
{
    private const double Wide = 12, Deep = 9, Height = 4.7;
    /// <summary>
    /// Number for the next id prefix, counted up by Place. All sets it back to zero before the
    /// first piece, so the room shell gets n0- on each run and the names stay repeatable.
    /// </summary>
    private static int _placed;

    public static IEnumerable<UiPiece> All()
    {
        _placed = 0;
        // Two pieces of the same name among these sets make ToDictionary throw, and a name that is
        // in none of them throws at the lookup in Put.
        Dictionary<string, Piece> things = new[]
        {
            Rooms.All(), Walls.All(), Garden.All(), Hall.All(), Kitchen.All(), Hallway.All(),
        }
            .SelectMany(all => all)
            .ToDictionary(p => p.Name);
        string Put(string name, double x, double y, double z = 0, bool mirrored = false) =>
            Place(things[name], x, y, z, mirrored);

        string room = $"""
            {Place(Shell(), 0, 0, 0, false)}{Put("kitchen-window", 3, 0, .1)}
              {Put("little-window", 0, 5.6, .1)}{Put("sun-picture", 0, 3.6)}
            {Put("fridge-sky", 0, 0)}{Put("box-small", .5, .4, 3.85)}{Put("sink", 2, 0)}{Put("stove", 5, 0)}
              {Put("coat-wardrobe", 7.1, 0)}{Put("box", 7.2, 0, 4)}{Put("box-small", 8.7, .1, 4)}
            {Put("drawer-clown", 10, 0)}{Put("box", 10, 0, 1.5)}{Put("palm", 11, .1, 1.5)}
            {Put("lamp-honey-on", 0, 2.05)}{Put("sofa-bed", 0, 3.1, 0, true)}{Put("box-large", 0, 7.2)}
              {Put("box", .2, 7.4, 1.4)}{Put("cuddle-ball", 2.2, 2.1)}
            {Put("rug-sun", 3.2, 4)}{Put("table-coral", 4.1, 3.2)}{Put("chair-oak", 4.1, 3.2, 1.5)}
              {Put("chair-mint", 5.1, 3.6, 1.5, true)}{Put("chair-oak", 6.1, 3.3, 1.5)}
            {Put("armchair-coral", 8.6, 2.8, 0, true)}{Put("toy-box", 9.6, 5.4)}{Put("box-open", 3.4, 7)}
              {Put("box", 4.6, 7.5)}{Put("box-small", 4.6, 7.5, .95)}{Put("high-chair", 7.4, 6.2)}
              {Put("box-large", 10.9, 3.2)}{Put("rolling-ball", 6.2, 7.6)}{Put("kettle", 2.2, 7.8)}
            {Laundry()}
            """;
        yield return Framed(
            "old-flat", 2000, 1250, Town() + $"""<g transform="translate(-104 -172) scale(1.42)">{room}</g>""",
            Down("evening", -625, 625, (0, "#8f8fd0", 1), (.55, "#e7a9b4", 1), (1, "#ffd9a8", 1))
                + Down("haze", -625, 625, (0, "#ffd9a8", 0), (.5, "#f3b8a8", .2), (1, "#ffd9a8", .75)) + UiNature.Defs);
    }

    private static string Place(Piece piece, double x, double y, double z, bool mirrored)
    {
        // Each drawing numbers its gradients from one, so they need their own names in a common picture.
        string own = $"n{_placed++}-";
        string svg = piece.Svg(0);
        // Takes what lies between the outer svg tags and puts the prefix behind each match of
        // Names: with n3-, an id "a" becomes "n3-a" and url(#a) becomes url(#n3-a). Definition and
        // reference must change together, or a shape loses its paint.
        string inner = Names().Replace(svg[(svg.IndexOf('>') + 1)..svg.LastIndexOf("</svg>", StringComparison.Ordinal)], m =>
            m.Value + own);
        (double w, double d) = mirrored ? (piece.D, piece.W) : (piece.W, piece.D);
        // Projects the middle of the footprint, then lifts it by z. A piece 2 wide and 1 deep at
        // (3, 4) has its middle at (4, 4.5), which gives -.5 HX across and 8.5 HY down. Mirrored,
        // the sides swap, the middle is (3.5, 5) and the place is -1.5 HX and again 8.5 HY.
        double left = (x - y + (w - d) / 2) * Piece.HX, top = (x + y + (w + d) / 2) * Piece.HY - z * Piece.HZ;
        return $"""
            <g transform="translate({left:0.#} {top:0.#}){(mirrored ? " scale(-1 1)" : "")}">{inner}</g>

            """;
    }

    [GeneratedRegex("\\bid=\"|url\\(#|href=\"#")]
    private static partial Regex Names();

    private static Piece Shell()
    {
        Col paper = Apricot.Mix(Cream, .6), stripe = Apricot.Mix(Cream, .76), boards = Wood.Mix(Cream, .2);
        void Wall(Face f, double length)
        {
            f.Rect(0, 0, length, Height, paper);
            for (double u = .2; u < length; u += .8)
                f.Rect(u, 0, .34, Height, stripe);
            f.Rect(0, 0, length, .3, Milk.Mix(Sand, .2));
            f.Rect(0, .25, length, .05, Milk);
            f.Rect(0, Height - .16, length, .16, Milk);
            f.Fade(0, 1.8, 0, Height, .16);
        }

        var shell = new Piece("old-flat-room", Wide, Deep);
        shell.Box(-.3, -.3, 0, Wide, 0, Height, Cream, .02, .02, 0, Milk);
        shell.OnLeft(0, f => Wall(f, Wide));
        shell.Box(-.3, 0, 0, 0, Deep, Height, Cream, .02, .02, 0, Milk);
        shell.OnRight(0, f => Wall(f, Deep));
        shell.OnLeft(Deep, f => f.Rect(0, -.5, Wide, .5, Bark.Mix(Sand, .35)));
        shell.OnRight(Wide, f => f.Rect(0, -.5, Deep, .5, Bark.Mix(Sand, .35)));
        return shell.OnTop(0, f =>
        {
            f.Rect(0, 0, Wide, Deep, boards.Mix(Bark, .25));
            // Boards are 3 long and each row starts 1.3 further left, wrapped at 3, so the joints
            // don't line up: row 1 starts at -1.3 and its first board is cut to run from 0 to 1.7.
            // The darker floor shows through the gaps. The narrowest offcut, .1 at the end of row
            // 7, still exceeds the .04 taken off for the gap; another shift has to keep that true.
            for (int row = 0; row < Deep * 2; row++)
                for (double u = -(row * 1.3 % 3); u < Wide; u += 3)
                    f.Rect(
                        Math.Max(0, u) + .02, row * .5 + .02, Math.Min(Wide, u + 3) - Math.Max(0, u) - .04, .46,
                        boards.Mix(row * 7 % 3 == 0 ? Honey : Bark, .08), .03);
            f.Fade(0, 1.6, 0, Deep, .18);
        });
    }

    private static string Town()
    {
        string blocks = "";
        // The first eight blocks stand at the back and the last seven cover them. The remainders
        // scatter the roofs without chance: block 1 tops out at -253, block 8 at 134. The height
        // of 1100 takes even the highest block past the lower edge at 625.
        for (int i = 0; i < 15; i++)
        {
            bool near = i >= 8;
            double x = near ? -1040 + (i - 8) * 300 : -1010 + i * 262;
            double top = near ? 70 + i * 83 % 150 : -390 + i * 137 % 230;
            double width = near ? 250 : 210;
            Col wall = near ? Plum.Mix(Coral, .35).Mix(Lilac, .3) : Lilac.Mix(Coral, .3).Mix(Milk, .25);
            blocks += $"""
                <rect fill="{wall}" x="{x}" y="{top}" width="{width}" height="1100" rx="10"/>
                  <rect fill="{wall.Mix(Milk, .25)}" x="{x - 8}" y="{top - 8}" width="{width + 16}" height="18" rx="9"/>
                """;
            for (int window = 0; window < 24; window++)
            {
                bool lit = (window * 5 + i * 3) % 7 < 3;
                blocks += $"""
                    <rect fill="{(lit ? Honey.Mix(Milk, .4) : wall.Mix(Plum, .2))}"
                        x="{x + 28 + window % 3 * (width - 56 - 38) / 2}" y="{top + 40 + window / 3 * 82}" width="38" height="46"
                        rx="7"/>
                    """;
            }
        }

        return $"""
            <rect fill="url(#evening)" x="-1000" y="-625" width="2000" height="1250"/>
              {UiNature.Cloud(-560, -520, 1, .35)}{UiNature.Cloud(690, -540, 1.2, .35)}{blocks}
              <rect fill="url(#haze)" x="-1000" y="-625" width="2000" height="1250"/>
            """;
    }

    // From wall to wall, right across the room.
    private static string Laundry()
    {
        const double left = -380, right = 330;
        Col[] colours = [Coral, Milk, Honey, Lagoon, Berry, Milk, Leaf, Lilac, Apricot];
        string[] shapes =
        [
            "M-13 0Q0 8 13 0L30 12L22 27L15 23V56H-15V23L-22 27L-30 12Z", "M-16 0H16V50Q16 56 9 56H4V14H-4V56H-9Q-16 56 -16 50Z",
            "M-7 0H7V26Q22 28 21 36T6 42H0Q-7 42 -7 34Z",
        ];
        string clothes = "";
        for (int i = 0; i < colours.Length; i++)
        {
            // Follows the rope drawn below. Its control point lies midway between the ends, so x
            // grows evenly with t, and the last term adds the sag. The fifth garment has t = .5
            // and hangs at (-25, -14.5), where the rope is at -14.25.
            double t = (i + .7) / (colours.Length + .4), x = left + (right - left) * t, y = -26 - 45 * t + 4 * 34 * t * (1 - t);
            Col c = colours[i];
            string shape = shapes[i % 3];
            clothes += $"""
                <g transform="translate({x:0.#} {y:0.#}) rotate({i % 2 * 6 - 3})">
                  <path fill="{c.Mix(Dusk(c), .3)}" transform="translate(2.5 2)" d="{shape}"/>
                  <path fill="{c.Mix(Milk, .1)}" d="{shape}"/>
                  <path stroke="{Wood}" stroke-width="4" stroke-linecap="round" d="M-9 -5V4M9 -5V4"/></g>
                """;
        }

        return $"""<path fill="none" stroke="{Bark}" stroke-width="3" d="M{left} -26Q-25 20 {right} -71"/>{clothes}""";
    }
}

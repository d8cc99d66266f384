namespace Art;

/// <summary>Solids with flat sides: boxes, basins, slopes.</summary>
public sealed partial class Piece
{
    /// <summary>
    /// Box with rounded upright edges (r) and a lit upper rim (edge). soft = a really round rim (2 tight, 4 for cushions).
    /// </summary>
    public Piece Box(
        double x0, double y0, double z0, double x1, double y1, double z1, Col c,
        double r = .08, double edge = .05, int soft = 0, Col? top = null)
    {
        double height = z1 - z0;
        Plot plot = Plot.Of(x0, y0, x1, y1, r);
        edge = Math.Min(edge, height * .9);
        string light = Around(plot, Pal.Left(c), Pal.Right(c), soft > 0 ? .12 : .25);
        Raw($"""<path fill="{light}" d="M{Front(plot, z1 - edge * .6)}L{FrontBack(plot, z0)}Z"/>""");
        if (height > .5 && z0 < .6)
            Foot(plot, z0, Math.Min(1.4, height * .7), Pal.Dusk(c));

        Col lid = top ?? Pal.Top(c);
        return soft == 0 ? FlatLid(plot, z1, edge, c, lid) : SoftLid(plot, z1, edge, soft * 3, c, lid);
    }

    /// <summary>A flat field between any points of space: slopes, struts, cloth.</summary>
    public Piece Flat(Col c, params (double X, double Y, double Z)[] corners)
    {
        string outline = string.Join("L", corners.Select(corner => Point(corner.X, corner.Y, corner.Z)));
        return Raw($"""<path fill="{c}" d="M{outline}Z"/>""");
    }

    /// <summary>An opening in a top face: inner walls and a floor `depth` below.</summary>
    public Piece Basin(
        double x0, double y0, double x1, double y1, double z, double depth, Col c, double r = .08, Col? floor = null)
    {
        Plot plot = Plot.Of(x0, y0, x1, y1, r);
        string opening = Outline(plot, z);
        string clip = Def("c" + opening, "c", id => $"""<clipPath id="{id}"><path d="{opening}"/></clipPath>""");

        Col left = Pal.Deep(c), right = Pal.Right(c);
        double start = Across(x0, y1), back = Across(x0, y0), end = Across(x1, y0), turn = 6 + plot.R * 30;
        string walls = Ramp(start, end, (start, left), (back - turn, left), (back + turn, right), (end, right.Mix(Pal.Cream, .2)));
        Raw($"""<path fill="{walls}" d="{opening}"/>""");
        return Raw($"""
            <path clip-path="url(#{clip})" fill="{floor ?? right.Mix(Pal.Cream, .25)}" d="{Outline(plot, z - depth)}"/>
            """);
    }

    private Piece FlatLid(Plot plot, double z, double edge, Col c, Col lid)
    {
        string rim = edge < .02 ? lid.ToString() : Around(plot, Pal.Glint(c), Pal.Top(c), .4);
        Raw($"""<path fill="{rim}" d="{Outline(plot, z - edge)}"/>""");
        return Raw($"""<path fill="{lid}" d="{Outline(plot.Inset(edge), z)}"/>""");
    }

    /// <summary>A round rim: the same outline again and again, smaller, higher and closer to the top's colour.</summary>
    private Piece SoftLid(Plot plot, double z, double edge, int steps, Col c, Col lid)
    {
        string outline = Outline(plot, z - edge);
        string id = Def(outline, "o", own => $"""<path id="{own}" d="{outline}"/>""");
        (double X, double Y) middle = At((plot.X0 + plot.X1) / 2, (plot.Y0 + plot.Y1) / 2, z - edge);
        for (int i = 0; i <= steps; i++)
        {
            double share = (double)i / steps, angle = share * Math.PI / 2;
            string fill = i == steps
                ? lid.ToString()
                : Around(plot, Pal.Left(c).Mix(lid, share), Pal.Right(c).Mix(lid, share), .12, .1 * (1 - share));
            string place = i == 0
                ? ""
                : $" transform=\"{Shrunk(plot, middle, edge * (1 - Math.Cos(angle)), edge * Math.Sin(angle) * HZ)}\"";
            Raw($"""<use href="#{id}" fill="{fill}"{place}/>""");
        }

        return this;
    }

    /// <summary>The transformation that draws a plot's outline smaller by `inset` cells on each side, and higher by `up` pixels.</summary>
    private static string Shrunk(Plot plot, (double X, double Y) middle, double inset, double up)
    {
        double x = 1 - 2 * inset / plot.Wide, y = 1 - 2 * inset / plot.Deep;
        double even = (x + y) / 2, down = (x - y) / 4, aside = x - y;
        double left = middle.X - even * middle.X - aside * middle.Y, top = middle.Y - up - down * middle.X - even * middle.Y;
        return $"matrix({N(even, 3)} {N(down, 3)} {N(aside, 3)} {N(even, 3)} {N(left)} {N(top)})";
    }

    /// <summary>Soft shade that rises from the floor along both visible sides.</summary>
    private void Foot(Plot plot, double z, double height, Col dusk)
    {
        double top = z + height;
        Shade(plot, z, height, dusk, 1,
            Turn(plot.Left, 135, 90, top), Turn(plot.Front, 90, 45, top), Turn(plot.Front, 45, 90, z), Turn(plot.Left, 90, 135, z));
        Shade(plot, z, height, dusk, -1,
            Turn(plot.Front, 45, 0, top), Turn(plot.Right, 0, -45, top), Turn(plot.Right, -45, 0, z), Turn(plot.Front, 0, 45, z));
    }

    private void Shade(Plot plot, double z, double height, Col dusk, int side, params string[] outline)
    {
        (double X, double Y) from = At(plot.X1, plot.Y1, z);
        double pixels = height * HZ;
        string id = Def($"{from}{height}{side}{dusk}", "f", own => $"""
            <linearGradient id="{own}" gradientUnits="userSpaceOnUse" x1="{N(from.X)}" y1="{N(from.Y)}"
                x2="{N(from.X + side * pixels * .4)}" y2="{N(from.Y - pixels * .8)}">
              <stop stop-color="{dusk}" stop-opacity=".2"/>
              <stop offset="1" stop-color="{dusk}" stop-opacity="0"/></linearGradient>
            """);
        Raw($"""<path fill="url(#{id})" d="M{string.Join("L", outline)}Z"/>""");
    }
}

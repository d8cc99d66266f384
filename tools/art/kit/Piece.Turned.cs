using System.Text;

namespace Art;

/// <summary>Solids that are round: poles, pots, balls, leaves.</summary>
public sealed partial class Piece
{
    /// <summary>A round bar between two points of space.</summary>
    public Piece Bar((double X, double Y, double Z) from, (double X, double Y, double Z) to, double r, Col c)
    {
        string line = $"M{Point(from.X, from.Y, from.Z)}L{Point(to.X, to.Y, to.Z)}";
        return Raw($"""
            <path d="{line}" fill="none" stroke-linecap="round" stroke="{Pal.Right(c)}" stroke-width="{N(r * 2 * U)}"/>
              <path d="{line}" fill="none" stroke-linecap="round" stroke="{Pal.Glint(c)}" stroke-width="{N(r * .6 * U)}"
                transform="translate({N(-r * .35 * U)} {N(-r * .25 * U)})"/>
            """);
    }

    /// <summary>Upright cylinder.</summary>
    public Piece Post(double cx, double cy, double z0, double z1, double r, Col c) => Turned(cx, cy, c, false, (z0, r), (z1, r));

    /// <summary>A turned shape (pots, lampshades, vases): radius at each height, joined by smooth or straight sides.</summary>
    public Piece Turned(double cx, double cy, Col c, bool open, params (double Z, double R)[] profile)
    {
        (double Z, double R) foot = profile[0], rim = profile[^1];
        double widest = profile.Max(ring => ring.R) * U, middle = Across(cx, cy);
        Grow(middle - widest, At(cx, cy, foot.Z).Y + widest / 2);
        Grow(middle + widest, At(cx, cy, rim.Z).Y - rim.R * U / 2);

        string End(double z, double r, int side)
        {
            (double x, double y) = At(cx, cy, z);
            return N(x + side * r * U) + " " + N(y);
        }

        string Round((double Z, double R) ring, int side) => $"A{N(ring.R * U)} {N(ring.R * U / 2)} 0 0 1 {End(ring.Z, ring.R, side)}";

        string outline = "M" + End(foot.Z, foot.R, -1) + Side(profile, (z, r) => End(z, r, -1)) + Round(rim, 1)
            + Side([.. profile.Reverse()], (z, r) => End(z, r, 1)) + Round(foot, -1) + "Z";
        Raw($"""<path fill="{RoundLight(middle - widest, middle + widest, c)}" d="{outline}"/>""");
        return Mouth(At(cx, cy, rim.Z), rim.R * U, c, open);
    }

    public Piece Ball(double x, double y, double z, double r, Col c)
    {
        (double X, double Y) middle = Globe(x, y, z, r * U);
        string id = Def("b" + c, "b", own => $"""
            <radialGradient id="{own}" cx=".36" cy=".3" r=".75">
              <stop offset="0" stop-color="{Pal.Glint(c)}"/>
              <stop offset=".4" stop-color="{c}"/>
              <stop offset="1" stop-color="{Pal.Deep(c)}"/></radialGradient>
            """);
        return Raw($"""<circle cx="{N(middle.X)}" cy="{N(middle.Y)}" r="{N(r * U)}" fill="url(#{id})"/>""");
    }

    /// <summary>A clump of leaves: a ball with a leafy edge and a few lit leaves, matt where a Ball shines.</summary>
    public Piece Leaves(double x, double y, double z, double r, Col c)
    {
        double size = r * U;
        (double X, double Y) middle = Globe(x, y, z, size);
        string id = Def("l" + c, "l", own => $"""
            <radialGradient id="{own}" cx=".38" cy=".28" r=".8">
              <stop offset="0" stop-color="{c.Mix(Pal.Honey, .22).Mix(Pal.Milk, .22)}"/>
              <stop offset=".5" stop-color="{c}"/>
              <stop offset="1" stop-color="{c.Mix(Pal.Dusk(c), .26)}"/></radialGradient>
            """);
        Raw($"""<path fill="url(#{id})" d="{LeafyEdge(middle, size, turn: x * 3)}"/>""");

        Col lit = c.Mix(Pal.Honey, .25).Mix(Pal.Milk, .35);
        foreach (var (u, v, opacity) in new[] { (-.42, -.36, .5), (-.05, -.58, .5), (-.55, .08, .35), (.2, -.12, .28), (-.12, .2, .22) })
            LitLeaf(middle.X + (u - .13) * size, middle.Y + (v + .05) * size, size, lit, opacity);
        return this;
    }

    /// <summary>One side of a turned shape, smooth through the profile; two rings are joined by a straight line.</summary>
    private static string Side((double Z, double R)[] rings, Func<double, double, string> end)
    {
        if (rings.Length == 2)
            return "L" + end(rings[1].Z, rings[1].R);

        StringBuilder side = new();
        for (int i = 1; i < rings.Length; i++)
        {
            (double Z, double R) before = rings[Math.Max(i - 2, 0)], from = rings[i - 1];
            (double Z, double R) to = rings[i], after = rings[Math.Min(i + 1, rings.Length - 1)];
            string leaving = end(from.Z + (to.Z - before.Z) / 6, from.R + (to.R - before.R) / 6);
            string arriving = end(to.Z - (after.Z - from.Z) / 6, to.R - (after.R - from.R) / 6);
            side.Append($"C{leaving} {arriving} {end(to.Z, to.R)}");
        }

        return side.ToString();
    }

    private string RoundLight(double start, double end, Col c) => Ramp(start, end,
        (start, Pal.Left(c).Mix(Pal.Plum, .12)),
        (start + (end - start) * .3, Pal.Left(c).Mix(Pal.Milk, .22)),
        (start + (end - start) * .55, Pal.Left(c)),
        (end, Pal.Right(c).Mix(Pal.Plum, .1)));

    private Piece Mouth((double X, double Y) middle, double size, Col c, bool open)
    {
        Raw($"""
            <ellipse cx="{N(middle.X)}" cy="{N(middle.Y)}" rx="{N(size)}" ry="{N(size / 2)}"
                fill="{(open ? Pal.Glint(c) : Pal.Top(c))}"/>
            """);
        return !open ? this : Raw($"""
            <ellipse cx="{N(middle.X)}" cy="{N(middle.Y + .6)}" rx="{N(size * .86)}" ry="{N(size * .42)}" fill="{Pal.Deep(c)}"/>
            """);
    }

    /// <summary>Makes room for something round and tells where its middle lies in the picture.</summary>
    private (double X, double Y) Globe(double x, double y, double z, double size)
    {
        (double X, double Y) middle = At(x, y, z);
        Grow(middle.X - size, middle.Y - size);
        Grow(middle.X + size, middle.Y + size);
        return middle;
    }

    private static string LeafyEdge((double X, double Y) middle, double size, double turn)
    {
        const int Bumps = 11;
        StringBuilder edge = new();
        for (int i = 0; i <= Bumps; i++)
        {
            double angle = (i + turn) * 2 * Math.PI / Bumps;
            string at = N(middle.X + Math.Cos(angle) * size * .93) + " " + N(middle.Y + Math.Sin(angle) * size * .93);
            edge.Append(i == 0 ? "M" + at : $"A{N(size * .3)} {N(size * .3)} 0 0 1 {at}");
        }

        return edge.Append('Z').ToString();
    }

    private void LitLeaf(double x, double y, double size, Col c, double opacity) => Raw($"""
        <path fill="{c}" opacity="{N(opacity, 2)}"
            d="M{N(x)} {N(y)}q{N(size * .12)} {N(-size * .2)} {N(size * .28)} {N(-size * .06)}
              q{N(-size * .1)} {N(size * .16)} {N(-size * .28)} {N(size * .06)}Z"/>
        """);
}

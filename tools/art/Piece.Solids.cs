using System.Text;

namespace Art;

/// <summary>The solids that recipes are made of.</summary>
public sealed partial class Piece
{
    /// <summary>Box with rounded upright edges (r) and a lit upper rim (edge). soft = a really round rim (2 tight, 4 for cushions).</summary>
    public Piece Box(double x0, double y0, double z0, double x1, double y1, double z1, Col c, double r = .08, double edge = .05, int soft = 0, Col? top = null)
    {
        r = Math.Min(r, Math.Min(x1 - x0, y1 - y0) / 2);
        Col l = Pal.Left(c), rt = Pal.Right(c), t = top ?? Pal.Top(c);
        edge = Math.Min(edge, (z1 - z0) * .9);
        _body.Append($"<path fill=\"{Around(x0, y0, x1, y1, r, l, rt, soft > 0 ? .12 : .25)}\" d=\"M{Front(x0, y0, x1, y1, r, z1 - edge * .6)}L{FrontBack(x0, y0, x1, y1, r, z0)}Z\"/>\n");
        if (z1 - z0 > .5 && z0 < .6)
            Foot(x0, y0, x1, y1, r, z0, Math.Min(1.4, (z1 - z0) * .7), Pal.Dusk(c));
        var o = Outline(x0, y0, x1, y1, r, z1 - edge);
        if (soft == 0)
        {
            _body.Append($"<path fill=\"{(edge < .02 ? t.ToString() : Around(x0, y0, x1, y1, r, Pal.Glint(c), Pal.Top(c), .4))}\" d=\"{o}\"/>\n");
            _body.Append($"<path fill=\"{t}\" d=\"{Outline(x0 + edge, y0 + edge, x1 - edge, y1 - edge, Math.Max(r - edge, .02), z1)}\"/>\n");
            return this;
        }
        // a round rim: the same outline again and again, smaller, higher and closer to the top's colour
        var id = Def(o, "o", i => $"<path id=\"{i}\" d=\"{o}\"/>");
        var m = At((x0 + x1) / 2, (y0 + y1) / 2, z1 - edge);
        int steps = soft * 3;
        for (int i = 0; i <= steps; i++)
        {
            double a = (double)i / steps * Math.PI / 2, ins = edge * (1 - Math.Cos(a)), up = edge * Math.Sin(a) * HZ, s = (double)i / steps;
            double kx = 1 - 2 * ins / (x1 - x0), ky = 1 - 2 * ins / (y1 - y0), A = (kx + ky) / 2, B = (kx - ky) / 4, C = kx - ky;
            var fill = i == steps ? t.ToString() : Around(x0, y0, x1, y1, r, l.Mix(t, s), rt.Mix(t, s), .12);
            _body.Append($"<use href=\"#{id}\" fill=\"{fill}\"{(i == 0 ? "" : $" transform=\"matrix({N(A, 3)} {N(B, 3)} {N(C, 3)} {N(A, 3)} {N(m.X - A * m.X - C * m.Y)} {N(m.Y - up - B * m.X - A * m.Y)})\"")}/>\n");
        }
        return this;
    }

    /// <summary>Soft shade that rises from the floor along both visible sides.</summary>
    private void Foot(double x0, double y0, double x1, double y1, double r, double z, double h, Col dusk)
    {
        var p = At(x1, y1, z);
        double px = h * HZ;
        foreach (var k in new[] { 1, -1 })
        {
            var g = "url(#" + Def($"{p}{h}{k}{dusk}", "f", id => $"<linearGradient id=\"{id}\" gradientUnits=\"userSpaceOnUse\" x1=\"{N(p.X)}\" y1=\"{N(p.Y)}\" x2=\"{N(p.X + k * px * .4)}\" y2=\"{N(p.Y - px * .8)}\"><stop stop-color=\"{dusk}\" stop-opacity=\".2\"/><stop offset=\"1\" stop-color=\"{dusk}\" stop-opacity=\"0\"/></linearGradient>") + ")";
            double bx = x1 - r, by = y1 - r;
            string d = k == 1
                ? $"M{Pt(x0 + r - r * Q, by + r * Q, z + h)}{Arc(x0 + r, by, r, 135, 90, z + h)}L{Pt(bx, y1, z + h)}{Arc(bx, by, r, 90, 45, z + h)}L{Pt(bx + r * Q, by + r * Q, z)}{Arc(bx, by, r, 45, 90, z)}L{Pt(x0 + r, y1, z)}{Arc(x0 + r, by, r, 90, 135, z)}Z"
                : $"M{Pt(bx + r * Q, by + r * Q, z + h)}{Arc(bx, by, r, 45, 0, z + h)}L{Pt(x1, y0 + r, z + h)}{Arc(bx, y0 + r, r, 0, -45, z + h)}L{Pt(bx + r * Q, y0 + r - r * Q, z)}{Arc(bx, y0 + r, r, -45, 0, z)}L{Pt(x1, by, z)}{Arc(bx, by, r, 0, 45, z)}Z";
            _body.Append($"<path fill=\"{g}\" d=\"{d}\"/>\n");
        }
    }

    /// <summary>A flat field between any points of space: slopes, struts, cloth.</summary>
    public Piece Flat(Col c, params (double x, double y, double z)[] corners) =>
        Raw($"<path fill=\"{c}\" d=\"M{string.Join("L", corners.Select(k => Pt(k.x, k.y, k.z)))}Z\"/>");

    /// <summary>A round bar between two points of space.</summary>
    public Piece Bar((double x, double y, double z) a, (double x, double y, double z) b, double r, Col c)
    {
        var (p, q) = (At(a.x, a.y, a.z), At(b.x, b.y, b.z));
        string line = $"<path d=\"M{N(p.X)} {N(p.Y)}L{N(q.X)} {N(q.Y)}\" fill=\"none\" stroke-linecap=\"round\" stroke=";
        return Raw($"{line}\"{Pal.Right(c)}\" stroke-width=\"{N(r * 2 * U)}\"/>{line}\"{Pal.Glint(c)}\" stroke-width=\"{N(r * .6 * U)}\" transform=\"translate({N(-r * .35 * U)} {N(-r * .25 * U)})\"/>");
    }

    /// <summary>Upright cylinder.</summary>
    public Piece Post(double cx, double cy, double z0, double z1, double r, Col c) => Turned(cx, cy, c, false, (z0, r), (z1, r));

    /// <summary>An opening in a top face: inner walls and a floor `depth` below.</summary>
    public Piece Basin(double x0, double y0, double x1, double y1, double z, double depth, Col c, double r = .08, Col? floor = null)
    {
        r = Math.Min(r, Math.Min(x1 - x0, y1 - y0) / 2);
        var o = Outline(x0, y0, x1, y1, r, z);
        var clip = Def("c" + o, "c", id => $"<clipPath id=\"{id}\"><path d=\"{o}\"/></clipPath>");
        double a = Across(x0, y1), m = Across(x0, y0), e = Across(x1, y0);
        Col dl = Pal.Deep(c), dr = Pal.Right(c);
        var g = Ramp(a, e, (a, dl), (m - 6 - r * 30, dl), (m + 6 + r * 30, dr), (e, dr.Mix(Pal.Cream, .2)));
        _body.Append($"<path fill=\"{g}\" d=\"{o}\"/>\n<path clip-path=\"url(#{clip})\" fill=\"{floor ?? Pal.Right(c).Mix(Pal.Cream, .25)}\" d=\"{Outline(x0, y0, x1, y1, r, z - depth)}\"/>\n");
        return this;
    }

    /// <summary>A turned shape (pots, lampshades, vases): radius at each height, joined by smooth or straight sides.</summary>
    public Piece Turned(double cx, double cy, Col c, bool open, params (double z, double r)[] prof)
    {
        double rm = prof.Max(p => p.r), X = Across(cx, cy);
        Grow(X - rm * U, At(cx, cy, prof[0].z).Y + rm * U / 2);
        Grow(X + rm * U, At(cx, cy, prof[^1].z).Y - prof[^1].r * U / 2);
        string L(double z, double r, int s)
        {
            var p = At(cx, cy, z);
            return N(p.X + s * r * U) + " " + N(p.Y);
        }
        string Ell(double r, int sweep) => $"A{N(r * U)} {N(r * U / 2)} 0 0 {sweep} ";
        var sb = new StringBuilder("M" + L(prof[0].z, prof[0].r, -1));
        string Side(IEnumerable<(double z, double r)> ps, int s)
        {
            var q = ps.ToArray();
            var o = "";
            for (int i = 1; i < q.Length; i++)
            {   // smooth through the profile points
                var p0 = q[Math.Max(i - 2, 0)];
                var p1 = q[i - 1];
                var p2 = q[i];
                var p3 = q[Math.Min(i + 1, q.Length - 1)];
                if (q.Length == 2)
                {
                    o += "L" + L(p2.z, p2.r, s);
                    break;
                }
                o += $"C{L(p1.z + (p2.z - p0.z) / 6, p1.r + (p2.r - p0.r) / 6, s)} {L(p2.z - (p3.z - p1.z) / 6, p2.r - (p3.r - p1.r) / 6, s)} {L(p2.z, p2.r, s)}";
            }
            return o;
        }
        sb.Append(Side(prof, -1)).Append(Ell(prof[^1].r, 1)).Append(L(prof[^1].z, prof[^1].r, 1)).Append(Side(prof.Reverse(), 1)).Append(Ell(prof[0].r, 1)).Append(L(prof[0].z, prof[0].r, -1)).Append('Z');
        double a = X - rm * U, b = X + rm * U;
        var g = Ramp(a, b, (a, Pal.Left(c).Mix(Pal.Plum, .12)), (a + (b - a) * .3, Pal.Left(c).Mix(Pal.Milk, .22)), (a + (b - a) * .55, Pal.Left(c)), (b, Pal.Right(c).Mix(Pal.Plum, .1)));
        _body.Append($"<path fill=\"{g}\" d=\"{sb}\"/>\n");
        var t = At(cx, cy, prof[^1].z);
        var tr = prof[^1].r;
        _body.Append($"<ellipse cx=\"{N(t.X)}\" cy=\"{N(t.Y)}\" rx=\"{N(tr * U)}\" ry=\"{N(tr * U / 2)}\" fill=\"{(open ? Pal.Glint(c) : Pal.Top(c))}\"/>\n");
        if (open)
            _body.Append($"<ellipse cx=\"{N(t.X)}\" cy=\"{N(t.Y + .6)}\" rx=\"{N(tr * U * .86)}\" ry=\"{N(tr * U * .42)}\" fill=\"{Pal.Deep(c)}\"/>\n");
        return this;
    }

    public Piece Ball(double x, double y, double z, double r, Col c)
    {
        var p = At(x, y, z);
        double R = r * U;
        Grow(p.X - R, p.Y - R);
        Grow(p.X + R, p.Y + R);
        var id = Def("b" + c, "b", i => $"<radialGradient id=\"{i}\" cx=\".36\" cy=\".3\" r=\".75\"><stop offset=\"0\" stop-color=\"{Pal.Glint(c)}\"/><stop offset=\".4\" stop-color=\"{c}\"/><stop offset=\"1\" stop-color=\"{Pal.Deep(c)}\"/></radialGradient>");
        return Raw($"<circle cx=\"{N(p.X)}\" cy=\"{N(p.Y)}\" r=\"{N(R)}\" fill=\"url(#{id})\"/>");
    }

    /// <summary>A clump of leaves: a ball with a leafy edge and a few lit leaves, matt where a Ball shines.</summary>
    public Piece Leaves(double x, double y, double z, double r, Col c)
    {
        var p = At(x, y, z);
        double R = r * U;
        Grow(p.X - R, p.Y - R);
        Grow(p.X + R, p.Y + R);
        var id = Def("l" + c, "l", i => $"<radialGradient id=\"{i}\" cx=\".38\" cy=\".28\" r=\".8\"><stop offset=\"0\" stop-color=\"{c.Mix(Pal.Honey, .22).Mix(Pal.Milk, .22)}\"/><stop offset=\".5\" stop-color=\"{c}\"/><stop offset=\"1\" stop-color=\"{c.Mix(Pal.Dusk(c), .26)}\"/></radialGradient>");
        const int Bumps = 11;
        var sb = new StringBuilder();
        for (int i = 0; i <= Bumps; i++)
        {
            double a = (i + x * 3) * 2 * Math.PI / Bumps;
            string at = N(p.X + Math.Cos(a) * R * .93) + " " + N(p.Y + Math.Sin(a) * R * .93);
            sb.Append(i == 0 ? "M" + at : $"A{N(R * .3)} {N(R * .3)} 0 0 1 {at}");
        }
        Raw($"<path fill=\"url(#{id})\" d=\"{sb}Z\"/>");
        foreach (var (u, v, o) in new[] { (-.42, -.36, .5), (-.05, -.58, .5), (-.55, .08, .35), (.2, -.12, .28), (-.12, .2, .22) })
            Raw($"<path fill=\"{c.Mix(Pal.Honey, .25).Mix(Pal.Milk, .35)}\" opacity=\"{N(o, 2)}\" d=\"M{N(p.X + (u - .13) * R)} {N(p.Y + (v + .05) * R)}q{N(R * .12)} {N(-R * .2)} {N(R * .28)} {N(-R * .06)}q{N(-R * .1)} {N(R * .16)} {N(-R * .28)} {N(R * .06)}Z\"/>");
        return this;
    }
}

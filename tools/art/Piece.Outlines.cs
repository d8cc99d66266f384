namespace Art;

/// <summary>Outlines of a rounded rectangle that lies at height z, and the light around its sides.</summary>
public sealed partial class Piece
{
    private const double Q = .70711;

    // ---- outlines of a rounded rectangle on the ground, at height z

    private string Arc(double cx, double cy, double r, double a0, double a1, double z)
    {
        if (r <= 0)
            return "";
        double k = 4.0 / 3 * Math.Tan((a1 - a0) / 4 * Math.PI / 180) * r;
        (double c, double s) A = (Math.Cos(a0 * Math.PI / 180), Math.Sin(a0 * Math.PI / 180)), B = (Math.Cos(a1 * Math.PI / 180), Math.Sin(a1 * Math.PI / 180));
        return $"C{Pt(cx + r * A.c - k * A.s, cy + r * A.s + k * A.c, z)} {Pt(cx + r * B.c + k * B.s, cy + r * B.s - k * B.c, z)} {Pt(cx + r * B.c, cy + r * B.s, z)}";
    }

    /// <summary>Left silhouette, front corner, right silhouette.</summary>
    private string Front(double x0, double y0, double x1, double y1, double r, double z) =>
        Pt(x0 + r - r * Q, y1 - r + r * Q, z) + Arc(x0 + r, y1 - r, r, 135, 90, z) + "L" + Pt(x1 - r, y1, z) + Arc(x1 - r, y1 - r, r, 90, 0, z) + "L" + Pt(x1, y0 + r, z) + Arc(x1 - r, y0 + r, r, 0, -45, z);

    /// <summary>The same, walked from right to left.</summary>
    private string FrontBack(double x0, double y0, double x1, double y1, double r, double z) =>
        Pt(x1 - r + r * Q, y0 + r - r * Q, z) + Arc(x1 - r, y0 + r, r, -45, 0, z) + "L" + Pt(x1, y1 - r, z) + Arc(x1 - r, y1 - r, r, 0, 90, z) + "L" + Pt(x0 + r, y1, z) + Arc(x0 + r, y1 - r, r, 90, 135, z);

    private string Outline(double x0, double y0, double x1, double y1, double r, double z) =>
        "M" + Front(x0, y0, x1, y1, r, z) + Arc(x1 - r, y0 + r, r, -45, -90, z) + "L" + Pt(x0 + r, y0, z) + Arc(x0 + r, y0 + r, r, -90, -180, z) + "L" + Pt(x0, y1 - r, z) + Arc(x0 + r, y1 - r, r, 180, 135, z) + "Z";

    private double Across(double x, double y) => (x - y - (W - D) / 2) * HX;

    private string Around(double x0, double y0, double x1, double y1, double r, Col l, Col rt, double glint = .25)
    {
        double a = Across(x0 + r - r * Q, y1 - r + r * Q), b = Across(x0 + r, y1), c = Across(x1 - r, y1), m = Across(x1 - r + r * Q, y1 - r + r * Q), e = Across(x1, y1 - r), f = Across(x1, y0 + r), g = Across(x1 - r + r * Q, y0 + r - r * Q);
        return Ramp(a, g, (a, l.Mix(Pal.Plum, .10)), (b, l), (c, l), (m, l.Mix(rt, .5).Mix(Pal.Milk, glint)), (e, rt), (f, rt), (g, rt.Mix(Pal.Plum, .12)));
    }
}

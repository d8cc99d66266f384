namespace Art;

/// <summary>Outlines of a plot that lies at height z, and the light around the sides of what stands on it.</summary>
public sealed partial class Piece
{
    /// <summary>Left silhouette, front corner, right silhouette.</summary>
    private string Front(Plot plot, double z) =>
        Turn(plot.Left, 135, 90, z) + "L" + Turn(plot.Front, 90, 0, z) + "L" + Turn(plot.Right, 0, -45, z);

    /// <summary>The same, walked from right to left.</summary>
    private string FrontBack(Plot plot, double z) =>
        Turn(plot.Right, -45, 0, z) + "L" + Turn(plot.Front, 0, 90, z) + "L" + Turn(plot.Left, 90, 135, z);

    private string Outline(Plot plot, double z) =>
        "M" + Front(plot, z) + Arc(plot.Right, -45, -90, z)
        + "L" + Turn(plot.Back, -90, -180, z)
        + "L" + Turn(plot.Left, 180, 135, z) + "Z";

    /// <summary>To where a corner begins, and round it.</summary>
    private string Turn(Plot.Corner corner, int from, int to, double z)
    {
        (double x, double y) = corner.At(from);
        return Point(x, y, z) + Arc(corner, from, to, z);
    }

    private string Arc(Plot.Corner corner, int from, int to, double z)
    {
        if (corner.R <= 0)
            return "";

        double start = from * Math.PI / 180, end = to * Math.PI / 180, r = corner.R;
        (double X, double Y) a = (Math.Cos(start), Math.Sin(start)), b = (Math.Cos(end), Math.Sin(end));

        // how far the handles of a curve reach that passes for an arc
        double reach = 4.0 / 3 * Math.Tan((to - from) / 4.0 * Math.PI / 180) * r;
        string leaving = Point(corner.X + r * a.X - reach * a.Y, corner.Y + r * a.Y + reach * a.X, z);
        string arriving = Point(corner.X + r * b.X + reach * b.Y, corner.Y + r * b.Y - reach * b.X, z);
        return $"C{leaving} {arriving} {Point(corner.X + r * b.X, corner.Y + r * b.Y, z)}";
    }

    /// <summary>Where a point of the floor lies between the picture's left and right.</summary>
    private double Across(double x, double y) => (x - y - (W - D) / 2) * HX;

    private double Across((double X, double Y) point) => Across(point.X, point.Y);

    /// <summary>The light on a solid's sides from left to right, with a gleam on the edge between them.</summary>
    private string Around(Plot plot, Col left, Col right, double gleam = .25, double dusk = .1)
    {
        double start = Across(plot.Left.At(135)), end = Across(plot.Right.At(-45));
        return Ramp(start, end,
            (start, left.Mix(Pal.Plum, dusk)),
            (Across(plot.Left.At(90)), left),
            (Across(plot.Front.At(90)), left),
            (Across(plot.Front.At(45)), left.Mix(right, .5).Mix(Pal.Milk, gleam)),
            (Across(plot.Front.At(0)), right),
            (Across(plot.Right.At(0)), right),
            (end, right.Mix(Pal.Plum, dusk * 1.2)));
    }
}

namespace Art;

/// <summary>
/// A rectangle on the cell grid whose corners are rounded by R. On the picture x runs to the lower right, y to the lower left.
/// </summary>
public readonly record struct Plot(double X0, double Y0, double X1, double Y1, double R)
{
    /// <summary>Rounds no more than half of the shorter side.</summary>
    public static Plot Of(double x0, double y0, double x1, double y1, double r) =>
        new(x0, y0, x1, y1, Math.Min(r, Math.Min(x1 - x0, y1 - y0) / 2));

    public double Wide => X1 - X0;
    public double Deep => Y1 - Y0;

    /// <summary>The circles in its corners, named after where they lie on the picture.</summary>
    public Corner Back => new(X0 + R, Y0 + R, R);
    public Corner Right => new(X1 - R, Y0 + R, R);
    public Corner Front => new(X1 - R, Y1 - R, R);
    public Corner Left => new(X0 + R, Y1 - R, R);

    public Plot Inset(double by) => new(X0 + by, Y0 + by, X1 - by, Y1 - by, Math.Max(R - by, .02));

    /// <summary>A round corner. Angles are degrees: 0 lies towards x, 90 towards y.</summary>
    public readonly record struct Corner(double X, double Y, double R)
    {
        private const double Diagonal = .70711;

        public (double X, double Y) At(int degrees)
        {
            (double x, double y) = degrees switch
            {
                0 => (1, 0),
                45 => (Diagonal, Diagonal),
                90 => (0, 1),
                135 => (-Diagonal, Diagonal),
                180 => (-1, 0),
                -45 => (Diagonal, -Diagonal),
                -90 => (0, -1),
                _ => throw new ArgumentOutOfRangeException(nameof(degrees)),
            };
            return (X + R * x, Y + R * y);
        }
    }
}

namespace Art;

/// <summary>How much room the finished picture needs.</summary>
public sealed partial class Piece
{
    private double _minX = 1e9, _minY = 1e9, _maxX = -1e9, _maxY = -1e9;
    private int _measured;

    /// <summary>Its neighbours continue it, so its frame is exact and cuts what runs over.</summary>
    public bool Seamless { get; init; }

    /// <summary>Reserves room for a flat drawing.</summary>
    public Piece Stand(double x0, double y0, double x1, double y1, double z)
    {
        foreach (var (x, y) in new[] { (x0, y0), (x1, y1), (x0, y1), (x1, y0) })
            At(x, y);
        foreach (var (x, y) in new[] { (x0, y0), (x1, y1), (x0, y1) })
            At(x, y, z);
        return this;
    }

    public void Grow(double x, double y) =>
        (_minX, _maxX, _minY, _maxY) = (Math.Min(_minX, x), Math.Max(_maxX, x), Math.Min(_minY, y), Math.Max(_maxY, y));

    /// <summary>The box of the written picture in pixels, seen from its origin.</summary>
    public (double X, double Y, double Width, double Height) Frame(double pad = 4)
    {
        if (Seamless)
            pad = 0;
        else
            Measure();
        double x = Math.Floor(_minX - pad), y = Math.Floor(_minY - pad);
        return (x, y, Math.Ceiling(_maxX + pad) - x, Math.Ceiling(_maxY + pad) - y);
    }

    /// <summary>Makes room for all that is really drawn: round rims and free paths reach further than their points.</summary>
    private void Measure()
    {
        const double Around = 150;
        int drawn = _body.Length + _ground.Length;
        if (_measured == drawn || _minX > _maxX)
            return;

        _measured = drawn;
        double x = Math.Floor(_minX - Around), y = Math.Floor(_minY - Around);
        var covered = Coverage.Bounds(Svg(x, y, Math.Ceiling(_maxX + Around) - x, Math.Ceiling(_maxY + Around) - y));
        if (covered.IsEmpty)
            return;

        Grow(x + covered.Left, y + covered.Top);
        Grow(x + covered.Right, y + covered.Bottom);
    }
}

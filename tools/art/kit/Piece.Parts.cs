using System.Text.RegularExpressions;

namespace Art;

/// <summary>Colour ramps, and pieces made of other pieces.</summary>
public sealed partial class Piece
{
    /// <summary>The whole drawing of another piece, moved or mirrored.</summary>
    public Piece Take(Piece other, string transform)
    {
        // Two pieces may use the same ids for different things.
        string own = $"t{++_faces}-";
        string Renamed(string svg) => Id().Replace(svg, "$1" + own);

        foreach ((string key, string text) in other._defs)
            _defs[own + key] = Renamed(text);
        _ground.Append($"""<g transform="{transform}">{other._ground}</g>""");
        return Raw($"""
            <g transform="{transform}">
            {Renamed(other._body.ToString())}</g>
            """);
    }

    /// <summary>A thing that people lift: itself, and once more as "held" without its shadow and as "shadow" without the thing.</summary>
    public IEnumerable<Piece> Liftable()
    {
        Piece held = new(Name + "-held", W, D), shadow = new(Name + "-shadow", W, D);
        foreach ((string key, string text) in _defs)
            held._defs[key] = text;
        held._body.Append(_body);
        shadow._ground.Append(_ground);
        (held._minX, held._minY, held._maxX, held._maxY) = (_minX, _minY, _maxX, _maxY);
        (shadow._minX, shadow._minY, shadow._maxX, shadow._maxY) = (_minX, _minY, _maxX, _maxY);
        return [this, held, shadow];
    }

    /// <summary>Another piece's solids, cut by a clip that this piece defines.</summary>
    public Piece TakeClipped(Piece other, string clip)
    {
        foreach ((string key, string text) in other._defs)
            _defs[key] = text;
        return Raw($"""
            <g clip-path="url(#{clip})">
            {other._body}</g>
            """);
    }

    /// <summary>
    /// The part of this piece that stands before a person inside it (bath, box, pool): all that lies below the front edge of
    /// the opening.
    /// </summary>
    public Piece FrontPart(string name, double x0, double y0, double x1, double y1, double z, double r)
    {
        Plot opening = new(x0, y0, x1, y1, r);
        Piece front = new(name, W, D);
        foreach ((string key, string text) in _defs)
            front._defs[key] = text;
        (front._minX, front._minY, front._maxX, front._maxY) = (_minX, _minY, _maxX, _maxY);
        string edge = $"M{Front(opening, z)}L999 {Height(opening.Right.At(-45), z)}V999H-999V{Height(opening.Left.At(135), z)}Z";
        return front.Raw($"""
            <clipPath id="front"><path d="{edge}"/></clipPath><g clip-path="url(#front)">
            {_body}</g>
            """);
    }

    private string Height((double X, double Y) place, double z) => N(At(place.X, place.Y, z).Y);

    /// <summary>Writes a definition once and tells its id.</summary>
    private string Def(string key, string prefix, Func<string, string> make)
    {
        if (!_defs.TryGetValue(key, out string? text))
            _defs[key] = text = make(prefix + (_defs.Count + 1));
        return OwnId().Match(text).Groups[1].Value;
    }

    /// <summary>A fade from left to right, as the fill of a shape.</summary>
    private string Ramp(double start, double end, params (double X, Col C)[] stops)
    {
        if (end - start < .1)
            end = start + .1;

        string colours = string.Concat(stops.Where((_, i) => Changes(stops, i)).Select(stop =>
            $"""<stop offset="{N(Math.Clamp((stop.X - start) / (end - start), 0, 1), 3)}" stop-color="{stop.C}"/>"""));
        string id = Def($"{N(start)},{N(end)}{colours}", "g", own => $"""
            <linearGradient id="{own}" gradientUnits="userSpaceOnUse" x1="{N(start)}" x2="{N(end)}">{colours}</linearGradient>
            """);
        return $"url(#{id})";
    }

    /// <summary>Whether a stop makes a difference; the first and the last always do.</summary>
    private static bool Changes((double X, Col C)[] stops, int i)
    {
        if (i == 0 || i == stops.Length - 1)
            return true;

        (double X, Col C) before = stops[i - 1], stop = stops[i], after = stops[i + 1];
        bool isRepeated = Math.Abs(stop.X - before.X) < .3 && stop.C == before.C;
        return !isRepeated && !(stop.C == before.C && stop.C == after.C);
    }

    [GeneratedRegex("id=\"([^\"]+)")]
    private static partial Regex OwnId();

    [GeneratedRegex("""(id="|url\(#|href="#)(?=[a-z][\w-]*[")])""")]
    private static partial Regex Id();
}

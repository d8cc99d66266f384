namespace Leaflock.Host;

/// <summary>
/// One or two values over time. Between keys the motion slows down only where it turns round, so a limb
/// flows through the keys on its way; a key marked "line" runs evenly to the next one, which keeps feet from sliding.
/// </summary>
internal sealed class RigCurve
{
    private readonly float[] _times;
    private readonly float[] _values;
    private readonly float[] _slopes;
    private readonly bool[] _lines;
    private readonly int _width;

    /// <param name="values">All values of the first key, then of the second...</param>
    public RigCurve(float[] times, float[] values, bool[] lines, float length)
    {
        (_times, _values, _lines) = (times, values, lines);
        _width = values.Length / times.Length;
        _slopes = new float[values.Length];

        for (int i = 0; i < values.Length; i++)
            _slopes[i] = SlopeAt(i / _width, i % _width, length);
    }

    public float At(float time, int part = 0)
    {
        int next = 0;
        while (next < _times.Length && _times[next] <= time)
            next++;

        if (next == 0)
            return _values[part];
        if (next == _times.Length)
            return _values[^(_width - part)];

        int from = ((next - 1) * _width) + part, to = from + _width;
        float span = _times[next] - _times[next - 1], u = (time - _times[next - 1]) / span;
        if (_lines[next - 1])
            return _values[from] + ((_values[to] - _values[from]) * u);

        float v = 1 - u;
        return (_values[from] * (1 + (2 * u)) * v * v) + (_slopes[from] * span * u * v * v)
            + (_values[to] * (3 - (2 * u)) * u * u) - (_slopes[to] * span * u * u * v);
    }

    private float SlopeAt(int key, int part, float length)
    {
        int last = _times.Length - 1;
        // A loop ends as it began: its seam is a key like any other.
        bool seam = last > 1 && _times[0] == 0 && _times[last] >= length && _values[part] == _values[(last * _width) + part];
        if ((key == 0 || key == last) && !seam)
            return 0;

        float before = Rise(key == 0 ? last - 1 : key - 1, part), after = Rise(key == last ? 0 : key, part);
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    private float Rise(int key, int part) =>
        (_values[((key + 1) * _width) + part] - _values[(key * _width) + part]) / (_times[key + 1] - _times[key]);
}

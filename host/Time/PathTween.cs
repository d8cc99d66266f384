using System.Numerics;

namespace Leaflock.Host;

/// <summary>A way through several points, at an even pace however far apart they lie.</summary>
internal sealed class PathTween(
    SceneObject target, Func<SceneObject, Vector4> read, Action<SceneObject, Vector4> write,
    IReadOnlyList<Vector2> points, float seconds, bool curved, Action<int>? passed)
    : ValueTween<SceneObject>(target, target, read, write, points.Count > 0 ? new Vector4(points[^1], 0, 0) : read(target), seconds)
{
    private const int PiecesPerPoint = 16;
    private readonly Vector2[] _stops = new Vector2[points.Count + 1];

    // The way cut into short straight pieces, with the distance walked up to each cut.
    private readonly Vector2[] _cuts = new Vector2[points.Count * PiecesPerPoint + 1];
    private readonly float[] _walked = new float[points.Count * PiecesPerPoint + 1];
    private int _told;

    private protected override float Way => _walked[^1];

    private protected override void Aim()
    {
        base.Aim();
        Vector2 start = IsFrom ? Flat(End) : Flat(Start);
        _stops[0] = start;
        for (int i = 0; i < points.Count; i++)
            _stops[i + 1] = IsRelative ? start + points[i] : points[i];

        _cuts[0] = start;
        for (int i = 1; i < _cuts.Length; i++)
        {
            _cuts[i] = Along((i - 1) / PiecesPerPoint, ((i - 1) % PiecesPerPoint + 1f) / PiecesPerPoint);
            _walked[i] = _walked[i - 1] + Vector2.Distance(_cuts[i - 1], _cuts[i]);
        }
    }

    private protected override Vector4 At(float share)
    {
        float round = LoopKind == LoopKind.Add ? MathF.Max(0, MathF.Ceiling(share) - 1) : 0;
        float walked = (IsFrom ? 1 - (share - round) : share - round) * Way;
        int next = 1;
        while (next < _cuts.Length - 1 && _walked[next] < walked)
            next++;
        if (next >= _cuts.Length)
            return Start;

        TellPassed(walked);
        float piece = _walked[next] - _walked[next - 1];
        Vector2 place = Vector2.Lerp(_cuts[next - 1], _cuts[next], piece > 0 ? (walked - _walked[next - 1]) / piece : 1);
        return new Vector4(place + round * (_stops[^1] - _stops[0]), 0, 0);
    }

    private static Vector2 Flat(Vector4 value) => new(value.X, value.Y);

    private void TellPassed(float walked)
    {
        // A new round, or one that goes back, counts afresh.
        while (_told > 0 && _walked[_told * PiecesPerPoint] > walked + 1e-4f)
            _told--;
        while (_told < points.Count && _walked[(_told + 1) * PiecesPerPoint] <= walked + 1e-4f)
        {
            passed?.Invoke(_told);
            _told++;
        }
    }

    /// <summary>Smooth through every stop: each is left in the direction from the one before to the one after.</summary>
    private Vector2 Along(int stop, float share)
    {
        Vector2 from = _stops[stop], to = _stops[stop + 1];
        if (!curved)
            return Vector2.Lerp(from, to, share);

        Vector2 before = stop > 0 ? _stops[stop - 1] : from, after = stop + 2 < _stops.Length ? _stops[stop + 2] : to;
        Vector2 leave = (to - before) / 2, arrive = (after - from) / 2;
        float xx = share * share, xxx = xx * share;
        return (2 * xxx - 3 * xx + 1) * from + (xxx - 2 * xx + share) * leave + (3 * xx - 2 * xxx) * to + (xxx - xx) * arrive;
    }
}

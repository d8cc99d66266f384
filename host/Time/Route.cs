using System.Numerics;

namespace Leaflock.Host;

/// <summary>A way through several stops, walked at an even pace however far apart they lie.</summary>
/// <param name="passed">Told of each stop after the first, counted from 0.</param>
public sealed class Route(int stops, bool curved, Action<int>? passed = null)
{
    private const int PiecesPerStop = 16;
    private readonly Vector2[] _stops = new Vector2[stops];

    // Cut into short straight pieces, with the distance walked up to each cut.
    private readonly Vector2[] _cuts = new Vector2[(stops - 1) * PiecesPerStop + 1];
    private readonly float[] _walked = new float[(stops - 1) * PiecesPerStop + 1];
    private int _told;

    /// <summary>After a change of them the way is to be laid anew.</summary>
    public Span<Vector2> Stops => _stops;

    public float Length => _walked[^1];

    public void Lay()
    {
        _cuts[0] = _stops[0];
        for (int i = 1; i < _cuts.Length; i++)
        {
            _cuts[i] = Along((i - 1) / PiecesPerStop, ((i - 1) % PiecesPerStop + 1f) / PiecesPerStop);
            _walked[i] = _walked[i - 1] + Vector2.Distance(_cuts[i - 1], _cuts[i]);
        }
    }

    public Vector2 At(float walked)
    {
        int next = 1;
        while (next < _cuts.Length - 1 && _walked[next] < walked)
            next++;
        if (next >= _cuts.Length)
            return _stops[0];

        TellPassed(walked);
        float piece = _walked[next] - _walked[next - 1];
        return Vector2.Lerp(_cuts[next - 1], _cuts[next], piece > 0 ? (walked - _walked[next - 1]) / piece : 1);
    }

    private void TellPassed(float walked)
    {
        // A new round, or one that goes back, counts afresh.
        while (_told > 0 && _walked[_told * PiecesPerStop] > walked + 1e-4f)
            _told--;
        while (_told < _stops.Length - 1 && _walked[(_told + 1) * PiecesPerStop] <= walked + 1e-4f)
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

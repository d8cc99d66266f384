using System.Numerics;

namespace Leaflock.Game;

/// <summary>Moves that also change the depth, and turns about all three axes.</summary>
public static class SpaceTween
{
    /// <summary>From the value at its start, after the delay.</summary>
    public static Tween SpaceTo(this SceneObject owner, Func<Vector3> read, Action<Vector3> write, Vector3 goal, float seconds, bool shortestTurn = false)
    {
        Vector3 from = default, way = default;
        return owner.Value(Begin, share => write(from + way * share), 1, seconds);

        float Begin()
        {
            from = read();
            way = shortestTurn ? ShortestTurn(goal - from) : goal - from;
            return 0;
        }
    }

    private static Vector3 ShortestTurn(Vector3 way) =>
        new(MathF.IEEERemainder(way.X, 360), MathF.IEEERemainder(way.Y, 360), MathF.IEEERemainder(way.Z, 360));
}

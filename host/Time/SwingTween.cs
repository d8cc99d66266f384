/*
 * Builds a list of shrinking offsets around the start value, then glides from one to the next.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>Leaves a value in ever smaller swings and comes back to it.</summary>
internal sealed class SwingTween(
    SceneObject target, Func<SceneObject, Vector4> read, Action<SceneObject, Vector4> write,
    Vector4 by, float seconds, int swings, float elastic)
    : ValueTween<SceneObject>(target, target, read, write, Vector4.Zero, seconds)
{
    private Vector4[] _turns = [];

    private protected override void Aim()
    {
        base.Aim();
        End = Start;

        // The first and the last rest at the value itself.
        int count = Math.Max(2, (int)(swings * Duration)) + 1;
        if (_turns.Length != count)
            _turns = new Vector4[count];

        for (int i = 1; i < count - 1; i++)
        {
            float strength = 1 - (i - 1f) / (count - 1);
            _turns[i] = by * (i % 2 == 1 ? strength : -strength * elastic);
        }
    }

    private protected override Vector4 At(float share)
    {
        float place = Math.Clamp(share, 0, 1) * (_turns.Length - 1);
        // At share 1 the place is the last turn itself; the cap keeps turn + 1 within the list.
        int turn = Math.Min((int)place, _turns.Length - 2);
        return Start + Vector4.Lerp(_turns[turn], _turns[turn + 1], Ease.SineInOut.At(place - turn));
    }
}

using System.Numerics;

namespace Leaflock.Host;

/// <summary>Leaves a value in ever smaller swings and comes back to it: punches and shakes.</summary>
internal sealed class SwingTween(
    SceneObject target, Func<SceneObject, Vector4> read, Action<SceneObject, Vector4> write,
    Vector4 by, float seconds, int swings, float elastic, bool shakes)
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

        float direction = shakes ? Dice.Range(0f, MathF.Tau) : 0;
        for (int i = 1; i < count - 1; i++)
        {
            float strength = 1 - (i - 1f) / (count - 1);
            if (shakes)
                _turns[i] = new Vector4(MathF.Cos(direction), MathF.Sin(direction), 0, 0) * by.X * strength;
            else
                _turns[i] = by * (i % 2 == 1 ? strength : -strength * elastic);

            // About the other side, but never on the same line twice.
            direction += MathF.PI + Dice.Range(-0.8f, 0.8f);
        }
    }

    private protected override Vector4 At(float share)
    {
        float place = Math.Clamp(share, 0, 1) * (_turns.Length - 1);
        int turn = Math.Min((int)place, _turns.Length - 2);
        return Start + Vector4.Lerp(_turns[turn], _turns[turn + 1], Ease.SineInOut.At(place - turn));
    }
}

namespace Leaflock.SoundKit;

/// <summary>A soft reverberation: eight delays that feed one another and lose their brightness on the way.</summary>
public sealed class Room
{
    // Prime lengths keep the echoes from lining up into a ringing tone.
    private static readonly int[] Lengths = [1031, 1327, 1523, 1871, 2053, 2311, 2539, 2903];

    private readonly float[][] _lines = [.. Lengths.Select(n => new float[n])];
    private readonly int[] _at = new int[8];
    private readonly double[] _damped = new double[8];
    private readonly double[] _gains;
    private readonly double _damping;

    public Room(double decay, double damping)
    {
        _damping = damping;
        _gains = [.. Lengths.Select(n => Math.Pow(.001, n / (decay * Sound.Rate)))];
    }

    public (double Left, double Right) Step(double input)
    {
        double sum = 0, left = 0, right = 0;
        for (int i = 0; i < 8; i++)
        {
            double heard = _lines[i][_at[i]];
            _damped[i] += (heard - _damped[i]) * (1 - _damping);
            sum += _damped[i] * _gains[i];
            if (i % 2 == 0) left += heard;
            else right += heard;
        }

        for (int i = 0; i < 8; i++)
        {
            _lines[i][_at[i]] = (float)(input * (i % 4 < 2 ? .5 : -.5) + _damped[i] * _gains[i] - sum / 4);
            _at[i] = (_at[i] + 1) % _lines[i].Length;
        }

        return (left, right);
    }
}

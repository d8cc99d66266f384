namespace Leaflock.SoundKit;

/// <summary>Loudness as ears judge it (ITU-R BS.1770), in LUFS.</summary>
public static class Loudness
{
    /// <summary>The whole piece, pauses left out. For speech and music.</summary>
    public static double Whole(params float[][] channels)
    {
        double[] blocks = Blocks(channels);
        double[] heard = [.. blocks.Where(x => ToLufs(x) > -70)];
        if (heard.Length == 0) return -70;
        double gate = ToLufs(heard.Average()) - 10;
        return ToLufs(heard.Where(x => ToLufs(x) > gate).Average());
    }

    /// <summary>The loudest 0.4 seconds. For effects, which are often shorter than that.</summary>
    public static double Loudest(params float[][] channels) => ToLufs(Blocks(channels).Max());

    private static double ToLufs(double power) => -.691 + 10 * Math.Log10(power + 1e-12);

    private static double[] Blocks(float[][] channels)
    {
        int size = (int)(.4 * Sound.Rate), hop = size / 4;
        int length = Math.Max(size, channels[0].Length);
        double[] power = new double[(length - size) / hop + 1];
        foreach (float[] channel in channels)
        {
            float[] heard = Ear(channel);
            for (int block = 0; block < power.Length; block++)
            {
                double sum = 0;
                for (int i = block * hop; i < Math.Min(heard.Length, block * hop + size); i++)
                    sum += heard[i] * heard[i];

                power[block] += sum / size;
            }
        }

        return power;
    }

    private static float[] Ear(float[] data)
    {
        double k = Math.Tan(Math.PI * 1681.974 / Sound.Rate), v = Math.Pow(10, 3.99984 / 20), b = Math.Pow(v, .49967), q = .70718;
        double a0 = 1 + k / q + k * k;
        float[] shelf = Biquad(data, (v + b * k / q + k * k) / a0, 2 * (k * k - v) / a0, (v - b * k / q + k * k) / a0,
            2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
        k = Math.Tan(Math.PI * 38.13547 / Sound.Rate);
        q = .5003270;
        a0 = 1 + k / q + k * k;
        return Biquad(shelf, 1, -2, 1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
    }

    private static float[] Biquad(float[] data, double b0, double b1, double b2, double a1, double a2)
    {
        float[] result = new float[data.Length];
        double z1 = 0, z2 = 0;
        for (int i = 0; i < data.Length; i++)
        {
            double x = data[i], y = b0 * x + z1;
            z1 = b1 * x - a1 * y + z2;
            z2 = b2 * x - a2 * y;
            result[i] = (float)y;
        }

        return result;
    }
}

namespace Leaflock.SoundKit;

/// <summary>A mono sound in the making; every call changes it and returns it, so recipes read as one chain.</summary>
public sealed class Sound(int length)
{
    public const int Rate = 44100;

    public float[] Data { get; private set; } = new float[length];

    public double Seconds => (double)Data.Length / Rate;

    /// <summary>Asks the wave for each moment, in seconds from the start.</summary>
    public static Sound Of(double seconds, Func<double, double> wave)
    {
        var sound = Silence(seconds);
        for (int i = 0; i < sound.Data.Length; i++)
            sound.Data[i] = (float)wave((double)i / Rate);

        return sound;
    }

    public static Sound Silence(double seconds) => new((int)(seconds * Rate));

    public static Sound From(float[] data) => new(0) { Data = data };

    /// <summary>White noise; the same seed gives the same sound again.</summary>
    public static Sound Noise(double seconds, int seed = 1)
    {
        var random = new Random(seed);
        return Of(seconds, _ => random.NextDouble() * 2 - 1);
    }

    public Sound Copy() => From((float[])Data.Clone());

    /// <summary>Lays another sound over this one and grows when it needs to.</summary>
    public Sound Add(Sound other, double at = 0, double gain = 1)
    {
        int start = (int)(at * Rate);
        if (start + other.Data.Length > Data.Length)
        {
            float[] longer = new float[start + other.Data.Length];
            Data.CopyTo(longer, 0);
            Data = longer;
        }

        for (int i = 0; i < other.Data.Length; i++)
            Data[start + i] += (float)(other.Data[i] * gain);

        return this;
    }

    public Sound Gain(double gain) => Shape(_ => gain);

    /// <summary>Multiplies by a curve over time.</summary>
    public Sound Shape(Func<double, double> curve)
    {
        for (int i = 0; i < Data.Length; i++)
            Data[i] *= (float)curve((double)i / Rate);

        return this;
    }

    /// <summary>Swells up to the peak and dies away again: a gesture of the hand.</summary>
    public Sound Swell(double peak = .4, double sharpness = 2)
    {
        double end = Seconds;
        return Shape(t =>
        {
            double x = t / end;
            double part = x < peak ? x / peak : (1 - x) / (1 - peak);
            return Math.Pow(Math.Sin(Math.Clamp(part, 0, 1) * Math.PI / 2), sharpness);
        });
    }

    public Sound Fade(double fadeIn, double fadeOut)
    {
        double end = Seconds;
        return Shape(t => Math.Min(1, fadeIn <= 0 ? 1 : t / fadeIn) * Math.Clamp(fadeOut <= 0 ? 1 : (end - t) / fadeOut, 0, 1));
    }

    public Sound Low(double hz, double q = .7) => Filter(_ => hz, q, Pass.Low);

    public Sound High(double hz, double q = .7) => Filter(_ => hz, q, Pass.High);

    public Sound Band(double hz, double q) => Filter(_ => hz, q, Pass.Band);

    /// <summary>A filter whose frequency may move: the heart of every whoosh.</summary>
    public Sound Filter(Func<double, double> hz, double q, Pass pass)
    {
        double low = 0, band = 0;
        for (int i = 0; i < Data.Length; i++)
        {
            double g = Math.Tan(Math.PI * Math.Min(hz((double)i / Rate), Rate * .45) / Rate);
            double high = (Data[i] - (1 / q + g) * band - low) / (1 + g / q + g * g);
            double newBand = g * high + band;
            band = newBand + g * high;
            double newLow = g * newBand + low;
            low = newLow + g * newBand;
            Data[i] = (float)(pass switch { Pass.Low => newLow, Pass.High => high, _ => newBand / q });
        }

        return this;
    }

    /// <summary>Folds the last part over the beginning, so that the end runs into the start unheard.</summary>
    public Sound Loop(double seconds)
    {
        int length = (int)(seconds * Rate), overlap = Data.Length - length;
        float[] ring = Data[..length];
        for (int i = 0; i < overlap; i++)
        {
            double x = (i + .5) / overlap * Math.PI / 2;
            ring[i] = (float)(Data[i] * Math.Sin(x) + Data[length + i] * Math.Cos(x));
        }

        Data = ring;
        return this;
    }

    /// <summary>Ends here, after a short fade.</summary>
    public Sound Cut(double seconds, double fade)
    {
        Data = Data[..Math.Min(Data.Length, (int)(seconds * Rate))];
        return Fade(0, fade);
    }

    /// <summary>Cuts the silence at both ends; a late effect feels broken to a child.</summary>
    public Sound Trim(double threshold = .0008)
    {
        float peak = Data.Max(Math.Abs);
        int first = Array.FindIndex(Data, x => Math.Abs(x) > peak * threshold * 8);
        int last = Array.FindLastIndex(Data, x => Math.Abs(x) > peak * threshold);
        Data = first < 0 ? [] : Data[Math.Max(0, first - 40)..(last + 1)];
        return Fade(.001, .01);
    }

    /// <summary>Puts the sound into the toy house's small wooden room.</summary>
    public Sound Room(double wet = .12, double decay = .35)
    {
        var room = new Room(decay, .45);
        float[] result = new float[Data.Length + (int)(decay * 1.3 * Rate)];
        for (int i = 0; i < result.Length; i++)
        {
            float dry = i < Data.Length ? Data[i] : 0;
            var (left, right) = room.Step(dry);
            result[i] = (float)(dry + (left + right) * wet);
        }

        Data = result;
        return this;
    }
}

public enum Pass { Low, High, Band }

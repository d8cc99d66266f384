namespace Leaflock.SoundKit;

/// <summary>What a thing in the toy house is made of: (times the pitch, loudness, seconds to fade) for each of its tones.</summary>
public sealed record Material((double Ratio, double Level, double Decay)[] Tones, double Knock, double KnockHz)
{
    public static readonly Material Wood = new([(1, 1, .045), (2.57, .5, .03), (4.2, .28, .018), (6.6, .12, .01)], .5, 1800);
    public static readonly Material Marimba = new([(1, 1, .22), (2, .06, .12), (3.97, .75, .06), (9.6, .4, .022)], .6, 1400);
    public static readonly Material Kalimba = new([(1, 1, .4), (1.001, .2, .6), (2, .16, .2), (3, .06, .12), (5.85, .7, .06), (11.2, .25, .025)], .45, 2000);
    public static readonly Material Bell = new([(1, 1, .5), (1.0008, .3, .7), (2.76, .55, .2), (5.4, .3, .08)], .12, 3800);
    public static readonly Material Coin = new([(1, 1, .11), (1.48, .7, .09), (2.31, .7, .07), (3.17, .5, .04)], .4, 3500);
    public static readonly Material Pot = new([(1, 1, .1), (1.83, .4, .06), (3.3, .2, .03)], .3, 1400);
}

/// <summary>The sounds that single bodies make; recipes put them together.</summary>
public static class Bodies
{
    /// <summary>The pitch of a written note, such as C5 or F#3.</summary>
    public static double Note(string name)
    {
        int step = "C D EF G A B".IndexOf(name[0]) + (name.Contains('#') ? 1 : 0);
        return Hz(step + 12 * (name[^1] - '0' + 1));
    }

    public static double Hz(double midi) => 440 * Math.Pow(2, (midi - 69) / 12);

    /// <summary>A body struck once. Hard strikes wake the high tones more, as in real wood.</summary>
    public static Sound Struck(Material material, double hz, double force = .7, double length = 1)
    {
        // High bars ring shorter than low ones.
        double fade = length * Math.Pow(523 / hz, .45);
        double seconds = Math.Clamp(material.Tones[0].Decay * fade * 7, .06, 4);
        var tones = material.Tones.Where(tone => tone.Ratio * hz < 16000).ToArray();
        var sound = Sound.Of(seconds, t => tones.Sum(tone =>
            tone.Level * Math.Pow(force, Math.Log2(tone.Ratio) * .8)
            * Math.Exp(-t / (tone.Decay * fade)) * Math.Sin(Math.Tau * hz * tone.Ratio * t)));
        var knock = Sound.Noise(.02, (int)hz).Band(material.KnockHz, .8).Shape(t => Math.Exp(-t / .003));
        return sound.Fade(.0012, .02).Add(knock, 0, material.Knock * force * 1.6).Gain(force);
    }

    /// <summary>A nylon string of a small ukulele.</summary>
    public static Sound Plucked(double hz, double force = .7, double length = 1)
    {
        double delay = Sound.Rate / hz - .2;
        int size = (int)delay;
        double fraction = delay - size;
        // A finger pulls at a fifth of the string; a gentle finger rounds the corners of that shape.
        float[] line = new float[size + 1];
        for (int i = 0; i < size; i++)
            line[i] = i < size / 5 ? 1.6f : -.4f;

        float average = line.Average();
        line = [.. line.Select(x => x - average)];
        for (int pass = 0; pass < 2 + (int)((1 - force) * 10); pass++)
            line = [.. line.Select((x, i) => (x + line[(i + 1) % line.Length]) / 2)];

        double loss = Math.Pow(.001, 1 / (hz * 1.5 * length * Math.Pow(330 / hz, .3)));
        int at = 0;
        double last = 0;
        var sound = Sound.Of(Math.Min(2.4, 1.8 * length), _ =>
        {
            int next = (at + 1) % line.Length;
            double read = line[next] * (1 - fraction) + line[at] * fraction;
            double sample = read * .8 + last * .2;
            last = read;
            line[at] = (float)(sample * loss);
            at = next;
            return sample;
        });
        // The little wooden belly: two resonances make string and box one instrument.
        var belly = sound.Copy().Band(290, 2).Add(sound.Copy().Band(610, 2.5), 0, .7);
        return sound.Add(belly, 0, .9).High(110).Fade(.001, .15).Gain(force * 1.5);
    }

    /// <summary>A tone that glides: bubbles, rubber, pops.</summary>
    public static Sound Glide(double fromHz, double toHz, double seconds, double bend = 1)
    {
        double phase = 0;
        return Sound.Of(seconds, t =>
        {
            phase += Math.Tau * fromHz * Math.Pow(toHz / fromHz, Math.Pow(t / seconds, bend)) / Sound.Rate;
            return Math.Sin(phase) + .12 * Math.Sin(2 * phase);
        }).Shape(t => Math.Exp(-t / seconds * 4)).Fade(.002, seconds * .2);
    }

    /// <summary>Air moved by a hand, a card, a panel.</summary>
    public static Sound Whoosh(double seconds, double fromHz, double toHz, double peak = .45, double q = 1.1, int seed = 3)
    {
        return Sound.Noise(seconds, seed)
            .Filter(t => fromHz * Math.Pow(toHz / fromHz, t / seconds), q, Pass.Band)
            .Low(6000).Swell(peak, 2);
    }

    /// <summary>One drop: a tiny bubble whose tone rises as it closes.</summary>
    public static Sound Drop(double hz, double force = .5)
    {
        double length = Math.Clamp(18 / hz, .012, .09);
        double phase = 0;
        return Sound.Of(length * 4, t =>
        {
            phase += Math.Tau * hz * (1 + t / length * .12) / Sound.Rate;
            return Math.Sin(phase) * Math.Exp(-t / length) * force;
        }).Fade(.001, .004);
    }

    /// <summary>Many drops, the small ones far more often than the large ones.</summary>
    public static Sound Drops(double seconds, double perSecond, double lowHz, double highHz, int seed = 5)
    {
        var random = new Random(seed);
        var sound = Sound.Silence(seconds);
        for (double at = 0; at < seconds - .1; at += -Math.Log(1 - random.NextDouble()) / perSecond)
        {
            double size = Math.Pow(random.NextDouble(), 1.6);
            sound.Add(Drop(highHz * Math.Pow(lowHz / highHz, size), .15 + .5 * size * random.NextDouble()), at);
        }

        return sound;
    }

    /// <summary>Something soft and heavy: a cushion, a mattress, a ball.</summary>
    public static Sound Thud(double hz, double seconds = .16, double dust = .4) =>
        Glide(hz * 1.7, hz, seconds, .5).Add(Sound.Noise(seconds * .7, 9).Low(700).Shape(t => Math.Exp(-t / .025)), 0, dust);
}

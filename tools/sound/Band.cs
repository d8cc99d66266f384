using static Leaflock.SoundKit.Bodies;

namespace Leaflock.SoundKit;

/// <summary>The toy orchestra: one function for each instrument, from pitch and force to a sound. All are equally loud (about -12 LUFS at C5), so a song's gains are its balance.</summary>
public static class Band
{
    public static Sound Marimba(double hz, double force) => Struck(Material.Marimba, hz, force, 1.1);

    public static Sound Kalimba(double hz, double force) => Struck(Material.Kalimba, hz, force, 1.2).Gain(.6);

    public static Sound Glockenspiel(double hz, double force) => Struck(Material.Bell, hz, force).Gain(.5);

    public static Sound Ukulele(double hz, double force) => Plucked(hz, force).Gain(.55);

    public static Sound Bass(double hz, double force) =>
        Sound.Of(.9, t => Math.Sin(Math.Tau * hz * t) + .75 * Math.Exp(-t * 3) * Math.Sin(Math.Tau * 2 * hz * t)
                + .5 * Math.Exp(-t * 5) * Math.Sin(Math.Tau * 3 * hz * t) + .2 * Math.Exp(-t * 9) * Math.Sin(Math.Tau * 5 * hz * t))
            .Shape(t => Math.Exp(-t * 3.4)).Fade(.006, .25).Gain(force * .75);

    /// <summary>Somebody whistles while they work.</summary>
    public static Sound Whistle(double hz, double force, double seconds)
    {
        double phase = 0;
        var tone = Sound.Of(seconds + .08, t =>
        {
            double sway = .006 * Math.Sin(Math.Tau * 5.2 * t) * Math.Clamp((t - .18) * 4, 0, 1);
            double scoop = -.03 * Math.Exp(-t / .025);
            phase += Math.Tau * hz * (1 + sway + scoop) / Sound.Rate;
            return Math.Sin(phase) + .1 * Math.Sin(2 * phase) + .03 * Math.Sin(3 * phase);
        });
        return tone.Add(Sound.Noise(seconds + .08, (int)hz).Band(hz * 1.02, 5), 0, .35).Fade(.035, .09).Gain(force * .6);
    }

    /// <summary>A small reed organ, played very softly: the warm air between the notes.</summary>
    public static Sound Reed(double hz, double force, double seconds) =>
        Sound.Of(seconds + .5, t => Enumerable.Range(1, 5).Sum(n =>
                (Math.Sin(Math.Tau * hz * n * 1.0015 * t) + Math.Sin(Math.Tau * hz * n * .9985 * t + n)) / Math.Pow(n, 1.7)))
            .Low(1500).Fade(.35, .6).Gain(force * .3);

    public static Sound Drum(char sign) => sign switch
    {
        // A foot on the floor, a brush tapping, a brush stroking.
        'k' => Thud(70, .18, .6).Gain(1.6),
        's' => Sound.Noise(.16, 71).Band(2600, .4).Low(8000).Shape(t => Math.Min(1, t / .008) * Math.Exp(-t / .035)).Gain(4),
        'b' => Sound.Noise(.3, 72).Band(3400, .5).Low(7500).Swell(.6, 2).Gain(1.6),
        // A shaker, a high and a low wood block, hands.
        'h' => Sound.Noise(.07, 73).High(4500).Low(10000).Shape(t => Math.Min(1, t / .006) * Math.Exp(-t / .016)).Gain(4),
        'w' => Struck(Material.Wood, Note("G5"), .6).Gain(2.4),
        't' => Struck(Material.Wood, Note("C5"), .6).Gain(2.4),
        'c' => Clap().Gain(4),
        _ => throw new ArgumentException($"No drum is called '{sign}'."),
    };

    private static Sound Clap()
    {
        var clap = Sound.Silence(.1);
        foreach (double at in new[] { 0, .009, .019 })
            clap.Add(Sound.Noise(.09, 74 + (int)(at * 1000)).Band(1500, 1).Shape(t => Math.Exp(-t / .016)), at, .6);

        return clap;
    }
}

using System.Globalization;

namespace Leaflock.SoundKit;

/// <summary>The baby speaks no language yet, so it babbles the same in all of them.</summary>
public static class Baby
{
    // Each syllable: sounds, pitch at its start and end, seconds.
    public static readonly Dictionary<string, string> All = new()
    {
        ["yes_Brann-1"] = "ba 340 390 .17, ba 370 430 .17, da 420 470 .19, . 0 0 .08, ba 400 500 .3",
        ["yes_Brann-2"] = "he 430 400 .1, he 470 430 .1, he 520 450 .1, he 490 420 .1, he 450 380 .12, . 0 0 .12, a 420 520 .25",
        ["SFX_baby_cry"] = "ma 360 400 .3, ma 390 330 .42, . 0 0 .15, ma 370 430 .25, ma 420 320 .5",
        ["no_Brann-1"] = "a 330 400 .35, o 390 290 .55, . 0 0 .2, mu 310 270 .4",
        ["yes_Brann-3"] = "o 330 360 .2, . 0 0 .07, da 350 540 .38",
    };

    // The resonances of a very small mouth.
    private static readonly Dictionary<char, (double First, double Second)> Mouth = new()
    {
        ['a'] = (1050, 1850), ['e'] = (820, 2600), ['o'] = (680, 1350), ['u'] = (500, 1250),
        ['b'] = (350, 1100), ['m'] = (300, 1100), ['d'] = (350, 2700), ['h'] = (900, 2300),
    };

    public static Sound Say(string babble)
    {
        var sound = Sound.Silence(.05);
        double at = .05;
        foreach (string[] part in babble.Split(", ").Select(x => x.Split(' ')))
        {
            double[] numbers = [.. part[1..].Select(x => double.Parse(x, CultureInfo.InvariantCulture))];
            if (part[0] != ".")
                sound.Add(Syllable(part[0], numbers[0], numbers[1], numbers[2]), at);

            at += numbers[2] + .035;
        }

        return sound.High(200).Room(.05, .3);
    }

    private static Sound Syllable(string letters, double fromHz, double toHz, double seconds)
    {
        char start = letters[0], vowel = letters[^1];
        bool hummed = start == 'm', breathed = start == 'h';
        double opening = letters.Length == 1 ? .001 : hummed ? .11 : .045, phase = 0;
        var breath = Sound.Noise(seconds + .04, (int)fromHz);
        var voice = Sound.Of(seconds + .04, t =>
        {
            // The pitch arches over the syllable and trembles a little, as small lungs do.
            double x = t / seconds, hz = fromHz + (toHz - fromHz) * x + 18 * Math.Sin(Math.PI * Math.Min(1, x)) + 4 * Math.Sin(t * 47);
            phase += Math.Tau * hz / Sound.Rate;
            double sum = 0;
            for (int n = 1; n * hz < 9000; n++)
                sum += Math.Sin(n * phase) / Math.Pow(n, 1.1);

            double open = Math.Clamp(t / opening, 0, 1);
            return (sum + breath.Data[(int)(t * Sound.Rate)] * (breathed ? 1.6 * (1 - open) + .15 : .08)) * (hummed ? .35 + .65 * open * open : open)
                * (.45 + .55 * Math.Sin(Math.PI * Math.Pow(Math.Min(1, x), .7)));
        });

        double Glide(double from, double to, double t) => from + (to - from) * (1 - Math.Exp(-Math.Max(0, t - (hummed ? .08 : 0)) / .022));
        var first = voice.Copy().Filter(t => Glide(Mouth[start].First, Mouth[vowel].First, t), 5, Pass.Band);
        var second = voice.Copy().Filter(t => Glide(Mouth[start].Second, Mouth[vowel].Second, t), 8, Pass.Band);
        var third = voice.Copy().Band(3900, 8);
        return first.Add(second, 0, .6).Add(third, 0, .25).Add(voice.Low(500), 0, .12).Fade(.008, Math.Min(.09, seconds * .4));
    }
}

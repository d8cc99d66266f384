using static Leaflock.SoundKit.Bodies;
using static Leaflock.SoundKit.Material;

namespace Leaflock.SoundKit;

/// <summary>Furniture, housework, machines, and the family's busy old flat.</summary>
public static class HouseEffects
{
    public static readonly Effect[] All =
    [
        new("SFX_start_drag_product", Level.Normal, Lift),
        new("SFX_on_product_placed", Level.Normal, Place),
        new("SFX_Clear_Dirt", Level.Normal, Wipe),
        new("sfx_hoover", Level.Machine, Hoover, .14, Loops: true),
        new("SFX_shower_water_Loop", Level.Machine, Shower, .5, Loops: true),
        new("SFX_WishWashingMachine", Level.Machine, WashingMachine, .1, Loops: true),
        new("SFX_coffe_maschine", Level.Machine, CoffeeMachine, .45),
        new("sfx_camera", Level.Normal, Camera),
        new("SFX_washing_dishes_loop", Level.Machine, Dishes, Loops: true),
        new("SFX_drill_loop", Level.Machine, Drill, Loops: true),
        new("SFX_broken_glass", Level.Quiet, BrokenGlass),
        new("SFX_step_1", Level.Tiny, () => Step(190, "E4", 81), .85),
        new("SFX_step_2", Level.Tiny, () => Step(170, "D4", 82), .85),
        new("SFX_step_3", Level.Tiny, () => Step(205, "G4", 83), .85),
    ];

    private static Sound Lift() =>
        Struck(Wood, Note("G4"), .7).Add(Struck(Wood, Note("C5"), .7), .05, .9).Add(Glide(260, 560, .16), .03, .35)
            .Add(Whoosh(.25, 400, 1500), .03, .8).Room(.08);

    private static Sound Place() =>
        Thud(110, .16, 1.6).Gain(.4).Add(Struck(Wood, Note("C5"), .9), .002, .9).Add(Struck(Wood, Note("G4"), .9), .006, .9).Add(Struck(Wood, Note("C4"), .7), .05, .6)
            .Add(Struck(Wood, Note("E4"), .35), .085, .3).Room(.1);

    private static Sound Wipe()
    {
        var sound = Sound.Silence(.1);
        for (int i = 0; i < 4; i++)
        {
            bool forth = i % 2 == 0;
            sound.Add(Whoosh(.17, forth ? 1500 : 2600, forth ? 2600 : 1400, .4, 1.6, 20 + i), i * .15, .9);
            sound.Add(Glide(forth ? 700 : 900, forth ? 950 : 720, .09).Fade(.03, .04), i * .15 + .04, .12);
        }

        return sound.Add(Struck(Bell, Note("E6"), .4, .6), .62, .22).Add(Struck(Bell, Note("A6"), .4, .6), .7, .2).Room(.08);
    }

    private static Sound Camera() =>
        Struck(Wood, Note("A5"), .8).Add(Sound.Noise(.035, 4).Band(3200, 1).Shape(t => Math.Exp(-t / .009)), 0, .8)
            .Add(Struck(Wood, Note("D5"), .7), .085, .9).Add(Sound.Noise(.05, 6).Band(2100, 1).Shape(t => Math.Exp(-t / .014)), .085, .8)
            .Add(Whoosh(.16, 900, 1900, .6), .1, .2).Room(.06, .25);

    /// <summary>The game cuts it off after three seconds, so the cup is full by then.</summary>
    private static Sound CoffeeMachine()
    {
        var gurgle = Drops(1.9, 38, 260, 900, 31).Shape(t => .6 + .4 * Math.Sin(t * 9) * Math.Sin(t * 3.1)).Fade(.3, .5);
        var steam = Sound.Noise(.9, 32).Band(3000, .6).Low(5500).Swell(.25, 1.4);
        var hum = Hum(2, Note("C4"), 4).Fade(.2, .4);
        var sound = Struck(Wood, Note("C5"), .6).Add(hum, .06, .05).Add(gurgle, .2, 1).Add(steam, 1.35, .4);
        for (int i = 0; i < 3; i++)
            sound.Add(Drop(640 + i % 2 * 170, .6), 2.05 + i * .14, .5);

        return sound.Add(Struck(Bell, Note("G5"), .5, .6), 2.42, .3).Add(Struck(Bell, Note("C6"), .5, .6), 2.54, .3).Room(.08, .25).Cut(2.95, .25);
    }

    // Motors join after the fold: laid over itself, a steady hum would swell at every round.
    private static Sound Hoover() =>
        Sound.Noise(4.6, 41).Band(900, .5).Low(2600).Gain(.8).Add(Sound.Noise(4.6, 42).Band(Note("G5"), 9), 0, .35).Loop(4)
            .Add(Hum(4, Note("G3"), 6), 0, .05)
            .Shape(t => 1 + .1 * Math.Sin(Math.Tau * t / 2) + .05 * Math.Sin(Math.Tau * t * 1.5));

    private static Sound Shower() =>
        Sound.Noise(5, 51).Band(2300, .45).Low(5200).Gain(.3).Add(Drops(5, 260, 700, 3400, 52), 0, .5)
            .Add(Drops(5, 14, 300, 800, 53), 0, .45).Loop(4.4);

    private static Sound WashingMachine()
    {
        // One turn of the drum a second: the clothes slosh up and flop down.
        var slosh = Sound.Noise(4.8, 61).Band(800, .5).Low(2400).Loop(4).Shape(t => .25 + .75 * Math.Pow(.5 + .5 * Math.Sin(Math.Tau * t), 2));
        var water = Drops(4.8, 30, 280, 900, 62).Loop(4).Shape(t => .5 + .5 * Math.Sin(Math.Tau * (t - .15)));
        var motor = Hum(4, Note("C4"), 4).Shape(t => 1 + .3 * Math.Sin(Math.Tau * t));
        var sound = motor.Gain(.035).Add(slosh, 0, .75).Add(water, 0, .5);
        for (int turn = 0; turn < 4; turn++)
            sound.Add(Thud(150, .15, .9), turn + .55, .3);

        return sound;
    }

    /// <summary>A thin stream into the basin, a sponge, and now and then a plate on a plate.</summary>
    private static Sound Dishes()
    {
        var sound = Sound.Noise(5.5, 63).Band(1700, .5).Low(4200).Gain(.14).Add(Drops(5.5, 90, 450, 2200, 64), 0, .45).Loop(5);
        (double At, string Note)[] plates = [(.6, "E5"), (1.9, "G5"), (2.05, "D5"), (3.7, "A5")];
        foreach (var (at, note) in plates)
            sound.Add(Struck(Pot, Note(note), .5), at, .35);

        for (double at = .9; at < 4.5; at += 1.3)
            sound.Add(Whoosh(.22, 900, 1900, .5, 1.6, 65), at, .35).Add(Whoosh(.2, 1800, 900, .5, 1.6, 66), at + .24, .3);

        return sound;
    }

    /// <summary>Papa's drill is a toy: it purrs into the wall, and crumbs trickle down.</summary>
    private static Sound Drill() =>
        Sound.Noise(2.4, 67).Band(1100, .8).Low(2600).Gain(.3).Add(Drops(2.4, 25, 900, 2400, 68), 0, .2).Loop(2)
            .Add(Hum(2, Note("A3"), 7), 0, .12)
            .Shape(t => .62 + .3 * Math.Sin(Math.Tau * t / 2 - Math.PI / 2) + .14 * Math.Sin(Math.Tau * 24 * t));

    private static Sound BrokenGlass()
    {
        var sound = Struck(Pot, Note("D5"), .8).Gain(.8).Add(Sound.Noise(.08, 69).Band(2800, .8).Shape(t => Math.Exp(-t / .02)), 0, .6);
        string[] pieces = ["A6", "D6", "G6", "E6", "C6", "A5"];
        for (int i = 0; i < pieces.Length; i++)
            sound.Add(Struck(Bell, Note(pieces[i]), .5, .35), .03 + i * .055 + i * i * .008, .4 * Math.Pow(.8, i));

        return sound.Room(.08);
    }

    internal static Sound Step(double hz, string board, int seed) =>
        Thud(hz, .07, .5).Add(Struck(Wood, Note(board), .3), .004, .4).Add(Sound.Noise(.05, seed).Band(1200, .7).Shape(t => Math.Exp(-t / .012)), 0, .3).Room(.05, .2);

    /// <summary>A little electric motor with a wooden case: no buzz above the fourth or sixth tone.</summary>
    private static Sound Hum(double seconds, double hz, int tones) =>
        Sound.Of(seconds, t => Enumerable.Range(1, tones).Sum(n => Math.Sin(Math.Tau * Math.Round(hz) * n * t + n) / Math.Pow(n, 1.3)));
}

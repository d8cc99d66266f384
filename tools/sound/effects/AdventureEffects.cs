using static Leaflock.SoundKit.Bodies;
using static Leaflock.SoundKit.Material;

namespace Leaflock.SoundKit;

/// <summary>The boys' games of pretend: a sea of bed sheets, cannons that fire wool, monsters made of socks.</summary>
public static class AdventureEffects
{
    public static readonly Effect[] All =
    [
        new("fx-3", Level.Normal, () => Cannon(150, 111)),
        new("fx-16", Level.Normal, Splash),
        new("SFX_sea_loop", Level.Machine, Sea, .7, Loops: true),
        new("SFX_shot_1", Level.Normal, () => Cannon(165, 112)),
        new("SFX_shot_2", Level.Normal, () => Cannon(180, 113)),
        new("SFX_shot_3", Level.Normal, () => Cannon(200, 114)),
        new("SFX_wool_burst", Level.Normal, WoolBurst),
        new("SFX_raft_hit", Level.Normal, RaftHit),
        new("SFX_raft_lane", Level.Quiet, RaftLane),
        new("SFX_chest_open", Level.Normal, Chest),
        new("SFX_fish_take", Level.Quiet, FishTaken),
        new("SFX_dolphin_joy", Level.Normal, () => Dolphin(.5, 3)),
        new("SFX_dolphin_eat", Level.Normal, DolphinEats),
        new("SFX_cloud_show", Level.Quiet, Cloud),
        new("SFX_piece_pick", Level.Quiet, PiecePicked),
        new("SFX_piece_set", Level.Normal, PieceSet),
        new("SFX_monster_up", Level.Quiet, MonsterUp),
        new("SFX_monster_down", Level.Quiet, MonsterDown),
        new("SFX_hint_loop", Level.Machine, Hint, Loops: true),
        new("SFX_drag_loop", Level.Machine, Drag, Loops: true),
        new("SFX_walk_loop", Level.Machine, () => Steps(.42), Loops: true),
        new("SFX_run_loop", Level.Machine, () => Steps(.25), Loops: true),
    ];

    /// <summary>A cardboard tube coughs out a ball of wool.</summary>
    private static Sound Cannon(double hz, int seed) =>
        Thud(hz, .2, .8).Add(Glide(hz * 2, hz * 4.5, .08), .005, .4).Add(Struck(Wood, Note("G4"), .8), 0, .5)
            .Add(Sound.Noise(.3, seed).Filter(t => 1500 * Math.Exp(-t * 5) + 350, .8, Pass.Band).Shape(t => Math.Min(1, t / .006) * Math.Exp(-t / .07)), 0, 1.1).Room(.12, .45);

    internal static Sound Splash() =>
        Thud(150, .12, .5).Gain(.8)
            .Add(Sound.Noise(.7, 8).Filter(t => 2600 * Math.Exp(-t * 2.4) + 500, .8, Pass.Band).Shape(t => Math.Min(1, t / .015) * Math.Exp(-t / .13)).Low(4500), .02, 1.1)
            .Add(Drops(.8, 70, 350, 1900, 12).Shape(t => Math.Exp(-t / .25)), .05, .8).Add(Drop(520, .7), .3, .5).Add(Drop(700, .6), .43, .4).Room(.1, .5);

    /// <summary>Two waves come in, run out over the sand and leave their foam behind.</summary>
    private static Sound Sea()
    {
        var deep = Sound.Noise(8.8, 115).Band(420, .5).Loop(8).Shape(t => .55 + .45 * Math.Sin(Math.Tau * t / 4));
        var foam = Sound.Noise(8.8, 116).Band(1700, .6).Low(3600).Loop(8).Shape(t => Math.Pow(.5 + .5 * Math.Sin(Math.Tau * (t - .7) / 4), 3));
        return deep.Add(foam, 0, .5).Add(Drops(8.8, 20, 400, 1500, 117).Loop(8).Shape(t => .5 + .5 * Math.Sin(Math.Tau * (t - 1.4) / 4)), 0, .2);
    }

    private static Sound WoolBurst() =>
        Glide(700, 320, .08).Add(Sound.Noise(.2, 118).Band(1500, .7).Shape(t => Math.Exp(-t / .035)), 0, .9).Add(Drop(Note("E5"), .4), .05, .5)
            .Add(Struck(Marimba, Note("A5"), .4, .3), .03, .3).Room(.08);

    private static Sound RaftHit() =>
        Struck(Wood, Note("D4"), .9, 1.6).Add(Thud(150, .16, .9), 0, .5).Add(Struck(Wood, Note("A4"), .6, 1.3), .07, .7)
            .Add(Drops(.4, 60, 400, 1700, 119).Shape(t => Math.Exp(-t / .12)), .03, .7).Room(.09);

    private static Sound RaftLane() =>
        Sound.Noise(.3, 120).Filter(t => 700 + 2600 * t, 1, Pass.Band).Low(4000).Swell(.4, 1.6).Add(Drops(.35, 50, 500, 1600, 121).Swell(.5, 1), .02, .7).Room(.06);

    private static Sound Chest() =>
        Struck(Wood, Note("G4"), .8).Add(Sound.Noise(.25, 122).Band(900, 4).Shape(t => .6 + .4 * Math.Sin(Math.Tau * 38 * t)).Swell(.6, 1.3), .03, .5)
            .Add(Struck(Bell, Note("C6"), .5, .6), .24, .35).Add(Struck(Bell, Note("E6"), .5, .6), .31, .35).Add(Struck(Bell, Note("G6"), .5, .7), .38, .35)
            .Add(Struck(Marimba, Note("C5"), .6), .24, .6).Room(.12);

    private static Sound FishTaken() => Glide(500, 900, .06).Add(Sound.Noise(.07, 123).Band(1500, 1).Shape(t => Math.Exp(-t / .015)), 0, .5).Add(Drop(820, .5), .06, .6).Room(.07);

    /// <summary>A chain of quick whistles that curl upwards, round as a recorder.</summary>
    private static Sound Dolphin(double strength, int calls)
    {
        var sound = Sound.Silence(.1);
        for (int i = 0; i < calls; i++)
        {
            double phase = 0, from = 900 + i * 140;
            var call = Sound.Of(.17, t =>
            {
                double x = t / .17;
                phase += Math.Tau * from * (1 + .55 * x + .12 * Math.Sin(Math.Tau * 14 * t)) / Sound.Rate;
                return Math.Sin(phase) + .25 * Math.Sin(2 * phase);
            }).Swell(.45, 1.3);
            sound.Add(call, i * .15, strength).Add(Sound.Noise(.17, 124 + i).Band(2200, 2).Swell(.3, 1.5), i * .15, .35 * strength);
        }

        return sound.Add(Drops(.4, 25, 500, 1500, 128), .1, .3).Room(.14, .4);
    }

    private static Sound DolphinEats() =>
        Struck(Wood, Note("A4"), .6).Add(Thud(300, .06, .9), 0, .6).Add(Struck(Wood, Note("G4"), .6), .13, .9).Add(Thud(280, .06, .9), .13, .6)
            .Add(Glide(350, 210, .14), .28, .5).Add(Dolphin(.3, 1), .42, .8).Room(.07);

    private static Sound Cloud() => Glide(330, 800, .12).Gain(.7).Add(Whoosh(.2, 700, 1500, .4, 1, 129), 0, .5).Add(Struck(Marimba, Note("D5"), .4, .3), .07, .4).Room(.1);

    private static Sound PiecePicked() => Whoosh(.12, 1200, 2700, .4, 1, 130).Add(Struck(Wood, Note("E5"), .5), 0, .8).Room(.05, .2);

    private static Sound PieceSet() =>
        Struck(Wood, Note("C5"), .8).Add(Thud(200, .08, .8), 0, .4).Add(Struck(Marimba, Note("E5"), .6, .4), .05, .6).Add(Struck(Marimba, Note("G5"), .6, .5), .13, .6).Room(.08);

    /// <summary>A sock with button eyes stretches out of the waves: "whoo-OOP".</summary>
    private static Sound MonsterUp() =>
        Reedy(.42, t => 190 + 260 * Math.Pow(t / .42, 2)).Add(Drops(.4, 50, 350, 1400, 131).Swell(.3, 1), 0, .6).Add(Glide(420, 900, .07), .36, .5).Room(.1);

    private static Sound MonsterDown() =>
        Reedy(.5, t => 430 - 420 * t + 22 * Math.Sin(Math.Tau * 9 * t)).Add(Splash(), .36, .45).Room(.1);

    private static Sound Reedy(double seconds, Func<double, double> hz)
    {
        double phase = 0;
        return Sound.Of(seconds, t =>
        {
            phase += Math.Tau * hz(t) / Sound.Rate;
            return Math.Sin(phase) + .5 * Math.Sin(2 * phase) + .3 * Math.Sin(3 * phase) + .12 * Math.Sin(5 * phase);
        }).Filter(t => 500 + 1200 * Math.Sin(Math.PI * t / seconds), 1.2, Pass.Low).Swell(.4, 1.2);
    }

    /// <summary>"Here, here": a patient little call that can go on for a while.</summary>
    private static Sound Hint() =>
        Sound.Silence(2).Add(Struck(Kalimba, Note("E5"), .5, .6), .01, .6).Add(Struck(Kalimba, Note("G5"), .5, .6), .22, .6).Add(Struck(Wood, Note("C5"), .3), .22, .4).Cut(2, .02);

    private static Sound Drag() =>
        Sound.Noise(2.4, 132).Band(700, .7).Low(2200).Loop(2).Shape(t => .7 + .2 * Math.Sin(Math.Tau * 7 * t) + .1 * Math.Sin(Math.Tau * 11 * t));

    /// <summary>Four steps over planks; no two are alike.</summary>
    private static Sound Steps(double each)
    {
        var sound = Sound.Silence(each * 4);
        (double Hz, string Board)[] feet = [(190, "E4"), (170, "D4"), (200, "G4"), (165, "C4")];
        for (int i = 0; i < feet.Length; i++)
            sound.Add(HouseEffects.Step(feet[i].Hz, feet[i].Board, 140 + i), i * each + .005);

        return sound.Cut(each * 4, .01);
    }
}

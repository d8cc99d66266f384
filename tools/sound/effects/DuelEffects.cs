using static Leaflock.SoundKit.Bodies;
using static Leaflock.SoundKit.Material;

namespace Leaflock.SoundKit;

/// <summary>The games for two at the garden party.</summary>
public static class DuelEffects
{
    public static readonly Effect[] All =
    [
        new("SFX_card_turn", Level.Quiet, DressingEffects.CardShown),
        new("SFX_card_pair", Level.Normal, Pair),
        new("SFX_card_no_pair", Level.Quiet, InterfaceEffects.UhOh),
        new("SFX_hands_hit", Level.Normal, Hands),
        new("SFX_win_line", Level.Proud, InterfaceEffects.WellDone),
        new("SFX_ball_hit", Level.Normal, BallHit),
        new("SFX_ball_out", Level.Quiet, BallOut),
        new("SFX_bonus_coin", Level.Normal, CoinEffects.Pickup),
        new("SFX_bonus_use", Level.Normal, Bonus),
    ];

    private static Sound Pair() =>
        Struck(Wood, Note("E5"), .5).Add(Struck(Marimba, Note("E5"), .7, .5)).Add(Struck(Marimba, Note("A5"), .8, .6), .1)
            .Add(Struck(Bell, Note("A5"), .4, .5), .1, .3).Room(.1);

    /// <summary>Two thick mittens meet.</summary>
    private static Sound Hands() =>
        Thud(210, .1, 1.4).Add(Sound.Noise(.08, 101).Band(1300, .8).Shape(t => Math.Exp(-t / .014)), 0, .9)
            .Add(Struck(Wood, Note("D5"), .5), .003, .35).Room(.08, .3);

    internal static Sound BallHit() =>
        Glide(440, 220, .12, .6).Add(Sound.Noise(.03, 3).Low(1600).Shape(t => Math.Exp(-t / .006)), 0, .9)
            .Add(Glide(980, 560, .05), 0, .35).Room(.08, .3);

    /// <summary>The ball rolls off into the grass in ever shorter jumps.</summary>
    private static Sound BallOut()
    {
        var sound = Sound.Silence(.1);
        for (double at = 0, jump = .19, force = .8; jump > .05; at += jump, jump *= .68, force *= .62)
            sound.Add(Glide(330, 190, .09, .6).Add(Sound.Noise(.06, 102).Band(1800, .6).Shape(t => Math.Exp(-t / .016)), 0, .5), at, force);

        return sound.Room(.06);
    }

    private static Sound Bonus()
    {
        var sound = Whoosh(.3, 500, 2400, .6, 1.1, 103).Gain(.6);
        string[] rise = ["G5", "A5", "C6", "E6"];
        for (int i = 0; i < rise.Length; i++)
            sound.Add(Struck(Kalimba, Note(rise[i]), .6, .6), .04 + i * .055, .5);

        return sound.Room(.1);
    }
}

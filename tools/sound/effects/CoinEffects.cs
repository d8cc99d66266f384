using static Leaflock.SoundKit.Bodies;
using static Leaflock.SoundKit.Material;

namespace Leaflock.SoundKit;

/// <summary>Coins are small discs of bright tin; they live on wooden floors and in a felt purse.</summary>
public static class CoinEffects
{
    public static readonly Effect[] All =
    [
        new("SFX_On_coin_drop", Level.Normal, Drop, .6),
        new("SFX_Pickup_Coin", Level.Normal, Pickup, .6),
        new("SFX_On_coin_move_end", Level.Quiet, IntoPurse, .6),
        new("SFX_Remove_coins", Level.Normal, Paid, .75),
    ];

    private static Sound Drop()
    {
        var sound = Sound.Silence(.1);
        // Each jump of a bouncing coin is shorter than the last by the same share.
        for (double at = 0, jump = .17, force = .8; jump > .022; at += jump, jump *= .62, force *= .68)
            sound.Add(OnWood(force), at);

        return sound.Room(.09);
    }

    private static Sound OnWood(double force) =>
        Struck(Coin, Note("E6"), force).Gain(.5).Add(Struck(Wood, Note("G4"), force), 0, .6);

    internal static Sound Pickup() =>
        Struck(Coin, Note("G6"), .5).Gain(.35)
            .Add(Struck(Bell, Note("G5"), .6, .5), 0, .6).Add(Struck(Bell, Note("C6"), .7, .7), .075, .7)
            .Add(Struck(Marimba, Note("C5"), .6), .075, .6).Room(.1);

    /// <summary>Ten of these may sound at once, so each is only a clink on felt.</summary>
    private static Sound IntoPurse() =>
        Struck(Coin, Note("A5"), .5, .7).Gain(.45).Add(Struck(Marimba, Note("E5"), .5, .3), .004, .6).Add(Thud(260, .05, .8), 0, .3).Room(.06, .25);

    private static Sound Paid()
    {
        var sound = Whoosh(.4, 1500, 500, .3).Gain(.35);
        string[] fall = ["C6", "A5", "G5", "E5"];
        for (int i = 0; i < fall.Length; i++)
            sound.Add(Struck(Coin, Note(fall[i]) * 2, .45), i * .07, .3).Add(Struck(Marimba, Note(fall[i]), .55), i * .07, .6);

        return sound.Room(.08);
    }
}

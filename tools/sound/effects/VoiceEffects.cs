using static Leaflock.SoundKit.Textures;

namespace Leaflock.SoundKit;

/// <summary>
/// What people utter without words, all with the mouth of a child: the game lets it sound deeper for the grown-ups and
/// higher for the smallest. Softened, so that it stays behind whoever really speaks.
/// </summary>
public static class VoiceEffects
{
    public static readonly Effect[] All =
    [
        .. Effect.Several("SFX_giggle", Level.Tiny, 4, Giggle),
        .. Effect.Several("SFX_cheer", Level.Tiny, 3, Cheer),
        .. Effect.Several("SFX_hello", Level.Tiny, 3, Hello),
        .. Effect.Several("SFX_gasp", Level.Tiny, 2, Gasp),
        .. Effect.Several("SFX_sigh", Level.Tiny, 3, Sigh),
        .. Effect.Several("SFX_yawn", Level.Tiny, 2, Yawn),
        .. Effect.Several("SFX_hum", Level.Tiny, 3, Hum),
        .. Effect.Several("SFX_snore", Level.Tiny, 2, Snore),
        .. Effect.Several("SFX_cough", Level.Tiny, 2, Cough),
        .. Effect.Several("SFX_blow", Level.Tiny, 2, Blow),
    ];

    private static Sound Giggle(int n) => Soft(n switch
    {
        1 => "he 400 370 .08, he 440 390 .08, he 420 370 .08, he 390 330 .11",
        2 => "he 380 360 .09, he 430 400 .08, he 470 420 .08, he 440 390 .08, he 400 340 .12",
        3 => "he 450 410 .08, he 420 370 .08, he 380 320 .12",
        _ => "he 360 390 .09, . 0 0 .05, he 460 420 .08, he 430 380 .08, he 400 330 .12",
    });

    private static Sound Cheer(int n) => Soft(n switch
    {
        1 => "ha 380 540 .16, e 560 470 .3",
        2 => "ha 400 470 .12, ha 500 590 .32",
        _ => "o 360 520 .2, o 540 430 .28",
    });

    private static Sound Hello(int n) => Soft(n switch
    {
        1 => "ha 360 390 .12, o 460 350 .3",
        2 => "he 390 420 .12, o 420 480 .26",
        _ => "ha 400 470 .13, o 430 330 .3",
    });

    private static Sound Gasp(int n) => Full(Rub(.24, 700, Near(1700, n), .1, n, .8).Add(Soft(n == 1 ? "a 400 500 .14" : "o 380 470 .16"), .14, .35));

    private static Sound Sigh(int n) => Full(Rub(.75, Near(1200, n), 480, .1, n, .25).Add(Soft(n == 2 ? "o 350 240 .5" : "a 340 250 .45"), .08, .3));

    /// <summary>In, up over the top, and down for a long time.</summary>
    private static Sound Yawn(int n) =>
        Full(Rub(.5, 600, 1300, .1, n, .7).Gain(.5).Add(Soft(n == 1 ? "a 430 210 1" : "o 400 220 .9"), .4, .7).Add(Rub(.6, 1000, 420, .1, n + 4, .3), 1, .4));

    private static Sound Hum(int n) => Full(Baby.Say(n switch
    {
        1 => "mu 330 330 .24, mu 392 392 .24, mu 440 440 .3, mu 392 392 .45",
        2 => "mu 392 392 .22, mu 330 330 .22, mu 294 294 .22, mu 330 330 .5",
        _ => "mu 262 262 .24, mu 294 294 .24, mu 330 330 .24, mu 392 392 .5",
    }).Low(900).Low(1400));

    /// <summary>Somebody who sleeps well, not somebody who saws.</summary>
    private static Sound Snore(int n) => Full(Rub(.8, 380, Near(620, n), .7, n, .6).Low(1100).Add(Rub(.7, 700, 380, .1, n + 3, .2), .95, .6));

    private static Sound Cough(int n) =>
        Full(Soft("he 300 240 .07, he 280 210 .1").Add(Rub(.08, 1500, 900, .4, n, .1), .05, .5).Add(Rub(.1, 1300, 700, .4, n + 2, .1), .16, .5));

    private static Sound Blow(int n) => Full(Rub(.5, 900, Near(1300, n), .05, n, .4).Add(Rub(.45, 1900, 1500, .1, n + 5, .4), 0, .25));

    private static Sound Soft(string babble) => Muffled(babble, 1800);
}

using static Leaflock.SoundKit.Bodies;
using static Leaflock.SoundKit.Material;

namespace Leaflock.SoundKit;

/// <summary>Cloth, cards and logs: dressing up and building.</summary>
public static class DressingEffects
{
    public static readonly Effect[] All =
    [
        new("SFX_pirates_cloth_in", Level.Normal, Dressed),
        new("SFX_player_change", Level.Quiet, NextPerson),
        new("SFX_pass_card_whoosh", Level.Quiet, CardShown),
        new("SFX_check_in_pass_card", Level.Normal, CardSwiped),
        new("SFX_pass_ok", Level.Normal, Welcome),
        new("SFX_logs_on_layout_start", Level.Normal, Logs),
    ];

    /// <summary>A shirt over the head, two tugs, and the button closes.</summary>
    private static Sound Dressed()
    {
        var cloth = Sound.Noise(.36, 91).Filter(t => 900 + 1700 * Math.Sin(Math.PI * t / .36), .9, Pass.Band).Low(4200)
            .Shape(t => .7 + .3 * Math.Sin(Math.Tau * 17 * t)).Swell(.45, 1.6);
        return cloth.Add(Whoosh(.12, 1100, 2100, .4, 1.1, 92), .3, .8).Add(Whoosh(.12, 1300, 2500, .4, 1.1, 93), .42, .8)
            .Add(Struck(Wood, Note("D5"), .5), .53, .6).Add(Struck(Marimba, Note("G5"), .5, .4), .535, .5).Add(Struck(Marimba, Note("C6"), .5, .4), .61, .45).Room(.07);
    }

    private static Sound NextPerson() =>
        Whoosh(.26, 600, 1900, .5, 1, 94).Add(Struck(Marimba, Note("D5"), .5, .35), .04, .45).Add(Struck(Marimba, Note("E5"), .5, .35), .11, .45)
            .Add(Struck(Marimba, Note("A5"), .55, .45), .18, .5).Room(.08);

    internal static Sound CardShown() =>
        Whoosh(.2, 1000, 2700, .55, .9, 14).Low(4000).Add(Sound.Noise(.02, 5).Band(2600, .8).Shape(t => Math.Exp(-t / .004)), .135, .5).Room(.05, .2);

    /// <summary>The card rattles along a row of little wooden teeth.</summary>
    private static Sound CardSwiped()
    {
        var sound = Whoosh(.34, 900, 2400, .6, 1.3, 95).Gain(.6);
        for (int tooth = 0; tooth < 9; tooth++)
            sound.Add(Struck(Wood, Note("G5") * (1 + tooth * .03), .35), .02 + tooth * .032, .35);

        return sound.Add(Struck(Wood, Note("C5"), .7), .33, .7).Room(.06);
    }

    private static Sound Welcome() =>
        Struck(Marimba, Note("G5"), .7, .5).Add(Struck(Marimba, Note("C6"), .75, .7), .1).Add(Struck(Bell, Note("C6"), .5, .6), .1, .35)
            .Add(Struck(Wood, Note("C5"), .5), 0, .5).Room(.1);

    private static Sound Logs()
    {
        var sound = Sound.Silence(.1);
        string[] trunks = ["E4", "G4", "D4", "A4", "E4", "C4"];
        for (int i = 0; i < trunks.Length; i++)
            sound.Add(Struck(Wood, Note(trunks[i]), .9 - i * .08, 1.8), i * .1 - i * i * .004, .9).Add(Thud(180, .09, .6), i * .1 - i * i * .004, .25);

        return sound.Room(.1);
    }
}

using static Leaflock.SoundKit.Bodies;
using static Leaflock.SoundKit.Material;

namespace Leaflock.SoundKit;

/// <summary>Buttons, panels and hints: the shortest and softest sounds, because a child hears them all day.</summary>
public static class InterfaceEffects
{
    public static readonly Effect[] All =
    [
        new("Button - Click", Level.Tiny, Click),
        new("SFX_click_2", Level.Tiny, Touch),
        new("SFX_click_3", Level.Quiet, GoBack),
        new("SFX_click_4", Level.Quiet, Agreed, .75),
        new("SFX_click_7", Level.Tiny, Choose),
        new("SFX_click_on_element_group", Level.Tiny, Tab),
        new("SFX_pop_3", Level.Tiny, Pop),
        new("Signal_No", Level.Normal, UhOh),
        new("SFX_appearance_green_circle", Level.Quiet, GreenCircle, .5),
        new("SFX_green_button_appearance", Level.Quiet, GreenButton),
        new("SFX_appearance_ok_button", Level.Normal, OkOnRope),
        new("SFX_side_panel_appeared_whoosh", Level.Quiet, SidePanel),
        new("SFX_side_pink_panel_appeared_whoosh", Level.Quiet, SoftPanel),
        new("SFX_top_panel_appeared_whoosh", Level.Quiet, TopPanel),
        new("SFX_panel_hidden_whoosh", Level.Quiet, PanelGone),
        new("SFX_kit_selection_panel_whoosh", Level.Quiet, Drawer),
        new("SFX_well_done", Level.Proud, WellDone),
    ];

    private static Sound Click() =>
        Struck(Wood, Note("G5"), .6).Add(Glide(420, 780, .05), .004, .35).Room(.05, .2);

    private static Sound Touch() =>
        Struck(Wood, Note("E5"), .4).Add(Thud(230, .06, .3), 0, .35).Room(.05, .2);

    private static Sound GoBack() =>
        Whoosh(.14, 1400, 600, .3).Gain(.5).Add(Struck(Wood, Note("D5"), .6), .01, .8).Add(Struck(Wood, Note("A4"), .6), .08, .9).Room(.06, .25);

    private static Sound Agreed() =>
        Struck(Wood, Note("C5"), .7).Add(Struck(Marimba, Note("G5"), .6, .35), .035, .6).Add(Glide(500, 900, .05), .03, .2).Room(.07, .25);

    private static Sound Choose() =>
        Struck(Wood, Note("A5"), .5).Add(Struck(Kalimba, Note("E5"), .4, .25), .012, .4).Room(.06, .2);

    private static Sound Tab() =>
        Struck(Wood, Note("D5"), .5).Add(Whoosh(.09, 1300, 2600, .4), .005, .6).Add(Struck(Wood, Note("G5"), .35), .05, .6).Room(.05, .2);

    private static Sound Pop() => Glide(420, 1250, .07, .8).Add(Drop(Note("C6"), .25), .03).Room(.06, .25);

    // Friendly, never a buzzer.
    internal static Sound UhOh() =>
        Struck(Marimba, Note("G4"), .7, .4).Add(Thud(Note("G3"), .12, .2), 0, .35)
            .Add(Struck(Marimba, Note("E4"), .7, .5), .19).Add(Thud(Note("E3"), .18, .2), .19, .4).Room(.08);

    private static Sound GreenCircle() =>
        Glide(300, 620, .09).Gain(.6).Add(Struck(Marimba, Note("C5"), .5, .5), .03, .7).Add(Struck(Marimba, Note("E5"), .55, .6), .1, .7).Room(.14, .45);

    private static Sound GreenButton() =>
        Glide(340, 760, .1).Gain(.5).Add(Struck(Marimba, Note("E5"), .55, .5), .03, .7).Add(Struck(Marimba, Note("A5"), .6, .6), .11, .7)
            .Add(Struck(Bell, Note("A5"), .4, .5), .11, .25).Room(.12, .4);

    /// <summary>The rope runs out, the button bumps into its end and swings a little.</summary>
    private static Sound OkOnRope() =>
        Whoosh(.13, 1900, 600, .5, 1.4).Gain(.7).Add(Struck(Wood, Note("C4"), .8), .08, .9).Add(Plucked(Note("C4"), .4, .35), .085, .35)
            .Add(Struck(Marimba, Note("C5"), .7, .5), .09, .8).Add(Struck(Marimba, Note("G5"), .8, .6), .19, .9).Add(Struck(Wood, Note("E4"), .3), .29, .35).Room();

    private static Sound SidePanel() =>
        Whoosh(.32, 380, 1700, .55).Add(Struck(Wood, Note("E4"), .5), .25, .45).Add(Struck(Wood, Note("C5"), .5), .29, .3).Room(.08);

    private static Sound SoftPanel() =>
        Whoosh(.36, 320, 1300, .5, .9, 15).Add(Thud(Note("G3"), .1, .6), .27, .25).Add(Struck(Marimba, Note("D5"), .35, .3), .29, .25).Room(.1);

    private static Sound TopPanel() =>
        Whoosh(.28, 600, 2300, .5, 1.2, 16).Add(Struck(Wood, Note("G4"), .5), .21, .5).Add(Struck(Wood, Note("D5"), .45), .26, .35).Room(.08);

    private static Sound PanelGone() => Whoosh(.28, 1600, 330, .35).Add(Struck(Wood, Note("C4"), .5), .22, .6).Room(.08);

    /// <summary>A small wooden drawer runs in its rails and meets the stop.</summary>
    private static Sound Drawer() =>
        Sound.Noise(.24, 17).Filter(t => 700 + 2600 * t, 1.2, Pass.Band).Swell(.7, 1.4).Shape(t => 1 + .4 * Math.Sin(Math.Tau * 46 * t))
            .Add(Struck(Wood, Note("A4"), .6), .2, .6).Add(Struck(Wood, Note("E4"), .45), .225, .5).Room(.07);

    internal static Sound WellDone()
    {
        var sound = Sound.Silence(.1);
        (string Note, double At)[] rise = [("C5", 0), ("E5", .1), ("G5", .2), ("C6", .34)];
        foreach (var (note, at) in rise)
            sound.Add(Struck(Marimba, Note(note), .8, 1.3), at, .8).Add(Struck(Bell, Note(note), .5, .9), at, .3).Add(Plucked(Note(note) / 2, .6), at, .35);

        // Stars fall out of the last chord, from high to low and ever softer.
        string[] stars = ["G6", "E6", "A6", "D6", "G6", "C6", "E6"];
        for (int i = 0; i < stars.Length; i++)
            sound.Add(Struck(Bell, Note(stars[i]), .35, .8), .5 + i * .085, .26 * Math.Pow(.83, i));

        return sound.Room(.16, .9);
    }
}

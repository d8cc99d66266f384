using static Leaflock.SoundKit.Band;

namespace Leaflock.SoundKit;

/// <summary>The game's music. Each song grows from one idea that is answered, varied, left and found again.</summary>
/// <remarks>The game lets a song play once and then picks another, or lets it go round. So each closes with one more bar in which the last chord rings.</remarks>
public static class Songs
{
    private const int C = 60, F = 65, G = 55;

    // Loudness as heard: below the voices, and the house's softest, since it is heard for an hour.
    public static readonly Dictionary<string, (double Lufs, Func<Song> Make)> All = new()
    {
        ["Scout_music_2"] = (-23, Menu),
        ["Q&X Cafe Music 1"] = (-26, House),
        ["Q&X Cafe Music 2"] = (-24, Shop),
        ["Q&X Cafe Music 3"] = (-23, Games),
    };

    /// <summary>The front door opens: sunny, walking, whistled.</summary>
    private static Song Menu()
    {
        var idea = Phrase.Of("5 - - 3 5 - 1' - | 6 - 5 - 3 - - - | 4 - - 6 1' - 6 - | 5 - - - 2 - - -");
        var home = Phrase.Of("5 - - 3 5 - 1' - | 7 - 5 - 3 - - - | 4 - 6 - 5 4 2 - | 1 - - - . . . .");
        var tune = idea.Then(home);
        var finale = Phrase.Of("5 - - 3 5 - 1' - | 3' - 2' - 7 - - - | 6 - 1' - 7 6 5 2 | 1' - - - . . . .");
        var away = Phrase.Of("""
            6 5 6 - 1' - - - | 5 4 5 - 7 - - - | 7 6 7 - 5 - - - | 6 5 6 - 3 - - -
            4 - 4 5 6 - - - | 5 - 5 6 7 - - - | 1' - 7 - 6 - 5 - | 4 - 6 - 5 - - -
            """);
        const string verse = "1 6 4 5 1 3 4/5 1 ";

        return new Song(C, 112, verse + verse + "4 5 3 6 2 5 1/6 2/5 " + verse + "1")
            .Tune(0, tune, Marimba, .8, -.25, 1)
            .Tune(8, tune, Whistle, .42, .1, 1).Tune(8, tune.Bare().Up(-2), Marimba, .45, -.35)
            .Tune(16, away, Marimba, .7, -.25, 1).Tune(20, away.Part(32, 32).Bare().Up(2), Glockenspiel, .28, .55, 1)
            .Tune(24, idea.Chatty().Then(finale), Whistle, .42, .1, 1).Tune(24, idea.Then(finale).Bare(), Glockenspiel, .3, .55, 1)
            .Tune(24, idea.Then(finale).Bare().Up(-2), Marimba, .45, -.35)
            .Chords(0, 8, "1 . 3 . 2 . 3 .", Ukulele, 60, .42, .5)
            .Chords(8, 8, "1 . x . 1 . x x", Ukulele, 60, .42, .5)
            .Chords(16, 8, "1 2 3 4 3 2 3 2", Ukulele, 60, .4, .5)
            .Chords(24, 8, "1 . x . 1 . x x", Ukulele, 60, .42, .5)
            .Air(8, 8, 55, .05).Air(16, 16, 55, .06)
            .Bass(0, 32, "r . . . f . . .", .5)
            .Beat(4, 4, ". . s . . . s .", .16, .2).Beat(8, 8, "k . s h . h s h", .2, .2)
            .Beat(16, 7, "k . h . s . h .", .18, .2).Beat(23, 1, "k . s . s w t w", .2, .2).Beat(24, 8, "k h s h k h s h", .2, .2);
    }

    /// <summary>An afternoon at home: few notes, much air, nothing that asks to be listened to.</summary>
    private static Song House()
    {
        var idea = Phrase.Of("5 - - - 3 - 5 - | 6 - - - - - 5 - | 4 - - - 6 - 4 - | 2 - - - - - . .");
        var open = Phrase.Of("5 - - - 3 - 5 - | 7 - - - - - 5 - | 6 - - 5 4 - 3 - | 2 - - - - - . .");
        var home = Phrase.Of("5 - - - 3 - 5 - | 7 - - - - - 5 - | 6 - 4 - 2 - 7, - | 1 - - - - - . .");
        var stair = Phrase.Of("1' - - 7 6 - - - | 7 - - 6 5 - - - | 6 - - 5 4 - - - | 5 - - 4 3 - - -");

        return new Song(F, 88, "17 67 27 5 17 3 47 5 17 67 27 5 1 3 4/5 1 47 3 27 1 47 3 27 5 17 67 27 5 1 3 4/5 1 1", room: 1.5)
            .Tune(0, idea.Then(open), Kalimba, .62, -.1)
            .Tune(8, idea.Then(home), Kalimba, .6, -.1).Tune(8, idea.Bare().Up(2), Marimba, .26, .35)
            .Tune(16, stair, Whistle, .34, .15).Tune(20, stair.Bare(), Kalimba, .6, -.25)
            // The last time the tune is only hinted at, so that the return to the beginning is welcome.
            .Tune(24, idea.Bare(), Marimba, .6, .2).Tune(28, home.Bare(), Kalimba, .6, -.1)
            .Chords(0, 16, "1 . 3 . 4 . 3 .", Ukulele, 57, .34, .5)
            .Chords(16, 8, "1 . 2 3 . 4 . 3", Ukulele, 57, .32, .5)
            .Chords(24, 8, "1 . . 3 . . 4 .", Ukulele, 57, .32, .5)
            .Air(0, 32, 53, .055)
            .Bass(0, 32, "r . . . . . f .", .4)
            .Beat(8, 16, "b . . . s . . .", .09, .2);
    }

    /// <summary>Looking at shelves: a cheeky, swinging stroll with many small pauses.</summary>
    private static Song Shop()
    {
        var step = Phrase.Of("3 5 . 3 5 - 6 - | 5 3 . 1 3 - - -");
        var idea = step.Then(step.Up(-1));
        var home = Phrase.Of("3 5 . 3 5 - 6 - | 1' - 6 - 5 - 3 - | 2 - 4 - 5 - 7, - | 1 - . 5 1' - . .");
        var finale = Phrase.Of("3 5 . 3 5 - 6 - | 1' - 3' - 2' - 1' - | 6 - 4 - 7 - 2' - | 1' - . 5 1' - . .");
        var wonder = Phrase.Of("""
            6 . 6 . 1' - 6 - | 4 - - - . . . . | 5 . 5 . 1' - 5 - | 3 - - - . . . .
            4 . 4 . 6 - 4 - | 2 - 3 - 4 - 6 - | 5 - - - 6 - 7 - | 2' - - - . . . .
            """);
        const string verse = "1 6 2 5 1 6 2/5 1 ";

        return new Song(G, 116, verse + verse + "4 4 1 1 2 2 5 5 " + verse + "1", .33)
            .Tune(0, idea.Then(home), Marimba, .75, -.25, 1)
            .Tune(8, idea.Chatty().Then(home), Marimba, .7, -.25, 1).Tune(8, idea.Then(home).Bare().Up(2), Glockenspiel, .24, .55, 1)
            .Tune(16, wonder, Whistle, .5, .1, 1).Tune(17, Phrase.Of(". . . . 6 1' 6 ."), Marimba, .5, -.3, 1)
            .Tune(19, Phrase.Of(". . . . 5 1' 5 ."), Marimba, .5, -.3, 1).Tune(23, Phrase.Of(". . . . 7 6 5 4"), Marimba, .55, -.3, 1)
            .Tune(24, idea.Then(finale), Marimba, .7, -.25, 1).Tune(24, idea.Up(-2).Then(finale.Bare().Up(-2)), Kalimba, .4, .3, 1)
            .Chords(0, 16, ". . x . . . x .", Ukulele, 59, .42, .5).Chords(16, 8, "1 . 2 . 3 . 2 .", Ukulele, 59, .4, .5)
            .Chords(24, 8, ". . x . . . x x", Ukulele, 59, .42, .5)
            .Air(16, 8, 55, .06)
            .Bass(0, 32, "r . . . f . . .", .55)
            .Beat(0, 8, ". . s . . . s .", .17, .2).Beat(8, 8, "k . s h k . s h", .19, .2)
            .Beat(16, 7, ". . t . . . w .", .13, -.3).Beat(23, 1, "s . s . s h s h", .18, .2).Beat(24, 8, "k . s h k . s h", .19, .2);
    }

    /// <summary>Play! Quick feet, clapping hands, and a moment to breathe before the last round.</summary>
    private static Song Games()
    {
        var idea = Phrase.Of("1 3 5 3 1' - 5 - | 6 5 3 5 1 - - - | 4 6 1' 6 5 - 4 - | 2 5 7 5 2' - - -");
        var home = Phrase.Of("1 3 5 3 1' - 5 - | 6 1' 6 5 3 - - - | 4 - 6 - 5 4 2 - | 1 - 5 - 1' - . .");
        var finale = Phrase.Of("1 3 5 3 1' - 3' - | 3' 1' 6 1' 3' - - - | 4' - 1' - 2' - 7 - | 1' - 5 - 1' - . .");
        var race = Phrase.Of("6 - - 1' - - 6 - | 4 - - 6 - - 4 - | 5 - - 1' - - 5 - | 2 - - 5 - - 7 -");
        var climb = Phrase.Of("6 - - 1' - - 6 - | 1' - - 6 - - 4 - | 2 - 4 - 6 - 1' - | 7 - 5 - 2' - - -");
        var call = Phrase.Of("1 3 5 . . . . . | . . . . . . . . | 4 6 1' . . . . . | . . . . . . . .");
        const string verse = "1 6 4 5 1 6 4/5 1 ";

        return new Song(C, 138, verse + verse + "6 4 1 5 6 4 2 5 " + "1 1 4 4 2 2 5 5 " + verse + "1", room: .8)
            .Tune(0, idea.Then(home), Marimba, .75, -.25, 1)
            .Tune(8, idea.Then(home), Marimba, .7, -.25, 1).Tune(8, idea.Bare().Then(home.Bare()), Glockenspiel, .32, .55, 1)
            .Tune(16, race.Then(climb), Whistle, .4, .1, 1).Tune(16, race.Bare().Up(-2), Marimba, .5, -.3, 1)
            // Call and answer: the marimba asks, the glockenspiel echoes one bar later.
            .Tune(24, call, Marimba, .75, -.35, 1).Tune(25, call, Glockenspiel, .34, .45, 1)
            .Tune(28, call.Up(1), Marimba, .75, -.35, 1).Tune(29, call.Up(1), Glockenspiel, .34, .45, 1)
            .Tune(32, idea.Then(finale), Marimba, .7, -.25, 1).Tune(32, idea.Bare().Then(finale.Bare()).Up(-2), Whistle, .3, .2, 1)
            .Chords(0, 8, "1 . x . 1 . x .", Ukulele, 60, .42, .5).Chords(8, 8, "x . x x . x x .", Ukulele, 60, .4, .5)
            .Chords(16, 8, "1 2 3 4 1 2 3 4", Ukulele, 60, .42, .5).Chords(24, 8, "1 . 3 . 2 . 3 .", Ukulele, 60, .46, .5)
            .Chords(32, 8, "x . x x . x x .", Ukulele, 60, .4, .5)
            .Air(16, 16, 55, .05)
            .Bass(0, 24, "r . . r f . r .", .5).Bass(24, 8, "r . . . . . . .", .5).Bass(32, 8, "r . . r f . r .", .5)
            .Beat(0, 8, "k h s h k h s h", .2, .2).Beat(8, 16, "k h c h k k c h", .2, .2)
            .Beat(24, 6, ". . w . . . t .", .14, -.3).Beat(30, 2, "s . s . s s s s", .16, .2).Beat(32, 8, "k h c h k k c h", .2, .2);
    }
}

/*
 * Checks how reminders placed in a scene end up in the list kept in reminders.json. A test starts
 * a game with Begin, which fixes language and clock, then puts a reminder into the scene or calls
 * the notification classes directly. Game time passes with Run, and Noted reads the list back, so
 * what is judged there is the stored text and not objects in memory.
 */
using Leaflock.Game;
using Leaflock.Host;
using static Leaflock.Game.Languages;

namespace Leaflock.Tests;

public sealed class ReminderTests
{
    private const long Week = 7 * 86_400_000L;
    private const string FileName = "reminders.json";

    /// <summary>
    /// The device's language wins if there is a text for it. A German device takes the English text
    /// out of "ru en", but where Russian is the one text there is, it gets that.
    /// </summary>
    [Theory]
    [InlineData("ru", "ru en", "ru")]
    [InlineData("de", "ru en", "en")]
    [InlineData("de", "ru", "ru")]
    public void Tomorrow_evening_the_player_is_reminded_in_his_language(string device, string texts, string expected)
    {
        using GameRun game = Begin(device);
        // targetTime counts the minutes of the day here: 1140 / 60 = 19, hence 19:00 of the next
        // day below.
        Put(game, new NotificationBuilder { info = new() { id = 7, targetTime = 1140 }, localizedText = Texts(texts) });
        // The list is written between 2.9 and 3.2 seconds of game time. A test that reads it
        // sooner finds no file.
        game.Run(2.9f);
        Assert.False(game.Stage.Files.Exists(FileName));
        game.Run(0.3f);

        NativeNotifications.Builder noted = Assert.Single(Noted(game));
        Assert.Equal((7, expected, "text " + expected), (noted.id, noted.title, noted.message));
        Assert.Equal(Device.Now.Date.AddDays(1).AddHours(19), DateTimeOffset.FromUnixTimeMilliseconds(noted.targetTime).LocalDateTime);
    }

    [Theory]
    [InlineData(7, Week, 1)]
    [InlineData(-1, Week, 1)] // without a number of its own, too
    [InlineData(7, 0, 2)] // what comes once is set anew for the next day
    public void What_repeats_is_set_once_for_all_starts(int id, long every, int expected)
    {
        // Both starts share these preferences and are handed nothing else in common, so what the
        // second knows of the first comes from here. A weekly reminder adds one id over both
        // starts, one with rate 0 adds an id at each.
        PreferenceStore install = new();
        List<int> ids = [];
        for (int start = 0; start < 2; start++)
        {
            using GameRun game = Begin("en", install, seed: start + 1);
            Put(game, new NotificationBuilder { info = new() { id = id, targetTime = 600, repeatRate = every }, localizedText = Texts("en") });
            game.Run(3.2f);
            if (game.Stage.Files.Exists(FileName))
                ids.AddRange(Noted(game).Select(static noted => noted.id));
        }

        Assert.Equal(expected, ids.Count);
        // An id of -1 is replaced by a number, which has to lie between 7 and 1499, both included.
        Assert.All(ids, static number => Assert.InRange(number, 7, 1499));
    }

    [Fact]
    public void A_weekday_that_is_today_may_be_over()
    {
        using GameRun game = Begin("en");
        DateTime now = Device.Now;
        // 00:00 of the current weekday is never later than now, yet it isn't moved on by a week.
        // The result is today at 00:01, because a minute is added.
        long target = new NativeNotifications.Builder("", "").TargetTime(now.DayOfWeek, 0, 0).targetTime;
        // Yesterday's weekday comes again in six days, so 18:00 becomes 18:01 on that date.
        long next = new NativeNotifications.Builder("", "").TargetTime(now.AddDays(-1).DayOfWeek, 18, 0).targetTime;

        Assert.Equal(now.Date.AddMinutes(1), DateTimeOffset.FromUnixTimeMilliseconds(target).LocalDateTime);
        Assert.Equal(now.Date.AddDays(6).AddHours(18).AddMinutes(1), DateTimeOffset.FromUnixTimeMilliseconds(next).LocalDateTime);
    }

    [Theory]
    [InlineData(true, "class not found")]
    [InlineData(false, "Exeption in method cancelObsoleteNotifications with 1 args")]
    public void A_plugin_that_fails_is_left_alone(bool isMissing, string told)
    {
        using GameRun game = Begin("en");
        int calls = 0;
        // Either no class is found, or one whose calls all throw. The counter proves that the
        // failing plugin is called once in total over both builds and the query.
        AndroidBridge.FindClass = _ => isMissing ? null : (_, _) => throw new InvalidOperationException($"call {++calls}");
        game.Expect(told);
        new NativeNotifications.Builder("a", "b").DelaySeconds(5).Build();
        new NativeNotifications.Builder("a", "b").DelaySeconds(5).Build();

        Assert.Null(NativeNotifications.GetAllNotifications());
        Assert.Equal(isMissing ? 0 : 1, calls);
    }

    [Fact]
    public void An_unreadable_list_is_begun_anew_and_can_be_emptied()
    {
        using GameRun game = Begin("en");
        // The text breaks off inside an entry and can't be parsed. Notify must begin a new list
        // with its own entry instead of failing.
        game.Stage.Files.WriteText(FileName, "[null, {\"id\":");
        NativeNotifications.Notify("title", "message", 1000, sound: false);
        NativeNotifications.Builder noted = Assert.Single(Noted(game));
        Assert.Equal(("title", 0, "kelmo_style_1"), (noted.title, noted.sound, noted.backgroundName));

        // The file stays readable when its last entry is gone: Noted has to get an empty list out
        // of it, not a missing text.
        NativeNotifications.CancelById(noted.id);
        Assert.Empty(Noted(game));
        game.Expect("Unable to build a notification without target time.");
        new NativeNotifications.Builder("a", "b").Build();
    }

    private static GameRun Begin(string language, PreferenceStore? install = null, int seed = 1)
    {
        GameRun game = new(seed, install);
        // Language and clock are set before the scene opens, so that what starts with it already
        // sees them. The fixed clock makes the results independent of the day on which the tests
        // run.
        game.Stage.Device.Language = language;
        game.Stage.Device.UtcNow = static () => new DateTime(2026, 6, 3, 12, 0, 0, DateTimeKind.Utc);
        game.Open("MainMenu");
        return game;
    }

    private static void Put(GameRun game, NotificationBuilder reminder) =>
        game.Stage.Scene.Children.Add(new SceneObject("Reminder") { Components = { reminder } });

    /// <summary>
    /// Needs the file to be there. Where it may be missing, the caller asks Exists first.
    /// </summary>
    private static List<NativeNotifications.Builder> Noted(GameRun game) =>
        Json.Read<List<NativeNotifications.Builder>>(game.Stage.Files.ReadText(FileName)!);

    /// <summary>
    /// Turns "ru en" into two texts titled "ru" and "en". A word other than "ru" counts as English.
    /// </summary>
    private static LocalizedNotify[] Texts(string languages) =>
    [
        .. languages.Split(' ').Select(static lang => new LocalizedNotify
        {
            lang = lang == "ru" ? Language.Russian : Language.English, title = lang, message = "text " + lang,
        }),
    ];
}

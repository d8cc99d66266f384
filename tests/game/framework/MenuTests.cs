/*
 * Walks through the main menu, the settings and the pause panel as a player would, by taps and
 * Escape, and checks the texts, panels, sounds and scenes that result. Most tests open a scene in
 * a GameRun of their own, tap, and let some time run before they look, because panels take a while
 * to open and close. The language is tested twice: through the flags in the settings, and directly
 * through DetectLanguage with a device language and a saved choice.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;
using static Leaflock.Game.Languages;

namespace Leaflock.Tests;

public sealed class MenuTests
{
    [Fact]
    public void A_tap_on_the_other_flag_changes_texts_and_voices_also_after_a_restart()
    {
        // Handed to both runs, this store is all that the second one knows of the first; that
        // makes it a restart. The first run is disposed before the second begins.
        PreferenceStore preferences = new();
        using (GameRun run = new(preferences: preferences))
        {
            run.Open("MainMenu");
            run.Tap("Settings button");
            run.Run(0.5f);
            Assert.Contains("Settings", run.Texts);
            string before = LocalizationManager.GetSound("qx_mt_mom-1")!.Path;

            run.Tap("Current");
            run.Run(0.5f);
            run.Tap("Slider/Russian");
            run.Run(0.1f);
            Assert.Contains("Настройки", run.Texts);
            Assert.Contains("Язык: Русский", run.Texts);
            // Asked for in capitals this time, the sound must still be found, and under another
            // path than the one before the change.
            Assert.NotEqual(before, LocalizationManager.GetSound("QX_MT_MOM-1")!.Path);
        }

        using GameRun again = new(preferences: preferences);
        again.Open("MainMenu");
        Assert.Equal(Language.Russian, GetLanguage());
        LocalizationManager.ResultLoadTextHandler(new LocalizationText(), true, Language.English); // a slow server's answer to an earlier choice
        // The late answer brought an empty English text. Russian is the choice by now, so its word
        // must still be there.
        Assert.Equal("Играть", LocalizationManager.GetString("play_btn"));
    }

    [Theory]
    [InlineData("Tavi", "ball-game")]
    [InlineData("Oskolan", "swing")]
    public void The_boys_play_and_whoever_is_tapped_waves_and_plays_on(string boy, string game)
    {
        using GameRun run = new();
        run.Open("MainMenu");
        Rig rig = run.Find<FigureElement>(boy + "/Figure").Rig!;
        run.Run(3);
        // Track 0 holds the game and track 1 is free. The wave goes on track 1 and leaves it again
        // within 3 seconds, so the game underneath is never broken off.
        Assert.Equal((game, null), (rig.Playing(0), rig.Playing(1)));

        run.Tap(boy + "/Figure");
        Assert.Equal((game, "hello"), (rig.Playing(0), rig.Playing(1)));
        run.Run(3);
        Assert.Equal((game, null), (rig.Playing(0), rig.Playing(1)));
    }

    [Fact]
    public void Escape_asks_before_leaving_and_takes_the_question_back()
    {
        using GameRun run = new();
        run.Open("MainMenu");
        run.Player.Press(Key.Escape);
        Assert.Contains("Do you want to leave?", run.Texts);

        // The same key asks and takes back: the second press closes the question, and the third
        // has to bring it up again before Yes can be tapped.
        run.Player.Press(Key.Escape);
        run.Run(0.6f);
        Assert.DoesNotContain("Do you want to leave?", run.Texts);

        run.Player.Press(Key.Escape);
        run.Run(0.6f);
        run.Tap("WarningPanel/Yes");
        Assert.True(run.Stage.IsQuitting);
    }

    [Fact]
    public void The_open_settings_make_room_for_the_question_and_come_back()
    {
        using GameRun run = new();
        run.Open("MainMenu");
        run.Tap("Settings button");
        run.Run(0.5f);
        run.Player.Press(Key.Escape);
        run.Run(0.6f);
        // The question is the newer view, so the settings are hidden but not closed; after No they
        // return without being opened again.
        Assert.False(run.Find("Settings/Panel").Active);

        run.Tap("WarningPanel/No");
        run.Run(0.6f);
        Assert.True(run.Find("Settings/Panel").Active);
        run.Tap("Settings/Panel/Close");
        run.Run(0.5f);
        Assert.False(run.Find("Settings/Panel").Active);
    }

    [Fact]
    public void Switches_silence_their_kind_of_sound_and_a_tap_on_the_curtain_closes_the_panel()
    {
        using GameRun run = new();
        run.Open("MainMenu");
        run.Tap("Settings button");
        run.Tap("Music");
        // Both groups are looked at, because a switch that silenced everything would pass the
        // first check alone.
        Assert.True(AudioController.GetGroup(StreamGroup.MUSIC).IsMuted());
        Assert.False(AudioController.GetGroup(StreamGroup.FX).IsMuted());

        run.Run(0.5f);
        // A point near the corner of the screen, beside the panel, where only the curtain lies.
        run.Tap(new Vector2(30, 30));
        run.Run(0.5f);
        Assert.False(run.Find("Settings/Panel").Active);
    }

    [Fact]
    public void The_pause_holds_the_house_still_but_not_its_own_panel()
    {
        using GameRun run = new();
        run.Open("HouseInside");
        run.Tap("Pause menu/Pause");
        double before = run.Stage.Clock.Now;
        run.Run(0.5f);
        // The game's clock stands still for the whole half second, yet the panel has grown to full
        // size: its opening must run in real time.
        Assert.Equal(before, run.Stage.Clock.Now);
        Assert.Equal(1, run.Find("Pause panel/Panel").LocalScale.X, 0.001f);

        run.Tap("Pause panel/Go on");
        run.Run(0.5f);
        // Of the half second that ran, 0.4 is asked for, which leaves room for the moment in which
        // the pause ends.
        Assert.True(run.Stage.Clock.Now > before + 0.4);
        Assert.False(run.Find("Pause panel/Panel").Active);
    }

    [Theory]
    [InlineData("HouseInside", "MainMenu")]
    [InlineData("OutDoors", "HouseInside")]
    [InlineData("Supermarket_Base", "OutDoors")]
    [InlineData("MiniGameBase", "OutDoors")]
    [InlineData("GolfMiniGame", "OutDoors")]
    public void The_house_in_the_pause_leads_back_where_one_came_from(string scene, string home)
    {
        using GameRun run = new();
        // Set before the scene opens and the same for all cases. The shop and the two games are
        // expected to lead there, while the house and the outdoors have fixed homes that it must
        // not change.
        Game.Buffer.LastGameScene = Scenes.OutDoors;
        run.Open(scene);
        run.Run(1);
        run.Tap("Pause menu/Pause");
        run.Run(0.5f);
        run.Tap("Pause panel/Home");
        // The scene's name alone isn't enough: the load must be over too before the pause is
        // checked.
        run.Until(() => run.Stage.Scene.Name == home && !SceneLoaderBase.IsLoadingLevel(), 10);
        Assert.False(PauseManager.IsPaused);
    }

    [Theory]
    [InlineData("uk", 0, Language.Russian)]
    [InlineData("ca", 0, Language.English)]
    [InlineData("xx", 0, Language.English)]
    [InlineData("en", (int)Language.Russian, Language.Russian)]
    [InlineData("ru", (int)Language.German, Language.Russian)] // a choice that the game no longer offers
    public void The_first_language_is_the_player_s_or_the_nearest_to_the_device_s(string device, int saved, Language expected)
    {
        using GameRun run = new();
        // With 0 saved the device decides: uk gives Russian, ca and the unknown xx give English. A
        // saved Russian wins over a device in English, but a saved German isn't on offer, so the
        // device's ru counts again.
        run.Stage.Device.Language = device;
        Prefs.SetInt(settings_lang_pref, saved);

        Assert.Equal(expected, DetectLanguage(checkAvailable: true));
    }
}

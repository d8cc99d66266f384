/*
 * Follows sounds from the request to their end, through the handles that AudioController and
 * AudioControllerBase give out. Each test makes its own GameRun and lets time run to points just
 * before or after a clip should end. What counts is which callbacks came, in what order, and what
 * the handles say afterwards.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class AudioTests
{
    /// <summary>
    /// The times in the tests build on these lengths, 0.5 and 2.
    /// </summary>
    private static readonly SoundClip Short = new("short", 0.5f);
    private static readonly SoundClip Long = new("long", 2);

    [Fact]
    public void A_covered_screen_stops_effects_and_refuses_new_ones_while_music_plays_on()
    {
        using GameRun run = new();
        run.Open("MainMenu");
        PlayingSound effect = AudioController.PlaySound(Long);
        SceneLoaderBase.SwitchToScene("HouseInside", 0.1f);
        run.Until(() => !effect.IsPlaying());
        Assert.True(AudioController.GetGroup(StreamGroup.MUSIC).IsSoundPlayingAny());

        int stopped = 0, completed = 0;
        // Asked for while the scene is still loading, so it is refused: the request reports a stop
        // but no completion.
        AudioControllerBase.Play([Short]).OnStop(() => stopped++).OnComplete(() => completed++).Start();
        run.Until(() => !SceneLoaderBase.IsLoadingLevel());
        // More than twice the length of Short, so a sound that was merely put off would have
        // completed by now.
        run.Run(1.1f);
        Assert.Equal((1, 0), (stopped, completed));
        Assert.True(AudioController.PlaySound(Short).IsPlaying());
    }

    [Fact]
    public void Music_never_repeats_a_track_and_starts_anew_when_it_ends()
    {
        using GameRun run = new();
        run.Open("MainMenu");
        AudioStreamContainer music = AudioController.GetGroup(StreamGroup.MUSIC);
        string? last = null;
        for (int i = 0; i < 20; i++)
        {
            // Single also fails if no track or more than one is playing.
            string track = music.GetAllPlaying().Single().Clip()!.Name;
            Assert.NotEqual(last, track);
            last = track;
            music.StopSounds();
            run.Run(0.05f);
        }
    }

    [Fact]
    public void Music_is_equally_loud_wherever_the_player_goes()
    {
        using GameRun run = new();
        run.Open("MainMenu");
        SoundLog heard = new(run.Stage);
        foreach (string place in (string[])["HouseInside", "OutDoors", "Supermarket_Base", "MiniGameBase", "SeaBattle", "CutScene", "MainMenu"])
        {
            run.Run(1);
            run.Open(place);
        }

        run.Run(1);
        SoundLog.Line[] tracks = [.. heard.Lines.Where(static line => line.Name.Contains("music", StringComparison.OrdinalIgnoreCase))];
        // Without this count the check of the volumes would pass on an empty list.
        Assert.Equal(4, tracks.Select(static track => track.Name).Distinct().Count());
        Assert.All(tracks, static track => Assert.Equal(0.5f, track.Volume));
    }

    [Theory]
    [InlineData(0, null, 0.5f)]
    [InlineData(3, null, 1.5f)]
    [InlineData(0, new[] { 1f, 0.5f }, 2f)]
    public void A_row_of_clips_lasts_with_its_rounds_and_pauses(int loops, float[]? intervals, float seconds)
    {
        using GameRun run = new();
        List<string> told = [];
        AudioControllerBase.Play([Short]).Loops(loops).Intervals(intervals)
            .OnComplete(() => told.Add("completed")).OnStop(() => told.Add("stopped")).Start();
        run.Run(seconds - 0.05f);
        Assert.Empty(told);
        // Goes from 0.05 before the end to 0.15 after it. The stop is told before the completion.
        run.Run(0.2f);
        Assert.Equal(["stopped", "completed"], told);
    }

    [Fact]
    public void A_mouth_rests_when_its_line_is_cut_off()
    {
        using GameRun run = new();
        List<bool> talking = [];
        PlayingSound line = AudioControllerBase.Play([Long]).StartPhrase(talking.Add)!;
        run.Run(0.5f);
        line.Stop();
        Assert.Equal([true, false], talking);

        AudioController.MuteStreams(StreamGroup.VOICE, true);
        // A muted voice gives no handle and no call, so the mouth doesn't start to move and the
        // list keeps its two entries.
        Assert.Null(AudioControllerBase.Play([Long]).StartPhrase(talking.Add));
        Assert.Equal(2, talking.Count);
    }

    [Fact]
    public void A_sound_that_may_play_once_is_taken_over_and_its_handles_end_together()
    {
        using GameRun run = new();
        PlayingSound first = AudioControllerBase.PlayMusic(Long, 0.5f, loop: false), second = AudioControllerBase.PlayMusic(Long, 0.2f, loop: false);
        // The second request takes over the playing sound: both handles stand for it, and the
        // first reports the new volume of 0.2.
        Assert.True(first == second);
        Assert.Equal(0.2f, first.Volume());

        second.Stop(fade_duration: 10); // no longer than what is left
        run.Run(2.2f);
        // A handle whose sound has ended equals Empty and gives 0.1 as its time left, not 0.
        Assert.Equal((false, 0.1f, true), (first.IsPlaying(), first.TimeLeft(), first == PlayingSound.Empty));
    }

    [Fact]
    public void What_the_last_sound_left_on_a_source_doesn_t_touch_the_next()
    {
        using GameRun run = new();
        PlayingSound unwatched = AudioControllerBase.Play([Short]).DisableManagedStopCall().Start();
        run.Run(0.6f);
        unwatched.Loop(false); // notices only now that it has ended
        // Asks for a fade when Short is already over. If it stuck to the source, the next sound
        // would not be at full volume after 0.5.
        AudioController.GetGroup(StreamGroup.FX).StopSounds(fade_duration: 1);

        int completed = 0;
        PlayingSound next = AudioControllerBase.Play([Long]).OnComplete(() => completed++).Start();
        run.Run(0.5f);
        Assert.Equal((true, 1f), (next.IsPlaying(), next.Volume()));
        run.Run(1.7f);
        Assert.Equal(1, completed);
    }

    [Fact]
    public void A_sound_held_from_its_first_moment_still_plays_later()
    {
        using GameRun run = new();
        PlayingSound held = AudioController.PlaySound(Short);
        held.Pause(true);
        // Twice the length of the clip: time spent on hold must not use it up. After the release
        // it plays for its full 0.5, so it still sounds at 0.4 and is over at 0.6.
        run.Run(1);
        held.Pause(false);
        run.Run(0.4f);
        Assert.True(held.IsPlaying());
        run.Run(0.2f);
        Assert.False(held.IsPlaying());
    }

    [Fact]
    public void An_endless_row_without_anything_to_hear_doesn_t_hold_up_the_game()
    {
        using GameRun run = new();
        SoundClip?[] clips = [Short, null];
        AudioHandler request = AudioControllerBase.Play(clips).Loop(true);
        clips[0] = null;
        // With no clip that takes time, an endless loop could spin inside this call. Coming back
        // from it is what is tested.
        request.Start();

        SoundSource lent = new();
        run.Stage.Scene.Add(lent);
        AudioControllerBase.Play([Short, Long]).Loop(true).Start(lent);
        lent.Destroy();
        // Passes the end of Short at 0.5, when Long would be due on a source that has been
        // destroyed.
        run.Run(0.8f);
    }
}

using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class SoundTests
{
    private readonly Stage _stage = new();
    private readonly SoundSource _source = new() { Clip = new SoundClip("one second", 1) };

    public SoundTests() => _stage.Scene.Children.Add(new SceneObject { Components = { _source } });

    [Fact]
    public void A_sound_lasts_as_long_as_its_file_and_holds_in_a_pause()
    {
        _source.Play();
        _stage.Frames(30);
        _source.Pause();
        _stage.Frames(60);
        Assert.False(_source.IsPlaying);
        Assert.NotEqual(0, _source.Sample);

        _source.Resume();
        Sounds.IsPaused = true;
        _stage.Frames(60);
        Assert.True(_source.IsPlaying);

        Sounds.IsPaused = false;
        _stage.Frames(32);
        Assert.Equal((false, 0f), (_source.IsGoing, _source.Time));
    }

    [Fact]
    public void A_sound_begun_while_a_scene_opens_loses_nothing()
    {
        _source.Play();
        _stage.Frame(0.1); // all this passed before
        Assert.Equal(0, _source.Time);

        _stage.Frame(0.05);
        Assert.Equal(0.05f, _source.Time, 0.001f);
    }

    [Fact]
    public void A_loop_goes_on_until_its_object_goes()
    {
        _source.Loop = true;
        _source.Play();
        _stage.Frames(150);
        Assert.True(_source.IsPlaying);

        _source.Owner.Active = false;
        Assert.False(_source.IsGoing);
    }

    /// <summary>Seconds between two beginnings, the volume of each, and how many of them are heard.</summary>
    [Theory]
    [InlineData(0, 1, 1, 1)]
    [InlineData(0.04f, 1, 0.5f, 1)]
    [InlineData(0.04f, 0.2f, 1, 2)] // a hard hit after a touch
    [InlineData(0.1f, 1, 1, 2)]
    public void The_same_sound_isn_t_begun_again_at_once(float pause, float first, float second, int heard)
    {
        SoundLog log = new(_stage);
        SoundSource other = new() { Clip = _source.Clip, Volume = second };
        _source.Owner.Add(other);
        _source.Volume = first;
        _source.Play();
        _stage.Frames((int)(pause * 60));
        other.Play();
        _stage.Frames(30);
        Assert.Equal(heard, log.Lines.Count);

        // Whoever waits for its end waits as long as ever.
        Assert.True(other.IsPlaying);
        _stage.Frames(32);
        Assert.Equal((false, heard), (other.IsPlaying, log.Lines.Count));
    }

    [Fact]
    public void A_sound_that_is_held_silences_no_other()
    {
        // The finger that opens a card is heard below it, the next one on it.
        SoundSource onCard = new() { Clip = _source.Clip };
        Canvas card = new();
        _stage.Scene.Children.Add(new SceneObject { Components = { card, onCard } });
        _source.Play();
        _stage.Foreground = card;
        _stage.Frames(30);

        SoundLog log = new(_stage);
        onCard.Play();
        _stage.Frames(2);
        Assert.Single(log.Lines);
    }

    [Fact]
    public void When_one_of_two_twins_is_cut_off_the_other_is_heard()
    {
        SoundLog log = new(_stage);
        SoundSource other = new() { Clip = _source.Clip, Loop = true };
        _source.Owner.Add(other);
        _source.Loop = true;
        _source.Play();
        other.Play();
        _stage.Frames(20);
        _source.Stop();
        _stage.Frames(2);
        Assert.Equal(2, log.Lines.Count);

        // Begun anew by the same source it is no second one.
        other.Stop();
        other.Play();
        _stage.Frames(2);
        Assert.Equal(3, log.Lines.Count);
    }
}

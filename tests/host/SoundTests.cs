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
    public void A_loop_goes_on_until_its_object_goes()
    {
        _source.Loop = true;
        _source.Play();
        _stage.Frames(150);
        Assert.True(_source.IsPlaying);

        _source.Owner.Active = false;
        Assert.False(_source.IsGoing);
    }
}

/*
 * Plays sounds through the game's mixer into SDL's dummy audio device and checks the samples that
 * come out. The constructor opens the device and hooks Listen in behind the mix; SDL calls it from
 * its audio thread and it appends to the static _heard, hence the locks. A test then acts on
 * _source, lets frames pass in real time with Play and examines _heard.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Leaflock.Host;
using Leaflock.Host.Window;
using SDL;
using static SDL.SDL3;

namespace Leaflock.Tests;

/// <summary>Listens to what would reach the loudspeaker.</summary>
public sealed unsafe class SoundCardTests : IDisposable
{
    /// <summary>
    /// A tone moves at most .8 * tau * 200 / 44100, about .023, from one sample to the next. The
    /// click test allows 2.5 times as much, .057, which also covers two tones at pitch 1.1,
    /// together about .050.
    /// </summary>
    private const float Loud = 0.8f, Pitch = 200;
    private const int Rate = 44100, Channels = 2;

    private static readonly List<float> _heard = [];

    private readonly Stage _stage = new();
    private readonly SoundSource _source = new() { Clip = Tone(), Loop = true };
    private readonly SoundCard _card;

    public SoundCardTests()
    {
        // The hint has to come before the audio subsystem starts, as that is when SDL picks its
        // driver.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        Assert.True(SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO));
        SDL_AudioSpec mix = new() { format = SDL_AUDIO_F32, channels = Channels, freq = Rate };
        SDL_AudioDeviceID device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &mix);
        _heard.Clear();
        SDL_SetAudioPostmixCallback(device, &Listen, 0);
        _stage.Mixer.Device = _card = new SoundCard(device);
        _stage.Scene.Children.Add(new SceneObject { Components = { _source } });
    }

    public void Dispose() => _card.Dispose();

    [Fact]
    public void Whatever_happens_to_a_sound_never_clicks()
    {
        (string What, Action Do)[] deeds =
        [
            ("begins", _source.Play),
            ("is held", _source.Pause),
            ("goes on", _source.Resume),
            ("gets quiet", () => _source.Volume = 0.2f),
            ("gets loud", () => _source.Volume = 1),
            ("is muted", () => _source.Mute = true),
            ("is heard again", () => _source.Mute = false),
            ("leaps", () => _source.Time = 0.5034f),
            ("gets higher", () => _source.Pitch = 1.1f),
            ("makes room for another", () =>
            {
                _source.Clip = Tone();
                _source.Play();
            }),
            ("ends", _source.Stop),
        ];

        // A tone of its own moves no more from one value to the next; two that take turns may do so together.
        const float steepest = 2.5f * Loud * MathF.Tau * Pitch / Rate;
        List<string> clicks = [];
        foreach ((string what, Action deed) in deeds)
        {
            // Counting before the deed puts a click down to the deed that made it. The samples of
            // the channels alternate, so the one before on the same channel is Channels places
            // back.
            int from = Listened();
            deed();
            Play(frames: 8);
            lock (_heard)
                for (int i = Math.Max(from, Channels); i < _heard.Count; i++)
                    if (Math.Abs(_heard[i] - _heard[i - Channels]) > steepest)
                    {
                        clicks.Add($"{what}: {_heard[i - Channels]} to {_heard[i]}");
                        break;
                    }
        }

        Assert.Empty(clicks);
        // Silence has no clicks either, so the tone must also have been heard at about its full
        // loudness.
        Assert.Equal(Loud, _heard.Max(), 0.3f);
        Assert.Equal(0, _heard[^1]);
    }

    [Fact]
    public void A_muted_sound_that_is_held_goes_on_where_it_was()
    {
        // The samples rise from 0 to .8 within two seconds, so loudness tells the position: the 18
        // frames outside the pause are about .29 s, or .12, while all 78 would give about .5.
        float[] rising = [.. Enumerable.Range(0, 2 * Rate).Select(static i => i * Loud / (2 * Rate))];
        _source.Clip = new SoundClip("rising", 2) { Samples = new SoundSamples(rising, 1, Rate) };
        _source.Mute = true;
        _source.Play();
        Play(frames: 6);
        _source.Pause();
        Play(frames: 60);
        _source.Resume();
        _source.Mute = false;
        Play(frames: 12);

        lock (_heard)
            Assert.InRange(_heard[^1], 0.05f, 0.3f); // not where it would be without the pause
    }

    [Fact]
    public void The_first_word_is_heard_however_late_it_was_decoded()
    {
        // Only the first tenth of a second is loud. If the sound skipped the 30 frames of waiting,
        // about half a second, just the quiet .1 would be left.
        float[] word = [.. Enumerable.Repeat(Loud, Rate / 10), .. Enumerable.Repeat(0.1f, Rate)];
        TaskCompletionSource<SoundSamples> decoding = new();
        _source.Clip = new SoundClip("word", 1.1f) { Native = decoding.Task };
        _source.Loop = false;
        _source.Play();
        Play(frames: 30);
        decoding.SetResult(new SoundSamples(word, 1, Rate));
        Play(frames: 12);

        lock (_heard)
            Assert.Equal(Loud, _heard.Max(), 0.05f);
    }

    private void Play(int frames)
    {
        for (int frame = 0; frame < frames; frame++)
        {
            _stage.Frame(0.016);
            Thread.Sleep(16);
        }
    }

    private static int Listened()
    {
        lock (_heard)
            return _heard.Count;
    }

    private static SoundClip Tone()
    {
        // Exactly 200 waves fit into the second, so the loop has no jump at its seam.
        float[] values = [.. Enumerable.Range(0, Rate).Select(static i => Loud * MathF.Sin(i * MathF.Tau * Pitch / Rate))];
        return new SoundClip("tone", 1) { Samples = new SoundSamples(values, 1, Rate) };
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Listen(nint about, SDL_AudioSpec* format, float* mix, int bytes)
    {
        lock (_heard)
            _heard.AddRange(new ReadOnlySpan<float>(mix, bytes / sizeof(float)));
    }
}

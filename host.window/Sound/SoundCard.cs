using SDL;
using static SDL.SDL3;

namespace Leaflock.Host.Window;

/// <summary>Makes the game's sources heard. What is heard follows the sources' own clocks, never the other way round.</summary>
internal sealed unsafe class SoundCard : ISoundDevice, IDisposable
{
    /// <summary>Milliseconds: the slope, and what the loudspeaker has taken already.</summary>
    private const uint UntilSilent = 50;

    private readonly SDL_AudioDeviceID _device;
    private readonly SoundShelf _shelf = new();
    private readonly Dictionary<SoundSource, Voice> _voices = [];
    private readonly List<Voice> _leaving = [];
    private readonly List<Voice> _gone = [];
    private Mix _mix;
    private int _frame;

    internal SoundCard(SDL_AudioDeviceID device) => (_device, _mix) = (device, new Mix(device));

    /// <summary>None without a loudspeaker; the game then is silent and all else goes on.</summary>
    public static SoundCard? Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return null;

        SDL_AudioSpec mix = new() { format = SDL_AUDIO_F32, channels = 2, freq = 44100 };
        SDL_AudioDeviceID device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &mix);

        // Without one the library stays awake, to notice when one is plugged in.
        return device == 0 ? null : new SoundCard(device);
    }

    /// <summary>Silence while the game sleeps in the background.</summary>
    public void Rest(bool resting)
    {
        if (!resting)
        {
            SDL_ResumeAudioDevice(_device);
            return;
        }

        Hush();
        SDL_Delay(UntilSilent);
        SDL_PauseAudioDevice(_device);
    }

    /// <summary>All falls silent in a moment, and goes on with the next <see cref="Update(IReadOnlyList{SoundSource})"/>.</summary>
    public void Hush()
    {
        foreach (Voice voice in _voices.Values.Concat(_leaving))
            voice.Hold();
        _mix.Send();
    }

    public void Update(IReadOnlyList<SoundSource> going)
    {
        if (!_mix.FitsDevice)
        {
            // All that plays begins anew from where its source is.
            DropAll();
            _mix = new Mix(_device);
        }

        _frame++;
        _mix.Follow();
        for (int i = 0; i < going.Count; i++)
            Update(going[i]);
        DropSilent();
        _mix.Send();
    }

    public void Dispose()
    {
        DropAll();
        SDL_CloseAudioDevice(_device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    private void Update(SoundSource source)
    {
        if (source.Clip is not { } clip)
            return;

        if (_voices.TryGetValue(source, out Voice? voice) && !voice.Follows(source))
        {
            Leave(voice);
            voice = null;
        }

        _voices[source] = voice ??= new Voice(source, clip);
        voice.Frame = _frame;
        voice.Update(_mix, _shelf);
    }

    private void DropSilent()
    {
        foreach (Voice voice in _voices.Values)
            if (voice.Frame != _frame)
                _gone.Add(voice);
        foreach (Voice voice in _gone)
        {
            _voices.Remove(voice.Source);
            Leave(voice);
        }

        _gone.Clear();
        for (int i = _leaving.Count - 1; i >= 0; i--)
        {
            if (_leaving[i].Finish(_mix, _shelf))
                continue;
            _leaving[i].Dispose();
            _leaving.RemoveAt(i);
        }
    }

    private void DropAll()
    {
        foreach (Voice voice in _voices.Values.Concat(_leaving))
            voice.Dispose();
        _voices.Clear();
        _leaving.Clear();
        _mix.Dispose();
    }

    private void Leave(Voice voice)
    {
        voice.Leave();
        _leaving.Add(voice);
    }
}

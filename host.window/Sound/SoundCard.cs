using SDL;
using static SDL.SDL3;

namespace Leaflock.Host.Window;

/// <summary>Makes the game's sources heard. What is heard follows the sources' own clocks, never the other way round.</summary>
internal sealed unsafe class SoundCard : ISoundDevice, IDisposable
{
    private readonly SDL_AudioDeviceID _device;
    private readonly SoundShelf _shelf = new();
    private readonly Dictionary<SoundSource, Voice> _voices = [];
    private readonly List<Voice> _fading = [];
    private readonly List<Voice> _gone = [];
    private int _frame;

    private SoundCard(SDL_AudioDeviceID device) => _device = device;

    /// <summary>None without a loudspeaker; the game then is silent and all else goes on.</summary>
    public static SoundCard? Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return null;

        SDL_AudioSpec mix = new() { format = SDL_AUDIO_F32, channels = 2, freq = 44100 };
        SDL_AudioDeviceID device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &mix);
        if (device != 0)
            return new SoundCard(device);

        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return null;
    }

    /// <summary>Silence while the game sleeps in the background.</summary>
    public void Rest(bool resting)
    {
        if (resting)
            SDL_PauseAudioDevice(_device);
        else
            SDL_ResumeAudioDevice(_device);
    }

    public void Update(IReadOnlyList<SoundSource> going)
    {
        _frame++;
        for (int i = 0; i < going.Count; i++)
            Update(going[i]);
        DropSilent();
    }

    public void Dispose()
    {
        foreach (Voice voice in _voices.Values)
            voice.Dispose();
        _fading.ForEach(static voice => voice.Dispose());
        SDL_CloseAudioDevice(_device);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    private void Update(SoundSource source)
    {
        if (source.Clip is not { } clip)
            return;

        if (_voices.TryGetValue(source, out Voice? voice) && !voice.Follows(source))
        {
            voice.Dispose();
            voice = null;
        }

        _voices[source] = voice ??= new Voice(source, clip);
        voice.Frame = _frame;
        voice.Update(_device, _shelf);
    }

    private void DropSilent()
    {
        foreach (Voice voice in _voices.Values)
            if (voice.Frame != _frame)
                _gone.Add(voice);
        foreach (Voice voice in _gone)
        {
            _voices.Remove(voice.Source);
            if (voice.Source.RanOut)
                _fading.Add(voice);
            else
                voice.Dispose();
        }

        _gone.Clear();
        for (int i = _fading.Count - 1; i >= 0; i--)
        {
            if (_fading[i].Finish(_device, _shelf))
                continue;
            _fading[i].Dispose();
            _fading.RemoveAt(i);
        }
    }
}

using SDL;
using static SDL.SDL3;

namespace Leaflock.Host.Window;

/// <summary>One source on its way to the loudspeaker.</summary>
internal sealed unsafe class Voice(SoundSource source, SoundClip clip) : IDisposable
{
    /// <summary>Enough to bridge a frame in which a scene opens.</summary>
    private const float SecondsAhead = 0.4f;

    /// <summary>A sound that was decoded a moment too late still begins at its beginning.</summary>
    private const float Forgiven = 0.15f;

    private static readonly float[] Buffer = new float[4096];

    private SDL_AudioStream* _stream;
    private SampleReader? _reader;
    private bool _isBound;
    private bool _isRead;
    private bool _isLooped;
    private float _place, _volume, _pitch;
    private float _heardVolume = 1, _heardPitch = 1;
    private int _jumps = source.Jumps;

    public SoundSource Source => source;

    /// <summary>The frame that named it last.</summary>
    public int Frame { get; set; }

    /// <summary>Still plays this clip, and from the place where the source is.</summary>
    public bool Follows(SoundSource other) => other.Clip == clip && other.Jumps == _jumps;

    public void Update(SDL_AudioDeviceID device, SoundShelf shelf)
    {
        (_isLooped, _place) = (source.Loop, source.Time);
        Play(device, shelf, source.HeardVolume, Math.Abs(source.Pitch), source.IsMoving);
    }

    /// <summary>For a sound whose source is through with it, and perhaps plays another one. False when all was heard.</summary>
    public bool Finish(SDL_AudioDeviceID device, SoundShelf shelf)
    {
        _isLooped = false;
        Play(device, shelf, _volume, _pitch, isMoving: true);
        return !_isRead || SDL_GetAudioStreamAvailable(_stream) > 0;
    }

    public void Dispose()
    {
        _reader?.Dispose();
        if (_stream != null)
            SDL_DestroyAudioStream(_stream);
        _stream = null;
    }

    private void Play(SDL_AudioDeviceID device, SoundShelf shelf, float volume, float pitch, bool isMoving)
    {
        (_volume, _pitch) = (volume, pitch);
        if (_reader is null && !Open(shelf))
            return;

        SetSound(volume, pitch);
        Feed();
        if (isMoving == _isBound)
            return;

        _isBound = isMoving;
        if (_isBound)
            SDL_BindAudioStream(device, _stream);
        else
            SDL_UnbindAudioStream(_stream);
    }

    private bool Open(SoundShelf shelf)
    {
        _reader = shelf.Open(clip);
        if (_reader is null)
            return false;

        if (_place > Forgiven)
            _reader.Seek(_place);
        SDL_AudioSpec from = new() { format = SDL_AUDIO_F32, channels = _reader.Channels, freq = _reader.Rate };
        SDL_AudioSpec to = new() { format = SDL_AUDIO_F32, channels = 2, freq = 44100 };
        _stream = SDL_CreateAudioStream(&from, &to);
        return true;
    }

    private void SetSound(float volume, float pitch)
    {
        if (volume != _heardVolume)
            SDL_SetAudioStreamGain(_stream, _heardVolume = volume);
        if (pitch != _heardPitch)
            SDL_SetAudioStreamFrequencyRatio(_stream, Math.Clamp(_heardPitch = pitch, 0.01f, 100));
    }

    private void Feed()
    {
        int wanted = (int)(SecondsAhead * Math.Max(1, _pitch) * _reader!.Rate) * _reader.Channels * sizeof(float);
        bool isFresh = false;
        while (!_isRead && SDL_GetAudioStreamQueued(_stream) < wanted)
        {
            int count = _reader.Read(Buffer);
            if (count > 0)
            {
                fixed (float* samples = Buffer)
                    SDL_PutAudioStreamData(_stream, (nint)samples, count * sizeof(float));
                isFresh = false;
            }
            else if (_isLooped && !isFresh)
            {
                _reader.Seek(0);
                isFresh = true; // an empty file would turn here for ever
            }
            else
            {
                SDL_FlushAudioStream(_stream); // or its last bit would never be played
                _isRead = true;
            }
        }
    }
}

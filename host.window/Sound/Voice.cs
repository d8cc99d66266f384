using SDL;
using static SDL.SDL3;

namespace Leaflock.Host.Window;

/// <summary>One source on its way to the loudspeaker.</summary>
internal sealed unsafe class Voice(SoundSource source, SoundClip clip) : IDisposable
{
    /// <summary>How old a sound may be that is new here: the first music begins a frame before there is a loudspeaker.</summary>
    private const float Forgiven = 0.15f;

    /// <summary>Music that is cut off.</summary>
    private const float LongFade = 0.3f;

    private static readonly float[] Buffer = new float[4096];

    private readonly int _jumps = source.Jumps;
    private readonly float _pitch = source.Pitch;

    /// <summary>However late it was decoded, it begins at its beginning: the first word counts most.</summary>
    private readonly bool _isNew = source.Time <= Forgiven;

    private SDL_AudioStream* _converter;
    private Lane? _lane;
    private SampleReader? _reader;
    private bool _isEnded, _isRead;
    private bool _isLooped;
    private bool _isCutOff;
    private float _place, _volume;

    public SoundSource Source => source;

    /// <summary>The frame that named it last.</summary>
    public int Frame { get; set; }

    /// <summary>Still plays this clip, and from the place where the source is.</summary>
    public bool Follows(SoundSource other) => other.Clip == clip && other.Jumps == _jumps && other.Pitch == _pitch;

    public void Update(Mix mix, SoundShelf shelf)
    {
        (_isLooped, _place, _volume) = (source.Loop, source.Time, source.HeardVolume);
        if (source.IsMoving)
            Play(mix, shelf);
        else
            Hold();
    }

    public void Hold() => _lane?.Hold();

    /// <summary>Its source is through with it, and perhaps plays another one. What isn't over yet fades.</summary>
    public void Leave()
    {
        _isLooped = false;
        _isCutOff = !source.RanOut;
        if (_isCutOff)
            _lane?.Hold(_reader is StreamedReader ? LongFade : Lane.Slope);
    }

    /// <summary>False when all was heard.</summary>
    public bool Finish(Mix mix, SoundShelf shelf)
    {
        if (!_isCutOff)
            Play(mix, shelf);
        return _lane is null ? !_isCutOff : !_lane.IsOver;
    }

    public void Dispose()
    {
        _reader?.Dispose();
        _lane?.Dispose();
        if (_converter != null)
            SDL_DestroyAudioStream(_converter);
        _converter = null;
    }

    private void Play(Mix mix, SoundShelf shelf)
    {
        if (_lane is null && !Open(mix, shelf))
            return;

        Feed();
        _lane!.Play(_volume);
    }

    private bool Open(Mix mix, SoundShelf shelf)
    {
        _reader = shelf.Open(clip);
        if (_reader is null)
            return false;

        if (!_isNew)
            _reader.Seek(_place);
        SDL_AudioSpec from = new() { format = SDL_AUDIO_F32, channels = _reader.Channels, freq = _reader.Rate }, to = mix.Form;
        _converter = SDL_CreateAudioStream(&from, &to);
        SDL_SetAudioStreamFrequencyRatio(_converter, Math.Clamp(Math.Abs(_pitch), 0.01f, 100));
        _lane = mix.Open(_isNew && !_isLooped ? _volume : 0);
        return true;
    }

    private void Feed()
    {
        bool isFresh = false;
        while (!_isRead && _lane!.Room is { Length: > 0 } room)
        {
            int given;
            fixed (float* samples = room)
                given = SDL_GetAudioStreamData(_converter, (nint)samples, room.Length * sizeof(float)) / sizeof(float);
            if (given > 0)
            {
                _lane.Add(given);
                continue;
            }

            int count = _reader!.Read(Buffer);
            if (count > 0)
            {
                fixed (float* samples = Buffer)
                    SDL_PutAudioStreamData(_converter, (nint)samples, count * sizeof(float));
                isFresh = false;
            }
            else if (_isLooped && !isFresh)
            {
                _reader.Seek(0);
                isFresh = true; // an empty file would turn here for ever
            }
            else if (!_isEnded)
            {
                SDL_FlushAudioStream(_converter); // or its last bit would never be played
                _isEnded = true;
            }
            else
            {
                _isRead = true;
            }
        }
    }
}

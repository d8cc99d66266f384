using SDL;
using static SDL.SDL3;

namespace Leaflock.Host.Window;

/// <summary>
/// All voices together on their way to the loudspeaker. It is mixed ahead, to bridge the moment in which a scene opens on a
/// slow machine, and mixed anew as soon as something begins, changes or ends.
/// </summary>
internal sealed unsafe class Mix : IDisposable
{
    public const int Channels = 2;
    private const float SecondsAhead = 1;

    /// <summary>Above it loud places are rounded: cut off flat they would crackle.</summary>
    private const float Round = 0.8f;

    private readonly SDL_AudioStream* _stream;
    private readonly float[] _values;
    private readonly List<Lane> _lanes = [];
    private int _sent;

    public Mix(SDL_AudioDeviceID device)
    {
        // In the loudspeaker's own rate, since whatever converted it on the way would stumble each time it is mixed anew.
        SDL_AudioSpec form;
        SDL_GetAudioDeviceFormat(device, &form, null);
        Form = form = new() { format = SDL_AUDIO_F32, channels = Channels, freq = form.freq };
        Most = (int)(SecondsAhead * form.freq);
        _values = new float[Most * Channels];
        _stream = SDL_CreateAudioStream(&form, &form);
        SDL_BindAudioStream(device, _stream);
    }

    public SDL_AudioSpec Form { get; }

    /// <summary>False once the player has changed to headphones of another rate.</summary>
    public bool FitsDevice
    {
        get
        {
            SDL_AudioSpec device;
            return !SDL_GetAudioStreamFormat(_stream, null, &device) || device.freq == Form.freq;
        }
    }

    /// <summary>How far ahead, in moments.</summary>
    public int Most { get; }

    /// <param name="level">The volume at which it begins, from where it takes a slope.</param>
    public Lane Open(float level)
    {
        Lane lane = new(this, level);
        _lanes.Add(lane);
        return lane;
    }

    /// <summary>One that is over.</summary>
    public void Close(Lane lane) => _lanes.Remove(lane);

    /// <summary>Lets go what was heard, which makes room in the lanes. Gives its length.</summary>
    public int Follow()
    {
        int waiting = SDL_GetAudioStreamQueued(_stream) / (Channels * sizeof(float)), heard = _sent - waiting;
        foreach (Lane lane in _lanes)
            lane.Follow(heard);
        _sent = waiting;
        return heard;
    }

    /// <summary>To be called when the lanes are full.</summary>
    public void Send()
    {
        SDL_LockAudioStream(_stream);
        int full = Most - Follow();
        bool isOther = false;
        foreach (Lane lane in _lanes)
            isOther |= lane.Turn();
        if (isOther)
        {
            SDL_ClearAudioStream(_stream);
            _sent = 0;
        }

        Send(full);
        SDL_UnlockAudioStream(_stream);
    }

    public void Dispose() => SDL_DestroyAudioStream(_stream);

    private void Send(int until)
    {
        Span<float> values = _values.AsSpan(0, (until - _sent) * Channels);
        values.Clear();
        foreach (Lane lane in _lanes)
            lane.AddTo(values, _sent);
        foreach (ref float value in values)
            if (Math.Abs(value) > Round)
                value = MathF.CopySign(Round + (1 - Round) * MathF.Tanh((Math.Abs(value) - Round) / (1 - Round)), value);
        fixed (float* first = values)
            SDL_PutAudioStreamData(_stream, (nint)first, values.Length * sizeof(float));
        _sent = until;
    }
}

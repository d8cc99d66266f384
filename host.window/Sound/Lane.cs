using System.Buffers;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Leaflock.Host.Window;

/// <summary>
/// What one voice has ready for the loudspeaker. A volume that jumped would be heard as a click, so it always takes a slope.
/// </summary>
internal sealed class Lane(Mix mix, float level) : IDisposable
{
    public const float Slope = 0.015f;

    // Places and lengths count moments: a value for each channel. The first is the next to be heard.
    private readonly float[] _ahead = ArrayPool<float>.Shared.Rent(mix.Most * Mix.Channels);
    private int _first, _count, _mixed;
    private float _level = level, _volume = level, _step;
    private float _nextVolume, _seconds;
    private bool _isHeld, _wasHeld;
    private bool _isNew = true;

    /// <summary>Nothing of it is left, or it has fallen silent.</summary>
    public bool IsOver => _isHeld && _level == 0 || _count == 0;

    /// <summary>What may be filled, and then <see cref="Add"/>ed.</summary>
    public Span<float> Room => _ahead.AsSpan((_first + _count) * Mix.Channels, (mix.Most - _count) * Mix.Channels);

    public void Add(int values) => _count += values / Mix.Channels;

    public void Play(float volume) => (_nextVolume, _seconds, _isHeld) = (volume, Slope, false);

    /// <summary>Silence, from which <see cref="Play"/> goes on where it was.</summary>
    public void Hold(float seconds = Slope) => (_nextVolume, _seconds, _isHeld) = (0, seconds, true);

    /// <summary>So much was heard of the mix.</summary>
    public void Follow(int heard)
    {
        heard = Math.Min(heard, _mixed);
        if (heard == 0)
            return;

        _level = LevelAt(heard);
        _count -= heard;
        _mixed -= heard;
        _first += heard;
        if ((_first + mix.Most) * Mix.Channels <= _ahead.Length)
            return;

        _ahead.AsSpan(_first * Mix.Channels, _count * Mix.Channels).CopyTo(_ahead);
        _first = 0;
    }

    /// <summary>True when it will sound otherwise than it was mixed.</summary>
    public bool Turn()
    {
        // One that was silent before it was held counts too: it would go on unheard, and be ahead afterwards.
        bool isOther = _isNew || _isHeld != _wasHeld || _nextVolume != _volume;
        (_isNew, _wasHeld) = (false, _isHeld);
        if (_nextVolume == _volume)
            return isOther;

        int slope = (int)(_seconds * mix.Form.freq);
        _volume = _nextVolume;
        _step = (_volume - _level) / Math.Max(1, _isHeld ? Math.Min(slope, _count) : slope);
        return true;
    }

    /// <param name="from">The place of the first value.</param>
    public void AddTo(Span<float> values, int from)
    {
        int end = Math.Min(_count, from + values.Length / Mix.Channels);
        if (_isHeld)
            end = Math.Min(end, _level > 0 ? (int)MathF.Ceiling(_level / -_step) : 0);

        // A slope is short, and all after it is equally loud: nearly everything is added in one go.
        int flat = _step == 0 ? from : Math.Clamp((int)MathF.Ceiling((_volume - _level) / _step), from, Math.Max(from, end));
        for (int i = from; i < flat; i++)
            AddTo(values.Slice((i - from) * Mix.Channels, Mix.Channels), i, LevelAt(i));
        if (flat < end && _volume > 0)
            AddTo(values[((flat - from) * Mix.Channels)..((end - from) * Mix.Channels)], flat, _volume);

        _mixed = Math.Max(end, from == 0 ? 0 : _mixed);
    }

    public void Dispose()
    {
        mix.Close(this);
        ArrayPool<float>.Shared.Return(_ahead);
    }

    private void AddTo(Span<float> values, int from, float level)
    {
        ReadOnlySpan<float> own = _ahead.AsSpan((_first + from) * Mix.Channels, values.Length);
        Span<Vector<float>> sums = MemoryMarshal.Cast<float, Vector<float>>(values);
        ReadOnlySpan<Vector<float>> owns = MemoryMarshal.Cast<float, Vector<float>>(own);
        for (int i = 0; i < sums.Length; i++)
            sums[i] += owns[i] * level;
        for (int i = sums.Length * Vector<float>.Count; i < values.Length; i++)
            values[i] += own[i] * level;
    }

    private float LevelAt(int place)
    {
        float level = _level + _step * place;
        return _step < 0 ? Math.Max(level, _volume) : Math.Min(level, _volume);
    }
}

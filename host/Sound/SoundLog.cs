using System.Globalization;

namespace Leaflock.Host;

/// <summary>Writes down what would be heard, for tests and tools that have no ears.</summary>
public sealed class SoundLog : ISoundDevice
{
    private readonly Stage _stage;
    private readonly Dictionary<SoundSource, (int Jumps, Line Line)> _going = [];
    private readonly List<SoundSource> _gone = [];
    private readonly List<Line> _lines = [];

    public SoundLog(Stage stage)
    {
        _stage = stage;
        stage.Mixer.Device = this;
    }

    /// <summary>In the order in which they began. What can't be heard, muted or at volume 0, isn't there.</summary>
    public IReadOnlyList<Line> Lines => _lines;

    public void Update(IReadOnlyList<SoundSource> going)
    {
        foreach (SoundSource source in _going.Keys)
            if (!going.Contains(source) || source.HeardVolume == 0)
                _gone.Add(source);
        foreach (SoundSource source in _gone)
            _going.Remove(source);
        _gone.Clear();

        foreach (SoundSource source in going)
            if (source is { HeardVolume: > 0, IsMoving: true })
                Note(source);
    }

    private void Note(SoundSource source)
    {
        if (!_going.TryGetValue(source, out (int Jumps, Line Line) heard) || heard.Jumps != source.Jumps)
        {
            heard = (source.Jumps, new Line(source.Clip!.Name, source.Loop, _stage.Clock.RealNow));
            _going[source] = heard;
            _lines.Add(heard.Line);
        }

        heard.Line.End = _stage.Clock.RealNow;
        heard.Line.Volume = Math.Max(heard.Line.Volume, source.HeardVolume);
    }

    /// <summary>One sound from its first to its last moment, in real seconds since the start.</summary>
    public sealed class Line(string name, bool isLoop, double start)
    {
        public string Name { get; } = name;
        public bool IsLoop { get; } = isLoop;
        public double Start { get; } = start;
        public double End { get; internal set; } = start;

        /// <summary>The greatest that it reached.</summary>
        public float Volume { get; internal set; }

        public override string ToString() =>
            string.Create(CultureInfo.InvariantCulture, $"{Start,7:0.00} - {End,7:0.00}  {Volume:0.0}  {Name}{(IsLoop ? " (loop)" : "")}");
    }
}

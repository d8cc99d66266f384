using System.Numerics;

namespace Leaflock.Game;

/// <summary>
/// Somebody or something put together from pictures that hang below this object. Motions name what they move; those of
/// different tracks add up, and what nobody moves any more goes back to its own place.
/// </summary>
public sealed class PaperPuppet : Puppet
{
    internal Motion[] _motions = [];
    internal PaperSkin[] _skins = [];

    /// <summary>Played from the beginning, over and over.</summary>
    internal string _first = "";

    private readonly Layer[] _layers = new Layer[TrackCount];
    private PaperPart[] _parts = [];

    public override float Duration(string motion) => IndexOf(motion) is >= 0 and int at ? _motions[at].Length : 0;

    public override void Seek(int track, float share) => _layers[track].Time = share * (_layers[track].Motion?.Length ?? 0);

    public override void SetSpeed(int track, float speed) => _layers[track].Speed = speed;

    public override void SetSkin(params IEnumerable<string> skins)
    {
        foreach (PaperPart part in _parts)
            part.TakeOff();
        foreach (string name in skins)
            if (Array.Find(_skins, skin => skin.Name == name) is { } skin)
                PutOn(skin);
            else
                Log.Warn($"{Owner.Name} has no skin {name}", this);
    }

    protected override void OnInitialized()
    {
        IEnumerable<string> moved = _motions.SelectMany(static motion => motion.Tracks).Select(static track => track.Path);
        IEnumerable<string> dressed = _skins.SelectMany(static skin => skin.Pictures).Select(static piece => piece.Part);
        _parts = [.. moved.Concat(dressed).Distinct().Select(path => new PaperPart(path, Owner, _motions))];
        if (_first != "" && Playing(0) is null)
            Play(0, _first, loop: true, fade: 0);
    }

    protected override void OnAnimate()
    {
        for (int track = 0; track < TrackCount; track++)
            Step(ref _layers[track], Clock.Delta);
        foreach (PaperPart part in _parts)
            part.Show(_layers);
    }

    protected override bool Begin(int track, string motion, bool loop, float fade)
    {
        int at = IndexOf(motion);
        if (at < 0)
            return false;

        _layers[track] = _layers[track].Then(_motions[at], at, loop, fade);
        return true;
    }

    protected override void End(int track, float fade) => _layers[track] = _layers[track].Then(null, -1, false, fade);

    protected override bool IsOver(int track) => _layers[track].Time >= (_layers[track].Motion?.Length ?? 0);

    private int IndexOf(string motion) => Array.FindIndex(_motions, own => own.Name == motion);

    private void PutOn(PaperSkin skin)
    {
        foreach ((string path, string picture) in skin.Pictures)
            Array.Find(_parts, part => part.Path == path)?.PutOn(picture);
    }

    private void Step(ref Layer layer, float seconds)
    {
        layer.Fade += seconds;
        if (layer.Motion is not { } motion)
            return;

        float before = layer.Time, after = before + seconds * layer.Speed;
        layer.Time = layer.Loop && motion.Length > 0 ? after % motion.Length : Math.Min(after, motion.Length);
        if (after <= before)
            return;

        // Last of all: a listener may play something else on this very track.
        foreach ((float time, string call) in motion.Events)
            if (time >= before && time < after || layer.Loop && time + motion.Length < after)
                Tell(call);
    }

    /// <summary>What a track plays, and what it comes from.</summary>
    internal record struct Layer(Motion? Motion, int Index, bool Loop, float FadeLength)
    {
        public float Time, Fade, Speed = 1, TimeBefore;
        public int Before = -1;

        /// <summary>How much of the newer motion is seen.</summary>
        public readonly float Share => Fade >= FadeLength ? 1 : Ease.SineInOut.At(Fade / FadeLength);

        public readonly Layer Then(Motion? motion, int index, bool loop, float fade) =>
            new(motion, index, loop, fade) { Before = Motion is null ? -1 : Index, TimeBefore = Time };
    }
}

/// <summary>Another look: which of its parts show which pictures.</summary>
public sealed record PaperSkin(string Name, params (string Part, string Picture)[] Pictures);

/*
 * Works out how one piece looks at a moment and writes that to its scene object. The constructor
 * finds the object, remembers how it rests and notes which of its properties any motion touches.
 * PaperPuppet then calls Show with its layers; each gives a Pose, the poses are combined, and Put
 * lays the result over the resting values. As each Show begins from rest, nothing builds up from
 * one to the next. PutOn and TakeOff change the picture that motions without pictures leave in
 * place.
 */
using System.Numerics;

namespace Leaflock.Game;

/// <summary>One piece of a <see cref="PaperPuppet"/>: where it rests, and what each motion does with it.</summary>
internal sealed class PaperPart
{
    private readonly SceneObject? _thing;
    private readonly Sprite? _sprite;
    private readonly Visual? _visual;
    private readonly Track?[] _tracks;
    private readonly Picture?[]?[] _pictures;
    private readonly Picture? _own;
    private readonly Vector3 _place, _turn, _scale;
    private readonly bool _moves, _turns, _stretches, _fades, _swaps, _switches, _isActive;
    private readonly float _alpha;
    private Picture? _worn;

    public PaperPart(string path, SceneObject top, Motion[] motions)
    {
        Path = path;
        _thing = path == "" ? top : top.Find(path);
        // One entry for each motion in the given order, null where a motion leaves this piece
        // alone. Layer.Index points into this array, so the order must stay that of the puppet's
        // motions.
        _tracks = [.. motions.Select(motion => Array.Find(motion.Tracks, track => track.Path == path))];
        // Looked up once here, so that Show only has to pick by motion and key.
        _pictures = [.. _tracks.Select(static track => track?.Pictures?.Select(static x => Pictures.Get(x.Picture)).ToArray())];
        // Without an object the switches below stay false, and Show and ShowPicture do nothing.
        if (_thing is null)
        {
            Log.Error($"{top.Name} has no part {path}", top);
            return;
        }

        (_place, _turn, _scale, _isActive) = (_thing.LocalPosition, _thing.LocalTurn, _thing.LocalScale, _thing.Active);
        (_visual, _sprite) = (_thing.Get<Visual>(), _thing.Get<Sprite>());
        (_own, _alpha) = (_sprite?.Picture, _visual?.Tint.A ?? 1);

        // The game may move, turn or hide by itself what no motion does.
        _moves = Array.Exists(_tracks, static x => x is { X: not null } or { Y: not null });
        _turns = Array.Exists(_tracks, static x => x is { Turn: not null });
        _stretches = Array.Exists(_tracks, static x => x is { ScaleX: not null } or { ScaleY: not null });
        _fades = Array.Exists(_tracks, static x => x is { Alpha: not null });
        _switches = Array.Exists(_tracks, static x => x is { Active: not null });
        _swaps = Array.Exists(_tracks, static x => x is { Pictures: not null });
    }

    public string Path { get; }

    /// <summary>
    /// Shown at once, since Show sets pictures only when some motion swaps them. The worn one is
    /// kept for Show to begin from.
    /// </summary>
    public void PutOn(string picture)
    {
        _worn = Pictures.Get(picture);
        ShowPicture(_worn);
    }

    public void TakeOff()
    {
        _worn = null;
        ShowPicture(_own);
    }

    public void Show(PaperPuppet.Layer[] layers)
    {
        if (!_thing.IsAlive())
            return;

        Pose pose = Pose.Rest;
        bool isActive = _isActive;
        Picture? picture = _worn ?? _own;
        foreach (ref readonly PaperPuppet.Layer layer in layers.AsSpan())
        {
            float share = layer.Share;
            // While a motion fades in, the old and new poses are mixed: X 10 and 20 at a share of
            // 0.25 give 12.5. A full share never looks at Before, which an unused layer leaves at
            // 0.
            pose += share >= 1 ? At(layer.Index, layer.Motion, layer.Time) : Pose.Mix(
                layer.Before < 0 ? Pose.Rest : At(_tracks[layer.Before], layer.TimeBefore), At(layer.Index, layer.Motion, layer.Time), share);
            // What earlier layers chose stays when this one plays nothing or doesn't touch the
            // piece.
            if (layer.Motion is null || _tracks[layer.Index] is not { } track)
                continue;

            // Visibility and picture can't be mixed, so the newer motion decides them from the
            // beginning of its fade, and later layers win over earlier ones.
            isActive = track.Active is { } active ? active.At(layer.Time) > 0.5f : isActive;
            picture = track.Pictures is null ? picture : PictureAt(layer.Index, layer.Time);
        }

        Put(_thing, pose);
        if (_swaps)
            ShowPicture(picture);
        if (_switches)
            _thing.Active = isActive;
    }

    private void Put(SceneObject thing, in Pose pose)
    {
        if (_moves)
            thing.LocalPosition = _place + new Vector3(pose.Place, 0);
        if (_turns)
            thing.LocalTurn = _turn with { Z = _turn.Z + pose.Turn };
        if (_stretches)
            thing.LocalScale = _scale * new Vector3(pose.Scale, 1);
        // Counted from the resting alpha: 0.8 at rest and 0.5 in the pose give 0.4.
        if (_fades && _visual is not null)
            _visual.Tint = _visual.Tint.Fade(_alpha * pose.Alpha);
    }

    private void ShowPicture(Picture? picture)
    {
        if (_sprite is not null)
            _sprite.Picture = picture;
    }

    /// <summary>
    /// The last key that has begun counts: with keys at 0, 0.5 and 1, a time of 0.7 gives the
    /// second. Before the first key its picture shows already. The keys must be in order of time,
    /// and there must be at least one.
    /// </summary>
    private Picture? PictureAt(int motion, float time)
    {
        (float Time, string Picture)[] keys = _tracks[motion]!.Pictures!;
        int at = 0;
        while (at + 1 < keys.Length && keys[at + 1].Time <= time)
            at++;
        return _pictures[motion]![at];
    }

    /// <summary>
    /// An ended layer has index -1, so the motion is checked before the array is touched.
    /// </summary>
    private Pose At(int index, Motion? motion, float time) => motion is null ? Pose.Rest : At(_tracks[index], time);

    private static Pose At(Track? track, float time) => track is null ? Pose.Rest : new Pose(
        new Vector2(track.X?.At(time) ?? 0, track.Y?.At(time) ?? 0), track.Turn?.At(time) ?? 0,
        new Vector2(track.ScaleX?.At(time) ?? 1, track.ScaleY?.At(time) ?? 1), track.Alpha?.At(time) ?? 1);

    private readonly record struct Pose(Vector2 Place, float Turn, Vector2 Scale, float Alpha)
    {
        public static readonly Pose Rest = new(default, 0, Vector2.One, 1);

        /// <summary>
        /// Places and turns add up, scales and alphas multiply, so Rest changes nothing. Two alphas
        /// of 0.5 give 0.25.
        /// </summary>
        public static Pose operator +(in Pose a, in Pose b) => new(a.Place + b.Place, a.Turn + b.Turn, a.Scale * b.Scale, a.Alpha * b.Alpha);

        public static Pose Mix(in Pose a, in Pose b, float share) => new(
            Vector2.Lerp(a.Place, b.Place, share), float.Lerp(a.Turn, b.Turn, share), Vector2.Lerp(a.Scale, b.Scale, share), float.Lerp(a.Alpha, b.Alpha, share));
    }
}

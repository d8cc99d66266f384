/*
 * Looks up a track's thing and its parts once, then writes the curves' values to it on each Show.
 * Every value is worked out from the pose remembered at construction, not from the current one, so
 * Show may be called with times in any order and nothing adds up.
 */
using System.Numerics;

namespace Leaflock.Host;

/// <summary>A track bound to the thing that it moves.</summary>
internal sealed class TrackPlayer
{
    private readonly Track _track;
    private readonly SceneObject? _thing;
    private readonly Visual? _visual;
    private readonly Element? _element;
    private readonly ElementGroup? _group;
    private readonly Picture?[] _pictures;
    private readonly Vector3 _place, _turn, _scale;

    public TrackPlayer(Track track, SceneObject top)
    {
        _track = track;
        _thing = track.Path.Length == 0 ? top : top.Find(track.Path);
        _pictures = [.. (track.Pictures ?? []).Select(static p => Pictures.Get(p.Picture))];
        // A missing thing is logged once, here, and its pose and parts stay unread.
        if (_thing is null)
        {
            Log.Error($"{top.Name} has no {track.Path} to move", top);
            return;
        }

        (_place, _turn, _scale) = (_thing.LocalPosition, _thing.LocalTurn, _thing.LocalScale);
        _visual = _thing.Get<Visual>();
        _element = _thing.Get<Element>();
        _group = _thing.Get<ElementGroup>();
    }

    public void Show(float time)
    {
        if (!_thing.IsAlive())
            return;

        // One curve is enough to write both axes: with X alone, Y is set back to its remembered
        // place.
        if (_track.X is not null || _track.Y is not null)
            _thing.LocalPosition = _place + new Vector3(_track.X?.At(time) ?? 0, _track.Y?.At(time) ?? 0, 0);
        if (_track.Turn is not null)
            _thing.LocalTurn = _turn with { Z = _turn.Z + _track.Turn.At(time) };
        // A missing curve counts as 1: an own scale of 2 with ScaleX at 1.5 gives 3, and Y keeps
        // its own.
        if (_track.ScaleX is not null || _track.ScaleY is not null)
            _thing.LocalScale = _scale * new Vector3(_track.ScaleX?.At(time) ?? 1, _track.ScaleY?.At(time) ?? 1, 1);
        if (_track.Alpha is not null)
            Fade(_track.Alpha.At(time));
        if (_track.Pictures is not null)
            ShowPicture(time);
        if (_track.Active is not null)
            _thing.Active = _track.Active.At(time) > 0.5f;
    }

    private void Fade(float alpha)
    {
        // Only one of them is faded: the group comes before the element, the element before the
        // visual.
        if (_group is not null)
            _group.Alpha = alpha;
        else if (_element is not null)
            _element.Tint = _element.Tint.Fade(alpha);
        else if (_visual is not null)
            _visual.Tint = _visual.Tint.Fade(alpha);
    }

    private void ShowPicture(float time)
    {
        int at = 0;
        // Times must rise. With pictures at 0, 0.1 and 0.2, time 0.15 shows the second; the first
        // also shows before its own time.
        while (at + 1 < _pictures.Length && _track.Pictures![at + 1].Time <= time)
            at++;
        if (_pictures.Length == 0)
            return;

        if (_visual is Sprite sprite)
            sprite.Picture = _pictures[at];
        else if (_element is Image image)
            image.Picture = _pictures[at];
    }
}

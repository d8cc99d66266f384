using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Small movements without an end: what lies on water or hangs on a thread is never quite still.</summary>
internal static class Lively
{
    /// <summary>A picture with a movement of its own.</summary>
    public static SceneObject Picture(string picture, float x, float y, float size, int order, float seconds, Track? track = null)
    {
        SceneObject made = new(picture, x, y) { LocalScale = new Vector3(size, Math.Abs(size), 1), Components = { new Sprite("adventures/" + picture) { Order = order } } };
        return track is null ? made : Move(made, seconds, track);
    }

    /// <param name="track">Of "", the thing itself, or what hangs below it.</param>
    public static SceneObject Move(SceneObject thing, float seconds, params Track[] track)
    {
        thing.Components.Add(new PaperPuppet { _first = "lively", _motions = [new Motion("lively", seconds, track) { Loop = true }] });
        return thing;
    }

    /// <summary>Part of the view, but no finger finds it dead.</summary>
    public static SceneObject Answering(SceneObject thing, string sound)
    {
        Rect shape = thing.Get<Sprite>()!.Picture!.Bounds;
        thing.Components.Add(new BoxCollider { IsTrigger = true, Size = shape.Size, Offset = shape.Min + shape.Size / 2 });
        thing.Components.Add(new TouchNudge { _drawing = thing, _sound = new SoundChoice(sound) });
        return thing;
    }

    /// <summary>To one side, to the other, and back.</summary>
    public static Curve Sway(float by, float seconds) => Curve.Resting((0, -by), (seconds / 2, by), (seconds, -by));

    /// <summary>From its own size to another and back.</summary>
    public static Curve Breath(float to, float seconds) => Curve.Resting((0, 1), (seconds / 2, to), (seconds, 1));
}

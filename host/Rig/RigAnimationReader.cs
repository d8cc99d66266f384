/*
 * Turns the "animations" part of a rig into RigAnimation records, with bones and slots as indexes
 * into the two lists it is given, so both lists must be complete first. ReadAll goes through the
 * animations in file order, and ReadAnimation merges each one with the earlier one it names under
 * "like". Channels go through ReadChannel and ReadCurve, which check keys and goals, then through
 * WithFreedHands, and Cover lays them over the inherited ones. Bad content ends the reading with
 * an exception that names the place.
 */
using System.Text.Json;

namespace Leaflock.Host;

/// <summary>Reads the animations of a rig file.</summary>
internal sealed class RigAnimationReader(List<RigBone> bones, List<RigSlot> slots)
{
    /// <summary>
    /// Holds what has been read so far, which is all that "like" can name. It is also the
    /// dictionary ReadAll returns, so a second call would add to the same one.
    /// </summary>
    private readonly Dictionary<string, RigAnimation> _known = [];

    public Dictionary<string, RigAnimation> ReadAll(RigNode animations)
    {
        // ReadAnimation runs before Add, so an animation can name neither itself nor a later one
        // under "like".
        foreach (RigNode animation in animations.Members())
            _known.Add(animation.Name, ReadAnimation(animation));

        return _known;
    }

    private RigAnimation ReadAnimation(RigNode animation)
    {
        animation.Only("like", "length", "reaches", "bones", "away", "slots", "events");
        RigAnimation? like = null;
        if (animation.Optional("like") is { } model && !_known.TryGetValue(model.Text(), out like))
            throw model.Wrong($"names no earlier animation: {model.Text()}");

        // Its own length wins over the model's; with neither the file is refused. An own length of
        // 0 is not replaced by the model's but fails below.
        float length = animation.Optional("length")?.Number() ?? like?.Length ?? throw animation.Wrong("has no length");
        if (length <= 0)
            throw animation.Wrong("needs a length above 0");

        RigChannel[] channels = Cover(like?.Channels ?? [], ReadChannels(animation.Optional("bones"), length));
        RigSwap[] swaps = [.. (animation.Optional("slots")?.Members() ?? []).Select(ReadSwap)];
        // Stays null when the key is missing, so the model's events are kept; an empty list
        // replaces them with none. The sort lets the file list them in any order.
        RigEvent[]? events = animation.Optional("events")?.Items().Select(item => ReadEvent(item, length)).OrderBy(item => item.Time).ToArray();
        // "reaches" counts by being there, whatever its value, and can't be taken back from a
        // model. The "away" channels lie over the merged channels of this animation, not over the
        // model's own "away". Swaps are replaced slot by slot: a slot named here drops all the
        // model's keys for it.
        return new RigAnimation(animation.Name, length, animation.Optional("reaches") != null || like is { Reaches: true },
            channels, Cover(channels, ReadChannels(animation.Optional("away"), length)),
            [.. (like?.Swaps ?? []).Where(old => !swaps.Any(swap => swap.Slot == old.Slot)), .. swaps],
            events ?? like?.Events ?? []);
    }

    /// <summary>
    /// Hands are freed before Cover sees the list, so the empty channel of a freed hand also pushes
    /// out a goal inherited through "like".
    /// </summary>
    private RigChannel[] ReadChannels(RigNode? bones, float length) =>
        WithFreedHands([.. (bones?.Members() ?? []).Select(bone => ReadChannel(bone, length))]);

    /// <summary>
    /// Replaces whole channels, never single curves: if the old one has "rot" and "move" for a bone
    /// and the new one only "rot", the old "move" is gone.
    /// </summary>
    private static RigChannel[] Cover(RigChannel[] old, RigChannel[] added) =>
        [.. old.Where(channel => !added.Any(other => other.Bone == channel.Bone)), .. added];

    /// <summary>An arm that is turned by hand lets go of the goal a lower track gave to its wrist.</summary>
    private RigChannel[] WithFreedHands(RigChannel[] channels)
    {
        List<RigChannel> all = [.. channels];
        for (int hand = 0; hand < bones.Count; hand++)
        {
            int middle = bones[hand].Parent;
            // The hand is a bone whose parent bends. With upper arm 1, lower arm 2 (bend -1) and
            // hand 3, a "rot" on 1 or 2 adds an empty channel for 3, unless 3 has a channel of its
            // own in this list.
            if (middle >= 0 && bones[middle].Bend != 0 && !channels.Any(channel => channel.Bone == hand)
                && channels.Any(channel => channel.Rot != null && (channel.Bone == middle || channel.Bone == bones[middle].Parent)))
                all.Add(new RigChannel(hand, null, null, null, null, -1));
        }

        return [.. all];
    }

    private RigChannel ReadChannel(RigNode bone, float length)
    {
        bone.Only("rot", "move", "size", "goal", "to");
        int index = bone.FindName(bones, known => known.Name, "bone");
        RigCurve? goal = bone.Optional("goal") is { } keys ? ReadCurve(keys, 2, length) : null;
        int middle = bones[index].Parent;
        if (goal != null && (middle < 0 || bones[middle].Bend == 0))
            throw bone.Wrong("can't reach for a goal: the bone above it has no bend");

        int to = bone.Optional("to")?.Find(bones, known => known.Name, "bone") ?? -1;
        // The anchor must stand before the upper bone of the limb. With upper 4, middle 5 and hand
        // 6, anchors 0 to 3 pass and 4 is refused. Math.Max only keeps the index valid for a bone
        // without a parent, since this side is worked out before goal is looked at.
        if (to >= bones[Math.Max(middle, 0)].Parent && to >= 0 && goal != null)
            throw bone.Wrong($"can't reach for {bones[to].Name}, which comes later in the list of bones");

        return new RigChannel(index, Curve("rot", 1), Curve("move", 2), Curve("size", 2), goal, to);

        RigCurve? Curve(string name, int width) => bone.Optional(name) is { } found ? ReadCurve(found, width, length) : null;
    }

    /// <summary>
    /// Lays the values out flat, as RigCurve expects: value p of key i is at i * width + p.
    /// </summary>
    private static RigCurve ReadCurve(RigNode curve, int width, float length)
    {
        RigNode[] keys = [.. curve.Items()];
        if (keys.Length == 0)
            throw curve.Wrong("has no keys");

        float[] times = new float[keys.Length], values = new float[keys.Length * width];
        bool[] lines = new bool[keys.Length];
        for (int i = 0; i < keys.Length; i++)
        {
            RigNode[] parts = [.. keys[i].Items()];
            // For width 2, [0.5, 3, 4] is a plain key and [0.5, 3, 4, "line"] an even one; a
            // fourth item that is anything else fails the count below.
            lines[i] = parts.Length == width + 2 && parts[^1].Is(JsonValueKind.String) && parts[^1].Text() == "line";
            if (parts.Length != width + 1 && !lines[i])
                throw keys[i].Wrong($"needs a time and {width} value(s)");

            times[i] = parts[0].Number();
            // Times must rise strictly, because RigCurve divides by the gap between neighbouring
            // keys.
            if (i > 0 && times[i] <= times[i - 1])
                throw keys[i].Wrong("isn't later than the key before it");

            for (int part = 0; part < width; part++)
                values[(i * width) + part] = parts[part + 1].Number();
        }

        // Times rise, so checking the last key covers them all. The small margin lets a key pass
        // that misses the end only by rounding.
        return times[^1] > length + .001f ? throw curve.Wrong("has a key after the end") : new RigCurve(times, values, lines, length);
    }

    private RigSwap ReadSwap(RigNode slot)
    {
        // Read into an array once, so that times and symbols below come from the same pairs and
        // share their indexes. A null symbol is kept as null.
        RigNode[][] keys = [.. slot.Items().Select(key => key.Pair())];
        return new RigSwap(slot.FindName(slots, known => known.Name, "slot"), [.. keys.Select(key => key[0].Number())], [.. keys.Select(key => key[1].TextOrNull())]);
    }

    private static RigEvent ReadEvent(RigNode item, float length)
    {
        RigNode[] pair = item.Pair();
        float time = pair[0].Number();
        // The start belongs to the animation and the end doesn't: with length 1, times 0 and 0.99
        // pass and 1 is refused.
        return time < 0 || time >= length ? throw item.Wrong("lies outside the animation") : new RigEvent(time, pair[1].Text());
    }
}

using System.Numerics;

namespace Leaflock.Host;

/// <summary>
/// Everything about the people that is drawn by hand: bones, layers, views, bodies, skins, people, animations.
/// Read once, shared by all players.
/// <code>
/// bones       parents first; "at" in the parent, "rot" in degrees clockwise; "level": keeps upright whatever its parent does;
///             "bend" (knees 1, elbows -1) on the middle bone of a limb that can reach for goals
/// layers      back to front, slot: bone; each layer is outlined as one shape. "flat": slots without outline
/// views       shifts of bones ("mirror" takes them to the other side), replaced symbols ("parts", null hides), own "layers"
/// bodies      "at" replaces places, "stretch" stretches only the drawing, "size" the bone and all below it
/// skins       later ones win slot by slot
/// people      body, size, colours, what they are born with ("skins") and own ("clothes")
/// animations  offsets from the rest pose by bone: "rot", "move", "size", keyed [time, value..., "line"?];
///             "goal" [time, x, y] brings a hand or foot to a point, measured from bone "to" or, without it, from its place at rest.
///             "away" replaces bones while the person is seen from behind.
///             "slots" swap symbols (null = what the skin wears), "events" call out, "like" takes over what isn't said anew
/// </code>
/// </summary>
public sealed class RigData
{
    internal RigData() { }

    internal RigBone[] Bones { get; init; } = null!;
    internal RigSlot[] Slots { get; init; } = null!;
    internal Dictionary<RigView, RigViewData> Views { get; init; } = null!;
    internal Dictionary<string, RigBody> Bodies { get; init; } = null!;
    internal Dictionary<string, RigSkin> Skins { get; init; } = null!;
    internal Dictionary<string, RigPerson> Figures { get; init; } = null!;
    internal Dictionary<string, RigAnimation> Motions { get; init; } = null!;

    /// <summary>What some animation puts into each slot, once: hundreds of them change the same few faces.</summary>
    internal (int Slot, string[] Symbols)[] Swapped => field ??=
    [
        .. Motions.Values.SelectMany(static motion => motion.Swaps).GroupBy(static swap => swap.Slot).Select(static slot =>
            (slot.Key, slot.SelectMany(static swap => swap.Symbols).OfType<string>().Where(static symbol => symbol != "").Distinct().ToArray())),
    ];

    public IReadOnlyCollection<string> People => Figures.Keys;

    public IReadOnlyCollection<string> Animations => Motions.Keys;

    public IReadOnlyCollection<string> SkinNames => Skins.Keys;

    /// <exception cref="FormatException">The text is no rig; the message says where and why.</exception>
    public static RigData Parse(string json) => RigReader.Read(json);

    public bool HasSlot(string slot) => Slot(slot) >= 0;

    /// <summary>Whether an animation has keys for a bone.</summary>
    public bool Moves(string animation, string bone) =>
        Motions.TryGetValue(animation, out RigAnimation? found) && Array.Exists(found.Channels, channel => Bones[channel.Bone].Name == bone);

    public bool HasAnimation(string animation) => Motions.ContainsKey(animation);

    /// <summary>Seconds one round takes, 0 for an unknown name.</summary>
    public float Duration(string animation) => Motions.TryGetValue(animation, out RigAnimation? found) ? found.Length : 0;

    /// <summary>What a person owns for an occasion ("Default", "Pool"): skins to put on over those of the body.</summary>
    public IReadOnlyList<string> Clothes(string person, string occasion) =>
        Figures.TryGetValue(person, out RigPerson? found) && found.Clothes.TryGetValue(occasion, out string[]? skins) ? skins : [];

    /// <summary>A skin's own colours by name; none for an unknown skin.</summary>
    public IReadOnlyDictionary<string, string> Colours(string skin) =>
        new Dictionary<string, string>(Skins.TryGetValue(skin, out RigSkin? found) ? found.Colours : []);

    /// <summary>All symbols the file names, so that a test can look for each in the sheet of parts.</summary>
    public IEnumerable<string> Symbols() => Skins.Values.SelectMany(skin => skin.Parts).Select(part => part.Symbol)
        .Concat(Motions.Values.SelectMany(motion => motion.Swaps).SelectMany(swap => swap.Symbols))
        .Concat(Views.Values.SelectMany(view => view.Symbols.Values))
        .Where(symbol => !string.IsNullOrEmpty(symbol)).Select(symbol => symbol!).Distinct();

    // Asked in every frame for each thing that hangs on a person: a lambda would leave garbage.
    internal int Bone(string name)
    {
        for (int i = 0; i < Bones.Length; i++)
            if (Bones[i].Name == name)
                return i;
        return -1;
    }

    internal int Slot(string name) => Array.FindIndex(Slots, slot => slot.Name == name);
}

internal sealed record RigBone(string Name, int Parent, Vector2 At, float Rot, bool Level, float Bend);

internal sealed record RigSlot(string Name, bool Flat);

internal readonly record struct RigLayerSlot(int Layer, int Slot, int Bone);

internal readonly record struct RigShift(float Rot, Vector2 Move, Vector2 Size, float Bend, bool Mirror)
{
    public static readonly RigShift None = new(0, default, Vector2.One, 1, false);
}

/// <summary>Reaching: the order while an animation works with both hands before the body.</summary>
internal sealed record RigViewData(RigShift[] Shifts, RigLayerSlot[] Order, RigLayerSlot[] Reaching, Dictionary<string, string?> Symbols);

internal sealed record RigBody(Vector2[] At, Vector2[] Stretch, Vector2[] Size);

internal sealed record RigSkin(KeyValuePair<string, string>[] Colours, (int Slot, string? Symbol)[] Parts);

internal sealed record RigPerson(string Body, float Size, RigColours Colours, string[] Skins, Dictionary<string, string[]> Clothes);

internal sealed record RigChannel(int Bone, RigCurve? Rot, RigCurve? Move, RigCurve? Size, RigCurve? Goal, int To);

internal sealed record RigSwap(int Slot, float[] Times, string?[] Symbols);

internal sealed record RigEvent(float Time, string Name);

internal sealed record RigAnimation(string Name, float Length, bool Reaches, RigChannel[] Channels, RigChannel[] Away, RigSwap[] Swaps, RigEvent[] Events);

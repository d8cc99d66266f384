/*
 * Parses the JSON text and builds the RigData from it, turning names into indexes so that drawing
 * needn't search for them. Read opens the document and hands its root to ReadAll, which first
 * fills the lists of bones and slots; the other methods look names up there, so that order
 * matters. Skins and bodies come before people, who are checked against them. Animations are left
 * to RigAnimationReader, which gets the same two lists.
 */
using System.Numerics;
using System.Text.Json;

namespace Leaflock.Host;

/// <summary>Reads a rig file strictly: a wrong name or a missing key is told with its place, so that nobody hunts for a still arm.</summary>
internal sealed class RigReader
{
    /// <summary>
    /// The position in this list is the number by which channels, shifts, bodies and layers refer
    /// to a bone, so nothing may be sorted or removed. The same goes for the slots.
    /// </summary>
    private readonly List<RigBone> _bones = [];
    private readonly List<RigSlot> _slots = [];

    public static RigData Read(string json)
    {
        JsonDocument document;
        try
        {
            document = JsonDocument.Parse(json, new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        }
        catch (JsonException broken)
        {
            // Callers get a FormatException for broken JSON as well as for wrong content, with the
            // parser's own message inside.
            throw new FormatException($"Rig: no readable JSON ({broken.Message})", broken);
        }

        // ReadAll copies everything into arrays, dictionaries and strings before the document is
        // disposed. A lazy sequence left in the result would fail later.
        using (document)
            return new RigReader().ReadAll(new RigNode("rig", document.RootElement));
    }

    private RigData ReadAll(RigNode file)
    {
        file.Only("parts", "bones", "layers", "flat", "views", "bodies", "skins", "people", "animations");
        // Each bone is added before the next is read, so that the next can find it as its parent.
        foreach (RigNode bone in file["bones"].Members())
            _bones.Add(ReadBone(bone));

        string[] flat = file.Optional("flat")?.Texts() ?? [];
        // Slots are numbered straight through all layers: with two slots in the first layer and
        // three in the second, they get 0 and 1, then 2 to 4.
        foreach (RigNode slot in file["layers"].Items().SelectMany(layer => layer.Members()))
            _slots.Add(new RigSlot(slot.Name, flat.Contains(slot.Name)));

        // Needs the finished slots and bones, since it looks up both. Views without "layers" share
        // this array.
        RigLayerSlot[] order = ReadOrder(file["layers"]);
        Dictionary<string, RigSkin> skins = file["skins"].ToDictionary(ReadSkin);
        Dictionary<string, RigBody> bodies = file["bodies"].ToDictionary(ReadBody);
        return new RigData
        {
            Bones = [.. _bones],
            Slots = [.. _slots],
            Views = file["views"].Members().ToDictionary(ViewOf, view => ReadView(view, order)),
            Bodies = bodies,
            Skins = skins,
            Figures = file["people"].ToDictionary(person => ReadPerson(person, bodies, skins)),
            Motions = new RigAnimationReader(_bones, _slots).ReadAll(file["animations"]),
        };
    }

    private RigBone ReadBone(RigNode bone)
    {
        bone.Only("on", "at", "rot", "level", "bend");
        // The bone itself isn't in the list yet, so a parent's index is always smaller than its
        // child's, and one pass from the front meets parents first. The first bone can't have
        // "on", as there is nothing to find.
        int parent = bone.Optional("on") is { } on ? on.Find(_bones, known => known.Name, "bone (parents come first)") : -1;
        if (parent < 0 && _bones.Count > 0)
            throw bone.Wrong("only the first bone has no parent");

        return new RigBone(bone.Name, parent, bone.Optional("at")?.Point() ?? default, bone.Optional("rot")?.Number() ?? 0,
            bone.Optional("level") != null, bone.Optional("bend")?.Number() ?? 0);
    }

    /// <summary>
    /// The layer number is the place in the list given here, so a view with its own "layers" counts
    /// from 0 again. The key of each entry is a slot, its value the bone it hangs on.
    /// </summary>
    private RigLayerSlot[] ReadOrder(RigNode layers) =>
        [.. layers.Items().SelectMany((layer, number) => layer.Members().Select(slot => new RigLayerSlot(number,
            slot.FindName(_slots, known => known.Name, "slot"), slot.Find(_bones, known => known.Name, "bone"))))];

    private static RigView ViewOf(RigNode view) => view.Name switch
    {
        "side" => RigView.Side,
        "front" => RigView.Front,
        "back" => RigView.Back,
        _ => throw view.Wrong("is no view; there are side, front and back"),
    };

    private RigViewData ReadView(RigNode view, RigLayerSlot[] usual)
    {
        view.Only("bones", "parts", "layers", "reaching");
        // Has an entry for each bone, so that it can be indexed by bone number; bones the view
        // doesn't name keep the neutral shift. Keys missing from a shift below fall back to the
        // same neutral values, such as 1 for size and bend.
        RigShift[] shifts = Enumerable.Repeat(RigShift.None, _bones.Count).ToArray();
        foreach (RigNode shift in view.Optional("bones")?.Members() ?? [])
        {
            shift.Only("rot", "move", "size", "bend", "mirror");
            shifts[shift.FindName(_bones, known => known.Name, "bone")] = new RigShift(shift.Optional("rot")?.Number() ?? 0,
                shift.Optional("move")?.Point() ?? default, shift.Optional("size")?.Point() ?? Vector2.One, shift.Optional("bend")?.Number() ?? 1, shift.Optional("mirror") != null);
        }

        RigLayerSlot[] order = view.Optional("layers") is { } layers ? ReadOrder(layers) : usual;
        // Falls back to this view's order, not to the usual one, so a view with its own "layers"
        // keeps them while reaching.
        RigLayerSlot[] reaching = view.Optional("reaching") is { } other ? ReadOrder(other) : order;
        // A part with the value null stays in the dictionary as null, which differs from a part
        // that isn't named.
        return new RigViewData(shifts, order, reaching, view.Optional("parts")?.ToDictionary(part => part.TextOrNull()) ?? []);
    }

    private RigBody ReadBody(RigNode body)
    {
        body.Only("at", "stretch", "size");
        // Places start as copies of the bones' own, so a body names only the bones that differ.
        // Its "at" replaces a place and isn't added to it: a bone at (0, 10) with "at" [0, 12]
        // ends at (0, 12).
        Vector2[] at = [.. _bones.Select(bone => bone.At)], stretch = new Vector2[at.Length], size = new Vector2[at.Length];
        Array.Fill(stretch, Vector2.One);
        Array.Fill(size, Vector2.One);
        Fill("at", at);
        Fill("stretch", stretch);
        Fill("size", size);
        return new RigBody(at, stretch, size);

        void Fill(string name, Vector2[] values)
        {
            foreach (RigNode bone in body.Optional(name)?.Members() ?? [])
                values[bone.FindName(_bones, known => known.Name, "bone")] = bone.Point();
        }
    }

    private RigSkin ReadSkin(RigNode skin)
    {
        skin.Only("colors", "parts");
        return new RigSkin([.. ReadColours(skin)],
            [.. skin["parts"].Members().Select(part => (part.FindName(_slots, known => known.Name, "slot"), part.TextOrNull()))]);
    }

    /// <summary>
    /// Lazy: a bad colour throws only when the caller goes through the sequence, which both callers
    /// do at once.
    /// </summary>
    private static IEnumerable<KeyValuePair<string, string>> ReadColours(RigNode owner) =>
        (owner.Optional("colors")?.Members() ?? []).Select(colour => new KeyValuePair<string, string>(colour.Name, colour.Colour()));

    private static RigPerson ReadPerson(RigNode person, Dictionary<string, RigBody> bodies, Dictionary<string, RigSkin> skins)
    {
        person.Only("body", "size", "colors", "skins", "clothes");
        string body = person["body"].Text();
        if (!bodies.ContainsKey(body))
            throw person["body"].Wrong($"names no body: {body}");

        return new RigPerson(body, person.Optional("size")?.Number() ?? 1, new RigColours(ReadColours(person)),
            Known(person["skins"]), person.Optional("clothes")?.ToDictionary(Known) ?? []);

        // Checks a list of skins and returns it in file order. Array.Find gives null when all are
        // known, so only an unknown name reaches the throw.
        string[] Known(RigNode list)
        {
            string[] names = list.Texts();
            return Array.Find(names, name => !skins.ContainsKey(name)) is { } unknown ? throw list.Wrong($"names no skin: {unknown}") : names;
        }
    }
}

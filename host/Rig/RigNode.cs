/*
 * Wraps a JsonElement together with its path, so that each reading method can check the kind of
 * value and name the place when it is wrong. Callers walk down with the indexer, Optional, Members
 * and Items, which extend the path, and end at Text, Number, Point or Colour. Nearly all of them
 * go through Expect, which throws on the wrong kind. The nodes read from the JsonDocument behind
 * them, so they must be used up before it is disposed.
 */
using System.Numerics;
using System.Text.Json;

namespace Leaflock.Host;

/// <summary>A value of the rig file that knows its place, for messages an artist can follow.</summary>
internal sealed class RigNode(string path, JsonElement value)
{
    /// <summary>
    /// The last step of the path: "arm" for "rig/bones/arm", "2" for the third item of a list, and
    /// the whole path for the root, where no slash is found.
    /// </summary>
    public string Name => path[(path.LastIndexOf('/') + 1)..];

    public RigNode this[string name] => Optional(name) ?? throw Wrong($"lacks \"{name}\"");

    /// <summary>
    /// Null means the key is missing. A key with the value null or false still gives a node, so
    /// callers that test only for presence take it as set.
    /// </summary>
    public RigNode? Optional(string name) =>
        Expect(JsonValueKind.Object).TryGetProperty(name, out JsonElement found) ? new RigNode($"{path}/{name}", found) : null;

    /// <summary>
    /// The kind is checked at the call, but nodes are made while the caller enumerates, and anew
    /// each time.
    /// </summary>
    public IEnumerable<RigNode> Members() => Expect(JsonValueKind.Object).EnumerateObject().Select(member => new RigNode($"{path}/{member.Name}", member.Value));

    public IEnumerable<RigNode> Items() => Expect(JsonValueKind.Array).EnumerateArray().Select((item, number) => new RigNode($"{path}/{number}", item));

    /// <summary>
    /// Unlike Optional and Members, which let a repeated name pass, this refuses it. Entries are
    /// read in file order.
    /// </summary>
    public Dictionary<string, T> ToDictionary<T>(Func<RigNode, T> read)
    {
        Dictionary<string, T> all = [];
        foreach (RigNode member in Members())
        {
            if (!all.TryAdd(member.Name, read(member)))
                throw member.Wrong("stands there twice");
        }

        return all;
    }

    public void Only(params string[] names)
    {
        if (Members().FirstOrDefault(member => !names.Contains(member.Name)) is { } unknown)
            throw unknown.Wrong($"isn't known here; there are {string.Join(", ", names)}");
    }

    /// <summary>
    /// Looks up the value of this node, while FindName looks up its key: in "head": "neck" the
    /// first finds neck, the second head.
    /// </summary>
    public int Find<T>(List<T> all, Func<T, string> nameOf, string what) => Find(all, nameOf, what, Text());

    public int FindName<T>(List<T> all, Func<T, string> nameOf, string what) => Find(all, nameOf, what, Name);

    public bool Is(JsonValueKind kind) => value.ValueKind == kind;

    public string Text() => Expect(JsonValueKind.String).GetString()!;

    public string? TextOrNull() => Is(JsonValueKind.Null) ? null : Text();

    public string[] Texts() => [.. Items().Select(item => item.Text())];

    public float Number() => Expect(JsonValueKind.Number).GetSingle();

    public Vector2 Point()
    {
        RigNode[] pair = Pair();
        return new Vector2(pair[0].Number(), pair[1].Number());
    }

    public RigNode[] Pair()
    {
        RigNode[] items = [.. Items()];
        return items.Length == 2 ? items : throw Wrong("needs two values");
    }

    /// <summary>
    /// Takes # and six hex digits in either case and returns them as written, so #EE6C5D and
    /// #ee6c5d stay different strings and give RigColours different keys.
    /// </summary>
    public string Colour()
    {
        string text = Text();
        return text.Length == 7 && text[0] == '#' && text.Skip(1).All(char.IsAsciiHexDigit) ? text : throw Wrong("is no colour like #ee6c5d");
    }

    /// <summary>
    /// Only builds the exception; the caller throws it, which lets it stand in a ?? or ?:
    /// expression.
    /// </summary>
    public FormatException Wrong(string message) => new($"{path} {message}");

    private int Find<T>(List<T> all, Func<T, string> nameOf, string what, string name)
    {
        int index = all.FindIndex(item => nameOf(item) == name);
        return index >= 0 ? index : throw Wrong($"names no {what}: {name}");
    }

    private JsonElement Expect(JsonValueKind kind) => Is(kind) ? value : throw Wrong($"should be a {kind.ToString().ToLowerInvariant()}");
}

/*
 * Works out the symbol and colours of each slot from the person's own skins and those put on over
 * them. Dress and Colour change the inputs and let PutOn rebuild all slots; until one of them has
 * run, the slots are empty. Replacements are kept apart, so they outlast a rebuild until they are
 * restored.
 */
namespace Leaflock.Host;

/// <summary>What one person wears, slot by slot.</summary>
internal sealed class RigWardrobe(RigData data, RigPerson person)
{
    private readonly List<string> _worn = [];
    private readonly Dictionary<(string? Skin, string Name), string> _recoloured = [];
    private readonly (string? Symbol, RigColours Colours)[] _slots = new (string?, RigColours)[data.Slots.Length];
    private readonly Dictionary<int, string?> _replaced = [];

    public IReadOnlyList<string> Worn => _worn;

    /// <summary>
    /// A replacement by null still counts and leaves the slot without a symbol; only Restore brings
    /// the skin's back.
    /// </summary>
    public string? Symbol(int slot) => _replaced.TryGetValue(slot, out string? symbol) ? symbol : _slots[slot].Symbol;

    public RigColours Colours(int slot) => _slots[slot].Colours;

    public bool Dress(IEnumerable<string> skins)
    {
        // Copied before the clearing, since the caller may pass Worn itself.
        string[] wanted = [.. skins];
        _worn.Clear();
        _worn.AddRange(wanted.Where(data.Skins.ContainsKey));
        PutOn();
        return _worn.Count == wanted.Length;
    }

    public void Colour(string? skin, string name, string colour)
    {
        _recoloured[(skin, name)] = colour;
        PutOn();
    }

    public bool Replace(int slot, string? symbol)
    {
        if (slot < 0)
            return false;

        _replaced[slot] = symbol;
        return true;
    }

    public void Restore(int slot) => _replaced.Remove(slot);

    public void RestoreAll() => _replaced.Clear();

    private void PutOn()
    {
        // Later layers win: the person's colours, changes for no particular skin, the skin's own,
        // then changes for that skin.
        RigColours own = person.Colours.With(Changes(null));
        Array.Fill(_slots, (null, own));
        foreach (string name in person.Skins.Concat(_worn))
        {
            RigSkin skin = data.Skins[name];
            RigColours colours = own.With(skin.Colours).With(Changes(name));
            foreach ((int slot, string? symbol) in skin.Parts)
                _slots[slot] = (symbol, colours);
        }
    }

    private IEnumerable<KeyValuePair<string, string>> Changes(string? skin) =>
        _recoloured.Where(change => change.Key.Skin == skin).Select(change => new KeyValuePair<string, string>(change.Key.Name, change.Value));
}

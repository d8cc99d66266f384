namespace Leaflock.Host;

/// <summary>One set of colours by class ("skin", "hair", "cloth"). Equal sets have equal keys, so a drawn part can be kept by symbol and colours.</summary>
public sealed class RigColours : IEquatable<RigColours>
{
    public static readonly RigColours None = new([]);

    private readonly KeyValuePair<string, string>[] _colours;
    private readonly int _hash;

    public RigColours(IEnumerable<KeyValuePair<string, string>> colours)
    {
        _colours = [.. colours.OrderBy(colour => colour.Key, StringComparer.Ordinal)];
        Key = string.Join(';', _colours.Select(colour => $"{colour.Key}={colour.Value}"));
        _hash = Key.GetHashCode();
    }

    public string Key { get; }

    public IReadOnlyList<KeyValuePair<string, string>> All => _colours;

    public string? this[string name]
    {
        get
        {
            foreach (KeyValuePair<string, string> colour in _colours)
            {
                if (colour.Key == name)
                    return colour.Value;
            }

            return null;
        }
    }

    /// <summary>The same set with some colours replaced or added.</summary>
    public RigColours With(IEnumerable<KeyValuePair<string, string>> changes)
    {
        Dictionary<string, string> mixed = new(_colours);
        foreach ((string name, string colour) in changes)
            mixed[name] = colour;

        return new RigColours(mixed);
    }

    public bool Equals(RigColours? other) => ReferenceEquals(this, other) || (other is not null && _hash == other._hash && Key == other.Key);

    public override bool Equals(object? other) => Equals(other as RigColours);

    public override int GetHashCode() => _hash;

    public override string ToString() => Key;
}

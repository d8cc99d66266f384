namespace Leaflock.Game;

/// <summary>A map that is saved as two lists of equal length.</summary>
public class SerializableDictionary<TKey, TValue> : ISaved where TKey : notnull
{
    [Saved] private TKey[]? _keys;
    [Saved] private TValue[]? _values;

    public Dictionary<TKey, TValue> Dictionary { get; } = [];

    public virtual void OnBeforeSerialize()
    {
        _keys = [.. Dictionary.Keys];
        _values = [.. Dictionary.Values];
    }

    public virtual void OnAfterDeserialize()
    {
        // A text mended by hand may be uneven or name a key twice; the rest of the record is still good.
        int count = Math.Min(_keys?.Length ?? 0, _values?.Length ?? 0);
        for (int i = 0; i < count; i++)
            if (_keys![i] is { } key)
                Dictionary[key] = _values![i];
    }
}

/*
 * Keeps values under keys in one static table, made at the first SetVar and dropped with its last
 * entry.
 */
namespace Leaflock.Game;

/// <summary>Values that one part of the program leaves for another.</summary>
public static class BufferManager
{
    private static Dictionary<object, object?>? buffer;

    public static void SetVar(object key, object? value) => (buffer ??= [])[key] = value;

    public static void RemoveVar(object key)
    {
        buffer?.Remove(key);
        if (buffer is { Count: 0 })
            buffer = null;
    }

    /// <summary>
    /// A missing key, a null or a value of another type gives the default.
    /// </summary>
    public static T? GetVar<T>(object key, T? defaultValue = default) =>
        buffer is not null && buffer.TryGetValue(key, out object? value) && value is T found ? found : defaultValue;
}

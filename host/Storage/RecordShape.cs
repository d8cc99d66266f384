using System.Collections.Concurrent;
using System.Numerics;
using System.Reflection;

namespace Leaflock.Host;

/// <summary>Which fields of a class belong to its text, looked up once.</summary>
internal static class RecordShape
{
    // Albums are read on workers, so the look-up may come from several threads.
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> _shapes = new();

    public static FieldInfo[] Of(Type type) => _shapes.GetOrAdd(type, static type => [.. Find(type)]);

    /// <summary>What a list or array holds; none for anything else.</summary>
    public static Type? ItemType(Type type)
    {
        if (type.IsArray)
            return type.GetArrayRank() == 1 ? type.GetElementType() : null;
        return IsGeneric(type, typeof(List<>)) ? type.GetGenericArguments()[0] : null;
    }

    /// <summary>What a dictionary with texts as keys holds.</summary>
    public static Type? ValueType(Type type) =>
        IsGeneric(type, typeof(Dictionary<,>)) && type.GetGenericArguments() is [{ } key, { } value] && key == typeof(string) ? value : null;

    private static IEnumerable<FieldInfo> Find(Type type)
    {
        if (type.BaseType is { } parent && parent != typeof(object) && parent != typeof(ValueType))
            foreach (FieldInfo field in Of(parent))
                yield return field;

        // Reflection promises no order, but the tokens follow the source.
        IEnumerable<FieldInfo> own = type
            .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .OrderBy(static field => field.MetadataToken);
        foreach (FieldInfo field in own)
            if (IsSaved(field) && CanHold(field.FieldType))
                yield return field;
    }

#pragma warning disable SYSLIB0050 // The mark is old, but it is the one that every reader knows.
    private static bool IsSaved(FieldInfo field) =>
        !field.IsInitOnly && !field.IsNotSerialized && (field.IsPublic || field.IsDefined(typeof(SavedAttribute)));
#pragma warning restore SYSLIB0050

    private static bool CanHold(Type type)
    {
        if ((ItemType(type) ?? ValueType(type)) is { } held)
            return CanHold(held);
        if (type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(Vector2) || type == typeof(Vector3) || type == typeof(Vector4) || type == typeof(Color))
            return true;

        bool isPlain = !type.IsAbstract && !type.IsArray && type != typeof(object) && type.Namespace?.StartsWith("System", StringComparison.Ordinal) != true;
        return isPlain && !typeof(Delegate).IsAssignableFrom(type) && !typeof(Living).IsAssignableFrom(type) && !typeof(Resource).IsAssignableFrom(type);
    }

    private static bool IsGeneric(Type type, Type definition) => type.IsGenericType && type.GetGenericTypeDefinition() == definition;
}

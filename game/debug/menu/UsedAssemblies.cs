using System.Reflection;

namespace Leaflock.Game;

/// <summary>The game's own assemblies, and what is in them.</summary>
public static class UsedAssemblies
{
    public const string Host = "Leaflock.Host";
    public const string Game = "Leaflock.Game";
    public const string Content = "Leaflock.Content";

    /// <summary>None when there is no such assembly.</summary>
    public static IReadOnlyList<Type> GetTypes(string assembly)
    {
        try
        {
            return Assembly.Load(assembly).GetTypes();
        }
        catch (Exception error) when (error is IOException or BadImageFormatException or ReflectionTypeLoadException)
        {
            return [];
        }
    }

    /// <param name="type">With its namespace.</param>
    public static Type? GetType(string assembly, string type) => GetTypes(assembly).FirstOrDefault(x => x.FullName == type);
}

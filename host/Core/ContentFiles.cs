namespace Leaflock.Host;

/// <summary>The files that travel with the program: art, texts and sounds.</summary>
public static class ContentFiles
{
    public static string Root { get; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>The full name of a file: <c>ContentFiles.Find("art/ui/coin.svg")</c>.</summary>
    public static string Find(string name) => Path.Combine(Root, name);

    public static bool Has(string name) => File.Exists(Find(name));

    public static string ReadText(string name) => File.ReadAllText(Find(name));
}

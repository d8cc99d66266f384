namespace Leaflock.Host;

/// <summary>Finds the pictures of content/art by name, without their ending: <c>Pictures.Get("ui/coin")</c> or just "coin".</summary>
public static class Pictures
{
    private static readonly Lazy<PictureFolder> _folder = new(static () => new PictureFolder(ContentFiles.Find("art")));

    /// <summary>Logs once and gives none when there is no such drawing.</summary>
    public static Picture? Get(string path) => _folder.Value.Get(path);

    /// <summary>Looks for the files and reads the first one's size: what costs time only once can pass while the window opens.</summary>
    internal static void BeginToRead() => _folder.Value.Warm();

    public static bool Has(string path) => _folder.Value.Has(path);
}

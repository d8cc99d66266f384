namespace Art;

public static class Folders
{
    /// <summary>The project's top folder, wherever the tool is started from.</summary>
    public static string Project()
    {
        string? at = AppContext.BaseDirectory;
        while (at != null && !File.Exists(Path.Combine(at, "LeaflockHouse.slnx")))
            at = Path.GetDirectoryName(at);

        return at ?? throw new DirectoryNotFoundException("Start this tool inside the project.");
    }
}

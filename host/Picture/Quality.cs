namespace Leaflock.Host;

/// <summary>
/// With how many pixels the world is drawn, and how often. Fewer take less memory and less work of processor and graphics
/// card; the interface stays as sharp as ever.
/// </summary>
public sealed class Quality
{
    private static readonly (string Name, float Fineness, int PicturesPerSecond)[] _levels =
        [("Fast", 0.45f, 30), ("Good", 0.7f, int.MaxValue), ("Best", 1, int.MaxValue)];

    public static IReadOnlyList<string> Names { get; } = [.. _levels.Select(static level => level.Name)];

    /// <summary>The place of the current one among the names.</summary>
    public int Level { get; private set; } = _levels.Length - 1;

    /// <summary>At most; the screen may show fewer.</summary>
    public int PicturesPerSecond => _levels[Level].PicturesPerSecond;

    /// <summary>Pixels of the world for each one of the screen, along a side.</summary>
    internal float Fineness { get; private set; } = 1;

    /// <param name="paintsAnew">
    /// Whether what is in sight is painted anew at once, which keeps all cores busy for a moment. Else that begins with the
    /// next scene.
    /// </param>
    public void Use(int level, bool paintsAnew)
    {
        Level = Math.Clamp(level, 0, _levels.Length - 1);
        if (paintsAnew)
            FollowLevel();
    }

    internal void FollowLevel() => Fineness = _levels[Level].Fineness;
}

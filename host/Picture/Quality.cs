namespace Leaflock.Host;

/// <summary>
/// How finely the world's drawings are painted. Coarser ones take less memory, and less time when a scene opens; the
/// interface stays as sharp as ever.
/// </summary>
public sealed class Quality
{
    private static readonly (string Name, float Fineness)[] _levels = [("Fast", 0.35f), ("Good", 0.6f), ("Best", 1)];

    public static IReadOnlyList<string> Names { get; } = [.. _levels.Select(static level => level.Name)];

    /// <summary>The place of the current one among the names.</summary>
    public int Level { get; private set; } = _levels.Length - 1;

    /// <summary>Pixels of a drawing for each one of the screen, along a side.</summary>
    internal float Fineness { get; private set; } = 1;

    /// <param name="paintsAnew">
    /// Whether what is in sight gets finer at once, which keeps all cores busy for a moment. Else that begins with the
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

namespace Leaflock.Game;

/// <summary>
/// The game's own pause: nothing can be dragged while somebody holds it, but time runs on. The pause menu's is
/// <see cref="PauseManager"/>.
/// </summary>
public static class Pause
{
    private static List<IBlocker>? _blockers;

    public delegate void DelPaused(bool pauseEnabled);

    /// <summary>True for each new holder; false when the last one has gone.</summary>
    public static event DelPaused? OnPaused;

    private static List<IBlocker> Blockers => _blockers ??= [];

    public static void Init() { }

    public static void Add(IBlocker blocker)
    {
        if (Blockers.Contains(blocker))
            return;

        Blockers.Add(blocker);
        OnPaused?.Invoke(true);
    }

    public static void Remove(IBlocker blocker)
    {
        Blockers.Remove(blocker);
        if (Blockers.Count == 0)
            OnPaused?.Invoke(false);
    }
}

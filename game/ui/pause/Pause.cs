namespace Leaflock.Game;

/// <summary>
/// The game's own pause: nothing can be dragged while somebody holds it, but time runs on. <see cref="PauseManager"/> stops
/// time as well.
/// </summary>
public static class Pause
{
    private static List<IBlocker>? _blockers;

    public delegate void DelPaused(bool pauseEnabled);

    /// <summary>True for each new holder; false when the last one has gone.</summary>
    public static event DelPaused? OnPaused;

    internal static bool IsHeld => _blockers is { Count: > 0 };

    public static void Init() { }

    public static void Add(IBlocker blocker)
    {
        if ((_blockers ??= []).Contains(blocker))
            return;

        _blockers.Add(blocker);
        OnPaused?.Invoke(true);
    }

    public static void Remove(IBlocker blocker)
    {
        _blockers?.Remove(blocker);
        if (!IsHeld)
            OnPaused?.Invoke(false);
    }
}

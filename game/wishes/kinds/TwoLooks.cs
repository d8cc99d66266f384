namespace Leaflock.Game;

/// <summary>A drawer or door that is drawn twice, open and closed.</summary>
internal static class TwoLooks
{
    /// <summary>Each may be missing. Gives what it was given.</summary>
    public static bool Show(bool isOpen, SceneObject? open, SceneObject? closed)
    {
        if (open is not null)
            open.Active = isOpen;
        if (closed is not null)
            closed.Active = !isOpen;
        return isOpen;
    }
}

namespace Leaflock.Game.Kelmo;

/// <summary>Short forms for routines that belong to the framework's runner.</summary>
public static class CoroutineExtensions
{
    public static void Kill(this Routine? routine) => CoroutineHandler.Stop(routine);

    /// <summary>Calls when the routine is over.</summary>
    public static Routine? OnComplete(this Routine routine, Action? complete, bool bindOnScene = true) =>
        CoroutineHandler.Start(routine, complete, bindOnScene);
}

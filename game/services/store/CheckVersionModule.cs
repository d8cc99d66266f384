namespace Leaflock.Game;

/// <summary>Would tell of a newer version in the store. Nobody looks for one here.</summary>
public static class CheckVersionModule
{
    public static event Action<string> OnVersionChecked { add { } remove { } }

    public static bool IsAvailableUpdateApp() => false;
}

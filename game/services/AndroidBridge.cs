namespace Leaflock.Game;

/// <summary>What only a phone's own system can do. On a desk it answers like a phone that has the thing, but stays silent.</summary>
public static class AndroidBridge
{
    /// <summary>Stands for the running application wherever a native method wants to know who calls.</summary>
    public static readonly object CurrentActivity = new();

    /// <summary>Calls a method of a native class by name. Most answer nothing.</summary>
    public delegate object? NativeClass(string method, params object[] args);

    /// <summary>None when the system has no such class.</summary>
    internal static Func<string, NativeClass?> FindClass = static name => name switch
    {
        InAppReviewAndroid.Plugin => LocalReview.Call,
        InAppUpdateAndroid.Plugin => LocalUpdate.Call,
        AndroidNotification.Plugin => LocalNotifications.Call,
        _ => static (_, _) => null,
    };

    /// <exception cref="TypeLoadException">The system has no such class.</exception>
    public static NativeClass Open(string name) => FindClass(name) ?? throw new TypeLoadException(name);

    /// <summary>The English name of the device's language.</summary>
    internal static Func<string> GetDisplayLanguage = static () => Device.State.Language == "hi" ? "Hindi" : "English";

    /// <summary>The package through which the game came onto the device. Whoever copies it to a desk installs it himself.</summary>
    internal static Func<string> GetInstallerName = static () => "local";
}

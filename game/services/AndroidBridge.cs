namespace Leaflock.Game;

/// <summary>What only a phone's own system can do. On a desk it answers like a phone that has the thing, but stays silent.</summary>
public static class AndroidBridge
{
    /// <summary>Calls a method of a native class by name.</summary>
    public delegate void NativeClass(string method, params object[] args);

    /// <summary>None when the system has no such class.</summary>
    internal static Func<string, NativeClass?> FindClass = static _ => static (_, _) => { };

    /// <summary>The English name of the device's language.</summary>
    internal static Func<string> GetDisplayLanguage = static () => Device.State.Language == "hi" ? "Hindi" : "English";
}

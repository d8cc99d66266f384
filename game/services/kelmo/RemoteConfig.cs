/*
 * Reads typed remote values by key, with the caller's default in place of a failure unless
 * throwOnNotFound is set. GetService creates the service on first use and keeps it: ConfigService
 * on a phone, otherwise InvalidService, whose getters throw and so lead to the default. The
 * getters don't wait for the fetch; whoever needs its outcome registers with Update, or lets scene
 * loading wait through UpdateWhileSceneLoading.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>The framework's own way to remote values. Every getter has a default for what isn't there.</summary>
public static class RemoteConfig
{
    private static IService? service;

    /// <summary>The service as work that a scene change can wait for.</summary>
    public interface IService : ILoadable
    {
        event Action OnUpdated;

        string GetString(string key);

        int GetInt(string key);

        bool GetBool(string key);

        Dictionary<string, object?>? GetDictionary(string key);
    }

    public static bool IsUpdated => GetService().isDone;

    public static IService GetService()
    {
        if (service is not null)
            return service;

        try
        {
            // Constructing a ConfigService already starts its fetch, so the first read of a value
            // can set it off.
            service = Platforms.IsPhone ? new ConfigService() : new InvalidService();
        }
        catch (Exception error)
        {
            Utils.LogException(error, nameof(RemoteConfig));
            // The replacement is kept like a real service, so creation isn't tried again and later
            // reads get their defaults.
            service = new InvalidService();
        }

        return service;
    }

    /// <summary>Calls when the values are there: now, or later.</summary>
    public static void Update(Action? callback)
    {
        if (callback is null)
            return;
        // ConfigService may finish on another thread between a test of isDone and a subscription,
        // which would lose the callback; CallWhenDone does both under its lock.
        if (GetService() is ConfigService config)
            config.CallWhenDone(callback);
        else if (GetService().isDone)
            callback();
        else
            GetService().OnUpdated += callback;
    }

    public static void UpdateWhileSceneLoading() => SceneLoaderBase.AddLoadable(GetService());

    public static string GetString(string key, string defaultValue, bool throwOnNotFound = false) =>
        Get(s => s.GetString(key), defaultValue, throwOnNotFound)!;

    public static int GetInt(string key, int defaultValue, bool throwOnNotFound = false) =>
        Get(s => s.GetInt(key), defaultValue, throwOnNotFound);

    public static bool GetBool(string key, bool defaultValue, bool throwOnNotFound = false) =>
        Get(s => s.GetBool(key), defaultValue, throwOnNotFound);

    public static Dictionary<string, object?>? GetDictionary(string key, Dictionary<string, object?>? defaultValue, bool throwOnNotFound = false) =>
        Get(s => s.GetDictionary(key), defaultValue, throwOnNotFound);

    /// <summary>
    /// The default replaces an exception, not a null result. GetInt on "abc" with default 1 gives
    /// 1, but a GetDictionary that returns null for broken JSON passes that null on.
    /// </summary>
    private static T? Get<T>(Func<IService, T?> read, T? defaultValue, bool throwOnNotFound)
    {
        try
        {
            return read(GetService());
        }
        catch when (!throwOnNotFound)
        {
            return defaultValue;
        }
    }

    /// <summary>Where there is no service: done at once, and it knows nothing.</summary>
    public sealed class InvalidService : IService
    {
        /// <summary>
        /// Nothing needs to be stored, since isDone is true from the start and Update calls back at
        /// once.
        /// </summary>
        public event Action OnUpdated { add { } remove { } }

        public string identifier => "RemoteConfig update";
        public bool isDone => true;
        public float progress => 1;

        /// <summary>
        /// Throwing, instead of returning an empty text, is what makes Get choose the caller's
        /// default.
        /// </summary>
        public string GetString(string key) => throw new KeyNotFoundException(key);

        public int GetInt(string key) => throw new KeyNotFoundException(key);

        public bool GetBool(string key) => throw new KeyNotFoundException(key);

        public Dictionary<string, object?>? GetDictionary(string key) => throw new KeyNotFoundException(key);

        public string GetProgressBytesString() => "";

        public IEnumerator GetEnumerator() => null!;

        public void Dispose() { }
    }
}

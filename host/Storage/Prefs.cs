namespace Leaflock.Host;

/// <summary>Small values that survive a restart. An absent key, or one of another kind, gives the fallback.</summary>
public static class Prefs
{
    private static PreferenceStore Store => Stage.Current.Preferences;

    public static int GetInt(string key, int fallback = 0) => Store.Get(key, fallback);

    public static float GetFloat(string key, float fallback = 0) => Store.Get(key, fallback);

    public static string GetString(string key, string fallback = "") => Store.Get(key, fallback);

    public static void SetInt(string key, int value) => Store.Set(key, value);

    public static void SetFloat(string key, float value) => Store.Set(key, value);

    public static void SetString(string key, string value) => Store.Set(key, value);

    public static bool Has(string key) => Store.Has(key);

    public static void Delete(string key) => Store.Delete(key);

    public static void DeleteAll() => Store.DeleteAll();

    /// <summary>Asks for a write, as every change does. It happens at most once a frame, off the game thread.</summary>
    public static void Flush() => Store.Flush();

    /// <summary>For records that become a text only for the disk: they do so right before the write that this asks for.</summary>
    public static void Flush(Action before) => Store.Flush(before);
}

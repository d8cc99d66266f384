/*
 * Keeps one whole number per adventure in Prefs. The loads read their key directly, while the
 * saves share one private method that lets the number only grow.
 */
namespace Leaflock.Game;

/// <summary>How far the player came in each adventure. Going back to an earlier level loses nothing.</summary>
public static class LevelDataStore
{
    /// <summary>
    /// Progress is stored under these strings, so a changed one no longer finds what was saved
    /// under the old.
    /// </summary>
    public const string BEACH_KEY = "BEACH_KEY";
    public const string PARK_KEY = "PARK_KEY";
    public const string PICNIC_KEY = "PICNIC_KEY";
    public const string PULE_KEY = "PULE_KEY";

    public static int LoadBeachLevel() => Prefs.GetInt(BEACH_KEY);

    public static int LoadParkLevel() => Prefs.GetInt(PARK_KEY);

    public static int LoadPicnicLevel() => Prefs.GetInt(PICNIC_KEY);

    public static int LoadPuleLevel() => Prefs.GetInt(PULE_KEY);

    public static void SaveBeachLevel(int LevelIndex) => Save(BEACH_KEY, LevelIndex);

    public static void SaveParkLevel(int LevelIndex) => Save(PARK_KEY, LevelIndex);

    public static void SavePicnicLevel(int LevelIndex) => Save(PICNIC_KEY, LevelIndex);

    public static void SavePuleLevel(int LevelIndex) => Save(PULE_KEY, LevelIndex);

    /// <summary>
    /// With 7 stored, saving 3 writes 7 again and saving 8 writes 8.
    /// </summary>
    private static void Save(string key, int level) => Prefs.SetInt(key, Math.Max(level, Prefs.GetInt(key)));
}

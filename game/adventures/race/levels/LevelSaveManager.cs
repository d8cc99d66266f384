/*
 * Stores a map's levels as one JSON text in the preferences, under the name of its scene. Changes
 * load the whole container, alter one of its two lists and write everything back. Results wait in
 * one list until the map has shown them, while the other holds what the map already counts; the
 * chosen level is kept in memory alone.
 */
namespace Leaflock.Game.Scripts.UI.LevelSelection;

/// <summary>Keeps what the player has reached, and which level was chosen.</summary>
public sealed class LevelSaveManager : Component
{
    private static LevelData? _selectedData;

    /// <summary>What can't be read is left out; the player's text is kept beside it.</summary>
    public static LevelDataContainer Load(string name)
    {
        LevelDataContainer saved = JsonData.Load<LevelDataContainer>(name);
        saved.WaitAnimatedOnMaplevelsData = Readable(saved.WaitAnimatedOnMaplevelsData);
        saved.levelsData = Readable(saved.levelsData);
        return saved;
    }

    public static void Save(string name, LevelDataContainer container)
    {
        string json = Json.Write(container);
        // The key is the enum member's name, so renaming a member of LevelSaveScene would lose the
        // player's progress.
        Prefs.SetString(name, json);
        Log.Write($"<color=red>Saved! </color>{container} {json}");
    }

    /// <summary>
    /// A level without a record gets a new one, locked and with 0 stars, which is not stored until
    /// somebody saves it.
    /// </summary>
    public static LevelData LoadSceneLevelsData(LevelSaveScene scene, LevelBaseSO level) =>
        Find(Load(scene.ToString()).levelsData, level.Index) ?? new LevelData(level.Index, 0);

    public static void SaveLevelPassParam(LevelSaveScene scene, LevelData level)
    {
        LevelDataContainer saved = Load(scene.ToString());
        Replace(saved.levelsData, level);
        Save(scene.ToString(), saved);
    }

    /// <summary>
    /// Null means that the map has nothing new to show for this level.
    /// </summary>
    public static LevelData? LoadWaitAnimatedOnMaplevelsData(LevelSaveScene scene, LevelBaseSO level) =>
        Find(Load(scene.ToString()).WaitAnimatedOnMaplevelsData, level.Index);

    /// <summary>For a game that has just been played: the map shows it when it is seen next.</summary>
    public static void SaveCurrentToWaitAnimatedOnMaplevelsData(LevelSaveScene scene, LevelData level)
    {
        LevelDataContainer saved = Load(scene.ToString());
        Replace(saved.WaitAnimatedOnMaplevelsData, level);
        Save(scene.ToString(), saved);
    }

    public static void ClearWaitAnimationOnMaplevelsDataList(LevelSaveScene scene)
    {
        LevelDataContainer saved = Load(scene.ToString());
        saved.WaitAnimatedOnMaplevelsData.Clear();
        Save(scene.ToString(), saved);
    }

    public static void SetSelectedLevel(LevelData level)
    {
        Log.Write(" -Selected level- " + level.Index);
        _selectedData = level;
    }

    public static LevelData? GetSelectedlevelData() => _selectedData;

    private static LevelData? Find(List<LevelData> levels, string index) => levels.Find(level => level.Index == index);

    /// <summary>
    /// Keeps one record per Index. The newcomer wins even with fewer stars, so comparing results is
    /// up to the caller, as LevelButtonsPanel does in TakeBetter.
    /// </summary>
    private static void Replace(List<LevelData> levels, LevelData level)
    {
        int at = levels.FindIndex(old => old.Index == level.Index);
        if (at < 0)
            levels.Add(level);
        else
            levels[at] = level;
    }

    /// <summary>
    /// A missing list becomes an empty one, and records without an Index go, since nothing could
    /// find them again.
    /// </summary>
    private static List<LevelData> Readable(List<LevelData>? levels) => [.. (levels ?? []).Where(static level => level?.Index is not null)];
}

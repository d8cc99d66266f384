namespace Leaflock.Game;

/// <summary>Keeps the experience from one game to the next.</summary>
public static class ExperienceSaveManager
{
    public const string DataPath = "MiniGameExperienceData";

    /// <summary>As last loaded or saved.</summary>
    public static ExperienceData miniGameExperience { get; private set; } = new();

    public static ExperienceData LoadResult()
    {
        ExperienceData loaded = JsonData.Load<ExperienceData>(DataPath);

        // A damaged record would keep the bar from ever filling.
        if (!float.IsFinite(loaded.experience) || loaded.experience < 0)
            loaded.experience = 0;
        return miniGameExperience = loaded;
    }

    public static void SaveExperienceData(ExperienceData data)
    {
        miniGameExperience = data;
        SaveData();
    }

    /// <param name="experience">Less than 0 when it is paid out.</param>
    public static void Add(float experience) => SaveExperienceData(new ExperienceData(LoadResult().experience + experience));

    private static void SaveData() => JsonData.Save(DataPath, miniGameExperience);
}

namespace Leaflock.Game.DressingUp;

/// <summary>Whose adventure it is. The names are part of saved keys.</summary>
public enum Character { Osk = 0, Tavi = 1, Mom = 2, Dad = 3, Draff = 4, empty = 5 }

/// <summary>What an adventure is about. The names are part of saved keys.</summary>
public enum Tematics { cosmo = 0, pirates = 1, scouts = 2, submarine = 3, draff = 4, empty = 5 }

/// <summary>The adventure that is being played: its hero, its theme, and how far the series has come.</summary>
public static class GameDataSave
{
    public const string PLAYGROUND_CHOOSED_ID = "playground_id";
    public const string IGNORE_ROAD_KEY = "ignore_road";
    public const string SAVE_FINISHED_TEMATIC_KEY = "save_level";

    private static Character CURRENT_CHARACTER = Character.Draff;
    private static Tematics CURRENT_TEMATIC = Tematics.draff;

    public static Character GetCurrentCharacterKey => CURRENT_CHARACTER;
    public static Tematics GetCurrentTematic => CURRENT_TEMATIC;

    /// <summary>-1 before any was chosen.</summary>
    public static int GetCenterScene => Prefs.GetInt(PLAYGROUND_CHOOSED_ID, -1);

    public static bool GetIgnoreRoad => Prefs.GetInt(IGNORE_ROAD_KEY) == 1;
    public static int GetFinishedTematicCount => Prefs.GetInt(SAVE_FINISHED_TEMATIC_KEY);

    public static void SaveCurCharacterKey(Character character)
    {
        CURRENT_CHARACTER = character;
        Log.Write($"> SAVE CHARACTER: {character}");
    }

    public static void SaveCurTematic(Tematics theme)
    {
        CURRENT_TEMATIC = theme;
        Log.Write($"> SAVE TEMATIC: {theme}");
    }

    public static void SaceCenterScene(int scene) => Prefs.SetInt(PLAYGROUND_CHOOSED_ID, scene);

    public static void SetIgnoreRoad(bool value) => Prefs.SetInt(IGNORE_ROAD_KEY, value ? 1 : 0);

    public static void SetFinishedTematicCount(int count) => Prefs.SetInt(SAVE_FINISHED_TEMATIC_KEY, count);

    public static int GetTematicValue(Tematics theme) => theme switch
    {
        Tematics.cosmo => 3,
        Tematics.pirates => 1,
        Tematics.scouts => 4,
        Tematics.submarine => 2,
        Tematics.empty => 0,
        _ => -1,
    };
}

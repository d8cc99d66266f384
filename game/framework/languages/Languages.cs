/*
 * Lists the languages by number, keeps the player's choice in the preferences and works out which
 * language to begin with. SetLanguage only passes the wish on through LocalizationManager to its
 * storage; the storage loads the language, calls SaveSetting when the change succeeded and then
 * raises the event that OnLangChange forwards. While no language is loaded, the storage answers
 * with DetectLanguage.
 */
namespace Leaflock.Game;

/// <summary>The languages the game knows, the player's choice and the one to begin with.</summary>
public static partial class Languages
{
    /// <summary>
    /// The numbers are what SaveSetting stores, so a name put in the middle would change the
    /// meaning of saved choices. The names count too: they form sound folders and table columns.
    /// After Vietnamese (39) the count resumes at Hindi (50), so Taiwanese is 53.
    /// </summary>
    public enum Language
    {
        None = 0, Arabic, Basque, Belarusian, Bulgarian, Catalan, Chinese, Czech, Danish, Dutch, English, Estonian, Faroese,
        Finnish, French, German, Greek, Hebrew, Hungarian, Icelandic, Indonesian, Italian, Japanese, Korean, Latvian,
        Lithuanian, Norwegian, Polish, Portuguese, Romanian, Russian, SerboCroatian, Slovak, Slovenian, Spanish, Swedish,
        Thai, Turkish, Ukrainian, Vietnamese,
        Hindi = 50, Filipino, Kazakh, Taiwanese,
    }

    public const string settings_lang_pref = "CurrentLanguage";

    public static event Action<Language> OnLangChange
    {
        add => LocalizationStorage.OnLanguageLoaded += value;
        remove => LocalizationStorage.OnLanguageLoaded -= value;
    }

    public static IReadOnlyList<Language> available_languages => KelmoSettings.settings.available_languages;

    public static bool IsAvailable(Language lang) => available_languages.Contains(lang);

    public static int IndexOfLocalStorage(Language lang) =>
        lang == Language.None ? -1 : Array.IndexOf(KelmoSettings.settings.localized_local_storage, lang);

    public static bool IsLocalStorage(Language lang) => IndexOfLocalStorage(lang) >= 0;

    public static void SaveSetting(Language lang)
    {
        Prefs.SetInt(settings_lang_pref, (int)lang);
        NextFrameCall.SavePrefs();
    }

    public static void SetLanguage(Language lang)
    {
        KelmoDebug.Localization.Log("SetLanguage: " + lang);
        LocalizationManager.SetLanguage(lang);
    }

    /// <summary>
    /// The name must match an available language exactly, case included; any other leaves the
    /// language as it is, without a log line.
    /// </summary>
    public static void SetLanguageByName(string lname)
    {
        foreach (Language lang in available_languages)
        {
            if (lang.ToString() != lname)
                continue;

            SetLanguage(lang);
            return;
        }
    }

    public static Language GetLanguage() => LocalizationManager.GetLanguage();

    public static string GetLanguageName() => GetLanguage().ToString();

    /// <summary>
    /// English also serves when the list is empty; the first entry is taken only if there are
    /// entries but no English.
    /// </summary>
    public static Language GetMainLanguage() =>
        available_languages.Count == 0 || IsAvailable(Language.English) ? Language.English : available_languages[0];

    /// <summary>The one after the current in the list; after the last comes the first.</summary>
    public static Language GetNextLanguage()
    {
        Language current = GetLanguage();
        // With three languages and the last one current, (2 + 1) % 3 gives 0, the first. A current
        // language outside the list is returned unchanged.
        for (int i = 0; i < available_languages.Count; i++)
            if (available_languages[i] == current)
                return available_languages[(i + 1) % available_languages.Count];
        return current;
    }

    /// <summary>The player's choice, else what the device speaks. Checked, it is always one that the game offers.</summary>
    public static Language DetectLanguage(bool checkAvailable)
    {
        // A saved language that the game doesn't offer is passed over, just like None.
        Language saved = (Language)Prefs.GetInt(settings_lang_pref);
        if (saved != Language.None && IsAvailable(saved))
            return saved;

        Language system = GetSystemLanguage();
        if (!checkAvailable || IsAvailable(system))
            return system;

        // A Ukrainian device gets Russian if that is offered, else the main language.
        Language neighbour = GetOverrideLanguage(system);
        return IsAvailable(neighbour) ? neighbour : GetMainLanguage();
    }

    /// <summary>Where Russian is commonly understood, it is nearer than English.</summary>
    public static Language GetOverrideLanguage(Language target) =>
        target is Language.Belarusian or Language.Latvian or Language.Lithuanian or Language.Ukrainian ? Language.Russian : target;
}

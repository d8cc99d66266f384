/*
 * Answers requests for texts and sounds in the current language. Initialize comes first and sets
 * the storage, which holds the clips and the loaded language; the texts are held here. When a
 * language is ready, the storage calls InitLanguageText, which starts a LoadableLangText, and its
 * result arrives in ResultLoadTextHandler. Until then GetString returns the caller's default, and
 * without a storage GetSound returns null.
 */
using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>Texts by key and clips by name, in the player's language.</summary>
public static class LocalizationManager
{
    private const string earlyTryMessage =
        "Resources are still being analyzed. Everything should be ready during the transition from the initialization scene.";

    public static event Action<Language> OnLanguageLoaded
    {
        add => LocalizationStorage.OnLanguageLoaded += value;
        remove => LocalizationStorage.OnLanguageLoaded -= value;
    }

    public static LocalizationText? localization_text { get; private set; }
    public static LocalizationStorage? storage { get; private set; }

    public static Language loaded_text_lang => localization_text?.loaded_lang ?? Language.None;

    /// <param name="target">None lets the storage find out.</param>
    public static void Initialize(LocalizationStorage storage_handler, Language target)
    {
        // Must be set before InitLanguage, which may load texts and tell listeners, and both can
        // ask GetLanguage.
        storage = storage_handler;
        if (target == Language.None)
            storage.InitLanguage();
        else
            storage.InitLanguage(target);
    }

    public static void SetLanguage(Language lang) => storage?.InitLanguage(lang);

    /// <summary>
    /// Before Initialize this is the saved choice or the device's language, which the game may not
    /// offer.
    /// </summary>
    public static Language GetLanguage() => storage?.GetLoadedLang() ?? DetectLanguage(false);

    public static void InitLanguageText(Language lang)
    {
        KelmoSettingsData settings = KelmoSettings.settings;
        // Nothing is loaded if the game has no texts or already holds those of this language.
        if (settings.locale_text_format != TextFormat.none && loaded_text_lang != lang)
            new LoadableLangText(settings.localized_text_path, settings.locale_text_format, ResultLoadTextHandler, lang).LoadOnZeroScene();
    }

    /// <summary>Until new texts arrive, the old ones serve.</summary>
    public static void ResultLoadTextHandler(LocalizationText? result, bool successfully, Language lang)
    {
        // If the player goes from French to German and the German texts come first, the French
        // ones are dropped on arrival. If French comes first, it serves until German replaces it.
        if (successfully && result is not null)
        {
            // A server may take so long that the player has changed his mind.
            if (loaded_text_lang == GetLanguage())
                return;

            // The language asked for is noted on the texts, since InitLanguageText compares it to
            // avoid loading them twice.
            result.loaded_lang = lang;
            localization_text = result;
            return;
        }

        // A missing language falls back to the main one. If the main one itself fails, the
        // attempts end here; without this check they would go round for ever.
        if (lang != GetMainLanguage())
            InitLanguageText(GetMainLanguage());
        KelmoDebug.Localization.Warning($"Text file for {lang} not found !");
    }

    public static string GetString(string key) => GetString(key, LocalizationText.empty);

    public static string GetString(string key, string defValue)
    {
        if (localization_text is not null)
            return localization_text[key, defValue];

        // A game whose text format is none has no texts to wait for, so only the others log an
        // error.
        if (KelmoSettings.settings.locale_text_format != TextFormat.none)
            KelmoDebug.Localization.Error($"You try to get the string [{key}] early. {earlyTryMessage}");
        return defValue;
    }

    public static string FileExtension(TextFormat format) => format switch
    {
        TextFormat.JsonSingleRoot or TextFormat.JsonSeveralRoot => ".json",
        TextFormat.XmlSingleRoot or TextFormat.XmlSeveralRoot => ".xml",
        _ => "",
    };

    /// <summary>
    /// With multilanguage true the clip joins those of the current language, which
    /// LocalizationResources clears at the next change.
    /// </summary>
    public static void AddSound(SoundClip? clip, bool multilanguage)
    {
        if (clip is null)
            KelmoDebug.Localization.Error("You try to add the NULL AudioClip");
        else if (storage is null)
            KelmoDebug.Localization.Error($"You try to add the AudioClip [{clip.Name}] early. {earlyTryMessage}");
        else
            storage.AddSound(clip, multilanguage);
    }

    public static SoundClip? GetSound(string name)
    {
        if (storage is null)
        {
            KelmoDebug.Localization.Error($"You try to get the AudioClip [{name}] early. {earlyTryMessage}");
            return null;
        }

        // A clip of the language wins over a shared one of the same name. If there are no shared
        // clips at all, the second lookup succeeds with null, so null is returned without an
        // error.
        if (storage.TryGetSoundLang(name, out SoundClip? clip) || storage.TryGetSoundNonLang(name, out clip))
            return clip;

        KelmoDebug.Localization.Error($"Sound [{name}] not found!");
        return null;
    }
}

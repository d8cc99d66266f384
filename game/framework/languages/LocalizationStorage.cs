using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>Holds the clips of the loaded language and those that all languages share.</summary>
public abstract class LocalizationStorage
{
    private static SafeEvent<Action<Language>>? languageLoaded;

    protected readonly Dictionary<string, SoundClip> language_sounds = [];
    protected readonly Dictionary<string, SoundClip> nonlanguage_sounds = [];
    protected Language loaded_lang;

    public static event Action<Language> OnLanguageLoaded
    {
        add => languageLoaded += value;
        remove => languageLoaded -= value;
    }

    /// <summary>Loads the player's language, or the one to begin with.</summary>
    public abstract void InitLanguage();

    public abstract void InitLanguage(Language required_lang);

    public virtual Language GetLoadedLang() => loaded_lang == Language.None ? DetectLanguage(false) : loaded_lang;

    public virtual bool IsLanguageReady() => loaded_lang != Language.None;

    public virtual bool TryGetSoundLang(string name, out SoundClip? result) =>
        language_sounds.TryGetValue(name.ToLowerInvariant(), out result);

    /// <summary>Without any shared clips, a missing one is nothing to complain about.</summary>
    public virtual bool TryGetSoundNonLang(string name, out SoundClip? result)
    {
        result = null;
        return nonlanguage_sounds.Count == 0 || nonlanguage_sounds.TryGetValue(name.ToLowerInvariant(), out result);
    }

    public void AddSound(SoundClip clip, bool multilanguage) => AddSound(clip, multilanguage ? language_sounds : nonlanguage_sounds);

    protected static void AddSound(SoundClip clip, Dictionary<string, SoundClip> list)
    {
        if (!list.TryAdd(clip.Name.ToLowerInvariant(), clip))
            KelmoDebug.Localization.Error($"Can't add sound [{clip.Name}] there is one of that name");
    }

    protected void SetReadyLanguage(Language lang, bool save)
    {
        loaded_lang = lang;
        if (lang == Language.None)
            return;

        // First the texts: whoever hears of the language reads them at once.
        LocalizationManager.InitLanguageText(lang);
        if (save)
            SaveSetting(lang);
        languageLoaded?.Invoke(lang);
    }
}

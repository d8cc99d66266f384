/*
 * Fills the two clip tables of its base class: the shared clips once, on construction, and those
 * of a language at each change. Every successful change ends in SetReadyLanguage, which starts the
 * texts, saves the choice and tells the listeners.
 */
using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>Takes the clips from the files that come with the game.</summary>
public sealed class LocalizationResources : LocalizationStorage
{
    private const string multilanguage_path = "Sounds/MultiLanguage/";
    private const string nonlanguage_path = "Sounds/NonLanguage/";

    public LocalizationResources()
    {
        foreach (SoundClip clip in ClipsIn(nonlanguage_path))
            AddSound(clip, nonlanguage_sounds);
    }

    public override void InitLanguage() => InitLanguage(DetectLanguage(true));

    public override void InitLanguage(Language required_lang)
    {
        if (required_lang == loaded_lang)
            return;

        if (IsAvailable(required_lang))
        {
            InitLanguageSounds(required_lang);
            return;
        }

        KelmoDebug.Localization.Error("Language are not available for project " + required_lang);
        // The language stays as it was; if one is loaded, listeners hear of it again, but nothing
        // is saved.
        SetReadyLanguage(loaded_lang, false);
    }

    private void InitLanguageSounds(Language lang)
    {
        // Without clearing, clips of the old language would keep their names and the new ones be
        // refused.
        language_sounds.Clear();
        KelmoDebug.Localization.Log("Initialization resources for " + lang);
        foreach (SoundClip clip in ClipsIn($"{multilanguage_path}{lang}/"))
            AddSound(clip, language_sounds);
        SetReadyLanguage(lang, true);
    }

    // The host names clips from the folder of all sounds on.
    private static IEnumerable<SoundClip> ClipsIn(string folder) => Sounds.Below(folder["Sounds/".Length..]);
}

/*
 * Finds the dialog's text, voice and object tree. Text and voice come from the game's own tables
 * if they have them, else from the dialog's folder in the player's language, else in English.
 * PlayVoice and StopVoice share activeSound, so that one voice at most is kept. ShowTemplate fills
 * rate_me_panel, which the module's hiding code switches off again.
 */
namespace Leaflock.Game;

// What the dialog looks like, and what it says.
public static partial class RateMeModule
{
    public const string resourcesFolderName = "RateMeModuleRes/";
    public const string audioFileKelmoName = "kelmo_rateme_dialogue";
    private const string TemplateName = "RateMeCanvas";
    private const string TextName = "RateMeText";

    private static PlayingSound activeSound = PlayingSound.Empty;

    /// <summary>From the game's texts, else from the dialog's own, which has a line for each language.</summary>
    public static string GetLocalisedText(string key)
    {
        // An empty key skips the game's table and goes straight to the file, and the table's empty
        // text counts as missing.
        if (key.Length > 0 && LocalizationManager.localization_text?[key, LocalizationText.empty] is { } text && text != LocalizationText.empty)
            return text;

        string file = $"texts/{resourcesFolderName}{TextName}.txt";
        if (!ContentFiles.Has(file))
        {
            Log.Error("RateMeText not found in Resources/RateMeModuleRes/ directory.");
            return "";
        }

        string[] lines = ContentFiles.ReadText(file).Split('\n', StringSplitOptions.TrimEntries);
        Languages.Language language = LocalizationManager.GetLanguage();
        if ((LineOf(lines, language) ?? LineOf(lines, Languages.Language.English)) is { } line)
            return line;

        Log.Error($"RateMeText have no text for {language} language.");
        return "";
    }

    public static SoundClip? GetLocalisedAudio()
    {
        SoundClip? clip = null;
        // The clip for the language is tried before the one for all languages. A null clip falls
        // through to the dialog's own folder even if the lookup succeeded.
        if (LocalizationManager.storage is { } storage && (storage.TryGetSoundLang(audioFileKelmoName, out clip) || storage.TryGetSoundNonLang(audioFileKelmoName, out clip)) && clip is not null)
            return clip;

        Languages.Language language = LocalizationManager.GetLanguage();
        if (Sounds.Get($"{resourcesFolderName}rateme_{language}") is { } own)
            return own;

        Log.Error($"Sound rateme_{language} not found in Resources/RateMeModuleRes/ directory.");
        // The English clip can be missing too; then the result is null and PlayVoice stays silent.
        return Sounds.Get($"{resourcesFolderName}rateme_{Languages.Language.English}");
    }

    internal static void PlayVoice()
    {
        // Stopping comes before the lookup, so the old voice ends even when no new clip is found.
        StopVoice();
        if (GetLocalisedAudio() is { } clip)
            activeSound = AudioControllerBase.Play([clip]).LikeVoice().Start();
    }

    internal static void StopVoice()
    {
        activeSound.Stop();
        activeSound = PlayingSound.Empty;
    }

    private static string? LineOf(string[] lines, Languages.Language language)
    {
        string name = language.ToString();
        // A line is the language name, one separator and the text: for "English Hello" the first 8
        // characters are cut and "Hello" remains. Math.Min stops a line with nothing but the name
        // from being cut past its end; it gives an empty text, which isn't null and so doesn't
        // fall back to English.
        return Array.Find(lines, line => line.StartsWith(name, StringComparison.Ordinal)) is { } line ? line[Math.Min(name.Length + 1, line.Length)..] : null;
    }

    private static bool ShowTemplate()
    {
        // The tree is built when there is no living one; later showings only switch it on again.
        if (!rate_me_panel.IsAlive())
        {
            if (Host.Resources.Template<SceneObject>(resourcesFolderName + TemplateName) is not { } template)
            {
                Log.Error($"{TemplateName} not found in Resources/{resourcesFolderName} directory.");
                return false;
            }

            rate_me_panel = template.BuildTree();
            Stage.Current.Kept.Children.Add(rate_me_panel);
        }

        rate_me_panel.Active = true;
        return true;
    }
}

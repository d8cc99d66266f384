using Leaflock.Game;
using Leaflock.Host;
using static Leaflock.Game.Languages;

namespace Leaflock.Content;

/// <summary>The project's own values where they differ from the usual ones.</summary>
public static class ProjectSettings
{
    public static readonly Asset<KelmoSettingsData> Asset = new("ProjectSettings", static () => new KelmoSettingsData
    {
        locale_text_format = TextFormat.JsonSingleRoot,
        first_scene_name = nameof(Scenes.MainMenu),
        available_languages = [Language.English, Language.Russian],

        // There are no such pages yet: whoever links to them isn't seen.
        android_policy_url = "", ios_policy_url = "", android_terms_url = "", ios_terms_url = "",

        // The files are made for these: voices come first, effects after them, music stays in the background.
        audio_groups = [new(false, false, 0.8f), new(false, false, 1), new(true, true, 1)],
    });
}

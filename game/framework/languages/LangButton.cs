/*
 * Shows the current language as a flag and a text, and can fill a container with toggles for
 * choosing another. ParseIcons maps each language to its place in lang_array by the picture's
 * name, and both the button and the toggles get their flags through that map. A spawned LangToggle
 * sets the language when switched on; once it is loaded, OnLanguageLoaded brings SetSprite back
 * here to update the button.
 */
using System.Numerics;
using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>Shows the flag of the player's language.</summary>
public sealed class LangButton : Component
{
    /// <summary>
    /// Holds places in lang_array, so ParseIcons must run again after that array changes. It is
    /// null until the first run.
    /// </summary>
    private Dictionary<Language, int>? lang_icons;
    private Image img = null!;

    /// <summary>One flag each, named like its language.</summary>
    internal Picture?[] lang_array = [];

    /// <summary>Switched off when there is nothing to choose.</summary>
    internal SceneObject? parentSettings;
    internal SceneObject? toggles_parrent;
    internal ITemplate<SceneObject>? toggle_prefab;
    internal Label? language_text;

    /// <summary>
    /// A language without a line here gets its enum name, as in "Language: English".
    /// </summary>
    public static string GetLangText(Language lang) => lang switch
    {
        Language.Belarusian => "Мова: Беларуская",
        Language.Catalan => "Idioma: català",
        Language.Chinese => "语言中文",
        Language.Czech => "Jazyk: čeština",
        Language.Danish => "Sprog: dansk",
        Language.Dutch => "Taal: Nederlands",
        Language.Finnish => "Suomalainen",
        Language.French => "Langue: Française",
        Language.German => "Sprache: Deutsche",
        Language.Greek => "ελληνική γλώσσα",
        Language.Indonesian => "Bahasa: Indonesia",
        Language.Italian => "lingua italiana",
        Language.Japanese => "日本語",
        Language.Korean => "언어 한국어",
        Language.Norwegian => "Norsk språk",
        Language.Polish => "Język: Polski",
        Language.Portuguese => "Idioma: Portugues",
        Language.Romanian => "limba română",
        Language.Russian => "Язык: Русский",
        Language.Spanish => "Lengua: Española",
        Language.Turkish => "Dil Türkçe",
        Language.Ukrainian => "Мова: Українська",
        Language.Vietnamese => "Tiếng việt",
        Language.Hindi => "भाषा हिंदी",
        _ => "Language: " + lang,
    };

    public Image GetButtonImage() => img;

    public void SetSprite(Language lang)
    {
        // Without a flag the old picture stays, but the text still changes.
        if (GetLangSprite(lang) is { } flag)
            img.Picture = flag;
        if (language_text is not null)
            language_text.Text = GetLangText(lang);
    }

    public Picture? GetLangSprite(Language lang)
    {
        // Null comes back, with an error in the log, both for a language without a flag and before
        // ParseIcons has run.
        if (lang_icons is not null && lang_icons.TryGetValue(lang, out int at))
            return lang_array[at];

        Log.Error("Language icon not found for name: " + lang);
        return null;
    }

    public void ParseIcons()
    {
        lang_icons = [];
        for (int i = 0; i < lang_array.Length; i++)
        {
            if (lang_array[i] is not { } flag)
                continue;

            // Only what follows the last slash counts: "flags/German" gives "German". Without a
            // slash LastIndexOf gives -1, and the cut starts at 0 and keeps the whole path.
            string name = flag.Path[(flag.Path.LastIndexOf('/') + 1)..];
            Language lang = Utils.ToEnum(name, Language.None);
            // A name that is no language is reported and skipped. If two pictures name the same
            // language, the later one wins.
            if (lang == Language.None)
                KelmoDebug.Localization.Error("Icon Key should be language name, but is: " + name);
            else
                lang_icons[lang] = i;
        }
    }

    /// <summary>One toggle for each flag, in place of those that are there.</summary>
    public void SpawnToggles()
    {
        if (toggles_parrent is null || toggle_prefab is null)
            return;

        // The toggles may be asked for before OnInitialized has read the flags.
        if (lang_icons is null)
            ParseIcons();
        // Walks over a copy, because destroying a child can change the list of children.
        foreach (SceneObject old in toggles_parrent.Children.ToArray())
            old.Destroy();

        ToggleGroup? group = toggles_parrent.Get<ToggleGroup>();
        foreach (Language lang in lang_icons!.Keys)
            Spawn(toggle_prefab, lang, group);
    }

    protected override void OnInitialized()
    {
        if (available_languages.Count <= 1 && parentSettings is not null)
            parentSettings.Active = false;
        // SetSprite writes to this image, so it has to be found before the first flag is shown.
        img = Owner.Get<Image>()!;
        ParseIcons();
    }

    protected override void OnEnabled()
    {
        // The event tells only of languages loaded from now on, so the current one is shown by
        // hand, which also catches up on a change made while the button was off.
        SetSprite(GetLanguage());
        LocalizationManager.OnLanguageLoaded += SetSprite;
    }

    protected override void OnDisabled() => LocalizationManager.OnLanguageLoaded -= SetSprite;

    private void Spawn(ITemplate<SceneObject> template, Language lang, ToggleGroup? group)
    {
        // Its language must be known before it is created: it then shows whether it is the current one.
        SceneObject made = template.BuildTree();
        made.Name = lang.ToString();
        made.LocalScale = Vector3.One;
        if (made.Get<LangToggle>() is { } choice)
            choice.lang = lang;
        if (made.Get<Toggle>() is { } toggle)
        {
            // The toggle's own face is preferred; the image on its object serves when it has none.
            if ((toggle.Face ?? made.Get<Image>()) is { } face)
                face.Picture = GetLangSprite(lang);
            if (group is not null)
                toggle.Group = group;
        }

        // Joining the tree comes last, when language, flag and group are set. LangToggle then
        // switches its object off if the language isn't available.
        toggles_parrent!.Children.Add(made);
    }
}

using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>
/// Takes the voices of one language, and the sounds that all share, from fetched packages. Until another language has
/// arrived, the old one goes on speaking.
/// </summary>
public sealed partial class LocalizationBundles : LocalizationStorage
{
    private SafeEvent<Action<Language>>? onTargetChanged;

    /// <summary>What is loaded or on its way.</summary>
    private Language target_lang;

    /// <summary>What speaks, or is being read.</summary>
    private Package? _voices;

    public LocalizationBundles() => MainManifest.GetManifest(InitMainManifest, force: false);

    public event Action<Language> OnTargetChanged
    {
        add => onTargetChanged += value;
        remove => onTargetChanged -= value;
    }

    private static ManagedBundle Voices => BundlesManager.GetBundle(BundlesManager.localizedBundle);

    private static BundlesSettingsData Settings => BundlesManager.settings!;

    public static string GetLangBundlePath(Language lang) => lang == Language.None ? "" : Voices.path.Path(lang);

    /// <summary>It begins by itself once the list of packages is known.</summary>
    public override void InitLanguage() { }

    public override void InitLanguage(Language required_lang)
    {
        if (required_lang == target_lang)
            return;

        if (target_lang != Language.None)
            Voices.AbortLoad();
        if (FindOffered(required_lang) is not { } language)
            return;

        SetTarget(language);
        if (language != loaded_lang)
            LoadVoices(language);
    }

    public override Language GetLoadedLang() => target_lang != Language.None ? target_lang : DetectLanguage(true);

    public override bool IsLanguageReady() => target_lang == loaded_lang && loaded_lang != Language.None;

    public void LanguageBundleFreeMemory()
    {
        language_sounds.Clear();
        Voices.Unload(true);
        loaded_lang = Language.None;
    }

    private void InitMainManifest(BundleManifest? manifest)
    {
        BundlesManager.GetBundle(BundlesManager.nonLocalizedBundle)
            .OnEachLoad(InitNonLanguage).WaitNetworkReachable(Settings.wait_network_for_sounds).LoadOnZeroScene();
        Voices.OnEachLoad(ReadVoices);
        MainManifest.UpdateAvailableLanguagesList(manifest);
        InitLanguage(GetOverrideLanguage(DetectLanguage(false)));
    }

    /// <summary>What takes the place of a language that the server doesn't have; none when everything stays as it is.</summary>
    private Language? FindOffered(Language wanted)
    {
        if (MainManifest.GetState() != MainManifest.State.Loaded || IsAvailable(wanted))
            return wanted;

        if (loaded_lang != Language.None)
        {
            SetTarget(loaded_lang);
            return null;
        }

        if (wanted != GetMainLanguage())
            return GetMainLanguage();

        KelmoDebug.Localization.Error($"Initialization language are skipped because {wanted} bundles not found.");
        return null;
    }

    private void LoadVoices(Language lang)
    {
        // A guess gets one chance: there may be no such voices at all.
        bool isSure = MainManifest.GetState() == MainManifest.State.Loaded || lang == GetMainLanguage();
        Voices.SetTargetLang(lang).OnNextLoad(InitLanguage).AllowRestartAfterError(isSure).AllowUpdateApp(isSure)
            .WaitNetworkReachable(Settings.wait_network_for_sounds).LoadOnZeroScene();
    }

    private void SetTarget(Language lang)
    {
        target_lang = lang;
        onTargetChanged?.Invoke(lang);
    }

    private void InitLanguage(Package? bundle)
    {
        if (bundle is not null)
        {
            ReadVoices(bundle);
            return;
        }

        if (Settings.debug_mode)
            KelmoDebug.Localization.Warning("InitLanguage failure - AssetBundle is null!");
        if (loaded_lang != Language.None)
        {
            // The old one goes on speaking, and is told anew: whoever shows the choice shows it again.
            SetTarget(loaded_lang);
            SetReadyLanguage(loaded_lang, save: false);
        }
        else if (target_lang == GetMainLanguage())
        {
            SetReadyLanguage(target_lang, save: false);
        }
        else
        {
            target_lang = Language.None;
            InitLanguage(GetMainLanguage());
        }
    }

    /// <summary>Told of every package: also of one that was fetched anew without another language being chosen.</summary>
    private void ReadVoices(Package? bundle)
    {
        if (bundle is null || bundle == _voices)
            return;

        _voices = bundle;
        new LoadAudioAsync(this, target_lang).Load(bundle);
    }

    private void InitNonLanguage(Package? bundle)
    {
        if (bundle is null)
            KelmoDebug.Localization.Error("InitNonLanguage failure - AssetBundle is null!");
        else
            new LoadAudioAsync(this, Language.None).Load(bundle);
    }
}

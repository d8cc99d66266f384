/*
 * Holds the project's settings as plain public fields whose initial values apply when no asset is
 * loaded. KelmoSettings hands out the one instance, and PathInfo reads the storage root, the
 * version folder and the list of local languages from it to build paths. Only the two version
 * properties compute anything, and both start from custom_global_assets_version.
 */
using static Leaflock.Game.Languages;

namespace Leaflock.Game;

public enum TransitionMethod { Default, Tween, None }

public enum TextFormat { none, JsonSingleRoot, XmlSingleRoot, Obsolete, JsonSeveralRoot, XmlSeveralRoot }

/// <summary>What the whole project agrees on. There is one, the asset "ProjectSettings".</summary>
public class KelmoSettingsData
{
    /// <summary>All bits set: the assets have no version.</summary>
    private const uint NoVersion = uint.MaxValue;

    public string android_policy_url = "https://leaflock.house/privacy";
    public string ios_policy_url = "https://leaflock.house/privacy";
    public string android_terms_url = "https://leaflock.house/terms";
    public string ios_terms_url = "https://leaflock.house/terms";
    public string click_btn_sound = "Button - Click";
    public bool audio_controller_debug;
    public Language audio_standard_lang = Language.Russian;

    public AudioGroupSettings[] audio_groups = [new(false, false, 0.8f), new(false, false, 1), new(true, true, 0.3f)];

    public bool scene_loader_debug;
    public float transition_duration = 0.5f;
    public string first_scene_name = "MainMenu";
    public string video_player_scene_name = "VideoPlayer";
    public string splash_video_path = "";
    public TransitionMethod transition_method = TransitionMethod.Tween;
    public Language[] available_languages = [Language.English, Language.Russian];
    /// <summary>
    /// For a language listed here PathInfo ignores the storage root and builds a path among the
    /// files that come with the game.
    /// </summary>
    public Language[] localized_local_storage = [];
    public TextFormat locale_text_format;
    /// <summary>
    /// The language follows the prefix without a slash, so as a resource path English gives
    /// "LanguageText/Textenglish".
    /// </summary>
    public PathInfo localized_text_path = new("LanguageText/Text", "");
    public bool asset_bundle_storage_enabled;
    /// <summary>
    /// PathInfo appends the platform folder straight to this text, so a root that isn't empty must
    /// end with its own slash.
    /// </summary>
    public string global_bundle_storage_path = "";
    public uint custom_global_assets_version = NoVersion;
    public int asset_bundle_request_timeout = 30;
    public PathInfo[] asssetbundle_pathes = [];
    public bool interstitial_ad_startup_delay = true;
    public bool experimental_logic;
    public bool portrait_orientation_only;
    /// <summary>
    /// KelmoSettings.Init copies this into AwakeStatic.enabled; a later change here has no effect
    /// until Init runs again.
    /// </summary>
    public bool static_awake_initialization = true;
    public Key resized_capture_hotkey = Key.F12;
    public bool locking_capture_aspects;

    /// <summary>Where the stores are asked for this game's page: "https://…". Without one, nothing is asked.</summary>
    public string android_store_url = "";
    public string ios_store_url = "";

    /// <summary>The stores answer only what looks like a browser.</summary>
    public string store_user_agent = "Mozilla/5.0 (X11; Linux x86_64)";

    /// <summary>The makers' own pages.</summary>
    public string web_site_url = "";

    /// <summary>
    /// Three cases: NoVersion reports 1, 0 derives the number from the application's version, and
    /// any other value is taken as it is, so 7 gives 7.
    /// </summary>
    public uint global_assets_version => custom_global_assets_version switch
    {
        NoVersion => 1,
        0 => ConstSettings.GetVersionNumber(Device.State.Version),
        _ => custom_global_assets_version,
    };

    /// <summary>
    /// Tests the raw field, because global_assets_version reports 1 for NoVersion and would add a
    /// folder "1". An empty result makes PathInfo leave the version folder out.
    /// </summary>
    public string global_assets_version_folder =>
        custom_global_assets_version == NoVersion ? "" : global_assets_version.ToString();
}

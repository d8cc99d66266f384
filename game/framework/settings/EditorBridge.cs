/*
 * Gives fixed answers in place of an authoring tool, so that shared code can ask without knowing
 * whether one is there. The questions return false, null or the caller's default, and the two
 * about the platform and bundle read Device.State. The settings types below only hold data.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>Questions that only an authoring tool answers differently. In the game there is none.</summary>
public static class EditorBridge
{
    public static bool isEditor => false;
    public static bool isPlaying => true;

    /// <summary>
    /// The key isn't looked up; the caller's default comes back as it is.
    /// </summary>
    public static bool GetBoolEditorPrefs(string key, bool defValue) => defValue;

    /// <summary>
    /// The action is neither run nor kept, so a caller that needs it done must act on the false.
    /// </summary>
    public static bool DelayCallIfNotPlaying(Action action) => false;

    /// <summary>
    /// The routine isn't started either; false leaves that to the caller.
    /// </summary>
    public static bool StartCoroutineIfNotPlaying(IEnumerator routine) => false;

    public static bool DisplayDialog(string title, string message, string ok, string cancel) => false;

    public static void SaveAsset(object asset, string path) { }

    public static string GetTargetPlatform() => Device.State.Platform;

    /// <summary>
    /// The platform argument has no effect: the identifier is that of the running device state.
    /// </summary>
    public static string GetApplicationBundle(string platform) => Device.State.Identifier;

    public static object? LoadAssetAtPathOrFindType(string path) => null;

    public static object? TryReplaceScriptLinkInAsset(string path, string scriptInfo) => null;
}

/// <summary>Settings of an authoring tool. The game never loads them.</summary>
public class EditorKelmoSettingsData
{
    public bool always_local_url_in_editor = true;
    public bool allow_asset_bundles_in_editor;
    public string path_buffer_bundles = "Assets/BundlesStorage/CompiledBundles";
    public bool check_version_prototype = true;
    public string path_reses_assetbundles = "Assets/BundlesStorage/BundleResources";
    public string name_multilanguage_sounds_folder = "MultiLanguage";
    public string name_nonlanguage_sounds_folder = "NonLanguage";
    public string cis_application_name = "";
    public string path_game_folder = "Assets/Game";
    public string target_editor_platform = "";
}

public static class EditorKelmoSettings
{
    /// <summary>
    /// Null until something assigns it, so readers must allow for null.
    /// </summary>
    public static EditorKelmoSettingsData? settings;
}

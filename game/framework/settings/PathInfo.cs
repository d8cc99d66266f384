/*
 * Builds the paths of bundles and text resources from a prefix, a language folder and a postfix.
 * Path goes through Start, which picks the editor's local folder, the storage root or the game's
 * own content folder, and then adds the language and the postfix. PathResource takes a shorter
 * way, with neither platform nor version. The prefix "main" is looked up in the settings at each
 * call, so such a path follows the settings, while any other prefix is used literally. Two
 * instances are equal when both texts are equal.
 */
using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>Where files of one kind lie: what comes before the language and what comes after it.</summary>
public sealed class PathInfo : IEquatable<PathInfo>
{
    public const string postfix_bundles = "Bundles";
    public const string osx_standalone_unified = "StandaloneOSX";
    public const string windows_standalone_unified = "StandaloneWindows";
    public const string android_unified = "Android";
    public const string ios_unified = "iOS";
    public const string separator = "/";

    /// <summary>This prefix stands for the settings' storage root.</summary>
    public const string main_project_folder = "main";

    public const uint without_version_folder = uint.MaxValue;

    public string prefix;
    public string postfix;

    public PathInfo() : this("", "") { }

    /// <summary>
    /// Not unique means the shared root "main"; unique leaves the prefix empty, which Path resolves
    /// to the game's own content folder.
    /// </summary>
    public PathInfo(string postfix, bool unique) : this(unique ? "" : main_project_folder, postfix) { }

    public PathInfo(string prefix, string postfix)
    {
        this.prefix = prefix;
        this.postfix = postfix;
    }

    public static bool operator ==(PathInfo? a, PathInfo? b) => a is null ? b is null : a.Equals(b);

    public static bool operator !=(PathInfo? a, PathInfo? b) => !(a == b);

    public static string GetPlatformFolderName() => GetPlatformFolderName(EditorBridge.GetTargetPlatform());

    /// <summary>
    /// The suffix is added to the result of the whole switch: "WindowsEditor" gives
    /// "StandaloneWindowsBundles", and a name not listed, such as "Android", passes through and
    /// gives "AndroidBundles".
    /// </summary>
    public static string GetPlatformFolderName(string platform) => platform switch
    {
        "OSXEditor" or "OSXPlayer" => osx_standalone_unified,
        "WindowsEditor" or "WindowsPlayer" => windows_standalone_unified,
        "IPhonePlayer" => ios_unified,
        _ => platform,
    } + postfix_bundles;

    /// <summary>Frees the room that older downloads of a bundle take.</summary>
    public static void ClearOtherCachedVersions(string bundle, UInt128 version) =>
        DownloadCache.KeepOnly(bundle[(bundle.LastIndexOf('/') + 1)..], version);

    public bool IsUnique() => prefix != main_project_folder;

    /// <summary>
    /// Passing true clears the prefix even if it already held a root of its own.
    /// </summary>
    public void SetUnique(bool unique) => prefix = unique ? "" : main_project_folder;

    public string Path(Language lang) =>
        Path(lang, GetPlatformFolderName(), KelmoSettings.settings.global_assets_version_folder, true);

    public string Path(Language lang, string platform, string version, bool allow_editor_redirect) =>
        Path(lang, ContentFiles.Root, platform, version, allow_editor_redirect, true);

    public string Path(Language lang, string local_root, string platform, string version, bool allow_editor_redirect, bool allow_local_lang)
    {
        // No slash is put around the postfix, so it must bring one where needed. Outside the
        // editor redirect, prefix "data/", platform "AndroidBundles", version "7", English and
        // postfix "/ui" give "data/AndroidBundles/7/english/ui".
        string path = Start(lang, local_root, platform, version, allow_editor_redirect, allow_local_lang);
        return path + Folder(lang) + postfix;
    }

    /// <summary>None when the language's files come with the game.</summary>
    public string? GetRoot(Language lang, bool allow_local_lang) =>
        allow_local_lang && KelmoSettings.settings.localized_local_storage.Contains(lang) ? null : GetRoot();

    public string PathResource(Language lang, bool allow_local_lang = true, bool force_local = false) =>
        GetRootForResource(lang, allow_local_lang, force_local) + Folder(lang) + postfix;

    public string? GetRootForResource(Language lang, bool allow_local_lang = true, bool force_local = false)
    {
        // An empty prefix yields null, which adds nothing to the string in PathResource.
        string? root = prefix == "" ? null : GetRoot();
        bool isLocal = force_local || allow_local_lang && KelmoSettings.settings.localized_local_storage.Contains(lang);
        if (!isLocal || root is null)
            return root;

        // For local files only the last two segments of the root are kept: "a/b/c" becomes "b/c".
        // A root with fewer than two slashes is returned whole, and the test on last keeps the
        // second search from starting before the text.
        int last = root.LastIndexOf('/');
        int before = last > 0 ? root.LastIndexOf('/', last - 1) : -1;
        return before < 0 ? root : root[(before + 1)..];
    }

    /// <summary>
    /// A null root, meaning files that come with the game, counts as local.
    /// </summary>
    public bool IsHttps(Language lang, bool allow_local_lang) => GetRoot(lang, allow_local_lang) is { } root && IsHttps(root);

    public bool IsLocal(Language lang, bool allow_local_lang) => !IsHttps(lang, allow_local_lang);

    /// <summary>
    /// With no language, platform, version or redirect this comes down to the resolved root
    /// followed by the postfix.
    /// </summary>
    public override string ToString() => Path(Language.None, "", "", "", false, false);

    public bool Equals(PathInfo? other) => other is not null && prefix == other.prefix && postfix == other.postfix;

    public override bool Equals(object? obj) => Equals(obj as PathInfo);

    /// <summary>
    /// Built from two fields that can change, so don't alter an instance while it is a key in a
    /// dictionary or set.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(prefix, postfix);

    private static bool IsHttps(string root) => root.StartsWith("https://", StringComparison.Ordinal);

    /// <summary>
    /// The invariant culture keeps folder names the same whatever language the device is set to.
    /// </summary>
    private static string Folder(Language lang) => lang == Language.None ? "" : lang.ToString().ToLowerInvariant();

    private static string WithSlash(string folder) => folder == "" ? "" : folder + separator;

    private string GetRoot() => prefix == main_project_folder ? KelmoSettings.settings.global_bundle_storage_path : prefix;

    private string Start(Language lang, string local_root, string platform, string version, bool allow_editor_redirect, bool allow_local_lang)
    {
        // The redirect replaces root and version alike; only the platform folder remains, and the
        // caller still adds language and postfix.
        if (allow_editor_redirect && EditorBridge.isEditor && EditorKelmoSettings.settings is { always_local_url_in_editor: true } editor)
            return WithSlash(editor.path_buffer_bundles) + WithSlash(platform);

        // The root carries its own slash; files that come with the game have no version.
        return GetRoot(lang, allow_local_lang) is { Length: > 0 } root
            ? root + WithSlash(platform) + WithSlash(version)
            : WithSlash(local_root) + WithSlash(platform);
    }
}

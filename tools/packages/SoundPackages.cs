using System.Text;
using Leaflock.Game;
using Leaflock.Host;
using static Leaflock.Game.Languages;

namespace Leaflock.Packages;

/// <summary>Packs the game's sounds as it looks for them on a server: each language's voices, what all share, and the list of these.</summary>
internal static class SoundPackages
{
    /// <summary>Where each file belongs, below the root that the settings name.</summary>
    public static IReadOnlyList<(string Address, byte[] Content)> Make()
    {
        ManagedBundle voices = BundlesManager.GetBundle(BundlesManager.localizedBundle), shared = BundlesManager.GetBundle(BundlesManager.nonLocalizedBundle);
        List<(string Address, byte[] Content)> packages =
        [
            .. KelmoSettings.settings.available_languages.Select(lang => (voices.GetURL(lang), Pack($"MultiLanguage/{lang}/"))),
            (shared.GetURL(Language.None), Pack("NonLanguage/")),
        ];
        string list = BundleManifest.Write(packages.Select(static package => (Path.GetFileName(package.Address), PackageFile.VersionOf(package.Content))));
        return [.. packages, (MainManifest.GetMainManifestURL(), PackageFile.Write([(BundleManifest.AssetName, AssetKind.Text, Encoding.UTF8.GetBytes(list))]))];
    }

    private static byte[] Pack(string folder) => PackageFile.Write(
        Sounds.Below(folder).Select(static clip => (clip.Name, AssetKind.Sound, File.ReadAllBytes(ContentFiles.Find($"sounds/{clip.Path}.ogg")))));
}

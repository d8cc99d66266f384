using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The packages that a game without its sounds on board fetches. The shipped one has everything and asks nobody.</summary>
public static class BundleSettings
{
    public static readonly Asset<BundlesSettingsData> Asset = new("AssetBundlesSettings", static () => new BundlesSettingsData());
}

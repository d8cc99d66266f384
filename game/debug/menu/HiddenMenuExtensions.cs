using System.Reflection;

namespace Leaflock.Game;

/// <summary>
/// What other parts of the game add to the hidden menu: static methods with a <see cref="HiddenMenuExtensionAttribute"/>,
/// which says where and how early. The game's own are named here; others register when the game starts.
/// </summary>
public static class HiddenMenuExtensions
{
    private static readonly Delegate[] Own =
    [
        RataMeBaseOffer.AddRateMeInfoToHiddenMenu,
        NativeNotifications.AddActiveNotificationInfoToHiddenMenu,
        KelmoDebugExtensions.AddDebugToggleToHiddenMenu,
        AudioControllerBase.AddMuteMusicToHiddenMenu,
        BundlesManager.AddReloadBundlesToHiddenMenu,
        NativeNotifications.AddTestButtonToHiddenMenu,
        ABTestDebugger.OpenSceneDebuggerToggle,
        SceneDebugger.OpenSceneDebuggerToggle,
        HiddenMenuAdsExtension.AddAdsInfo,
        HiddenMenuAdsExtension.AddDebugModeToggle,
        HiddenMenuAdsExtension.OnCreateMenu,
        HiddenMenuAdsExtension.OnClosedMenu,
    ];

    private static Delegate[]? registered;

    public static IEnumerable<Delegate> All => registered is null ? Own : Own.Concat(registered);

    public static void Register(Delegate extension) => registered = [.. registered ?? [], extension];

    public static HiddenMenuExtensionAttribute MarkOf(Delegate extension) =>
        extension.Method.GetCustomAttribute<HiddenMenuExtensionAttribute>()
        ?? throw new ArgumentException($"{extension.Method.Name} doesn't say where it belongs");
}

/*
 * Gives loaders one place for the Wi-Fi setting, the wait and its text; the setting itself lives
 * in WaitAllowInternet.
 */
namespace Leaflock.Game;

/// <summary>What loaders ask before they use the network.</summary>
public static class NetworkReachabilityHandler
{
    /// <summary>Mobile data isn't enough.</summary>
    public static bool isUseWiFiOnly
    {
        get => WaitAllowInternet.isUseWiFiOnly;
        set => WaitAllowInternet.isUseWiFiOnly = value;
    }

    /// <summary>
    /// A new one for each wait, because it remembers the last network state and its open box.
    /// </summary>
    public static WaitAllowInternet WaitAllowLoading() => new();

    public static WaitAllowInternet WaitAllowLoading(Func<bool>? IsStillWaitReachable, Func<bool>? isDisplayDialog) =>
        new(IsStillWaitReachable, isDisplayDialog);

    public static string LangTextWaitNetworcConnection() =>
        FrameworkHooks.IsRussian() ? "Ожидание сетевого подключения" : "Waiting for network connection";
}

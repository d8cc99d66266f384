/*
 * Passes the game's reminder calls to one device implementation, chosen at first use: the plugin's
 * on Android, elsewhere one that does nothing. Builder.Build goes through the same instance, so
 * callers share its state, including the switch-off after a plugin failure. The hidden menu gets a
 * test button and the list of saved reminders from here.
 */
using System.Text;

namespace Leaflock.Game;

/// <summary>Reminders that the device shows while the game is closed.</summary>
public static partial class NativeNotifications
{
    private static INativeNotification? _instance;

    public static INativeNotification instance =>
        _instance ??= Platforms.IsAndroid ? new AndroidNotification() : new NotSupportedNotification();

    public static void CancelById(int id) => instance.CancelById(id);

    public static void CancelAllNotifications() => instance.CancelAllNotifications();

    public static void RestorePausedNotifications() => instance.RestorePausedNotifications();

    public static string? GetLaunchIntent() => instance.GetLaunchIntent();

    public static string? GetAllNotifications() => instance.GetAllNotifications();

    public static void CancelObsoleteNotifications() => instance.CancelObsoleteNotifications();

    /// <summary>The older form, all in one call. No device asks whether to vibrate any more.</summary>
    /// <param name="delay">Milliseconds from now.</param>
    public static void Notify(string title, string message, long delay, long repeatRate = 0, string intentInfo = "", bool sound = true,
        bool vibrate = true, string url = "", string backgroundName = Builder.DefaultBackground)
    {
        // The id is drawn here and not returned, so the caller has none to cancel this reminder by
        // later.
        Builder builder = new Builder(title, message).DelayMillis(delay).Sound(sound);
        builder.repeatRate = repeatRate;
        builder.intentInfo = intentInfo;
        builder.url = url;
        builder.backgroundName = backgroundName;
        builder.Build();
    }

    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void AddTestButtonToHiddenMenu(SceneObject parent) =>
        CanvasConstructor.AddButton(parent, "Test Push", CreateTestNotificationAndQuit);

    [HiddenMenuExtension(HiddenMenuExtension.BuildInfo)]
    public static void AddActiveNotificationInfoToHiddenMenu(StringBuilder info)
    {
        // Null, as where reminders aren't supported or the plugin failed, and empty text add no
        // line.
        if (GetAllNotifications() is { Length: > 0 } active)
            info.AppendLine(active);
    }

    public static void CreateTestNotificationAndQuit()
    {
        // The fixed id lies above the derived range of 50 to 1499, so it can't take the place of a
        // derived one. It comes due after 10 seconds.
        new Builder(10020, "Test Title", "Test message", custom: true).DelayMillis(10_000).Build();
        Device.State.Quit();
    }
}

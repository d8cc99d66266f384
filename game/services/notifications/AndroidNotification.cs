/*
 * Sends each reminder call by method name to the plugin class, through CallNative. That puts the
 * current activity first among the arguments, looks the class up anew and catches what the plugin
 * throws. A missing class or an exception clears valid_class, after which calls return null
 * without reaching the plugin.
 */
namespace Leaflock.Game;

/// <summary>Hands reminders to the phone's plugin. After its first failure it is left alone until the next start.</summary>
public sealed class AndroidNotification : INativeNotification
{
    public const string Plugin = "com.kelmoplugins.notification.Notification";

    private const string ObsoleteKey = "ObsoleteNotifications";

    private bool valid_class = true;

    public void CancelById(int id) => CallNative("cancelNotificationById", id);

    public void CancelAllNotifications() => CallNative("cancelAllNotification");

    public void RestorePausedNotifications() => CallNative("restoreNotifications");

    public string? GetLaunchIntent() => CallNative("getLastIntentContent") as string;

    public string? GetAllNotifications() => CallNative("getAllSavedNotificationsString") as string;

    public void CancelObsoleteNotifications() => CallNative("cancelObsoleteNotifications");

    public void InitNotification(NativeNotifications.Builder builder)
    {
        // The flag is kept in the preferences, so this runs once and not at each start. It is set
        // before the call: a failed cancelling isn't tried again.
        if (Prefs.GetInt(ObsoleteKey) != 1)
        {
            Prefs.SetInt(ObsoleteKey, 1);
            CancelObsoleteNotifications();
        }

        CallNative("initNotification", Json.Write(builder, indented: false));
    }

    private object? CallNative(string method, params object[] further)
    {
        if (!valid_class)
            return null;

        // CancelById(7) arrives as the activity followed by 7.
        object[] args = [AndroidBridge.CurrentActivity, .. further];
        if (AndroidBridge.FindClass(Plugin) is not { } plugin)
        {
            valid_class = false;
            Log.Error($"NativeNotifications: {Plugin} class not found");
            return null;
        }

        try
        {
            return plugin(method, args);
        }
        catch (Exception error)
        {
            valid_class = false;
            Utils.LogException(error, $"NativeNotifications: Exeption in method {method} with {args.Length} args\n");
            return null;
        }
    }
}

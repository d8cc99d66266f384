namespace Leaflock.Game;

/// <summary>What a device can do with reminders that it shows while the game is closed.</summary>
public interface INativeNotification
{
    void CancelById(int id);

    void CancelAllNotifications();

    void RestorePausedNotifications();

    /// <summary>What the reminder carried through which the player came in.</summary>
    string? GetLaunchIntent();

    string? GetAllNotifications();

    /// <summary>Those that an older version of the game has left.</summary>
    void CancelObsoleteNotifications();

    void InitNotification(NativeNotifications.Builder builder);
}

/// <summary>Where there are none.</summary>
public sealed class NotSupportedNotification : INativeNotification
{
    public void CancelById(int id) { }

    public void CancelAllNotifications() { }

    public void RestorePausedNotifications() { }

    public string? GetLaunchIntent() => null;

    public string? GetAllNotifications() => null;

    public void CancelObsoleteNotifications() { }

    public void InitNotification(NativeNotifications.Builder builder) { }
}

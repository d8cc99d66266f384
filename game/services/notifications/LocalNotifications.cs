/*
 * Answers the plugin's method names by reading, changing and rewriting one JSON list of builders.
 * Methods without a case, such as restoreNotifications, change nothing and return null.
 */
using static Leaflock.Game.NativeNotifications;

namespace Leaflock.Game;

/// <summary>Stands for the phone's plugin: reminders are noted in a file of the player's folder, and nobody is reminded.</summary>
internal static class LocalNotifications
{
    private const string FileName = "reminders.json";

    /// <param name="args">First who calls.</param>
    public static object? Call(string method, params object[] args)
    {
        switch (method)
        {
            case "initNotification":
                Builder added = Json.Read<Builder>((string)args[1]);
                // The old one with this id goes first, so an id added here stands in the list once
                // and the newest comes last.
                Save([.. Read().Where(old => old.id != added.id), added]);
                break;
            case "cancelNotificationById":
                Save([.. Read().Where(old => old.id != (int)args[1])]);
                break;
            case "cancelAllNotification":
                Save([]);
                break;
            case "getAllSavedNotificationsString":
                // The text as it is stored, without parsing.
                return Device.Files.Exists(FileName) ? Device.Files.ReadText(FileName) : "";
            case "getLastIntentContent":
                return "";
        }

        return null;
    }

    private static List<Builder> Read()
    {
        if (!Device.Files.Exists(FileName))
            return [];

        try
        {
            return Json.Read<List<Builder>>(Device.Files.ReadText(FileName) ?? "");
        }
        catch (FormatException error)
        {
            // A list that can't be parsed counts as empty, so the next reminder added starts a new
            // one.
            Log.Warn($"{FileName}: {error.Message}");
            return [];
        }
    }

    private static void Save(List<Builder> reminders) => Device.Files.WriteText(FileName, Json.Write(reminders));
}

using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>A reminder in one language.</summary>
public sealed class LocalizedNotify
{
    public Language lang;
    public string title = "";
    public string message = "";
}

/// <summary>Reminds the player of the game on the next day, in the device's language.</summary>
public sealed class NotificationBuilder : Component
{
    private const string BuiltKey = "BuildNotify_";
    private const float Delay = 3;

    internal bool awakeBuild = true;

    /// <summary>Its target time counts minutes from midnight.</summary>
    internal NativeNotifications.Builder info = new();
    internal LocalizedNotify[] localizedText = [];

    protected override void OnInitialized()
    {
        if (awakeBuild && Platforms.IsAndroid)
            DelayedCallHandler.DelayedCallScaled(Build, Delay, undestroyable: false);
    }

    public void Build()
    {
        // The times of the original stay as they were set: it may be built again.
        NativeNotifications.Builder reminder = info.Copy();
        if (reminder.repeatRate != 0 && WasBuilt(reminder))
            return;

        if (SelectText(GetSystemLanguage()) is not { } text)
        {
            Log.Error("NotificationBuilder: localized text for not found.");
            return;
        }

        reminder.TargetTime(Device.Now.Date.AddDays(1).AddMinutes(info.targetTime));
        reminder.title = text.title;
        reminder.message = text.message;
        reminder.Build();
    }

    private LocalizedNotify? SelectText(Language lang) =>
        Array.Find(localizedText, text => text.lang == lang)
        ?? Array.Find(localizedText, static text => text.lang == Language.English)
        ?? localizedText.FirstOrDefault();

    /// <summary>The device repeats it by itself: a second one would come beside it.</summary>
    private bool WasBuilt(NativeNotifications.Builder reminder)
    {
        if (!reminder.HasId)
            reminder.DeriveId(Json.Write(reminder) + string.Concat(localizedText.Select(static text => Json.Write(text))));
        string key = BuiltKey + reminder.id;
        if (Prefs.Has(key))
            return true;

        Prefs.SetString(key, "1");
        return false;
    }
}

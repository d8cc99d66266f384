/*
 * Forwards events raised by AnalyticsManager to the second event service, with names cut and
 * values converted to what GetParameter allows. Subscribe attaches Log and draws whether screen
 * views are collected; the draw is repeated once the remote values are there. LogScreen events
 * with fields become screen_view reports, or are dropped while collectScreenView is false.
 */
using Leaflock.Game.Kelmo;

namespace Leaflock.Game;

/// <summary>Passes the framework's events on to the second service. Screen views may be thinned out from afar.</summary>
public static class AnalyticsLogSink
{
    // Its first letter is Cyrillic; the service knows the key by this name.
    private const string ReduceKey = "СuttingScreenViewEvent";
    private const int TextLimit = 100;

    public static int screenViewReduceFactor = 1;
    public static bool collectScreenView = true;

    public static void Subscribe()
    {
        AwakeStatic.Done(typeof(AnalyticsLogSink));
        KelmoDebug.Analytics.Log("Subscribe to events");
        // Removing first keeps a repeated Subscribe from delivering events twice.
        AnalyticsManager.OnLogEvent -= Log;
        AnalyticsManager.OnLogEvent += Log;
        RefreshCollectScreenViewEvent();
        RemoteConfig.Update(RefreshCollectScreenViewEvent);
    }

    public static void RefreshCollectScreenViewEvent()
    {
        int oneOf = RemoteConfig.GetInt(ReduceKey, screenViewReduceFactor);
        // One draw decides for all screen views until the next refresh, not view by view; a factor
        // of 1 or less keeps them all.
        collectScreenView = oneOf <= 1 || Dice.Range(1, oneOf + 1) == 1;
    }

    public static void Log(string name, Dictionary<string, object?>? fields)
    {
        try
        {
            if (name.Length > AnalyticsManager.event_name_limit)
                name = name[..AnalyticsManager.event_name_limit];
            // Tested first, so a LogScreen without fields goes out under its own name and isn't
            // thinned out.
            if (fields is null or { Count: 0 })
                EventServices.Second.Report(name);
            else if (name != nameof(AnalyticsEvents.LogScreen))
                EventServices.Second.Report(name, fields.ToDictionary(static f => f.Key, static f => GetParameter(f.Value)));
            else if (collectScreenView)
                EventServices.Second.Report("screen_view", ScreenView(fields));
        }
        catch (Exception error)
        {
            KelmoDebug.Analytics.Exception(name, error);
        }
    }

    private static Dictionary<string, object?> ScreenView(Dictionary<string, object?> fields)
    {
        Dictionary<string, object?> view = new()
        {
            ["screen_class"] = "game.scene",
            ["screen_name"] = fields.GetValueOrDefault(AnalyticsManager.default_field_name)?.ToString(),
        };
        foreach ((string key, object? value) in fields)
            if (key != AnalyticsManager.default_field_name)
                view[key] = GetParameter(value);
        return view;
    }

    /// <summary>
    /// A long beyond the int range throws, and Log then drops the whole event. Types not listed,
    /// bool among them, are sent as trimmed text of at most 100 characters.
    /// </summary>
    private static object? GetParameter(object? value) => value switch
    {
        null => 0,
        int or float or double => value,
        long whole => checked((int)whole),
        _ => Cut(value.ToString()!.Trim()),
    };

    private static string Cut(string text) => text.Length > TextLimit ? text[..TextLimit] : text;
}

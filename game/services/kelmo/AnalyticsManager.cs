/*
 * Checks named events and hands them to the OnLogEvent listeners, on phones only. The short Log
 * forms and LogEvent, which parses a text into fields, all end in the Log that takes a dictionary,
 * where the checks are made. The first subscription or log also hooks the stage's scene change;
 * from then on a new scene is logged as LogScreen, after the OnScreenViewLog listeners have had
 * their say on its name.
 */
using System.Globalization;

namespace Leaflock.Game.Kelmo;

public delegate void EventHandler(string name, Dictionary<string, object?>? fields);

/// <summary>A listener may change the name, or clear it so that nothing is logged.</summary>
public delegate void ScreenViewHandler(ref string name, string scene);

/// <summary>Named events with fields for whoever listens, and one for each new scene.</summary>
public static class AnalyticsManager
{
    public const char field_separator = ';';
    public const char value_separator = ':';
    public const int event_name_limit = 40;
    public const string default_field_name = "message";

    private static EventHandler? _onLogEvent;
    private static ScreenViewHandler? _onScreenViewLog;
    private static bool _followsScenes;

    /// <summary>When positive, screen names carry it.</summary>
    public static int game_mode;

    public static event EventHandler OnLogEvent
    {
        add
        {
            FollowScenes();
            _onLogEvent += value;
        }
        remove => _onLogEvent -= value;
    }

    public static event ScreenViewHandler OnScreenViewLog
    {
        add
        {
            FollowScenes();
            _onScreenViewLog += value;
        }
        remove => _onScreenViewLog -= value;
    }

    public static void Log(string event_name, Dictionary<string, object?>? fields)
    {
        FollowScenes();
        if (event_name.Length is 0 or > event_name_limit)
        {
            KelmoDebug.Analytics.Error("Invalid parameter name: Param names can be 1..40 characters long!");
            return;
        }

        // Names are checked in the editor only, while the phone test holds everywhere. In the
        // editor the check comes first, so its log line is written even if the platform is no
        // phone.
        if (EditorBridge.isEditor && !HasValidNames(event_name, fields) || !Platforms.IsPhone)
            return;

        try
        {
            // A listener that throws ends the round: those after it miss this event, but the
            // caller goes on undisturbed.
            _onLogEvent?.Invoke(event_name, fields);
        }
        catch (Exception error)
        {
            KelmoDebug.Analytics.Exception("Log Event", error);
        }
    }

    public static void Log(AnalyticsEvents event_name, string value) => Log(event_name.ToString(), value);

    /// <summary>
    /// An empty value sends the event without fields, not with an empty message.
    /// </summary>
    public static void Log(string event_name, string value) =>
        Log(event_name, value == "" ? null : new Dictionary<string, object?> { [default_field_name] = value });

    public static void Log(AnalyticsEvents event_name, string field_name, object? value) => Log(event_name.ToString(), field_name, value);

    public static void Log(string event_name, string field_name, object? value) =>
        Log(event_name, new Dictionary<string, object?> { [field_name] = value });

    /// <summary>The older form, with all fields in one text: "level:3;name:abc".</summary>
    public static void LogEvent(AnalyticsEvents event_name, string message) => LogEvent(event_name.ToString(), message);

    /// <summary>
    /// "level:3;name:abc" gives level = 3 as an int and name = "abc". A piece without a separator
    /// is stored under "message", and a third part, as in "a:b:c", is ignored.
    /// </summary>
    public static void LogEvent(string event_name, string message)
    {
        Dictionary<string, object?>? fields = null;
        foreach (string piece in message.Split(field_separator, StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = piece.Split(value_separator, StringSplitOptions.RemoveEmptyEntries);
            if (parts.Length == 0)
                continue;

            (string key, object value) = parts.Length == 1 ? (default_field_name, piece) : (parts[0], ParseValue(parts[1].Trim()));
            // A repeated key drops the whole event. Two pieces without a key, as in "a;b", both
            // claim "message" and so count as a repetition.
            if (!(fields ??= []).TryAdd(key, value))
            {
                KelmoDebug.Analytics.Error($"The field {key} occurs twice in {event_name}");
                return;
            }
        }

        Log(event_name, fields);
    }

    public static void LogStartApplication() => Log(nameof(AnalyticsEvents.StartApplication), (Dictionary<string, object?>?)null);

    private static object ParseValue(string text)
    {
        int dots = text.Count(static c => c == '.');
        // Only digits with at most one dot count as a number: "12" becomes an int and "3.5" a
        // float, while "-5" and "1.2.3" stay text. So does what fails to parse, such as "." or a
        // whole number too large for an int.
        if (text == "" || dots > 1 || !text.All(static c => char.IsAsciiDigit(c) || c == '.'))
            return text;
        if (dots == 1)
            return float.TryParse(text, CultureInfo.InvariantCulture, out float real) ? real : text;
        return int.TryParse(text, out int whole) ? whole : text;
    }

    private static bool HasValidNames(string event_name, Dictionary<string, object?>? fields)
    {
        KelmoDebug.Analytics.Log($"{event_name} {string.Join(field_separator, (fields ?? []).Select(static f => $"{f.Key}:{f.Value}"))}");
        // The event's own name is tested before the field names, and the first bad one ends the
        // check.
        foreach (string name in (fields?.Keys ?? Enumerable.Empty<string>()).Prepend(event_name))
        {
            if (name.AsSpan().IndexOfAny(" :.") < 0)
                continue;
            KelmoDebug.Analytics.Error("Invalid parameter name: Param names may only contain alphanumeric characters and underscores '_', "
                + "and must start with an alphabetic character.\nName: " + name);
            return false;
        }

        return true;
    }

    private static void FollowScenes()
    {
        if (_followsScenes)
            return;
        // The flag keeps the scene hook single, however many listeners and logs pass through here;
        // otherwise a scene would be logged several times.
        _followsScenes = true;
        Stage.Current.OnSceneChanged += LogScreen;
    }

    private static void LogScreen(string old, string scene)
    {
        if (scene == SceneLoaderBase.none_scene)
            return;

        // With game_mode 2 the scene "Map" is named "Map_2". Listeners get this name to change,
        // and the bare scene beside it.
        string name = game_mode > 0 ? $"{scene}_{game_mode}" : scene;
        try
        {
            _onScreenViewLog?.Invoke(ref name, scene);
        }
        catch (Exception error)
        {
            KelmoDebug.Analytics.Exception("OnScreenViewLog", error);
        }

        // Also reached after a listener has thrown; the name is then logged as it stood at that
        // moment.
        if (!string.IsNullOrEmpty(name))
            Log(AnalyticsEvents.LogScreen, name);
    }
}

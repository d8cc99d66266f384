/*
 * Keeps the vibration setting and passes calls to a native Android class. The state lives in
 * valid_state, which is read from Prefs on first use and checked before each native call. A failed
 * call marks it invalid, which turns vibration off until the program ends.
 */
namespace Leaflock.Game;

/// <summary>The player's choice whether the device vibrates, and the way to its motor.</summary>
public static class Vibration
{
    private const string native_android_class_name = "com.kelmoplugins.nativevibration.Vibration";
    private const string settings_enabled = "vibroEnabled";
    private const int code_invalid = -5;
    private const int code_unknown = -1;
    private const int code_disabled = 0;
    private const int code_enabled = 1;

    private static AndroidBridge.NativeClass? native_android_class;
    private static int valid_state = code_unknown;

    public static event Action<bool>? OnVibroEnabled;

    public static bool IsEnabled()
    {
        // Prefs are read only while the state is unknown; with nothing stored, vibration is on.
        if (valid_state == code_unknown)
            valid_state = Prefs.GetInt(settings_enabled, code_enabled);
        return valid_state == code_enabled;
    }

    public static void SetEnabled(bool enabled, bool save_settings = false)
    {
        int state = enabled ? code_enabled : code_disabled;
        if (save_settings)
        {
            Prefs.SetInt(settings_enabled, state);
            NextFrameCall.SavePrefs();
        }

        // An invalid state is kept, so switching on cannot bring back a motor class that failed.
        // The choice is still saved and announced.
        if (valid_state != code_invalid)
            valid_state = state;
        try
        {
            OnVibroEnabled?.Invoke(enabled);
        }
        catch (Exception error)
        {
            Utils.LogException(error, "Vibration");
        }
    }

    public static void Vibrate(long milliseconds) => CallNative("Vibrate", milliseconds);

    /// <summary>
    /// A long[] is not an object[], so the whole pattern travels as one argument instead of being
    /// spread over params.
    /// </summary>
    public static void VibratePattern(long[] pattern) => CallNative("VibratePattern", pattern);

    public static void Cancel() => CallNative("Stop");

    public static bool IsAllowPlatform(string platform) => platform == "Android";

    private static void CallNative(string nameMethod, params object[] args)
    {
        if (!IsAllowPlatform(Device.State.Platform) || !IsEnabled())
            return;

        try
        {
            // Looked up on the first permitted call and then kept.
            native_android_class ??= AndroidBridge.FindClass(native_android_class_name);
            if (native_android_class is null)
                valid_state = code_invalid;
            else
                native_android_class(nameMethod, args);
        }
        catch (Exception error)
        {
            Utils.LogException(error, $"Vibration: {native_android_class_name} class not found!\n");
            // Also reached when the native method itself throws, so one failure ends further
            // attempts and their log entries.
            valid_state = code_invalid;
        }
    }
}

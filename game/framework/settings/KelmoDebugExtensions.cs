/*
 * Gives every log channel a tag and an on/off state. A plain Log call asks IsEnabled, which looks
 * at the channel's override byte first and only then at the channel's own rule: a project setting,
 * an editor preference or the debug build flag. GetTag then builds the prefix. The override bytes
 * are shared static state, written by SetEnabled and by the hidden menu's toggle, and are held in
 * memory only.
 */
namespace Leaflock.Game;

/// <summary>The channels of the framework's log.</summary>
public enum KelmoDebug { Game = 0, ADS = 1, Audio = 2, Analytics = 3, AssetBundles = 4, SceneLoader = 6, Localization = 7 }

/// <summary>Writes to a channel. Plain lines appear only while it is on; warnings and errors always.</summary>
public static class KelmoDebugExtensions
{
    /// <summary>
    /// Channel numbers index the override array directly. The highest is 7, and 5 has no name but
    /// still takes a slot, hence 8. A channel numbered 8 or more needs this raised, or the lookup
    /// throws.
    /// </summary>
    private const int Channels = 8;
    private static byte[]? _overrides;

    // Reset by value, not by content, so it begins as null.
    private static byte[] Overrides => _overrides ??= new byte[Channels];

    public static void Log(this KelmoDebug channel, string message)
    {
        if (IsEnabled(channel))
            Host.Log.Write(GetTag(channel) + message);
    }

    public static void Log(this KelmoDebug channel, object target, string message)
    {
        // The type's name is joined to the message with nothing between, so the message has to
        // bring its own separator. The target is touched only while the channel is on.
        if (IsEnabled(channel))
            Host.Log.Write(GetTag(channel) + target.GetType().Name + message);
    }

    public static void Warning(this KelmoDebug channel, string message) => Host.Log.Warn(GetTag(channel) + message);

    public static void Error(this KelmoDebug channel, string message) => Host.Log.Error(GetTag(channel) + message);

    public static void Exception(this KelmoDebug channel, string message, Exception exception) =>
        CatchedException.Log(GetTag(channel) + message, exception);

    /// <summary>
    /// Override 1 forces the channel on and 2 forces it off; 0, the value of a fresh array, falls
    /// through to the channel's rule. After SetEnabled(Audio, false) the byte is 2, so Audio stays
    /// silent even with audio_controller_debug set.
    /// </summary>
    public static bool IsEnabled(this KelmoDebug channel) => Overrides[(int)channel] switch
    {
        1 => true,
        2 => false,
        _ => channel switch
        {
            KelmoDebug.Audio => KelmoSettings.settings.audio_controller_debug,
            KelmoDebug.SceneLoader => KelmoSettings.settings.scene_loader_debug,
            KelmoDebug.Analytics => EditorBridge.GetBoolEditorPrefs("analyticsdebugmodeeditro", false),
            _ => Device.State.IsDebugBuild,
        },
    };

    /// <summary>
    /// Off is stored as 2, because 0 would hand the decision back to the channel's rule.
    /// </summary>
    public static void SetEnabled(this KelmoDebug channel, bool on) => Overrides[(int)channel] = (byte)(on ? 1 : 2);

    public static string GetTag(this KelmoDebug channel)
    {
        // The colour markup is used only in the editor; elsewhere the tag stays plain text.
        if (!EditorBridge.isEditor)
            return $"Kelmo {channel} ► ";

        return channel switch
        {
            KelmoDebug.Game => GetColoredTag(SceneLoaderBase.GetCurrentSceneName(), "02BD8E"),
            KelmoDebug.ADS => GetColoredTag("Kelmo ADS", "0CB307"),
            KelmoDebug.Audio => GetColoredTag("Kelmo Audio", "8604CC"),
            KelmoDebug.Analytics => GetColoredTag("Kelmo Analytics", "CF5304"),
            KelmoDebug.AssetBundles => GetColoredTag("Kelmo AssetBundles", "BD026C"),
            KelmoDebug.SceneLoader => GetColoredTag("Kelmo SceneLoader", "00D1D0"),
            KelmoDebug.Localization => GetColoredTag("Kelmo Localization", "D13B08"),
            _ => $"Kelmo {channel} ► ",
        };
    }

    public static string GetColoredTag(string tag, string color) => $"<color=#{color}><b>{tag} ► </b></color>";

    /// <summary>One switch for all channels; off gives each its own rule back.</summary>
    [HiddenMenuExtension(HiddenMenuExtension.Utility, priority: 100)]
    public static void AddDebugToggleToHiddenMenu(SceneObject parent) =>
        CanvasConstructor.AddToggle(parent, "Debug Kelmo", Overrides[(int)KelmoDebug.Game] == 1,
            static (_, on) => Array.Fill(Overrides, (byte)(on ? 1 : 0)));
}

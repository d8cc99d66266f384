/*
 * Stateless helpers for stored ids and times, random picks, copies, text, fading and configuration
 * assets. Times are noted by SetCurrentTimeToPref and judged by HasTimePassed under the same key;
 * both writers to Prefs then queue a flush through NextFrameCall.SavePrefs. Chance comes from
 * Dice, and assets are saved through EditorBridge.
 */
using System.Collections;
using System.Numerics;
using System.Security.Cryptography;
using System.Text;

namespace Leaflock.Game;

/// <summary>Small helpers that everybody in the framework uses.</summary>
public static class Utils
{
    private const string UidKey = "UID";

    public static bool isEditor => EditorBridge.isEditor;

    public static void LogException(Exception exception, string prefix = "") => CatchedException.Log(prefix, exception);

    /// <summary>Names this install; made once.</summary>
    public static string GetUID()
    {
        if (Prefs.Has(UidKey))
            return Prefs.GetString(UidKey);

        string uid = Dice.Id().ToString();
        Prefs.SetString(UidKey, uid);
        NextFrameCall.SavePrefs();
        return uid;
    }

    public static void SetCurrentTimeToPref(string prefKey)
    {
        // The binary form keeps the kind of the time beside its ticks, and FromBinary restores
        // both.
        Prefs.SetString(prefKey, Device.Now.ToBinary().ToString());
        NextFrameCall.SavePrefs();
    }

    public static bool HasTimePassed(string prefKey, int days, bool defVal = true) =>
        HasTimePassed(prefKey, TimeSpan.FromDays(days), defVal);

    public static bool HasTimePassed(string prefKey, TimeSpan delay, bool defVal = true)
    {
        // Text that is no number counts as never noted, and the caller's default decides.
        if (!long.TryParse(Prefs.GetString(prefKey), out long stored))
            return defVal;

        try
        {
            // What lies ahead was noted while the clock was wrong, and says nothing.
            TimeSpan passed = Device.Now - DateTime.FromBinary(stored);
            // With a delay of one day, exactly 24 hours are not enough, 25 are; a stamp from the
            // future counts as passed.
            return passed > delay || passed < TimeSpan.Zero;
        }
        catch (ArgumentException) // a number that is no moment
        {
            return defVal;
        }
    }

    public static string Md5Sum(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    public static bool RandomBool() => Dice.Range(0f, 1f) > 0.5f;

    public static T GetRandomElement<T>(IList<T> list) => list[Dice.Range(0, list.Count)];

    /// <summary>The first fitting one from a random start on; the start itself when none fits.</summary>
    public static int GetRandomIndex<T>(IList<T>? list, Func<T, bool> predicate)
    {
        if (list is null or { Count: 0 })
            throw new ArgumentException("Get Random Element from empty list");

        int start = Dice.Range(0, list.Count);
        // Goes once around: of four with start 2 it asks 2, 3, 0, 1. Fitting ones behind a gap are
        // met from more starts: if only 2 and 3 fit, 2 wins from 0, 1 and 2, but 3 only from 3.
        for (int i = 0; i < list.Count; i++)
            if (predicate(list[(start + i) % list.Count]))
                return (start + i) % list.Count;
        return start;
    }

    /// <summary>
    /// The index is worked out first, so a null or empty list ends in its ArgumentException. When
    /// none fits, an element comes back that doesn't.
    /// </summary>
    public static T GetRandomElement<T>(IList<T>? list, Func<T, bool> predicate) => list![GetRandomIndex(list, predicate)];

    public static T? GetRandomElement<T>(SceneObject container, Func<SceneObject, T?> selector)
    {
        int count = container.Children.Count;
        int start = Dice.Range(0, count);
        // A null from the selector means that the child doesn't fit. Without children the loop
        // doesn't run and default comes back.
        for (int i = 0; i < count; i++)
            if (selector(container.Children[(start + i) % count]) is { } found)
                return found;
        return default;
    }

    public static T GetRandomEnum<T>() where T : struct, Enum => GetRandomElement(Enum.GetValues<T>());

    public static IList<T> Shuffle<T>(IList<T> list, bool create_copy = true) => ShuffleThis(create_copy ? CopyList(list) : list);

    public static IList<T> ShuffleThis<T>(IList<T> list)
    {
        if (list.Count < 2)
            return list;

        // Fills the places from the end: of four, place 3 gets one of 0 to 3, then place 2 one of
        // 0 to 2. Placed elements aren't touched again.
        for (int n = list.Count; n > 0; n--)
        {
            int k = Dice.Range(0, n);
            (list[n - 1], list[k]) = (list[k], list[n - 1]);
        }

        return list;
    }

    public static List<T> CopyList<T>(IEnumerable<T> collection) => [.. collection];

    public static T[] CopyArray<T>(T[] array) => [.. array];

    public static T[] CopyAndAddToEnd<T>(T[]? array, T element) => [.. array ?? [], element];

    /// <summary>
    /// An index outside the array removes nothing and throws nothing.
    /// </summary>
    public static T[] CopyAndRemoveAt<T>(T[] array, int index) => [.. array.Where((_, i) => i != index)];

    public static string ConvertToString<T>(IList<T> list) => $"Length = {list.Count}\n{EnumerableToString(list)}";

    public static string ConvertToString<K, V>(IDictionary<K, V> dictionary) =>
        $"Length = {dictionary.Count}\n" + string.Concat(dictionary.Select(static p => $"{p.Key}:\t{p.Value}\n"));

    public static string EnumerableToString<T>(IEnumerable<T> sequence) =>
        string.Concat(sequence.Select(static (x, i) => $"{i}:\t{x}\n"));

    /// <summary>Only by its name: a number or a list of names would also be read as one.</summary>
    public static T ToEnum<T>(string? text, T defaultValue = default) where T : struct, Enum =>
        text is [var first, ..] && char.IsLetter(first) && !text.Contains(',')
        && Enum.TryParse(text, true, out T value) && Enum.IsDefined(value) ? value : defaultValue;

    public static void Add<T>(this ISet<string> set, T value) where T : struct, Enum => set.Add(value.ToString());

    /// <summary>0 on narrow screens, 1 on wide ones.</summary>
    public static float GetAspectDelta(float min_aspect = 1.3333334f, float max_aspect = 1.7777778f)
    {
        if (Camera.Main is not { } camera)
            return 0;

        (float low, float high) = (Math.Min(min_aspect, max_aspect), Math.Max(min_aspect, max_aspect));
        // The bounds must differ, or this divides by zero. With the defaults, an aspect of 1.5
        // gives about 0.375.
        return (Math.Clamp(camera.Aspect, low, high) - low) / (high - low);
    }

    /// <summary>
    /// Units per second: 0.2 to 1 in 2 seconds gives 0.4. No duration gives 0, so callers must set
    /// the target themselves.
    /// </summary>
    public static float CalcMultiplier(float current, float target, float duration) =>
        duration == 0 ? 0 : Math.Abs(target - current) / duration;

    public static float CalcMultiplier(Vector3 current, Vector3 target, float duration) =>
        duration == 0 ? 0 : Vector3.Distance(current, target) / duration;

    /// <summary>Fades a group in real time; the caller starts the routine.</summary>
    public static IEnumerator FadeAction(ElementGroup group, float target, float duration, Action? callback, bool toggle_object = true)
    {
        target = Math.Clamp(target, 0, 1);
        // Shown before it fades in, hidden only after it has faded out. A target between 0.01 and
        // 0.99 switches nothing.
        if (target > 0.99f && toggle_object)
            group.Owner.Active = true;

        if (duration > 0)
        {
            // Taken from the present alpha, so a half faded group still needs the whole duration.
            float speed = CalcMultiplier(group.Alpha, target, duration);
            while (group.Alpha != target)
            {
                group.Alpha = MoveTowards(group.Alpha, target, Stage.Current.Clock.RealDelta * speed);
                yield return null;
            }
        }

        // Needed when there is no duration and the loop was skipped.
        group.Alpha = target;
        if (toggle_object && target < 0.01f)
            group.Owner.Active = false;
        callback?.Invoke();
    }

    /// <summary>Lands exactly on the target.</summary>
    public static float MoveTowards(float current, float target, float step) =>
        Math.Abs(target - current) <= step ? target : current + Math.Sign(target - current) * step;

    public static float GetClipLength(Animator animator, string clipName)
    {
        // A graph of another kind counts like a missing clip: an error is logged and the length is
        // 0.
        if ((animator.Graph as StateTable)?.States.FirstOrDefault(s => s.Name == clipName) is { } clip)
            return clip.Length;

        Log.Error($"Animator [{animator.Owner.Name}] have no clip with name: {clipName}");
        return 0;
    }

    /// <summary>Drops numeric character references.</summary>
    public static string UnencodeHtml(string text)
    {
        for (int at = 0; (at = text.IndexOf("&#", at, StringComparison.Ordinal)) >= 0;)
        {
            int end = text.IndexOf(';', at);
            if (end < 0)
                break;
            // Takes all up to the next semicolon. The position stays, because the rest of the text
            // moves up to it.
            text = text.Remove(at, end - at + 1);
        }

        return text;
    }

    public static string GetTargetPlatform() => EditorBridge.GetTargetPlatform();

    public static string GetApplicationBundle(string platform) => EditorBridge.GetApplicationBundle(platform);

    /// <summary>A new configuration with its defaults. Only an authoring tool keeps it.</summary>
    public static T? CreateScriptableAsset<T>(string path, bool askCreateAsset = false) where T : class, new()
    {
        const string question = "Failed to read current settings. You can create default settings or try again later. Path: ";
        // Asks only when a file is already there; a refusal returns null before anything is saved.
        if (askCreateAsset && Device.Files.Exists(path)
            && !EditorBridge.DisplayDialog("Confirm creation of the settings asset", question + path, "Create", "Cancel"))
            return null;

        T asset = new();
        EditorBridge.SaveAsset(asset, path);
        return asset;
    }

    public static T CreateScriptableAssetWithType<T>(string path, string fullTypeName) where T : class, new()
    {
        // The named type is used if this assembly has it, it is a T and it has a public
        // constructor without parameters. Otherwise a plain T is made, without an error.
        T asset = typeof(Utils).Assembly.GetType(fullTypeName) is { } type && typeof(T).IsAssignableFrom(type)
            && type.GetConstructor([]) is not null ? (T)Activator.CreateInstance(type)! : new T();
        EditorBridge.SaveAsset(asset, path);
        return asset;
    }

    /// <summary>
    /// Short names are looked up in the namespace of Utils.
    /// </summary>
    public static T CreateScriptableAsset<T>(string path, string typeName) where T : class, new() =>
        CreateScriptableAssetWithType<T>(path, $"{typeof(Utils).Namespace}.{typeName}");

    public static object? TryReplaceScriptLinkInAsset(string path, string scriptInfo) =>
        EditorBridge.TryReplaceScriptLinkInAsset(path, scriptInfo);
}

/*
 * Turns records into JSON and back for three kinds of storage: preferences, files, and lists of
 * texts that hold records of mixed types. Loading from preferences and files ends in Read, which
 * answers a text that fails to parse by logging it, having a copy kept and returning a new record,
 * so callers get a usable object. In the lists each entry carries its type's name, and
 * KnownRecords turns that name back into a type.
 */
namespace Leaflock.Game;

/// <summary>Keeps plain records as text in the preferences, and small records of many kinds in one list of texts.</summary>
public static class JsonData
{
    private const string Ending = ".json";

    private static FileFolder Files => Device.Files;

    public static void Save<T>(string prefsKey, T objectToSave) where T : class =>
        Prefs.SetString(prefsKey, Json.Write(objectToSave));

    /// <summary>A new record when there is none, or none that can be read. The player's text is then kept beside.</summary>
    public static T Load<T>(string prefsKey) where T : class
    {
        string text = Prefs.GetString(prefsKey);
        return text.Length == 0 ? CreateEmptyInstance<T>() : Read<T>(text, prefsKey, () => KeepCopy(prefsKey, text));
    }

    /// <summary>
    /// Private constructors will do, but there must be one without parameters, or this throws.
    /// </summary>
    public static T CreateEmptyInstance<T>() where T : class => (T)Activator.CreateInstance(typeof(T), nonPublic: true)!;

    public static void SaveToFile<T>(string fullpath, T? objectToSave) where T : class
    {
        fullpath = WithEnding(fullpath);
        // Null writes nothing and leaves an earlier file untouched. It returns before the folder
        // check, so only a real record can make that throw.
        if (objectToSave is null)
            return;
        if (!fullpath.Contains('/'))
            throw new ArgumentException("The path has no folder", nameof(fullpath));

        Files.WriteText(fullpath, Json.Write(objectToSave));
    }

    public static void SaveToFile<T>(string path, string fileName, T? objectToSave) where T : class =>
        SaveToFile($"{path}/{fileName}", objectToSave);

    /// <summary>
    /// Looks for the file first, so that a missing one is logged. LoadFileAtPath returns a new
    /// record for it without a word.
    /// </summary>
    public static T LoadFile<T>(string path, string fileName) where T : class
    {
        string file = $"{path}/{WithEnding(fileName)}";
        if (Files.Exists(file))
            return LoadFileAtPath<T>(file);

        Log.Write($"Cannot load game data! {file}");
        return CreateEmptyInstance<T>();
    }

    public static T LoadFileAtPath<T>(string path) where T : class
    {
        path = WithEnding(path);
        return Files.ReadText(path) is { } text
            ? Read<T>(text, path, () => Files.SetAside(path))
            : CreateEmptyInstance<T>();
    }

    public static string SerializeObjectWithType(object obj)
    {
        // Makes the type known for the rest of this run, so that the text can be read back. The
        // value is JSON inside a JSON string: the outer pair can be read before the type of the
        // inner record is known.
        KnownRecords.Add(obj.GetType());
        return Json.Write(new KeyValuePair { Key = KnownRecords.NameOf(obj.GetType()), Value = Json.Write(obj, indented: false) }, indented: false);
    }

    /// <summary>None for a kind that the game hasn't asked for, and for an unreadable text.</summary>
    public static object? DeserializeObjectWithType(string json)
    {
        try
        {
            KeyValuePair pair = Json.Read<KeyValuePair>(json);
            // The name only picks among the types that KnownRecords holds; an unknown one gives
            // null, and Find passes over the entry.
            return KnownRecords.Find(pair.Key) is { } type ? Json.Read(type, pair.Value) : null;
        }
        catch (Exception error)
        {
            Log.Warn($"A saved parameter can't be read: {error.Message}");
            return null;
        }
    }

    /// <summary>One record of each kind; unreadable entries stay as they are.</summary>
    public static List<string> AddOrUpdateCustomParam<T>(List<string> customParams, T customParam) where T : class
    {
        string text = SerializeObjectWithType(customParam);
        // Only the first match is replaced, at its old position. The list passed in is itself
        // changed and handed back.
        if (Find<T>(customParams, out _) is var at and >= 0)
            customParams[at] = text;
        else
            customParams.Add(text);
        return customParams;
    }

    /// <summary>
    /// The result is a new object, whether read or created. Changes to it reach the list only
    /// through AddOrUpdateCustomParam.
    /// </summary>
    public static T TryGetCustomParam<T>(List<string> customParams) where T : class
    {
        Find(customParams, out T? found);
        return found ?? CreateEmptyInstance<T>();
    }

    private static int Find<T>(List<string> customParams, out T? found) where T : class
    {
        // Has to come before the loop: an entry saved in an earlier run names a type that may not
        // be known yet, and would be skipped.
        KnownRecords.Add(typeof(T));
        for (int i = 0; i < customParams.Count; i++)
            if ((found = DeserializeObjectWithType(customParams[i]) as T) is not null)
                return i;

        found = null;
        return -1;
    }

    /// <summary>
    /// The ending counts wherever it stands in the path, so a path can pass through here twice: "a"
    /// becomes "a.json" and then stays.
    /// </summary>
    private static string WithEnding(string path) => path.Contains(Ending) ? path : path + Ending;

    private static T Read<T>(string text, string name, Action keepCopy) where T : class
    {
        try
        {
            return Json.Read<T>(text);
        }
        catch (Exception error)
        {
            Log.Warn($"{name} can't be read; a copy is kept and a new one begun: {error.Message}");
            keepCopy();
            return CreateEmptyInstance<T>();
        }
    }

    /// <summary>The next save would write over it, and somebody may still mend it.</summary>
    private static void KeepCopy(string key, string text)
    {
        int number = 1;
        // Looks for the first number that is free or already holds this very text. If copy 1 holds
        // another text, copy 2 is tried; loading the same unreadable text again uses the same copy
        // and adds none. CopyOf reads number anew at each call.
        while (Prefs.GetString(CopyOf()) is { Length: > 0 } kept && kept != text)
            number++;
        Prefs.SetString(CopyOf(), text);

        string CopyOf() => $"{key}.unreadable{number}";
    }

    /// <summary>A record with the name of its kind.</summary>
    public sealed class KeyValuePair
    {
        public string Key = "";
        public string Value = "";
    }
}

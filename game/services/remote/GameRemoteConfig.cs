using System.Globalization;

namespace Leaflock.Game;

/// <summary>
/// The values of all remote switches. A variant (a key with "AB") is taken from outside only while the install is new, so
/// that a child's game doesn't change its rules overnight.
/// </summary>
public sealed class GameRemoteConfig : Component
{
    private const string VariantMark = "AB";
    private const string CloneMark = "_clone";
    private const string OrganicMark = "_org";

    private static List<ConfigData>? _configDataList;
    private static List<string>? _eventList;
    private static List<string>? _nonCacheList;

    internal List<ConfigData> _defaultConfigData = [];

    /// <summary>What only those get who begin now: nobody's game changes between two starts.</summary>
    internal Dictionary<ConfigKey, string> _newPlayers = [];

    public static event Action? OnChangeConfig;

    public static IReadOnlyList<ConfigData> ConfigDataList => Entries;

    private static List<ConfigData> Entries => _configDataList ??= [];

    protected override void OnInitialized()
    {
        if (GameAnalyticsManager.IsFirstInit)
            WelcomeNewPlayer();
    }

    /// <summary>2 is the variant under test, 1 the ordinary one, -1 an unknown switch.</summary>
    public static int GetValue(ConfigKey key)
    {
        string text = GetValueString(key);
        return int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value % 100 : -1;
    }

    public static string GetValueString(ConfigKey key)
    {
        foreach (ConfigData entry in Entries)
            if (entry.Key == key)
                return entry.Value;
        return "";
    }

    public static void SetValue(string key, string value)
    {
        foreach (ConfigData entry in Entries.Where(e => e.Name == key).ToList())
        {
            entry.Value = value;
            Prefs.SetString(key, value);
            OnChangeConfig?.Invoke();
        }
    }

    /// <summary>Whether an event of that name may be sent.</summary>
    public static bool HasEvent(string name)
    {
        _eventList ??= [];
        if (_eventList.Count == 0 && GetValueString(ConfigKey.EventsOptions) is { Length: > 0 } names)
            _eventList = ReadNames(names);

        bool has = _eventList.Contains(name);
        Log.Write($"Event {name}: {has}");
        return has;
    }

    public static bool IsNonCache(string key)
    {
        bool has = _nonCacheList?.Contains(key) ?? false;
        if (has)
            Log.Write("NoCacheVars has key: " + key);
        return has;
    }

    public static void SendUserProperty()
    {
        foreach (ConfigData entry in Entries.Where(static e => IsVariant(e.Name)))
        {
            Log.Write($"{entry.Name} {entry.Value}");
            EventServices.Second.SetUserProperty(entry.Name, entry.Value);
        }
    }

    /// <summary>Stored at once: the second start no longer knows who was new.</summary>
    public void WelcomeNewPlayer()
    {
        foreach ((ConfigKey key, string value) in _newPlayers)
            if (!Prefs.Has(key.ToString()))
                Prefs.SetString(key.ToString(), value);
    }

    public void SetDefaultConfig()
    {
        foreach (ConfigData usual in _defaultConfigData)
            Entries.Add(new ConfigData(usual.Key, Prefs.GetString(usual.Name, usual.Value), usual.InitEveryLoad));
    }

    /// <summary>As a new install has them: what a tester chose is gone too.</summary>
    public void BeginAnew()
    {
        Entries.Clear();
        WelcomeNewPlayer();
        SetDefaultConfig();
        RefreshRemoteConfig(RemoteConfigService.Current.Active);
    }

    public void RefreshRemoteConfig(IEnumerable<KeyValuePair<string, string>> values)
    {
        foreach ((string name, string value) in values)
            foreach (ConfigData entry in Entries)
                Refresh(entry, name, value);
    }

    /// <summary>Values that only players have who came by themselves, or only the others.</summary>
    public void RefreshOrganicConfig(bool isOrganic)
    {
        Log.Write($"Is Organic user = {isOrganic}");
        IReadOnlyDictionary<string, string> active = RemoteConfigService.Current.Active;
        foreach ((string name, string value) in active)
        {
            string key = name.Replace(OrganicMark, "");
            if (IsNonCache(key))
            {
                Log.Write("Return: " + name);
                continue;
            }

            string? chosen = isOrganic ? value : active.GetValueOrDefault(key);
            if (!name.Contains(OrganicMark) || chosen is null)
                continue;

            Log.Write($"Only organic AB Test {name} {value}");
            SetValue(key, chosen);
        }

        SendUserProperty();
    }

    public static void SetConfigDataValue(ConfigData item, string value)
    {
        item.Value = value;
        Prefs.SetString(item.Name, value);
        Log.Write($"SET KEY {item.Name} {value}");
    }

    public static void DebugLogShow()
    {
        foreach (ConfigData entry in Entries)
            Log.Write($"Set Config: nameKey={entry.Name}, currentParamValue={entry.Value}");
    }

    private static void Refresh(ConfigData entry, string name, string value)
    {
        if (name != entry.Name)
        {
            if (!name.Contains(entry.Name + CloneMark))
                return;
            SetConfigDataValue(entry, value);
            (_nonCacheList ??= []).Add(entry.Name);
            return;
        }

        if (!entry.InitEveryLoad && Prefs.Has(name))
            return;

        if (!IsVariant(name) || GameAnalyticsManager.IsFirstInit)
        {
            SetConfigDataValue(entry, value);
            return;
        }

        // From now on this install keeps what it has.
        Prefs.SetString(name, entry.Value);
        Log.Write("Isn't new user");
    }

    private static bool IsVariant(string name) => name.Contains(VariantMark, StringComparison.Ordinal);

    private static List<string> ReadNames(string names)
    {
        try
        {
            return Json.Read<List<string>>(names);
        }
        catch (FormatException error)
        {
            Log.Warn($"The list of events can't be read: {error.Message}");
            return [];
        }
    }
}

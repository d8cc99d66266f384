namespace Leaflock.Game;

/// <summary>One switch and its value as text.</summary>
public sealed class ConfigData
{
    [Saved] private ConfigKey _key;
    [Saved] private string _value = "";
    [Saved] private bool _initEveryLoad;

    public ConfigData() { }

    public ConfigData(ConfigKey key, string value, bool initEveryLoad)
    {
        _key = key;
        _value = value;
        _initEveryLoad = initEveryLoad;
    }

    public ConfigKey Key { get => _key; set => _key = value; }
    public string Value { get => _value; set => _value = value; }

    /// <summary>Asked anew at every start, not only while nothing is stored.</summary>
    public bool InitEveryLoad => _initEveryLoad;

    internal string Name => _key.ToString();
}

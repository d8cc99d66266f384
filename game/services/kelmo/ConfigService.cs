/*
 * Starts to activate and fetch remote values as soon as it is constructed, and offers them through
 * typed getters. UpdateAsync marks the work done whether it succeeded or failed, then passes the
 * waiting callbacks to NextFrameCall. The lock covers both the callback list and the change to
 * done, which CallWhenDone relies on. As an enumerator it yields null until the work is done, so a
 * routine can wait for it.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Leaflock.Game;

/// <summary>
/// Uses what an earlier start has fetched, then fetches anew. It ends on a worker thread; whoever waits is called on the
/// game thread.
/// </summary>
public sealed class ConfigService : RemoteConfig.IService, IEnumerator
{
    private readonly Lock _lock = new();
    private readonly IRemoteConfigService _service = RemoteConfigService.Current;
    private Action? _onUpdated;
    /// <summary>
    /// Volatile because a worker thread may set it while isDone, progress and MoveNext read it
    /// without the lock.
    /// </summary>
    private volatile bool _isDone;

    public ConfigService() => _ = UpdateAsync();

    /// <summary>
    /// A handler added after the update has ended isn't called; CallWhenDone covers that case.
    /// </summary>
    public event Action OnUpdated
    {
        add
        {
            lock (_lock)
                _onUpdated += value;
        }
        remove
        {
            lock (_lock)
                _onUpdated -= value;
        }
    }

    public string identifier => "Remote Config update";
    public bool isDone => _isDone;
    public float progress => _isDone ? 1 : 0;
    public object? Current => null;

    /// <summary>The test and the registration are one step, so nobody is forgotten or called twice.</summary>
    internal void CallWhenDone(Action callback)
    {
        lock (_lock)
        {
            if (!_isDone)
            {
                _onUpdated += callback;
                return;
            }
        }

        // Runs on the caller's thread and outside the lock, so a slow callback doesn't hold up
        // others.
        callback();
    }

    public string GetString(string key) => _service.Active[key];

    /// <summary>
    /// Text that is no whole number throws, and so does one beyond the int range, such as
    /// "3000000000"; RemoteConfig turns either into the default.
    /// </summary>
    public int GetInt(string key) => checked((int)long.Parse(GetString(key), CultureInfo.InvariantCulture));

    public bool GetBool(string key) => GetString(key).ToLowerInvariant() switch
    {
        "1" or "true" or "t" or "yes" or "y" or "on" => true,
        "0" or "false" or "f" or "no" or "n" or "off" or "" => false,
        string other => throw new FormatException(other),
    };

    public Dictionary<string, object?>? GetDictionary(string key)
    {
        JsonElement root;
        try
        {
            root = JsonDocument.Parse(GetString(key)).RootElement;
        }
        catch (JsonException)
        {
            return null;
        }

        // Broken JSON has given null above, but valid JSON whose root is no object, such as "[1]",
        // throws here.
        return root.EnumerateObject().ToDictionary(static p => p.Name, static p => Plain(p.Value));
    }

    public string GetProgressBytesString() => "";

    public IEnumerator GetEnumerator() => this;

    public bool MoveNext() => !_isDone;

    public void Reset() { }

    public void Dispose() => GC.SuppressFinalize(this);

    /// <summary>
    /// Whole numbers that fit become long and others double, so 3 and 3.5 differ in type; arrays
    /// and objects are converted recursively.
    /// </summary>
    private static object? Plain(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.String => value.GetString(),
        JsonValueKind.Number => value.TryGetInt64(out long whole) ? whole : value.GetDouble(),
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        JsonValueKind.Null => null,
        JsonValueKind.Array => value.EnumerateArray().Select(Plain).ToList(),
        _ => value.EnumerateObject().ToDictionary(static p => p.Name, static p => Plain(p.Value)),
    };

    private async Task UpdateAsync()
    {
        // Read before the first await, hence still on the constructing thread, and compared at the
        // end to notice a stage that has been replaced.
        Stage stage = Stage.Current;
        try
        {
            await _service.ActivateAsync().ConfigureAwait(false);
            await _service.FetchAsync(TimeSpan.FromHours(12)).ConfigureAwait(false);
            // Brings the newly fetched values into use. If the fetch throws, this is skipped and
            // the earlier values stay.
            await _service.ActivateAsync().ConfigureAwait(false);
        }
        catch (Exception error)
        {
            // Whatever the service holds is used.
            KelmoDebug.Analytics.Warning(error.Message);
        }

        lock (_lock)
        {
            _isDone = true;
            // The player may have left meanwhile.
            if (_onUpdated is not null && stage == Stage.Current && !stage.IsQuitting)
                NextFrameCall.Add(_onUpdated);
            _onUpdated = null;
        }
    }
}

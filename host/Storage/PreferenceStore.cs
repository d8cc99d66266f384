namespace Leaflock.Host;

/// <summary>The file behind <see cref="Prefs"/>: written beside, flushed, swapped in with a backup.</summary>
public sealed class PreferenceStore
{
    /// <summary>Without a file it lives in memory only.</summary>
    public PreferenceStore(string? file = null) { }

    public int Get(string key, int fallback) => throw new NotImplementedException();

    public float Get(string key, float fallback) => throw new NotImplementedException();

    public string Get(string key, string fallback) => throw new NotImplementedException();

    public void Set(string key, object value) => throw new NotImplementedException();

    public bool Has(string key) => throw new NotImplementedException();

    public void Delete(string key) => throw new NotImplementedException();

    public void DeleteAll() => throw new NotImplementedException();

    public void Flush() { }

    /// <summary>Writes what was asked for, off the game thread.</summary>
    internal void Step() { }

    /// <summary>Writes at once and waits for it: the very last act of a game.</summary>
    internal void Close() { }
}

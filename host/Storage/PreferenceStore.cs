using System.Buffers;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Leaflock.Host;

/// <summary>
/// The file behind <see cref="Prefs"/>: written beside, flushed, swapped in with a backup. Every change asks for a write by
/// itself: what a child has earned mustn't depend on who remembered to.
/// </summary>
public sealed class PreferenceStore
{
    private static readonly JsonWriterOptions _layout = new() { Indented = true, NewLine = "\n", Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Seconds until a write that failed is tried again.</summary>
    private const double Pause = 1;

    /// <summary>So often a disk may fail before it counts as more than a moment's trouble.</summary>
    private const int Failures = 3;

    /// <summary>So often it may fail until that is told again: a few minutes.</summary>
    private const int Again = 300;

    private readonly string? _file;
    private readonly List<Action> _late = [];

    /// <summary>Used again for each write, and there is only one at a time: large garbage would make the game stumble.</summary>
    private readonly ArrayBufferWriter<byte> _text = new();
    private Dictionary<string, object> _values = [];
    private Task _writing = Task.CompletedTask;
    private bool _isAsked;
    private bool _isChanged;
    private double _pause;
    private int _failures;

    /// <summary>Without a file it lives in memory only.</summary>
    public PreferenceStore(string? file = null)
    {
        _file = file is null ? null : Path.GetFullPath(file);
        if (_file is not null)
            Load(_file);
    }

    /// <summary>
    /// Raised when nothing can be written for some time, and every few minutes as long as that lasts: the first time perhaps
    /// nobody has seen it who can read. What the player does is still remembered, and tried again.
    /// </summary>
    public event Action? OnStuck;

    private static string Backup(string file) => file + ".backup";

    public int Get(string key, int fallback) => _values.GetValueOrDefault(key) is int value ? value : fallback;

    public float Get(string key, float fallback) => _values.GetValueOrDefault(key) is float value ? value : fallback;

    public string Get(string key, string fallback) => _values.GetValueOrDefault(key) as string ?? fallback;

    /// <summary>A whole number, a <see cref="float"/> or a text.</summary>
    public void Set(string key, object value)
    {
        if (value is not (int or float or string))
            throw new ArgumentException($"{key}: a {value?.GetType().Name ?? "null"} can't be a preference", nameof(value));
        if (_values.TryGetValue(key, out object? old) && old.Equals(value))
            return;

        _values[key] = value;
        NoteChange();
    }

    public bool Has(string key) => _values.ContainsKey(key);

    public void Delete(string key)
    {
        if (_values.Remove(key))
            NoteChange();
    }

    public void DeleteAll()
    {
        _values.Clear();
        NoteChange();
    }

    public void Flush() => _isAsked = true;

    /// <summary>Asks for a write and for a last word before it, once.</summary>
    public void Flush(Action before)
    {
        if (!_late.Contains(before))
            _late.Add(before);
        _isAsked = true;
    }

    /// <summary>Writes what was asked for, off the game thread.</summary>
    /// <param name="seconds">Since the last step.</param>
    internal void Step(double seconds)
    {
        // A slow disk gets one write at a time; the wish stays for a later frame.
        if (!_writing.IsCompleted)
            return;

        NoteFailure();
        _pause -= seconds;
        if (!_isAsked || _pause > 0)
            return;

        CallLate();
        _isAsked = false;
        if (_file is not null && _isChanged)
            _writing = BeginWriting(_file);
    }

    /// <summary>Writes at once and waits for it: before a game ends or rests.</summary>
    internal void WriteNow()
    {
        Task.WhenAny(_writing).Wait();
        NoteFailure();
        CallLate();
        _isAsked = false;
        if (_file is null || !_isChanged)
            return;

        _writing = BeginWriting(_file);
        Task.WhenAny(_writing).Wait();
        NoteFailure();
    }

    private void Write(string file, Dictionary<string, object> values)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        ToText(values);
        SafeFile.Write(file, _text.WrittenSpan, Backup(file));
        _failures = 0;
    }

    /// <summary>Apart from the step, which would otherwise leave some garbage in each frame.</summary>
    private Task BeginWriting(string file)
    {
        _isChanged = false;
        Dictionary<string, object> copy = new(_values);
        return Background.Run(() =>
        {
            Write(file, copy);
            return true;
        });
    }

    private void NoteChange() => _isChanged = _isAsked = true;

    private void CallLate()
    {
        for (int i = 0; i < _late.Count; i++)
            Log.Guard(_late[i], this);
        _late.Clear();
    }

    /// <summary>The same again, a little later.</summary>
    private void NoteFailure()
    {
        if (!_writing.IsFaulted)
            return;

        if (_failures++ == 0)
            Log.Error($"The preferences could not be written: {_writing.Exception.InnerException?.Message}", this);
        _writing = Task.CompletedTask;
        _isChanged = _isAsked = true;
        _pause = Pause;
        if (_failures % Again == Failures)
            OnStuck?.Invoke();
    }

    private void Load(string file)
    {
        if (TryRead(file))
            return;

        // The new content counts before the backup: it is whole if the game ended between the two renames.
        // Either has to be written again, or the next start would look for it once more.
        _isChanged = TryRead(SafeFile.Beside(file)) || TryRead(Backup(file));
    }

    private bool TryRead(string file)
    {
        if (!File.Exists(file))
            return false;

        try
        {
            _values = FromText(SafeFile.Read(file));
            return true;
        }
        catch (Exception error) when (error is JsonException or FormatException or InvalidOperationException or IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{Path.GetFileName(file)} can't be read and is set aside: {error.Message}", this);
            Log.Guard(() => SafeFile.SetAside(file), this);
            return false;
        }
    }

    // The kinds stand apart, since 1 and 1.0 look the same in a text but are different preferences.

    private void ToText(Dictionary<string, object> values)
    {
        _text.ResetWrittenCount();
        using Utf8JsonWriter writer = new(_text, _layout);
        writer.WriteStartObject();
        WriteKind<int>("numbers", static (w, key, value) => w.WriteNumber(key, value));
        WriteKind<float>("fractions", static (w, key, value) => w.WriteString(key, value.ToString("R", null)));
        WriteKind<string>("texts", static (w, key, value) => w.WriteString(key, value));
        writer.WriteEndObject();

        void WriteKind<T>(string kind, Action<Utf8JsonWriter, string, T> write)
        {
            writer.WriteStartObject(kind);
            foreach ((string key, object value) in values)
                if (value is T typed)
                    write(writer, key, typed);
            writer.WriteEndObject();
        }
    }

    private static Dictionary<string, object> FromText(byte[] text)
    {
        using JsonDocument document = JsonDocument.Parse(text);
        Dictionary<string, object> values = [];
        ReadKind("numbers", static value => value.GetInt32());
        ReadKind("fractions", static value => float.Parse(Text(value), null));
        ReadKind("texts", Text);
        return values;

        // A null would be found out only when somebody uses it, long after the backup could have helped.
        static string Text(JsonElement value) => value.GetString() ?? throw new FormatException("A null can't be a preference");

        void ReadKind(string kind, Func<JsonElement, object> read)
        {
            if (!document.RootElement.TryGetProperty(kind, out JsonElement members))
                return;
            foreach (JsonProperty member in members.EnumerateObject())
                values[member.Name] = read(member.Value);
        }
    }
}

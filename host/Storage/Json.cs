using System.Buffers;
using System.Collections;
using System.Numerics;
using System.Reflection;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Leaflock.Host;

/// <summary>
/// Plain records as text: fields in order of declaration with base members first, enums as numbers, vectors as
/// {"x":..,"y":..}; what is missing keeps the constructor's value, what is unknown is ignored.
/// </summary>
public static class Json
{
    private static readonly JsonWriterOptions _indented = new()
    {
        Indented = true, IndentSize = 4, NewLine = "\n", Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    private static readonly JsonWriterOptions _compact = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Used again and again: a large collection is written whenever something in it has changed.</summary>
    [ThreadStatic]
    private static ArrayBufferWriter<byte>? _text;

    public static string Write(object record, bool indented = true)
    {
        // Taken away meanwhile: a record may write others before it is written itself.
        ArrayBufferWriter<byte> text = _text ?? new ArrayBufferWriter<byte>();
        _text = null;
        text.ResetWrittenCount();
        using (Utf8JsonWriter writer = new(text, indented ? _indented : _compact))
            WriteValue(writer, record);
        _text = text;
        return Encoding.UTF8.GetString(text.WrittenSpan);
    }

    /// <summary>Throws a <see cref="FormatException"/> on an unreadable text.</summary>
    public static T Read<T>(string text) => (T)Read(typeof(T), text);

    public static object Read(Type type, string text)
    {
        using JsonDocument document = Parse(text);
        return ReadValue(document.RootElement, type, null) ?? throw new FormatException($"The text holds no {type.Name}");
    }

    private static JsonDocument Parse(string text)
    {
        try
        {
            return JsonDocument.Parse(text);
        }
        catch (JsonException error)
        {
            throw new FormatException(error.Message, error);
        }
    }

    private static void WriteValue(Utf8JsonWriter writer, object? value)
    {
        switch (value)
        {
            case null: writer.WriteNullValue(); break;
            case string text: writer.WriteStringValue(text); break;
            case char letter: writer.WriteStringValue(letter.ToString()); break;
            case bool flag: writer.WriteBooleanValue(flag); break;
            case Enum: writer.WriteNumberValue(((IConvertible)value).ToInt64(null)); break;
            case float number: WriteNumber(writer, number); break;
            case double number: writer.WriteNumberValue(double.IsFinite(number) ? number : 0); break;
            case ulong number: writer.WriteNumberValue(number); break;
            case Vector2 v: WriteParts(writer, "xy", v.X, v.Y); break;
            case Vector3 v: WriteParts(writer, "xyz", v.X, v.Y, v.Z); break;
            case Vector4 v: WriteParts(writer, "xyzw", v.X, v.Y, v.Z, v.W); break;
            case Color c: WriteParts(writer, "rgba", c.R, c.G, c.B, c.A); break;
            case IDictionary map: WriteMap(writer, map); break;
            case IList list: WriteList(writer, list); break;
            case IConvertible number: writer.WriteNumberValue(number.ToInt64(null)); break;
            default: WriteRecord(writer, value); break;
        }
    }

    // JSON has no word for "not a number", and one such value mustn't cost the player the whole record.
    private static void WriteNumber(Utf8JsonWriter writer, float number) => writer.WriteNumberValue(float.IsFinite(number) ? number : 0);

    private static void WriteParts(Utf8JsonWriter writer, string names, params ReadOnlySpan<float> parts)
    {
        writer.WriteStartObject();
        for (int i = 0; i < parts.Length; i++)
        {
            writer.WritePropertyName(names.AsSpan(i, 1));
            WriteNumber(writer, parts[i]);
        }

        writer.WriteEndObject();
    }

    private static void WriteMap(Utf8JsonWriter writer, IDictionary map)
    {
        writer.WriteStartObject();
        foreach (DictionaryEntry entry in map)
        {
            writer.WritePropertyName((string)entry.Key);
            WriteValue(writer, entry.Value);
        }

        writer.WriteEndObject();
    }

    private static void WriteList(Utf8JsonWriter writer, IList list)
    {
        writer.WriteStartArray();
        foreach (object? item in list)
            WriteValue(writer, item);
        writer.WriteEndArray();
    }

    private static void WriteRecord(Utf8JsonWriter writer, object record)
    {
        (record as ISaved)?.OnBeforeSerialize();
        writer.WriteStartObject();
        foreach (FieldInfo field in RecordShape.Of(record.GetType()))
        {
            writer.WritePropertyName(field.Name);
            WriteValue(writer, field.GetValue(record));
        }

        writer.WriteEndObject();
    }

    /// <summary>What is null or of another kind than the field keeps the value that was there.</summary>
    private static object? ReadValue(JsonElement json, Type type, object? old)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        switch (json.ValueKind)
        {
            case JsonValueKind.Null:
                return old;
            case JsonValueKind.String:
                string text = json.GetString()!;
                return type == typeof(string) ? text : type == typeof(char) && text.Length == 1 ? text[0] : old;
            case JsonValueKind.True or JsonValueKind.False:
                return type == typeof(bool) ? json.GetBoolean() : old;
            case JsonValueKind.Number:
                return ReadNumber(json, type) ?? old;
            case JsonValueKind.Array:
                return RecordShape.ItemType(type) is { } item ? ReadList(json, type, item) : old;
            default:
                return ReadObject(json, type, old);
        }
    }

    private static object? ReadNumber(JsonElement json, Type type)
    {
        try
        {
            if (type.IsEnum)
                return Enum.ToObject(type, json.GetInt64());
            if (!type.IsPrimitive || type == typeof(bool) || type == typeof(char))
                return null;
            if (type == typeof(float) || type == typeof(double))
                return Convert.ChangeType(json.GetDouble(), type, null);
            return Convert.ChangeType(json.TryGetInt64(out long whole) ? whole : json.GetDecimal(), type, null);
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            return null;
        }
    }

    /// <summary>Lists lose what can't be read; in an array, whose places may mean something, it stays empty.</summary>
    private static object ReadList(JsonElement json, Type type, Type item)
    {
        int count = json.GetArrayLength();
        IList list = type.IsArray ? Array.CreateInstance(item, count) : (IList)Activator.CreateInstance(type)!;
        int at = 0;
        foreach (JsonElement element in json.EnumerateArray())
        {
            object? value = ReadValue(element, item, null);
            if (value is not null && type.IsArray)
                list[at] = value;
            else if (value is not null)
                list.Add(value);
            at++;
        }

        return list;
    }

    private static object? ReadObject(JsonElement json, Type type, object? old)
    {
        if (type == typeof(Vector2))
            return new Vector2(Part("x"), Part("y"));
        if (type == typeof(Vector3))
            return new Vector3(Part("x"), Part("y"), Part("z"));
        if (type == typeof(Vector4))
            return new Vector4(Part("x"), Part("y"), Part("z"), Part("w"));
        if (type == typeof(Color))
            return new Color(Part("r"), Part("g"), Part("b"), Part("a"));
        if (RecordShape.ValueType(type) is { } held)
            return ReadMap(json, type, held);
        if (type.IsPrimitive || type.IsEnum || type == typeof(string) || RecordShape.ItemType(type) is not null)
            return old;

        object record = old ?? Activator.CreateInstance(type, nonPublic: true)!;
        ReadFields(json, record);
        return record;

        float Part(string name) => json.TryGetProperty(name, out JsonElement part) && part.ValueKind == JsonValueKind.Number ? part.GetSingle() : 0;
    }

    private static IDictionary ReadMap(JsonElement json, Type type, Type held)
    {
        IDictionary map = (IDictionary)Activator.CreateInstance(type)!;
        foreach (JsonProperty entry in json.EnumerateObject())
            if (ReadValue(entry.Value, held, null) is { } value)
                map[entry.Name] = value;
        return map;
    }

    private static void ReadFields(JsonElement json, object record)
    {
        foreach (FieldInfo field in RecordShape.Of(record.GetType()))
            if (json.TryGetProperty(field.Name, out JsonElement value))
                field.SetValue(record, ReadValue(value, field.FieldType, field.GetValue(record)));
        (record as ISaved)?.OnAfterDeserialize();
    }
}

using System.Collections;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Text;

namespace Leaflock.Host;

/// <summary>
/// Plain records as bytes, for those that hold pictures. Fields follow each other as they are declared, so new ones may
/// only come at the end of a record: older bytes then leave them as the constructor did.
/// </summary>
public static class RecordBytes
{
    private const int None = -1;

    public static byte[] Write(object record)
    {
        using MemoryStream stream = new();
        using (BinaryWriter writer = new(stream, Encoding.UTF8))
            WriteValue(writer, record.GetType(), record);
        return stream.ToArray();
    }

    /// <summary>Throws an <see cref="InvalidDataException"/> on bytes that are something else.</summary>
    public static object Read(Type type, ReadOnlySpan<byte> bytes)
    {
        using MemoryStream stream = new(bytes.ToArray());
        using BinaryReader reader = new(stream, Encoding.UTF8);
        try
        {
            return ReadValue(reader, type, null) ?? throw new InvalidDataException($"The bytes hold no {type.Name}");
        }
        catch (EndOfStreamException error)
        {
            throw new InvalidDataException($"The bytes end within a {type.Name}", error);
        }
    }

    private static void WriteValue(BinaryWriter writer, Type type, object? value)
    {
        if (WriteNumber(writer, value, type))
            return;

        switch (value)
        {
            case null: writer.Write(None); break;
            case byte[] bytes: WriteBlock(writer, bytes); break;
            case string text: WriteBlock(writer, Encoding.UTF8.GetBytes(text)); break;
            case IList list when RecordShape.ItemType(type) is { } item:
                writer.Write(list.Count);
                foreach (object? x in list)
                    WriteValue(writer, item, x);
                break;
            default: WriteRecord(writer, value); break;
        }
    }

    private static bool WriteNumber(BinaryWriter writer, object? value, Type type)
    {
        switch (value)
        {
            case bool x: writer.Write(x); return true;
            case Vector2 v: Write(v.X, v.Y); return true;
            case Vector3 v: Write(v.X, v.Y, v.Z); return true;
            case Vector4 v: Write(v.X, v.Y, v.Z, v.W); return true;
            case Color c: Write(c.R, c.G, c.B, c.A); return true;
            case float x: writer.Write(x); return true;
            case double x: writer.Write(x); return true;
            case ulong x: writer.Write(x); return true;
            case char x: writer.Write((long)x); return true;
            case IConvertible x when type.IsPrimitive || type.IsEnum: writer.Write(x.ToInt64(null)); return true;
            default: return false;
        }

        void Write(params ReadOnlySpan<float> parts)
        {
            foreach (float part in parts)
                writer.Write(part);
        }
    }

    private static void WriteBlock(BinaryWriter writer, byte[] bytes)
    {
        writer.Write(bytes.Length);
        writer.Write(bytes);
    }

    private static void WriteRecord(BinaryWriter writer, object record)
    {
        (record as ISaved)?.OnBeforeSerialize();
        using MemoryStream stream = new();
        using (BinaryWriter fields = new(stream, Encoding.UTF8))
            foreach (System.Reflection.FieldInfo field in RecordShape.Of(record.GetType()))
                WriteValue(fields, field.FieldType, field.GetValue(record));
        WriteBlock(writer, stream.ToArray());
    }

    private static object? ReadValue(BinaryReader reader, Type type, object? old)
    {
        if (type == typeof(bool))
            return reader.ReadBoolean();
        if (type == typeof(float))
            return reader.ReadSingle();
        if (type == typeof(double))
            return reader.ReadDouble();
        if (type == typeof(ulong))
            return reader.ReadUInt64();
        if (type == typeof(char))
            return (char)reader.ReadInt64();
        if (type.IsEnum)
            return Enum.ToObject(type, reader.ReadInt64());
        if (type.IsPrimitive)
            return Convert.ChangeType(reader.ReadInt64(), type, null);
        if (type == typeof(Vector2))
            return new Vector2(reader.ReadSingle(), reader.ReadSingle());
        if (type == typeof(Vector3))
            return new Vector3(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());
        if (type == typeof(Vector4))
            return new Vector4(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());
        if (type == typeof(Color))
            return new Color(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());

        int length = reader.ReadInt32();
        if (length == None)
            return null;

        // Every item takes a byte at least: a damaged length mustn't ask for gigabytes.
        if (length < 0 || length > reader.BaseStream.Length - reader.BaseStream.Position)
            throw new InvalidDataException($"The bytes end within a {type.Name}");
        if (type != typeof(byte[]) && RecordShape.ItemType(type) is { } item)
            return ReadList(reader, type, item, length);

        byte[] bytes = reader.ReadBytes(length);
        return type == typeof(byte[]) ? bytes : type == typeof(string) ? Encoding.UTF8.GetString(bytes) : ReadRecord(bytes, type, old);
    }

    private static object ReadList(BinaryReader reader, Type type, Type item, int length)
    {
        IList list = type.IsArray ? Array.CreateInstance(item, length) : (IList)Activator.CreateInstance(type)!;
        for (int i = 0; i < length; i++)
        {
            object? value = ReadValue(reader, item, item.IsValueType ? RuntimeHelpers.GetUninitializedObject(item) : null);
            if (type.IsArray)
                list[i] = value;
            else
                list.Add(value);
        }

        return list;
    }

    private static object ReadRecord(byte[] bytes, Type type, object? old)
    {
        object record = old ?? Activator.CreateInstance(type, nonPublic: true)!;
        using BinaryReader fields = new(new MemoryStream(bytes), Encoding.UTF8);
        foreach (System.Reflection.FieldInfo field in RecordShape.Of(type))
        {
            if (fields.BaseStream.Position == bytes.Length)
                break;
            field.SetValue(record, ReadValue(fields, field.FieldType, field.GetValue(record)));
        }

        (record as ISaved)?.OnAfterDeserialize();
        return record;
    }
}

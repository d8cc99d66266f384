/*
 * Stores a record as the name of its kind followed by its bytes, so that Read can find the type
 * again without being told. Write adds the kind to KnownRecords itself; Read relies on its having
 * been added in this run.
 */
namespace Leaflock.Game;

/// <summary>A record's bytes behind the name of its kind.</summary>
internal static class NamedRecord
{
    public static byte[] Write(object record)
    {
        KnownRecords.Add(record.GetType());
        using MemoryStream stream = new();
        using (BinaryWriter writer = new(stream))
        {
            // The string is written with its own length in front, which is how Read knows where
            // the name ends. A name of 5 ASCII letters takes 6 bytes, and the record starts at
            // index 6.
            writer.Write(KnownRecords.NameOf(record.GetType()));
            writer.Write(RecordBytes.Write(record));
        }

        return stream.ToArray();
    }

    public static object Read(byte[] bytes)
    {
        using MemoryStream stream = new(bytes);
        using BinaryReader reader = new(stream);
        string name = reader.ReadString();
        Type type = KnownRecords.Find(name) ?? throw new InvalidDataException("The bytes hold no record that the game knows");
        // The reader stands right behind the name; all that remains belongs to the record.
        return RecordBytes.Read(type, bytes.AsSpan((int)stream.Position));
    }
}

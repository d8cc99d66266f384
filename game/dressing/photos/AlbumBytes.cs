using System.Text;

namespace Leaflock.Game.PhotoMakerCamera;

/// <summary>
/// An album as bytes: how many pictures, then each one's name and PNG, both after their length. Any other content is
/// refused as a whole, whatever lengths it claims.
/// </summary>
internal static class AlbumBytes
{
    public static byte[] Write(IReadOnlyCollection<TextureContainer> album)
    {
        using MemoryStream bytes = new();
        using BinaryWriter writer = new(bytes);
        writer.Write(album.Count);
        foreach (TextureContainer picture in album)
        {
            WritePart(writer, Encoding.UTF8.GetBytes(picture.name));
            WritePart(writer, picture.TextureBinary);
        }

        return bytes.ToArray();
    }

    /// <summary>None when the bytes are no whole album.</summary>
    public static TextureContainer[]? Read(byte[] bytes)
    {
        using BinaryReader reader = new(new MemoryStream(bytes));
        if (ReadNumber(reader) is not { } count)
            return null;

        List<TextureContainer> album = [];
        for (int i = 0; i < count; i++)
        {
            if (ReadPart(reader) is not { } name || ReadPart(reader) is not { } png)
                return null;
            album.Add(new TextureContainer(png, Encoding.UTF8.GetString(name)));
        }

        return Left(reader) == 0 ? [.. album] : null;
    }

    private static void WritePart(BinaryWriter writer, byte[] part)
    {
        writer.Write(part.Length);
        writer.Write(part);
    }

    private static byte[]? ReadPart(BinaryReader reader) => ReadNumber(reader) is { } length ? reader.ReadBytes(length) : null;

    /// <summary>A length or a count: never more than there are bytes left.</summary>
    private static int? ReadNumber(BinaryReader reader)
    {
        if (Left(reader) < sizeof(int))
            return null;

        int number = reader.ReadInt32();
        return number >= 0 && number <= Left(reader) ? number : null;
    }

    private static long Left(BinaryReader reader) => reader.BaseStream.Length - reader.BaseStream.Position;
}

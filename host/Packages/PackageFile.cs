using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Leaflock.Host;

/// <summary>
/// How a package is written: a mark, a checksum of all that follows, the length of the list, the list with names, kinds
/// and lengths, and then the contents in the list's order. Nothing a file says of itself is trusted.
/// </summary>
public static class PackageFile
{
    private const int ChecksumSize = 16;
    private const int SizeAt = 8 + ChecksumSize;
    private const int ListAt = SizeAt + 4;

    private static ReadOnlySpan<byte> Mark => "LEAFPACK"u8;

    public static byte[] Write(IEnumerable<(string Name, AssetKind Kind, byte[] Content)> assets)
    {
        (string Name, AssetKind Kind, byte[] Content)[] all = [.. assets];
        byte[] list = Encoding.UTF8.GetBytes(Json.Write(
            all.Select(static asset => new PackageEntry { name = asset.Name, kind = asset.Kind, length = asset.Content.Length }).ToList(), indented: false));
        using MemoryStream file = new();
        file.Write(Mark);
        file.Write(stackalloc byte[ChecksumSize]);
        file.Write(BitConverter.GetBytes(list.Length));
        file.Write(list);
        foreach ((_, _, byte[] content) in all)
            file.Write(content);

        byte[] bytes = file.ToArray();
        ChecksumOf(bytes.AsSpan(SizeAt)).CopyTo(bytes.AsSpan(Mark.Length));
        return bytes;
    }

    /// <summary>Changes with every byte of the content: the version by which a cache knows it.</summary>
    public static UInt128 VersionOf(ReadOnlySpan<byte> file) => BinaryPrimitives.ReadUInt128BigEndian(file[Mark.Length..]);

    /// <exception cref="InvalidDataException">It isn't whole, or no package at all.</exception>
    internal static List<PackageEntry> Read(byte[] file)
    {
        if (file.Length < ListAt || !file.AsSpan().StartsWith(Mark))
            throw new InvalidDataException("This is no package");
        if (!ChecksumOf(file.AsSpan(SizeAt)).SequenceEqual(file.AsSpan(Mark.Length, ChecksumSize)))
            throw new InvalidDataException("The package is damaged");

        int size = BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(SizeAt));
        if (size < 0 || size > file.Length - ListAt)
            throw new InvalidDataException("The package's list is longer than the package");

        List<PackageEntry> entries = ReadList(file.AsSpan(ListAt, size));
        int at = ListAt + size;
        foreach (PackageEntry entry in entries)
        {
            if (entry.name is not { Length: > 0 } name || name.Contains("..", StringComparison.Ordinal))
                throw new InvalidDataException($"\"{entry.name}\" is no name for an asset");
            if (entry.length < 0 || entry.length > file.Length - at)
                throw new InvalidDataException($"{name} is longer than the package");

            entry.Content = new ArraySegment<byte>(file, at, entry.length);
            at += entry.length;
        }

        if (at < file.Length)
            throw new InvalidDataException("The package holds more than it lists");
        return entries;
    }

    private static List<PackageEntry> ReadList(ReadOnlySpan<byte> text)
    {
        try
        {
            return Json.Read<List<PackageEntry>>(Encoding.UTF8.GetString(text));
        }
        catch (FormatException error)
        {
            throw new InvalidDataException("The package's list can't be read", error);
        }
    }

    private static ReadOnlySpan<byte> ChecksumOf(ReadOnlySpan<byte> bytes) => SHA256.HashData(bytes).AsSpan(0, ChecksumSize);
}

using System.Numerics;

namespace Leaflock.Game.PhotoMakerCamera;

/// <summary>
/// Albums of pictures on the device, a file for each. A damaged one is set aside, since its pictures may be found again,
/// and a new one begun.
/// </summary>
public static class SpritesRepository
{
    public const int PIXELS_PER_UNIT = 100;

    /// <summary>What a picture that has lost its PNG is as large as.</summary>
    private const int EmptySize = 512;

    public static Vector2 Pivot { get; } = new(0.5f);

    public static string GetPath(CollectionType collection) => $"{Device.Files.Root}/{collection}.dat";

    public static void AddToRepository(CollectionType collection, PixelPicture? texture, string name)
    {
        if (texture is not null && Read(collection) is { } album)
            Write(collection, [.. album, new TextureContainer(texture, name)]);
    }

    public static int GetTextureCount(CollectionType collection) => Read(collection)?.Length ?? 0;

    /// <summary>In the order in which they were added.</summary>
    public static PixelPicture[] GetFromRepository(CollectionType collection) => [.. (Read(collection) ?? []).Select(ToPicture)];

    /// <summary>The first of that name, or none.</summary>
    public static PixelPicture? GetFromRepository(CollectionType collection, string name) =>
        Read(collection)?.FirstOrDefault(x => x.name == name) is { } found ? ToPicture(found) : null;

    /// <summary>False when there was nothing to remove.</summary>
    public static bool RemoveAt(CollectionType collection, int index) =>
        Read(collection) is { } album && index >= 0 && index < album.Length && Write(collection, [.. album[..index], .. album[(index + 1)..]]);

    /// <summary>Removes the first of that name.</summary>
    public static bool Remove(CollectionType collection, string name)
    {
        int index = Array.FindIndex(Read(collection) ?? [], x => x.name == name && x.TextureBinary.Length > 0);
        return index >= 0 && RemoveAt(collection, index);
    }

    /// <summary>The file stays, with nothing in it.</summary>
    public static void ClearAll(CollectionType collection)
    {
        if (GetTextureCount(collection) > 0)
            Write(collection, []);
    }

    /// <summary>None when there is one that can't be read just now: it mustn't be written over.</summary>
    private static TextureContainer[]? Read(CollectionType collection)
    {
        string path = GetPath(collection);
        if (!IOHelper.TryReadBinary(path, out byte[]? packed))
            return Device.Files.Exists(path) ? null : [];

        TextureContainer[]? album = null;
        try
        {
            album = AlbumBytes.Read(IOHelper.DecompressDeflate(packed!));
        }
        catch (InvalidDataException)
        {
            // No deflate stream: as good as a wrong content.
        }

        if (album is not null)
            return album;

        Log.Warn($"The album {path} is damaged and is set aside");
        return Device.Files.SetAside(path) ? [] : null;
    }

    private static bool Write(CollectionType collection, TextureContainer[] album) =>
        Device.Files.Write(GetPath(collection), IOHelper.CompressDeflate(AlbumBytes.Write(album)));

    private static PixelPicture ToPicture(TextureContainer container) =>
        PictureFile.Read(container.TextureBinary, Pivot) ?? new PixelPicture(EmptySize, EmptySize, Pivot);
}

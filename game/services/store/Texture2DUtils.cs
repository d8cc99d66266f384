using System.Diagnostics.CodeAnalysis;

namespace Leaflock.Game;

/// <summary>Pictures that came from elsewhere, kept as files in the player's folder.</summary>
public static class Texture2DUtils
{
    /// <summary>None when the bytes are neither PNG nor JPEG.</summary>
    public static PixelPicture? Create(byte[] data) => PictureFile.Read(data);

    public static bool TryLoad(string path, [NotNullWhen(true)] out PixelPicture? texture)
    {
        texture = null;
        if (!Device.Files.Exists(path))
            return false;

        if (Device.Files.Read(path) is { } bytes)
            texture = Create(bytes);
        else
            Log.Error("Read texture " + path);
        return texture is not null;
    }

    /// <summary>A file that holds no picture is thrown away, so that it can be fetched anew.</summary>
    public static bool TryLoadSprite(string? path, [NotNullWhen(true)] out Picture? sprite)
    {
        sprite = null;
        if (path is null || !Device.Files.Exists(path))
            return false;

        if (TryLoad(path, out PixelPicture? texture))
        {
            sprite = texture;
            return true;
        }

        Log.Error("Can't read content at " + path);
        Device.Files.Delete(path);
        if (Device.Files.Exists(path))
            Log.Error("Delete corrupted cache");
        return false;
    }

    public static void CacheLikeIconFor(string alias, PixelPicture icon)
    {
        if (ConstSettings.GetStorageIconPath(alias) is { } path && !Device.Files.Write(path, EncodeToPNG(icon)))
            Log.Error("Save Icon.");
    }

    public static bool TryLoadIconFor(string alias, [NotNullWhen(true)] out Picture? sprite) =>
        TryLoadSprite(ConstSettings.GetStorageIconPath(alias), out sprite);

    public static byte[] EncodeToPNG(PixelPicture texture) => PictureFile.WritePng(texture);

    public static byte[] EncodeToJPG(PixelPicture texture) => PictureFile.WriteJpeg(texture);
}

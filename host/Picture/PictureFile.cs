using SkiaSharp;

namespace Leaflock.Host;

/// <summary>Pictures as files: PNG and JPEG, for albums, downloads and films.</summary>
public static class PictureFile
{
    /// <summary>A file from outside may claim any size; this is far beyond every screen.</summary>
    private const long MostPixels = 64_000_000;

    /// <summary>None when the bytes are no picture that we can read.</summary>
    /// <param name="pivot">0 to 1 from the lower left corner; the middle unless told otherwise.</param>
    public static PixelPicture? Read(ReadOnlySpan<byte> bytes, System.Numerics.Vector2? pivot = null)
    {
        using SKData data = SKData.CreateCopy(bytes);
        using SKCodec? codec = SKCodec.Create(data);
        if (codec is null || (long)codec.Info.Width * codec.Info.Height > MostPixels)
            return null;

        PixelPicture picture = new(codec.Info.Width, codec.Info.Height, pivot);
        return ReadInto(codec, picture) ? picture : null;
    }

    /// <summary>Replaces the pixels of a picture of the same size. False, and nothing changed, when that can't be.</summary>
    public static bool ReadInto(ReadOnlySpan<byte> bytes, PixelPicture picture)
    {
        using SKData data = SKData.CreateCopy(bytes);
        using SKCodec? codec = SKCodec.Create(data);
        return codec is not null && codec.Info.Width == picture.Width && codec.Info.Height == picture.Height && ReadInto(codec, picture);
    }

    public static byte[] WritePng(PixelPicture picture) => Write(picture, SKEncodedImageFormat.Png, 100);

    /// <param name="quality">0 to 100.</param>
    public static byte[] WriteJpeg(PixelPicture picture, int quality = 75) => Write(picture, SKEncodedImageFormat.Jpeg, quality);

    private static SKImageInfo InfoOf(PixelPicture picture) => new(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);

    private static unsafe bool ReadInto(SKCodec codec, PixelPicture picture)
    {
        SKCodecResult result;
        fixed (uint* pixels = picture.Pixels)
            result = codec.GetPixels(InfoOf(picture), (nint)pixels);
        if (result is not (SKCodecResult.Success or SKCodecResult.IncompleteInput))
            return false;

        picture.Apply();
        return true;
    }

    private static unsafe byte[] Write(PixelPicture picture, SKEncodedImageFormat format, int quality)
    {
        fixed (uint* pixels = picture.Pixels)
        {
            using SKPixmap source = new(InfoOf(picture), (nint)pixels);
            using SKData data = source.Encode(format, quality) ?? throw new InvalidOperationException("The picture can't be written");
            return data.ToArray();
        }
    }
}

using System.Buffers.Binary;
using System.IO.Compression;
using System.Security.Cryptography;
using SkiaSharp;

namespace Leaflock.Host.Window;

/// <summary>
/// Drawn pictures on the disk: reading one takes a tenth of the time of drawing it, and the reader of drawings needn't
/// even be loaded. Whatever goes wrong here only means drawing again.
/// </summary>
internal sealed unsafe class RasterCache
{
    /// <summary>Grows when pictures come to look otherwise from the same file.</summary>
    private const byte Version = 1;

    private const long MostBytes = 200_000_000;
    private readonly string _folder;

    public RasterCache(string folder)
    {
        _folder = Path.Combine(folder, "pictures");
        try
        {
            FileInfo[] files = Directory.CreateDirectory(_folder).GetFiles();
            IsEmpty = files.Length == 0;
            if (files.Sum(static file => file.Length) > MostBytes)
                ThreadPool.QueueUserWorkItem(_ => DropOldest(files));
        }
        catch (Exception unusable) when (unusable is IOException or UnauthorizedAccessException)
        {
            IsEmpty = true;
        }
    }

    public bool IsEmpty { get; }

    public static string KeyOf(ReadOnlySpan<byte> content, int width, int height)
    {
        Span<byte> key = stackalloc byte[SHA256.HashSizeInBytes + 9];
        SHA256.HashData(content, key);
        BinaryPrimitives.WriteInt32LittleEndian(key[^9..], width);
        BinaryPrimitives.WriteInt32LittleEndian(key[^5..], height);
        key[^1] = Version;
        return Convert.ToHexStringLower(SHA256.HashData(key).AsSpan(0, 16));
    }

    public Raster? Find(string key, Rect bounds)
    {
        string file = Path.Combine(_folder, key);
        if (!File.Exists(file))
            return null;

        SKBitmap? pixels = null;
        try
        {
            using FileStream stream = File.OpenRead(file);
            Span<byte> size = stackalloc byte[8];
            stream.ReadExactly(size);
            int width = BinaryPrimitives.ReadInt32LittleEndian(size), height = BinaryPrimitives.ReadInt32LittleEndian(size[4..]);
            pixels = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using ZLibStream unpacked = new(stream, CompressionMode.Decompress);
            unpacked.ReadExactly(BytesOf(pixels));
            return new Raster(pixels, bounds);
        }
        catch (Exception broken) when (broken is IOException or InvalidDataException or UnauthorizedAccessException or ArgumentException)
        {
            pixels?.Dispose();
            return null;
        }
    }

    public void Keep(string key, Raster raster)
    {
        // Written beside and then moved, as another start of the game may read at this moment.
        string file = Path.Combine(_folder, key), beside = $"{file}.{Environment.ProcessId}";
        try
        {
            using (FileStream stream = File.Create(beside))
            {
                Span<byte> size = stackalloc byte[8];
                BinaryPrimitives.WriteInt32LittleEndian(size, raster.Width);
                BinaryPrimitives.WriteInt32LittleEndian(size[4..], raster.Height);
                stream.Write(size);
                using ZLibStream packed = new(stream, CompressionLevel.Fastest);
                packed.Write(BytesOf(raster.Pixels));
            }

            File.Move(beside, file, overwrite: true);
        }
        catch (Exception full) when (full is IOException or UnauthorizedAccessException)
        {
            // The picture is there all the same.
        }
    }

    private static Span<byte> BytesOf(SKBitmap pixels) => new((void*)pixels.GetPixels(), pixels.ByteCount);

    private static void DropOldest(FileInfo[] files)
    {
        long left = files.Sum(static file => file.Length);
        foreach (FileInfo file in files.OrderBy(static file => file.LastWriteTimeUtc))
        {
            if (left < MostBytes / 2)
                return;
            left -= file.Length;
            try
            {
                file.Delete();
            }
            catch (Exception busy) when (busy is IOException or UnauthorizedAccessException)
            {
                // It is in use; the next start will find it.
            }
        }
    }
}

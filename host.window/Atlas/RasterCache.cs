using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Leaflock.Host.Window;

/// <summary>
/// Drawn pictures on the disk: reading one takes a tenth of the time of drawing it.
/// Whatever goes wrong here only means drawing again.
/// </summary>
internal sealed unsafe class RasterCache
{
    /// <summary>Grows when pictures come to look otherwise from the same file.</summary>
    private const int Version = 2;

    private const long MostBytes = 200_000_000;
    private readonly string _folder;

    public RasterCache(string folder)
    {
        _folder = Path.Combine(folder, "pictures");
        try
        {
            DirectoryInfo kept = Directory.CreateDirectory(_folder);

            // To look through thousands of files takes longer than the first picture may wait.
            ThreadPool.QueueUserWorkItem(_ => KeepSmall(kept));
        }
        catch (Exception unusable) when (unusable is IOException or UnauthorizedAccessException)
        {
            // Then each picture is drawn anew.
        }
    }

    /// <param name="contentHash">Of the file from which it is drawn.</param>
    /// <param name="how">All else that its look depends on.</param>
    public static string KeyOf(ReadOnlySpan<byte> contentHash, string how)
    {
        Span<byte> hash = stackalloc byte[SHA256.HashSizeInBytes];
        SHA256.HashData(Encoding.UTF8.GetBytes($"{Version} {Convert.ToHexString(contentHash)} {how}"), hash);
        return Convert.ToHexStringLower(hash[..16]);
    }

    public Raster? Find(string key)
    {
        string file = Path.Combine(_folder, key);
        if (!File.Exists(file))
            return null;

        SKBitmap? pixels = null;
        try
        {
            using FileStream stream = File.OpenRead(file);
            Head head = default;
            stream.ReadExactly(MemoryMarshal.AsBytes(new Span<Head>(ref head)));
            pixels = new SKBitmap(head.Width, head.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using ZLibStream unpacked = new(stream, CompressionMode.Decompress);
            unpacked.ReadExactly(BytesOf(pixels));
            return new Raster(pixels, head.Bounds);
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
                Head head = new(raster.Width, raster.Height, raster.Bounds);
                stream.Write(MemoryMarshal.AsBytes(new ReadOnlySpan<Head>(in head)));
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

    /// <summary>The picture from the disk, or drawn now and kept.</summary>
    public static Raster? Get(RasterCache? cache, string key, Func<Raster?> draw)
    {
        if (cache?.Find(key) is { } known)
            return known;

        Raster? drawn = draw();
        if (drawn is not null)
            cache?.Keep(key, drawn);
        return drawn;
    }

    private static Span<byte> BytesOf(SKBitmap pixels) => new((void*)pixels.GetPixels(), pixels.ByteCount);

    private static void KeepSmall(DirectoryInfo folder)
    {
        try
        {
            FileInfo[] files = folder.GetFiles();
            if (files.Sum(static file => file.Length) > MostBytes)
                DropOldest(files);
        }
        catch (Exception busy) when (busy is IOException or UnauthorizedAccessException)
        {
            // One has just been written or thrown away; the next start will look again.
        }
    }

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

    private readonly record struct Head(int Width, int Height, Rect Bounds);
}

/*
 * Reads and writes whole files through Device.Files, turns records into bytes and back through
 * NamedRecord, and packs bytes with GZip or Deflate. Reading a record goes from ReadBytes to
 * FromBinary, writing one from ToBinary to the byte overload of WriteBinary. The plain methods
 * throw on bad arguments and failures; the Try methods wrap them, log the message and return
 * false. Packing is never applied by the file methods, so a caller who packs must unpack with the
 * matching method.
 */
using System.IO.Compression;

namespace Leaflock.Game;

/// <summary>Whole files, records as bytes, and their compression. Files lie in the player's data folder.</summary>
public static partial class IOHelper
{
    private const string Empty = "should not be null or empty!";
    private const string Missing = "should not be null!";

    public static object ReadBinary(string absolutePath) => FromBinary(ReadBytes(absolutePath));

    public static T ReadBinary<T>(string absolutePath) where T : class => FromBinary<T>(ReadBytes(absolutePath));

    public static bool TryReadBinary(string absolutePath, out object? obj) => Try(() => ReadBinary(absolutePath), out obj);

    public static bool TryReadBinary<T>(string absolutePath, out T? obj) where T : class => Try(() => ReadBinary<T>(absolutePath), out obj);

    /// <summary>
    /// The declared type of the out variable picks this overload, which gives the raw bytes without
    /// reading a record from them.
    /// </summary>
    public static bool TryReadBinary(string absolutePath, out byte[]? obj) => Try(() => ReadBytes(absolutePath), out obj);

    public static byte[] ReadBytes(string absolutePath)
    {
        Check(absolutePath);
        if (!Device.Files.Exists(absolutePath))
        {
            // Both separators count, so "save/slots/a.bin" is reported as folder "save/slots" and
            // file "a.bin".
            string[] parts = absolutePath.Split('/', '\\');
            throw new FileNotFoundException($"File not found ({string.Join('/', parts[..^1])})!", parts[^1]);
        }

        // A null from Read means failure, even though the file was there a moment ago.
        return Device.Files.Read(absolutePath) ?? throw new IOException($"{absolutePath} can't be read");
    }

    /// <summary>
    /// The overload is chosen by the declared type: a byte array held in a variable of type object
    /// comes here and is handled as a record.
    /// </summary>
    public static void WriteBinary(object blueprint, string absolutePath)
    {
        Check(absolutePath);
        // The record is turned into bytes before the file is touched, so a record that can't be
        // written leaves the file as it was.
        WriteBinary(ToBinary(blueprint), absolutePath);
    }

    /// <summary>The old content stays until the new one is whole. A missing folder isn't made.</summary>
    public static void WriteBinary(byte[] data, string absolutePath)
    {
        Check(absolutePath);
        CheckGiven(data, nameof(data));
        if (!Device.Files.Write(absolutePath, data, makeFolder: false))
            throw new IOException($"{absolutePath} can't be written");
    }

    public static bool TryWriteBinary(object blueprint, string absolutePath) => Try(() => WriteBinary(blueprint, absolutePath));

    public static bool TryWriteBinary(byte[] data, string absolutePath) => Try(() => WriteBinary(data, absolutePath));

    public static byte[] ToBinary(object blueprint)
    {
        CheckGiven(blueprint, nameof(blueprint));
        return NamedRecord.Write(blueprint);
    }

    /// <summary>Only a kind of record that the game has used before.</summary>
    public static object FromBinary(byte[] data) => NamedRecord.Read(CheckFilled(data));

    public static T FromBinary<T>(byte[] data) where T : class
    {
        // The name in the bytes is looked up among the known kinds, so T has to be added before
        // reading. Bytes that hold another known kind are read and then fail at the cast.
        KnownRecords.Add(typeof(T));
        return (T)FromBinary(data);
    }

    public static bool TryFromBinary<T>(byte[] data, out T? obj) where T : class => Try(() => FromBinary<T>(data), out obj);

    /// <summary>The same key turns it back.</summary>
    public static byte[] EncryptDecrypt(byte[] data, byte key)
    {
        CheckGiven(data, nameof(data));
        // XOR with one key undoes itself: 0x41 with key 0x0F gives 0x4E, and 0x4E with 0x0F gives
        // 0x41. The result is a new array; the one passed in stays.
        return Array.ConvertAll(data, x => (byte)(x ^ key));
    }

    /// <summary>
    /// Changes the array itself, so whoever else holds it sees the new bytes; the caller's
    /// reference isn't replaced.
    /// </summary>
    public static void EncryptDecrypt(ref byte[] data, byte key)
    {
        CheckGiven(data, nameof(data));
        for (int i = 0; i < data.Length; i++)
            data[i] ^= key;
    }

    public static byte[] CompressGZip(byte[] data) => Compress(data, static x => new GZipStream(x, CompressionLevel.Optimal));

    public static byte[] CompressDeflate(byte[] data) => Compress(data, static x => new DeflateStream(x, CompressionLevel.Optimal));

    public static byte[] DecompressGZip(byte[] data) => Decompress(data, static x => new GZipStream(x, CompressionMode.Decompress));

    public static byte[] DecompressDeflate(byte[] data) => Decompress(data, static x => new DeflateStream(x, CompressionMode.Decompress));

    public static byte[] CompressGZip<T>(T blueprint) where T : class => CompressGZip(ToBinary(blueprint));

    public static byte[] CompressDeflate<T>(T blueprint) where T : class => CompressDeflate(ToBinary(blueprint));

    public static T DecompressGZip<T>(byte[] data) where T : class => FromBinary<T>(DecompressGZip(data));

    public static T DecompressDeflate<T>(byte[] data) where T : class => FromBinary<T>(DecompressDeflate(data));

    private static byte[] Compress(byte[] data, Func<Stream, Stream> open)
    {
        CheckGiven(data, nameof(data));
        using MemoryStream packed = new();
        // The packer must be closed before the result is taken, since it writes its last block
        // only then. Closing it also closes the memory stream, whose ToArray still works
        // afterwards.
        using (Stream packer = open(packed))
            packer.Write(data);
        return packed.ToArray();
    }

    private static byte[] Decompress(byte[] data, Func<Stream, Stream> open)
    {
        CheckGiven(data, nameof(data));
        using Stream unpacker = open(new MemoryStream(data));
        using MemoryStream whole = new();
        // The unpacked size isn't known beforehand, so the stream is read to its end into a
        // growing buffer.
        unpacker.CopyTo(whole);
        return whole.ToArray();
    }

    private static void Check(string absolutePath)
    {
        if (string.IsNullOrEmpty(absolutePath))
            throw new ArgumentException(Empty, nameof(absolutePath));
    }

    private static void CheckGiven(object? value, string name)
    {
        if (value is null)
            throw new ArgumentException(Missing, name);
    }

    /// <summary>
    /// An empty array is refused as well as null, because a record's bytes start with its name.
    /// CheckGiven, in contrast, lets empty data pass.
    /// </summary>
    private static byte[] CheckFilled(byte[]? data) => data is { Length: > 0 } ? data : throw new ArgumentException(Empty, nameof(data));

    private static bool Try(Action action) => Try<object>(() =>
    {
        action();
        return action;
    }, out _);

    private static bool Try<T>(Func<T> read, out T? found) where T : class
    {
        try
        {
            found = read();
            return true;
        }
        catch (Exception error)
        {
            // Whatever is thrown ends as a warning and false, with null in the out value; the
            // caller can't tell a missing file from a damaged one.
            Log.Warn(error.Message);
            found = null;
            return false;
        }
    }
}

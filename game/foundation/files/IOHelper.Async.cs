/*
 * Runs the blocking file, record and packing methods of IOHelper on the thread pool and hands back
 * tasks. A failed check or read doesn't throw at the call: the exception is kept in the task and
 * comes out where it is awaited. Arguments are captured by reference, so an array or record passed
 * in must stay unchanged until its task is done.
 */
namespace Leaflock.Game;

public static partial class IOHelper
{
    // Each does its work on another thread; the game goes on meanwhile.

    public static Task<object> ReadBinaryAsync(string absolutePath) => Task.Run(() => ReadBinary(absolutePath));

    public static Task<T> ReadBinaryAsync<T>(string absolutePath) where T : class => Task.Run(() => ReadBinary<T>(absolutePath));

    public static Task<byte[]> ReadBytesAsync(string absolutePath) => Task.Run(() => ReadBytes(absolutePath));

    /// <summary>
    /// The record is turned into bytes on the other thread too, not before the call returns.
    /// </summary>
    public static Task WriteBinaryAsync(object blueprint, string absolutePath) => Task.Run(() => WriteBinary(blueprint, absolutePath));

    public static Task WriteBinaryAsync(byte[] data, string absolutePath) => Task.Run(() => WriteBinary(data, absolutePath));

    public static Task<byte[]> ToBinaryAsync(object blueprint) => Task.Run(() => ToBinary(blueprint));

    public static Task<object> FromBinaryAsync(byte[] data) => Task.Run(() => FromBinary(data));

    public static Task<T> FromBinaryAsync<T>(byte[] data) where T : class => Task.Run(() => FromBinary<T>(data));

    public static Task<byte[]> EncryptDecryptAsync(byte[] data, byte key) => Task.Run(() => EncryptDecrypt(data, key));

    public static Task<byte[]> CompressGZipAsync(byte[] data) => Task.Run(() => CompressGZip(data));

    public static Task<byte[]> DecompressGZipAsync(byte[] data) => Task.Run(() => DecompressGZip(data));

    /// <summary>
    /// Two jobs in a row: the bytes are unpacked first, and only when they are whole is the record
    /// read from them.
    /// </summary>
    public static async Task<T> DecompressGZipAsync<T>(byte[] data) where T : class =>
        await FromBinaryAsync<T>(await DecompressGZipAsync(data));

    public static Task<byte[]> CompressDeflateAsync(byte[] data) => Task.Run(() => CompressDeflate(data));

    public static Task<byte[]> DecompressDeflateAsync(byte[] data) => Task.Run(() => DecompressDeflate(data));

    public static async Task<T> DecompressDeflateAsync<T>(byte[] data) where T : class =>
        await FromBinaryAsync<T>(await DecompressDeflateAsync(data));
}

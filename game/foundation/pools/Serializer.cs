/*
 * Turns an object into bytes and writes them as a file, or reads such a file back. The methods for
 * the data folder and for Resources only build a path and hand over to SerializeToPath and
 * DesirializeFromPath, which leave the form to ToBytes and FromBytes. The form isn't noted beside
 * the record, so whoever reads must name the one it was written with. Nothing is kept between
 * calls.
 */
using System.Text;
using System.Xml.Serialization;

namespace Leaflock.Game;

/// <summary>
/// Each form needs a case in both ToBytes and FromBytes; without one it ends in an error line and
/// null.
/// </summary>
public enum SerializeType { Binary = 0, Xml = 1, Json = 2 }

/// <summary>Records in files of the player's data folder, in one of three forms.</summary>
public static class Serializer
{
    private const string ResourcesFolder = "Resources";

    /// <summary>
    /// Ends in a slash, so a file name can be appended directly.
    /// </summary>
    public static string persistentDataPath => Device.Files.Root + "/";

    public static bool FileExistsAtPDP(string fileName) => FileExistsAtPath(persistentDataPath, fileName);

    public static bool FileExistsAtPath(string absolutePath) => Device.Files.Exists(absolutePath);

    public static bool FileExistsAtPath(string directoryPath, string fileName) => FileExistsAtPath($"{directoryPath}/{fileName}");

    /// <summary>
    /// Asks Device.Files under the Resources folder first, and ContentFiles only when nothing is
    /// there.
    /// </summary>
    public static bool FileExistsAtResources(string fileName) => FileExistsAtPath(ResourcesFolder, fileName) || ContentFiles.Has(fileName);

    public static string? LoadTextFileAtPath(string absolutePath) => Device.Files.ReadText(absolutePath);

    public static void DeleteFileAtPDP(string fileName) => DeleteFileAtPath(persistentDataPath + fileName);

    public static void DeleteFileAtPath(string absolutePath) => Device.Files.Delete(absolutePath);

    public static void DeleteFileAtPath(string directoryPath, string fileName) => DeleteFileAtPath($"{directoryPath}/{fileName}");

    public static void DeleteFileResourses(string fileName) => DeleteFileAtPath(ResourcesFolder, fileName);

    public static void PrintHelp() => Log.Write(
        "Binary and Json keep public fields and those marked as saved. Xml keeps public fields and properties of public classes. All need a constructor without arguments.");

    public static void SerializeToPDP<T>(T obj, string fileName, SerializeType serializationType = SerializeType.Binary) where T : class =>
        SerializeToPath(obj, persistentDataPath + fileName, serializationType);

    public static void SerializeToPath<T>(T obj, string absolutePath, SerializeType serializationType = SerializeType.Binary) where T : class
    {
        // The file is touched only once there are bytes, so an unknown form leaves an older file
        // as it was.
        if (ToBytes(obj, serializationType) is { } bytes)
            Device.Files.Write(absolutePath, bytes);
    }

    public static void SerializeToResources<T>(T obj, string fileName, SerializeType serializationType = SerializeType.Binary) where T : class =>
        SerializeToPath(obj, $"{ResourcesFolder}/{fileName}", serializationType);

    public static T? DeserializeFromPDP<T>(string fileName, SerializeType serializationType = SerializeType.Binary) where T : class =>
        DesirializeFromPath<T>(persistentDataPath + fileName, serializationType);

    /// <summary>
    /// Null when there is nothing to read; FromBytes isn't asked then.
    /// </summary>
    public static T? DesirializeFromPath<T>(string absolutePath, SerializeType serializationType = SerializeType.Binary) where T : class =>
        Device.Files.Read(absolutePath) is { } bytes ? FromBytes<T>(bytes, serializationType) : null;

    public static T? DeserializeFromResourses<T>(string fileName, SerializeType serializationType = SerializeType.Binary) where T : class =>
        DesirializeFromPath<T>($"{ResourcesFolder}/{fileName}", serializationType);

    private static byte[]? ToBytes<T>(T obj, SerializeType type) where T : class
    {
        switch (type)
        {
            case SerializeType.Binary:
                return IOHelper.ToBinary(obj);
            case SerializeType.Json:
                return Encoding.UTF8.GetBytes(Json.Write(obj));
            case SerializeType.Xml:
                using (MemoryStream stream = new())
                {
                    // The serializer is made for T as declared, not for the object's own class. A
                    // subclass that T doesn't announce, by XmlInclude for example, makes Serialize
                    // throw.
                    new XmlSerializer(typeof(T)).Serialize(stream, obj);
                    // ToArray takes the whole stream wherever its position stands, so no rewinding
                    // is needed.
                    return stream.ToArray();
                }

            default:
                Log.Error("Serialization type is not found.");
                return null;
        }
    }

    private static T? FromBytes<T>(byte[] bytes, SerializeType type) where T : class
    {
        switch (type)
        {
            case SerializeType.Binary:
                return IOHelper.FromBinary<T>(bytes);
            case SerializeType.Json:
                // GetString would keep a byte order mark as a first character; GetBytes in ToBytes
                // writes none.
                return Json.Read<T>(Encoding.UTF8.GetString(bytes));
            case SerializeType.Xml:
                // Xml that can't be parsed makes Deserialize throw InvalidOperationException. It
                // passes through to the caller and doesn't become null.
                using (MemoryStream stream = new(bytes))
                    return (T?)new XmlSerializer(typeof(T)).Deserialize(stream);
            default:
                Log.Error("Serialization type is not found.");
                return null;
        }
    }
}

namespace Leaflock.Host;

/// <summary>
/// Plain records as text: fields in order of declaration with base members first, enums as numbers, vectors as
/// {"x":..,"y":..}; what is missing keeps the constructor's value, what is unknown is ignored.
/// </summary>
public static class Json
{
    public static string Write(object record, bool indented = true) => throw new NotImplementedException();

    /// <summary>Throws a <see cref="FormatException"/> on an unreadable text.</summary>
    public static T Read<T>(string text) => (T)Read(typeof(T), text);

    public static object Read(Type type, string text) => throw new NotImplementedException();

    /// <summary>Fills the fields that the text has into an existing record.</summary>
    public static void ReadInto(object record, string text) => throw new NotImplementedException();
}

namespace Leaflock.Game;

/// <summary>Plain records to text and back.</summary>
public static class DataExtensions
{
    public static string ToJson(this object obj) => Json.Write(obj, indented: false);

    public static T ToDeserialized<T>(this string json) => Json.Read<T>(json);
}

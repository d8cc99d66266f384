/*
 * Answers small questions about strings, lists and arrays, picks a random element, logs a list and
 * appends to an array by copying it.
 */
namespace Leaflock.Game;

/// <summary>Short ways to say common things.</summary>
public static partial class CustomExtensions
{
    public static bool IsNullOrEmpty(this string? text) => string.IsNullOrEmpty(text);

    public static bool IsNullOrEmpty<T>(this List<T>? list) => list is null or { Count: 0 };

    public static bool IsNullOrEmpty<T>(this T[]? array) => array is null or { Length: 0 };

    /// <summary>
    /// Index 0 of an empty list isn't the last, as 0 is not 0 + 1.
    /// </summary>
    public static bool IsLast<T>(this List<T> list, int index) => list.Count == index + 1;

    public static bool IsLast<T>(this T[] array, int index) => array.Length == index + 1;

    /// <summary>
    /// Throws for an empty array, where no index fits.
    /// </summary>
    public static T GetRandomElement<T>(this T[] array) => array[Dice.Range(0, array.Length)];

    /// <summary>
    /// The same list, or null twice, is equal at once; otherwise length, order and elements must
    /// all agree.
    /// </summary>
    public static bool ArraysEqual<T>(List<T>? a, List<T>? b) => a == b || a is not null && b is not null && a.SequenceEqual(b);

    public static bool ArraysEqual<T>(T[]? a, T[]? b) => a == b || a is not null && b is not null && a.SequenceEqual(b);

    /// <summary>A log line for each.</summary>
    public static void Display<T>(this IList<T> list, Func<T, string> function)
    {
        foreach (T x in list)
            Log.Write(function(x));
    }

    /// <summary>The array itself stays as it is.</summary>
    public static T[] Add<T>(this T[] array, T value) => [.. array, value];
}

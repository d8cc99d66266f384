using System.Text.RegularExpressions;

namespace Art;

/// <summary>
/// Recipes write one shape a line. In the finished drawing an indented line goes on where the line above it ended,
/// so that a long figure can be read in the recipe and is still one line of the file.
/// </summary>
public static partial class SvgText
{
    public static string Join(string recipe) => Continued().Replace(BeforeAttribute().Replace(recipe, " "), "");

    /// <summary>The same drawing for each thing, one behind the other.</summary>
    public static string Each<T>(IEnumerable<T> things, Func<T, string> draw) => string.Concat(things.Select(draw));

    public static string Each<T>(IEnumerable<T> things, Func<T, int, string> draw) => string.Concat(things.Select(draw));

    public static string Each(int count, Func<int, string> draw) => Each(Enumerable.Range(0, count), draw);

    [GeneratedRegex(@"\n +(?=[\w:-]+="")")]
    private static partial Regex BeforeAttribute();

    [GeneratedRegex(@"\n +")]
    private static partial Regex Continued();
}

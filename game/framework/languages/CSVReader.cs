/*
 * Turns the text of a table into one dictionary per line, keyed by the column names. Read splits
 * the lines and then the cells, and GetValue gives each cell a type. Fewer than two lines give an
 * empty list.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Leaflock.Game;

/// <summary>Reads tables with commas between the cells. The first line names the columns.</summary>
public static partial class CSVReader
{
    private const string LINE_SPLIT_RE = "\r\n|\n\r|\n|\r";
    /// <summary>
    /// A comma separates only if an even number of quotes follows it, so a,"b,c",d gives three
    /// cells.
    /// </summary>
    private const string SPLIT_RE = """,(?=(?:[^"]*"[^"]*")*(?![^"]*"))""";

    public static List<Dictionary<string, object>> Read(string data)
    {
        List<Dictionary<string, object>> rows = [];
        string[] lines = Lines().Split(data);
        if (lines.Length < 2)
            return rows;

        string[] header = Cells().Split(lines[0]);
        foreach (string line in lines.Skip(1))
        {
            string[] cells = Cells().Split(line);
            // An empty first cell drops the whole line, blank lines included.
            if (cells.Length == 0 || cells[0] == "")
                continue;

            Dictionary<string, object> row = [];
            // A short line leaves its last columns out of the row, so look them up with care.
            for (int i = 0; i < header.Length && i < cells.Length; i++)
                row[header[i]] = GetValue(cells[i].Trim('"').Replace("\\", ""));
            rows.Add(row);
        }

        return rows;
    }

    private static object GetValue(string cell)
    {
        // Whole numbers come first: "3" becomes an int, "3.5" a float, and the rest stays text.
        if (int.TryParse(cell, CultureInfo.InvariantCulture, out int whole))
            return whole;
        return float.TryParse(cell, CultureInfo.InvariantCulture, out float number) ? number : cell;
    }

    [GeneratedRegex(LINE_SPLIT_RE)]
    private static partial Regex Lines();

    [GeneratedRegex(SPLIT_RE)]
    private static partial Regex Cells();
}

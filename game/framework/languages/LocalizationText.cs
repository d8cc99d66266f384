using System.Xml.Serialization;

namespace Leaflock.Game;

/// <summary>One text with its key.</summary>
public sealed class LocalTextData
{
    public string key = "";
    public string text = "";
}

/// <summary>All texts of one language.</summary>
public sealed class LocalizationText
{
    public const string empty = "####";

    public LocalTextData[]? data;

    [XmlIgnore]
    public Languages.Language loaded_lang { get; set; }

    /// <summary>The first text with that key, else the caller's own.</summary>
    public string this[string key, string? defVal]
    {
        get
        {
            // A table from elsewhere may have gaps.
            foreach (LocalTextData? pair in data ?? [])
                if (pair?.key == key)
                    return pair.text;

            if (!string.IsNullOrEmpty(defVal))
                return defVal;

            KelmoDebug.Localization.Error($"Text with key '{key}'  does not exist .");
            return empty;
        }
    }

    /// <param name="lang_key">The column to take from a table of all languages.</param>
    public static bool TryParse(string content, TextFormat format, out LocalizationText? result, string lang_key)
    {
        result = null;
        try
        {
            result = format switch
            {
                TextFormat.JsonSingleRoot or TextFormat.JsonSeveralRoot => Json.Read<LocalizationText>(content),
                TextFormat.XmlSingleRoot or TextFormat.XmlSeveralRoot => ReadXml(content),
                TextFormat.Obsolete => ReadTable(content, lang_key),
                _ => null,
            };
        }
        catch (Exception)
        {
            // A text that can't be read is one that isn't there: the caller looks elsewhere.
        }

        return result is not null;
    }

    private static LocalizationText? ReadXml(string content)
    {
        using StringReader reader = new(content);
        return new XmlSerializer(typeof(LocalizationText)).Deserialize(reader) as LocalizationText;
    }

    private static LocalizationText? ReadTable(string content, string lang_key)
    {
        List<Dictionary<string, object>> rows = CSVReader.Read(content);
        if (!rows[0].ContainsKey(lang_key))
            return null;

        return new LocalizationText
        {
            data = [.. rows.Select(row => new LocalTextData { key = Trimmed(row["Keys"]), text = Trimmed(row[lang_key]) })],
        };
    }

    private static string Trimmed(object cell) => FormattableString.Invariant($"{cell}").Trim();
}

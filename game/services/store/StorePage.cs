using System.Text;

namespace Leaflock.Game;

/// <summary>
/// Picks what it knows out of a store's page, from its top to its end. What isn't found stays empty, and the next search
/// begins where the last one that found something ended.
/// </summary>
internal sealed class StorePage(byte[] page)
{
    private const int LongPage = 400_000, TopOfLongPage = 350_000;
    private const int LongestDescription = 100, CutDescription = 95;
    private const string Diagnostics = "LastPageAdContent.data";

    private readonly string _text = page.Length > LongPage
        ? Encoding.UTF8.GetString(page, TopOfLongPage, page.Length - TopOfLongPage)
        : Encoding.UTF8.GetString(page);

    private int _at;

    /// <summary>None when not even the icon is there. The page is then kept for whoever looks into it.</summary>
    public ApplicationInfo? Read()
    {
        string? icon;
        do
            icon = Take("\"", "<img src=\"");
        while (icon is not null && !icon.Contains("=w240"));
        if (icon is null)
        {
            Log.Warn("Parse wrong Applciation page");
            Device.Files.WriteText(Diagnostics, _text);
            return null;
        }

        ApplicationInfo info = new() { iconURL = icon, bundleId = Device.State.Identifier };
        info.name = Utils.UnencodeHtml(Take("<", "itemprop=\"name\">", ">") ?? "");
        if (Take("\"", "href=\"/" + ApplicationInfo.androidAccountIdPrefix) is { } account)
            info.accountId = ApplicationInfo.androidAccountIdPrefix + account;
        if (Take(" \"", "data-screenshot-item-index=", "srcset=\"") is { } picture)
            info.imageURL = picture;
        info.description = Shorten(Take("\">", "<meta itemprop=\"description\" ", "content=\"") ?? "");
        info.version = ReadVersion() ?? "";
        return info;
    }

    private static string Shorten(string text) => text.Length > LongestDescription ? text[..CutDescription] + "..." : text;

    /// <summary>It has a digit before its first dot.</summary>
    private string? ReadVersion()
    {
        if (Behind(_at, ">Current Version<") is not { } label || Behind(label, ".") is not { } dot)
            return null;

        int start = dot - 2, end = _text.IndexOf('<', dot);
        return end < 0 ? null : _text[start..end];
    }

    /// <summary>The text behind some marks that follow one another, up to an end.</summary>
    private string? Take(string end, params ReadOnlySpan<string> marks)
    {
        int? start = _at;
        foreach (string mark in marks)
            start = start is { } from ? Behind(from, mark) : null;
        if (start is not { } first)
            return null;

        // A blank or a quotation mark: the list of pictures ends with either.
        int last = end == " \"" ? _text.AsSpan(first).IndexOfAny(end) : _text.AsSpan(first).IndexOf(end, StringComparison.Ordinal);
        if (last < 0)
            return null;

        _at = first + last;
        return _text.Substring(first, last);
    }

    /// <summary>A mark right at the beginning doesn't count.</summary>
    private int? Behind(int from, string mark) =>
        _text.IndexOf(mark, Math.Min(from, _text.Length), StringComparison.Ordinal) is > 0 and int at ? at + mark.Length : null;
}

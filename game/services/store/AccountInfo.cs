/*
 * Downloads a maker's store page, cuts one app's id out of its text and passes it to result. Load
 * picks the address by platform, and Read runs when the download has ended. A missing address, a
 * failed download or a page without the marks gives null.
 */
using System.Text;

namespace Leaflock.Game;

/// <summary>Finds the game that a store puts first on its makers' page.</summary>
public sealed class AccountInfo(Action<string?> result)
{
    private readonly string platform = EditorBridge.GetTargetPlatform();
    private Download? operation;

    /// <param name="result">Hears the game's name in the store, or none.</param>
    public static Download? LoadMostImportantApp(string accountID, Action<string?> result) => new AccountInfo(result).Load(accountID);

    private Download? Load(string accountID)
    {
        string address = platform == Platforms.IPhone ? StoreAddress.IosAccount(accountID) : StoreAddress.AndroidAccount(accountID);
        if (address == "")
        {
            // Told within the call itself, before LoadMostImportantApp returns.
            result(null);
            return null;
        }

        operation = new Download(address, agent: KelmoSettings.settings.store_user_agent);
        CoroutineHandler.Start(operation, () => result(Read(operation)), bindOnScene: false);
        return operation;
    }

    private string? Read(Download? answer)
    {
        if (answer is null)
        {
            Log.Warn("Load Account page with NULL operation");
            return null;
        }

        if (answer.Error is { } error)
        {
            Log.Warn("Load Account page error:" + error);
            return null;
        }

        return platform == Platforms.IPhone
            ? Find(answer.Bytes, 15_000, 100_000, "&quot;", StoreAddress.IosPage, "&quot;targetId&quot;:&quot;")
            : Find(answer.Bytes, 190_000, 20_000, "\"", "<a href=\"/store/apps/details?id=");
    }

    /// <summary>Only the middle of the page is looked at; a short one has none.</summary>
    private static string? Find(byte[]? page, int before, int after, string end, params ReadOnlySpan<string> marks)
    {
        // For Android, a page of 210,000 bytes or fewer gives null, and one of 300,000 leaves the
        // 90,000 bytes from offset 190,000.
        if (page is null || page.Length <= before + after)
            return null;

        // The cut may split a character of several bytes; UTF8 then puts a replacement character
        // there and doesn't throw.
        string text = Encoding.UTF8.GetString(page, before, page.Length - before - after);
        int start = 0;
        // Each mark is sought only behind the one before, so their order matters; the result
        // starts right after the last mark and runs up to end.
        foreach (string mark in marks)
        {
            int at = text.IndexOf(mark, start, StringComparison.Ordinal);
            if (at < 0)
                return null;
            start = at + mark.Length;
        }

        int last = text.IndexOf(end, start, StringComparison.Ordinal);
        return last < 0 ? null : text[start..last];
    }
}

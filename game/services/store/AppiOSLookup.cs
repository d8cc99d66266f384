using System.Text.Json;

namespace Leaflock.Game;

/// <summary>The answer of the store that tells about its applications in JSON.</summary>
public sealed class AppiOSLookup
{
    public ApplicationInfo?[]? results = [];

    /// <summary>The first application; none, and a log line, when there isn't any.</summary>
    public static ApplicationInfo? Read(string text)
    {
        try
        {
            if (Json.Read<AppiOSLookup>(text).results is [{ } first, ..])
                return WithNumbers(first, text);
        }
        catch (FormatException error)
        {
            Log.Warn("Load Application Page error:" + error.Message);
            return null;
        }

        Log.Error("AppiOSLookup is empty");
        return null;
    }

    /// <summary>The store writes these two as numbers; for us they are words of an address.</summary>
    private static ApplicationInfo WithNumbers(ApplicationInfo info, string text)
    {
        using JsonDocument answer = JsonDocument.Parse(text);
        JsonElement first = answer.RootElement.GetProperty(nameof(results))[0];
        if (first.TryGetProperty(nameof(info.trackId), out JsonElement track) && track.ValueKind == JsonValueKind.Number)
            info.trackId = track.GetRawText();
        if (first.TryGetProperty(nameof(info.artistId), out JsonElement artist) && artist.ValueKind == JsonValueKind.Number)
            info.artistId = artist.GetRawText();
        return info;
    }
}

namespace Leaflock.Game;

/// <summary>What a store's page says about a game. The names are those that a store and the saved copy use.</summary>
public sealed partial class ApplicationInfo : ISaved
{
    public string artworkUrl100 = "";
    public string[] ipadScreenshotUrls = [];
    public string trackName = "";
    public string description = "";
    public string trackId = "";
    public string artistId = "";
    public string version = "";
    public string bundleId = "";
    public bool updateDisabled;

    public string iconURL { get => artworkUrl100; set => artworkUrl100 = value; }
    public string name { get => trackName; set => trackName = value; }
    public string accountId { get => artistId; set => artistId = value; }

    public string imageURL
    {
        get => ipadScreenshotUrls is [{ } first, ..] ? first : "";
        set => ipadScreenshotUrls = [value];
    }

    public void OnBeforeSerialize() { }

    /// <summary>The text comes from outside, where a field may also be "null".</summary>
    public void OnAfterDeserialize()
    {
        artworkUrl100 ??= "";
        ipadScreenshotUrls ??= [];
        trackName ??= "";
        description ??= "";
        trackId ??= "";
        artistId ??= "";
        version ??= "";
        bundleId ??= "";
    }
}

namespace Leaflock.Game;

/// <summary>What the stores need to know of this application, and the way to its page there.</summary>
public static class ConstSettings
{
    public const string version = "7.11.0";
    public const string cacheIconsFolder = "KelmoPromo";

    public static uint GetVersionNumber() => GetVersionNumber(Device.State.Version);

    /// <summary>"1.2.3" gives 123; 1 when there is no number in it.</summary>
    public static uint GetVersionNumber(string version_str) =>
        uint.TryParse(string.Concat(version_str.Where(char.IsAsciiDigit)), out uint number) ? number : 1;

    public static string GetApplicationAlias() => GetApplicationAlias(EditorBridge.GetTargetPlatform());

    /// <summary>What the platform's store calls the game: one of them numbers its pages.</summary>
    public static string GetApplicationAlias(string platform)
    {
        string bundle = EditorBridge.GetApplicationBundle(platform);
        if (platform != Platforms.IPhone)
            return bundle;
        return ApplicationInfo.GetCurrent() is { } info && info.bundleId == bundle ? info.trackId : "";
    }

    /// <summary>Empty where there is no store, or none is known.</summary>
    public static string GetMarketURL(string app_alias)
    {
        if (app_alias is null or { Length: < 2 })
        {
            Log.Error("ConstSettings: GetMarketURL( app_alias ) is empty");
            return "";
        }

        // It may come from a store's answer: it must stay one word of the address.
        string alias = Uri.EscapeDataString(app_alias);
        return EditorBridge.GetTargetPlatform() switch
        {
            "OSXPlayer" or "WindowsPlayer" => "",
            Platforms.IPhone => StoreAddress.IosPage is { Length: > 0 } page ? page + "id" + alias : "",
            _ => "market://details?id=" + alias,
        };
    }

    public static string GetUTMLink(string app_alias, string? utm_source, string? utm_medium, string? utm_campaign = null, string? bundleName = null)
    {
        string link = GetMarketURL(app_alias);
        if (!Platforms.IsAndroid || link == "" || string.IsNullOrEmpty(utm_source))
            return link;
        return $"{link}&referrer=utm_source%3D{Uri.EscapeDataString(utm_source)}{Mark("medium", utm_medium)}{Mark("campaign", utm_campaign)}";
    }

    public static string GetApplicationMarketURL() => GetUTMLink(GetApplicationAlias(), "OpenSelf", "kelmo_referral");

    /// <summary>In the player's folder; none when nothing of the name can be a file's.</summary>
    public static string? GetStorageIconPath(string alias)
    {
        // The name may come from outside. What could lead to another folder isn't taken over.
        string name = string.Concat(alias.Split('/')[0].Where(static c => char.IsAsciiLetterOrDigit(c) || c is '.' or '-' or '_')).TrimStart('.');
        return name == "" ? null : $"{cacheIconsFolder}/{name}.png";
    }

    private static string Mark(string name, string? value) => string.IsNullOrEmpty(value) ? "" : $"%26utm_{name}%3D{Uri.EscapeDataString(value)}";
}

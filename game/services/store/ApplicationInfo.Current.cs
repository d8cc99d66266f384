namespace Leaflock.Game;

// The record of this game: as last heard from the store, else as it was when this version was made.
public sealed partial class ApplicationInfo
{
    public const string fileName = "AppStoreInfo";
    public const string androidAccountIdPrefix = "store/apps/dev";
    public const string updateTimeStampPref = "AppStoreInfoUpdateTime";

    private const string CacheFile = $"cache/{fileName}.json";
    private const int DaysValid = 2;

    private static ApplicationInfo? current;
    private static ApplicationInfoLoader? loader;

    public static ApplicationInfo? GetCurrent() => current ??= ReadCache() ?? GetCurrentFromResources(EditorBridge.GetTargetPlatform());

    /// <summary>As it came with the game; none for platforms without a store.</summary>
    public static ApplicationInfo? GetCurrentFromResources(string platform)
    {
        string? file = platform switch { "Android" => "Android", Platforms.IPhone => "iOS", _ => null };
        if (file is null || !ContentFiles.Has($"texts/{file}{fileName}.json"))
            return null;

        return TryRead(ContentFiles.ReadText($"texts/{file}{fileName}.json"), "Read AppStore Info from Resources");
    }

    /// <summary>Asks the store when the record is older than two days. Whoever asks meanwhile shares the answer.</summary>
    /// <param name="result">Hears none when the store gave no usable answer.</param>
    /// <returns>The request; none when the answer was there at once.</returns>
    public static Download? UpdateCurrent(Action<ApplicationInfo?>? result, bool force = false)
    {
        if (loader is not null)
        {
            loader.onLoaded.Add(result);
            return loader.operation;
        }

        string address = ApplicationInfoLoader.AddressOfThisGame;
        if (address == "" || !force && !Utils.HasTimePassed(updateTimeStampPref, DaysValid))
        {
            result?.Invoke(GetCurrent());
            return null;
        }

        loader = new ApplicationInfoLoader(EditorBridge.GetTargetPlatform()) { onLoaded = { result, OnCurrentInfoUpdated } };
        return loader.Start(address);
    }

    private static void OnCurrentInfoUpdated(ApplicationInfo? info)
    {
        loader = null;
        if (info is null)
            return;

        current = info;
        if (EditorBridge.isEditor)
            return;

        Utils.SetCurrentTimeToPref(updateTimeStampPref);
        if (!Device.Files.WriteText(CacheFile, Json.Write(info)))
            Log.Error("Save Curren Application info to cache");
    }

    private static ApplicationInfo? ReadCache()
    {
        const string doing = "Read AppStore Info from Cache";
        if (!Device.Files.Exists(CacheFile))
            return null;
        if (Device.Files.ReadText(CacheFile) is { } text)
            return TryRead(text, doing);

        Log.Error(doing);
        return null;
    }

    private static ApplicationInfo? TryRead(string text, string doing)
    {
        if (text == "")
            return null;

        try
        {
            return Json.Read<ApplicationInfo>(text);
        }
        catch (Exception error) when (error is FormatException or InvalidCastException)
        {
            Utils.LogException(error, doing);
            return null;
        }
    }
}

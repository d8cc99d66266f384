using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>Where the stores tell about the game. Each is empty as long as the settings name no such store.</summary>
internal static class StoreAddress
{
    /// <summary>Languages that the two stores call differently; all others are the same word.</summary>
    private static readonly Dictionary<Language, (string Android, string Ios)> _codes = new()
    {
        [Language.Arabic] = ("ar", "bh"), [Language.Chinese] = ("zh", "hk"), [Language.Czech] = ("cs", "cz"), [Language.Danish] = ("da", "dk"),
        [Language.Greek] = ("el", "gr"), [Language.Japanese] = ("ja", "jp"), [Language.Korean] = ("ko", "kr"), [Language.Swedish] = ("sv", "se"),
        [Language.Dutch] = ("nl", "nl"), [Language.Finnish] = ("fi", "fi"), [Language.French] = ("fr", "fr"), [Language.German] = ("de", "de"),
        [Language.Italian] = ("it", "it"), [Language.Norwegian] = ("no", "no"), [Language.Polish] = ("pl", "pl"), [Language.Portuguese] = ("pt", "pt"),
        [Language.Romanian] = ("ro", "ro"), [Language.Russian] = ("ru", "ru"), [Language.Spanish] = ("es", "es"), [Language.Thai] = ("th", "th"),
        [Language.Turkish] = ("tr", "tr"),
    };

    /// <summary>What all pages of applications begin with; the number follows as "id123".</summary>
    public static string IosPage => Below(KelmoSettings.settings.ios_store_url, "app/");

    public static string AndroidDetails(string bundle, Language lang) =>
        Below(KelmoSettings.settings.android_store_url, $"store/apps/details?id={Uri.EscapeDataString(bundle)}&hl={CodeOf(lang).Android}");

    public static string IosLookup(string bundle, Language lang) =>
        Below(KelmoSettings.settings.ios_store_url, $"{CodeOf(lang).Ios}/lookup?bundleId={Uri.EscapeDataString(bundle)}");

    /// <param name="accountID">A path below the store, as its pages give it.</param>
    public static string AndroidAccount(string accountID) => Below(KelmoSettings.settings.android_store_url, accountID + "&hl=en");

    public static string IosAccount(string number) =>
        Below(KelmoSettings.settings.ios_store_url, "developer/id" + Uri.EscapeDataString(number));

    public static (string Android, string Ios) CodeOf(Language lang) => _codes.GetValueOrDefault(lang, ("en", "us"));

    /// <summary>The slash keeps whatever follows on this server.</summary>
    private static string Below(string store, string path) => store == "" ? "" : $"{store.TrimEnd('/')}/{path}";
}

namespace Leaflock.Game;

/// <summary>The language that the device speaks.</summary>
public static partial class Languages
{
    // The device numbers its languages like ours, but has four more of its own.
    private const int SimplifiedChinese = 40;
    private const int TraditionalChinese = 41;
    private const int DeviceHindi = 42;
    private const int Unnamed = 43;

    /// <summary>Two letters each; the place is the device's number.</summary>
    private const string Codes =
        "af ar eu be bg ca zh cs da nl en et fo fi fr de el he hu is id it ja ko lv lt no pl pt ro ru sh sk sl es sv th tr uk vi";

    public static Language GetSystemLanguage()
    {
        Language lang = GetOSLanguage();
        KelmoDebug.Localization.Log("Device language is " + lang);
        return lang;
    }

    public static Language GetOSLanguage()
    {
        int lang = GetDeviceNumber(Device.State.Language);
        return lang == DeviceHindi && Platforms.IsAndroid ? AskPhone() : FinlterNotSupported((Language)lang);
    }

    public static Language FinlterNotSupported(Language target) => (int)target switch
    {
        (int)Language.Catalan => Language.Spanish,
        SimplifiedChinese or TraditionalChinese => Language.Chinese,
        _ => target,
    };

    public static bool IsMuslim() => GetOSLanguage() is Language.Arabic or Language.Indonesian or Language.Turkish or Language.Kazakh;

    private static int GetDeviceNumber(string code)
    {
        // "fil" is not "fi": only what follows the language, as in "zh-CN", is cut off.
        string letters = code.Split('-', '_')[0].ToLowerInvariant();
        return letters switch
        {
            "hi" => DeviceHindi,
            "nb" or "nn" => (int)Language.Norwegian,
            "sr" or "hr" or "bs" => (int)Language.SerboCroatian,
            { Length: not 2 } => Unnamed,
            _ => Codes.IndexOf(letters, StringComparison.Ordinal) is >= 0 and int at && at % 3 == 0 ? at / 3 : Unnamed,
        };
    }

    /// <summary>Phones report some languages by a number that only their name explains.</summary>
    private static Language AskPhone()
    {
        try
        {
            return Utils.ToEnum(AndroidBridge.GetDisplayLanguage(), Language.English);
        }
        catch (Exception)
        {
            return Language.English;
        }
    }
}

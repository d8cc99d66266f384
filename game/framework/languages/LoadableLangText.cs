/*
 * Fetches the texts of one language and hands them to a callback. The identifier decides the way:
 * a valid https address is looked up in the cache and then downloaded, anything else is read from
 * the game's own files. The base class runs GetInstruction once loading starts. Success is
 * reported by Deliver or after the download, failure by GetInstruction alone.
 */
using System.Collections;
using System.Text;
using static Leaflock.Game.Languages;

namespace Leaflock.Game;

/// <summary>Finds one language's texts: in the game, in the cache, or on a server.</summary>
public sealed class LoadableLangText : LoadableObject
{
    public delegate void LoadResult(LocalizationText? result, bool successfully, Language lang);

    private const string cacheFolder = "/CachedText/";
    private readonly TextFormat format;
    private readonly Language targetLang;
    private readonly LoadResult? onDone;
    private LocalizationText? result;

    public LoadableLangText(PathInfo path, TextFormat format, LoadResult onDone, Language targetLang) : base(path.PathResource(targetLang))
    {
        // For a refused format the callback stays null, and GetInstruction then ends at once
        // without reporting anything.
        if (format is TextFormat.Obsolete or TextFormat.none)
        {
            KelmoDebug.Localization.Error("LoadableLangText are not supported text format " + format);
            return;
        }

        this.format = format;
        this.targetLang = targetLang;
        this.onDone = onDone;
    }

    /// <summary>
    /// The real progress isn't known, so this runs from 0 to 1 over and over: a clock at 12.25
    /// gives 0.25.
    /// </summary>
    public override float progress => (float)(Stage.Current.Clock.Now % 1);

    /// <summary>
    /// For an identifier ending in "/French" and version 1.2 this gives
    /// "cache/CachedText/French1.2.t", so another version looks for another file.
    /// </summary>
    public static string GetCachePath(string url) =>
        "cache" + cacheFolder + url[(url.LastIndexOf('/') + 1)..] + Device.State.Version + ".t";

    /// <summary>From the files that come with the game.</summary>
    public bool LoadFromResources()
    {
        try
        {
            string file = $"texts/{identifier}{LocalizationManager.FileExtension(format)}";
            return ContentFiles.Has(file) && Deliver(ContentFiles.ReadText(file));
        }
        catch (Exception error)
        {
            Utils.LogException(error, $"LoadableLangText: could not read resources {identifier}\n");
            return false;
        }
    }

    /// <summary>
    /// True means that the callback has already been called. The path is set in either case,
    /// because GetInstruction writes the download there.
    /// </summary>
    public bool LoadFromCache(out string cachedPath)
    {
        cachedPath = GetCachePath(identifier);
        if (!Device.Files.Exists(cachedPath))
            return false;

        string? text = Device.Files.ReadText(cachedPath);
        if (text is null)
            Log.Error("LoadableLangText: Read cache error:" + cachedPath);
        else if (text.Length > 0 && Deliver(text))
            return true;

        // An empty, unreadable or unparsable file is removed, and the caller goes on to download.
        Device.Files.Delete(cachedPath);
        if (Device.Files.Exists(cachedPath))
            Log.Error("LoadableLangText: Delete cache error:" + cachedPath);
        return false;
    }

    protected override IEnumerator GetInstruction()
    {
        if (onDone is null)
            yield break;

        if (!IsValidURL())
        {
            // On success Deliver has already told the callback, so only the failure is reported
            // here.
            if (!LoadFromResources())
                onDone(null, false, targetLang);
            yield break;
        }

        if (LoadFromCache(out string cachedPath))
            yield break;

        Download request = new(identifier + LocalizationManager.FileExtension(format));
        yield return request;

        // A failed download becomes an empty text, which counts as failure without being parsed.
        string text = request is { Error: null, Bytes: { } bytes } ? Encoding.UTF8.GetString(bytes) : "";
        bool successfully = text.Length > 0 && LocalizationText.TryParse(text, format, out result, targetLang.ToString());
        onDone(result, successfully, targetLang);
        yield return null;

        // Only text that could be parsed reaches the cache, and only after the callback has had
        // it.
        if (successfully && !Device.Files.WriteText(cachedPath, text))
            Log.Error("LoadableLangText: Write cache error:" + cachedPath);
    }

    private bool Deliver(string text)
    {
        if (!LocalizationText.TryParse(text, format, out result, targetLang.ToString()))
            return false;

        onDone?.Invoke(result, true, targetLang);
        return true;
    }
}

/*
 * Loads this game's store page once and tells everyone in onLoaded what was read, null on failure.
 * ApplicationInfo.UpdateCurrent fills onLoaded before Start and keeps the loader while it runs, so
 * later askers join the list instead of loading again.
 */
using System.Text;

namespace Leaflock.Game;

/// <summary>One request for the store's page of this game.</summary>
public sealed class ApplicationInfoLoader(string platform)
{
    internal readonly List<Action<ApplicationInfo?>?> onLoaded = [];
    private readonly string platform = platform;

    public Download? operation { get; private set; }

    internal static string AddressOfThisGame => Platforms.IsAndroid
        ? StoreAddress.AndroidDetails(Device.State.Identifier, Languages.Language.English)
        : StoreAddress.IosLookup(Device.State.Identifier, Languages.Language.English);

    internal Download Start(string address)
    {
        // Set before the coroutine starts, since Finish reads it and UpdateCurrent hands it to
        // later askers.
        Download request = operation = new Download(address, agent: KelmoSettings.settings.store_user_agent);
        CoroutineHandler.Start(request, Finish, bindOnScene: false);
        return request;
    }

    private void Finish()
    {
        ApplicationInfo? info = Read(operation!);

        // Some may ask once more while they are told: they are told as well.
        for (int i = 0; i < onLoaded.Count; i++)
        {
            // One failing listener must not stop the rest: OnCurrentInfoUpdated comes second in
            // the list, and if it were skipped, UpdateCurrent would keep its loader and start no
            // new request.
            try
            {
                onLoaded[i]?.Invoke(info);
            }
            catch (Exception error)
            {
                Utils.LogException(error, nameof(ApplicationInfoLoader));
            }
        }

        onLoaded.Clear();
        operation = null;
    }

    private ApplicationInfo? Read(Download answer)
    {
        if (answer.Error is { } error)
        {
            Log.Warn("Load Application Page error:" + error);
            return null;
        }

        if (answer.Bytes is not { Length: > 0 } bytes)
        {
            Log.Error("Application info loaded empty data");
            return null;
        }

        // The platform has to agree with the choice in AddressOfThisGame, as the two stores answer
        // in different formats.
        return platform == "Android" ? new StorePage(bytes).Read() : AppiOSLookup.Read(Encoding.UTF8.GetString(bytes));
    }
}

/*
 * Builds one scene whose buttons call phone features directly: the review prompt, a reminder, and
 * the waiting for a network. Building the template fills in the settings, creates the link block
 * and the site button, and then puts six triggers in a row on one canvas. The network buttons work
 * by changing the shared Device.State.Network, so what one button does depends on which was
 * pressed before.
 */
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>What a phone and its shop offer, each behind a button of the lower row, and the links that the game itself doesn't show.</summary>
internal static class PhoneGallery
{
    public static readonly Template<SceneObject> Template = new("Scenes/PhoneGallery", static () =>
    {
        KelmoSettingsData settings = KelmoSettings.settings;
        (settings.android_policy_url, settings.android_terms_url, settings.web_site_url) =
            ("https://pages.test/policy", "https://pages.test/terms", "https://pages.test/");
        // Two places need this same object: the clock button calls its Build method, and the child
        // named Reminder carries it as a component.
        NotificationBuilder reminder = Reminder();
        SceneObject links = ParentLinks.Build(), site = Ui.Button("Site", "button-house", Area.At(0, 1, 70, -70, 96, 102), static () => { });
        links.Get<Area>()!.Spot = new(0, 240);
        site.Components.Add(new OpenURL());
        // The component goes on the root and not on the site button that it switches, so hiding
        // the button doesn't switch off the object that must show it again.
        ExternalLinkComponent shown = new();
        shown.OnExternalLinkShow += () => site.Active = true;
        shown.OnExternalLinkHide += () => site.Active = false;

        SceneObject canvas = new("Canvas")
        {
            Components = { new Canvas() },
            Children =
            {
                links, site,
                Trigger(0, "star", static () => InAppReview.Launch(null)),
                Trigger(1, "clock", reminder.Build),
                Trigger(2, "no-internet", Interrupt),
                Trigger(3, "repeat", static () => CoroutineHandler.StartOnScene(NetworkReachabilityHandler.WaitAllowLoading())),
                Trigger(4, "play", static () => { }),
                Trigger(5, "question", WaitForWiFi),
                NetworkCover.Over(Area.At(0, 0, 464, 64, 88, 93), isForDownloads: false),
            },
        };
        return new SceneObject("PhoneGallery")
        {
            Components = { shown },
            Children = { new("Camera") { Components = { new Camera { Size = 5 } } }, canvas, new("Reminder") { Components = { reminder } } },
        };
    });

    /// <summary>
    /// The buttons stand 100 apart from x 64, and each is 88 wide, which leaves a gap of 12. Place
    /// 4 gives 64 + 4 * 100 = 464, the same spot and size that NetworkCover.Over receives, so the
    /// play button and its cover must be moved together.
    /// </summary>
    private static SceneObject Trigger(int place, string picture, Action click) =>
        Ui.Button("Show " + picture, "button-" + picture, Area.At(0, 0, 64 + place * 100, 64, 88, 93), click);

    /// <summary>It comes back by itself: the box that waits for it covers the buttons.</summary>
    private static void Interrupt()
    {
        // The delayed call sets Local whatever the network was before, so pressing this after the
        // WiFi button also ends the Mobile state.
        Device.State.Network = Network.None;
        DelayedCallHandler.DelayedCall(static () => Device.State.Network = Network.Local, 5);
    }

    private static void WaitForWiFi()
    {
        // The network and the flag are both set before the coroutine starts, so its first check
        // already meets them. Nothing in this class clears the flag again, so a later press of the
        // repeat button waits under the same rule.
        Device.State.Network = Network.Mobile;
        NetworkReachabilityHandler.isUseWiFiOnly = true;
        CoroutineHandler.StartOnScene(NetworkReachabilityHandler.WaitAllowLoading());
    }

    /// <summary>
    /// The repeat rate is 7 * 86,400,000 = 604,800,000, a week in milliseconds.
    /// </summary>
    private static NotificationBuilder Reminder() => new()
    {
        info = new NativeNotifications.Builder { targetTime = 19 * 60, repeatRate = 7 * 86_400_000L },
        localizedText =
        [
            new() { lang = Languages.Language.English, title = "Leaflock House", message = "Everybody is waiting for you!" },
            new() { lang = Languages.Language.Russian, title = "Leaflock House", message = "Все тебя ждут!" },
        ],
    };
}

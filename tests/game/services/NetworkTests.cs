/*
 * Tests the waiting for a network, the box that explains it, the links out of the game and the
 * cover shown while offline. The wait is an enumerator: some tests step it by hand with MoveNext,
 * where true means still waiting, and others let CoroutineHandler run it in the scene. The network
 * is whatever the test sets on the simulated device, so it can go and come back between two steps.
 */
using System.Collections;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>What happens while the network is away, and the ways out of the game.</summary>
public sealed class NetworkTests
{
    /// <summary>
    /// Wi-Fi satisfies the strict setting and mobile data the loose one. The very first step
    /// already returns false, so a player who can load loses no frame.
    /// </summary>
    [Theory]
    [InlineData(Network.Local, true)]
    [InlineData(Network.Mobile, false)]
    public void Who_can_load_sees_no_box(Network network, bool onlyWiFi)
    {
        using GameRun game = Begin(network, onlyWiFi);
        Assert.False(NetworkReachabilityHandler.WaitAllowLoading().MoveNext());
        Assert.False(WarningPanel.IsShown);
    }

    [Fact]
    public void A_box_waits_with_the_player_and_goes_with_the_first_sign_of_a_network()
    {
        using GameRun game = Begin(Network.None);
        WaitAllowInternet wait = new();
        // The first step waits without a box and only the second one brings it, so a gap of a
        // single step doesn't flash a box at the player.
        Assert.True(wait.MoveNext());
        Assert.False(WarningPanel.IsShown);
        Assert.True(wait.MoveNext());
        game.Run(0.5f);
        Assert.Contains("Waiting for network connection", game.Texts);

        game.Stage.Device.Network = Network.Local;
        // The network is back and the next step ends the wait at once; the box gets a second to
        // disappear.
        Assert.False(wait.MoveNext());
        game.Run(1);
        Assert.Empty(game.Stage.FindAll<WarningPanel>());
    }

    /// <summary>
    /// Only "Yes" with the tick left in place goes on waiting. Taking the tick away or saying "No"
    /// gives up the Wi-Fi-only rule, and mobile data then ends the wait, which is why both checks
    /// below expect the same value.
    /// </summary>
    [Theory]
    [InlineData("Yes", true, false)] // unticked
    [InlineData("No", false, false)]
    [InlineData("Yes", false, true)]
    public void Without_wifi_the_player_decides_whether_to_wait(string answer, bool unticks, bool waits)
    {
        using GameRun game = Begin(Network.Mobile, onlyWiFi: true);
        Routine wait = CoroutineHandler.StartOnScene(new WaitAllowInternet())!;
        game.Run(1);
        if (unticks)
            game.Tap("WarningPanel/Choice");
        game.Tap("WarningPanel/" + answer);
        game.Run(1);

        Assert.Equal(waits, wait.IsGoing);
        Assert.Equal(waits, NetworkReachabilityHandler.isUseWiFiOnly);
    }

    [Fact]
    public void Who_no_longer_waits_leaves_no_box_behind()
    {
        using GameRun game = Begin(Network.None);
        Routine ended = CoroutineHandler.StartOnScene(new WaitAllowInternet())!;
        bool needsIt = true, shows = true;
        // Made here but not stepped until the first wait is dead, so the two never compete for the
        // box. The two conditions are asked again while it runs, which lets the test change them
        // in between.
        IEnumerator other = NetworkReachabilityHandler.WaitAllowLoading(() => needsIt, () => shows);
        game.Run(1);
        // A killed routine doesn't run to its normal end, so the box must be cleared away by other
        // means than its last step.
        Game.Kelmo.CoroutineExtensions.Kill(ended);
        game.Run(1);
        Assert.Empty(game.Stage.FindAll<WarningPanel>());

        Assert.True(other.MoveNext() && other.MoveNext());
        Assert.True(WarningPanel.IsShown);
        // Without permission to show, the box goes but the waiting continues; only when the need
        // ends does the wait end too, though there is still no network.
        shows = false;
        Assert.True(other.MoveNext());
        Assert.False(WarningPanel.IsShown);
        needsIt = false;
        Assert.False(other.MoveNext());
    }

    [Fact]
    public void Links_lead_to_their_pages_and_others_are_only_noted()
    {
        using GameRun game = new();
        List<string> opened = [];
        // Links end up in a list instead of a browser. The file address opened below must be
        // missing from it, since only the three web pages may reach the device.
        game.Stage.Device.OpenLink = opened.Add;
        game.Open("MainMenu");
        game.Player.Open(PhoneGallery.Template);
        game.Tap("Policy");
        game.Tap("Terms");
        game.Tap("Site");
        WebPage.Open("file:///etc/hosts");
        Assert.Equal(["https://pages.test/policy", "https://pages.test/terms", "https://pages.test/"], opened);

        // Whatever lies over it takes its place.
        WarningPanel box = WarningPanel.Show("box");
        // The page button gives way while a box lies over the canvas, and returns once the box has
        // gone.
        Assert.False(game.Stage.Scene.Find("Canvas")!.Find("Site")!.Active);
        box.HideMessage();
        game.Run(1);
        Assert.True(game.Stage.Scene.Find("Canvas")!.Find("Site")!.Active);
    }

    [Fact]
    public void The_cover_comes_and_goes_with_the_network()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        game.Player.Open(PhoneGallery.Template);
        SceneObject cover = game.Stage.Find<NoInternetPlug>()!.plug;
        game.Stage.Device.Network = Network.None;
        // Slightly more than a second is allowed for the change to be noticed, in both directions.
        game.Run(1.1f);
        Assert.True(cover.Active);
        game.Stage.Device.Network = Network.Mobile;
        game.Run(1.1f);
        Assert.False(cover.Active);
    }

    /// <summary>
    /// The menu is opened before the network is taken away, so the opening itself doesn't run into
    /// the wait under test.
    /// </summary>
    private static GameRun Begin(Network network, bool onlyWiFi = false)
    {
        GameRun game = new();
        game.Open("MainMenu");
        game.Stage.Device.Network = network;
        NetworkReachabilityHandler.isUseWiFiOnly = onlyWiFi;
        return game;
    }
}

/*
 * Checks when the strip is visible, at which edge it lies and how the things around it make room.
 * Begin allows every format, adds the AdvertisingGallery template to the resources, opens a scene
 * and waits until the strip has had time to load. The tests then work through AdsManager or tap
 * the gallery's buttons, and read the result from AdsManager, from the offsets of areas or from
 * the physics. Short runs in between let the layout and the panels follow.
 */
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>The strip: where it may be, for how long, and who makes room for it.</summary>
public sealed class BannerTests : IDisposable
{
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The main menu has a strip by its own rule and the house has none. A request by hand
    /// overrules that only until a refresh or the next scene: on the way back neither the earlier
    /// hiding nor the top position has survived.
    /// </summary>
    [Fact]
    public void The_game_may_ask_for_it_anywhere_until_the_next_scene()
    {
        Begin("MainMenu");
        Assert.True(AdsManager.GetBannerVisible());
        AdsManager.HideSmallBanner();
        Assert.False(AdsManager.GetBannerVisible());

        Go(Scenes.HouseInside);
        Assert.False(AdsManager.GetBannerVisible());
        AdsManager.ShowSmallBanner(BannerPosition.TopCenter);
        Assert.True(AdsManager.GetBannerVisible());
        AdsManager.RefreshSmallBannerForCurrentScene();
        Assert.False(AdsManager.GetBannerVisible());

        Go(Scenes.MainMenu);
        Assert.Equal((true, BannerPosition.BottomCenter), (AdsManager.GetBannerVisible(), AdsManager.GetAdPos()));
    }

    [Fact]
    public void A_box_takes_its_place_and_gives_it_back()
    {
        Begin("MainMenu");
        WarningPanel box = WarningPanel.Show("Hello");
        _game.Run(0.5f);
        Assert.False(AdsManager.GetBannerVisible());
        box.HideMessage();
        _game.Run(1);
        Assert.True(AdsManager.GetBannerVisible());
    }

    /// <summary>
    /// Taps TopRight first, so the area has already made room above and has to give it back when
    /// the strip moves. For BottomCenter that means 75 below and 0 above.
    /// </summary>
    [Theory]
    [InlineData("BottomCenter", 75, 0)]
    [InlineData("TopLeft", 0, 75)]
    [InlineData("Hide", 0, 0)]
    public void What_keeps_clear_of_it_follows_it_from_edge_to_edge(string edge, float below, float above)
    {
        Begin("AdvertisingGallery");
        _game.Tap("TopRight");
        _game.Tap(edge);
        _game.Run(0.1f);
        Area clear = _game.Find("Clear of strips").Get<Area>()!;
        // The upper offset counts downwards as negative: 75 above is read as -75. For the rows
        // with 0 this compares with minus zero, which equals zero for floats.
        Assert.Equal((below, -above), (clear.LowerOffset().Y, clear.UpperOffset().Y));
        Rect strip = Mediation.Current is LocalMediation local ? local.GetBanner(BannerSize.Thin).RectInPixels : default;
        // Even at the bottom edge a visible strip starts above pixel row zero; only the hidden one
        // has no such place.
        Assert.Equal(edge != "Hide", strip.Min.Y > 0);
        BoxCollider shield = _game.Find("Under the strip").Get<BoxCollider>()!;
        Assert.Equal(edge != "Hide", shield.Size.X > 1);
        // A point in the middle of the strip must hit the shield, so a tap there doesn't land on
        // something in the scene beneath.
        if (edge != "Hide")
            Assert.Same(shield, _game.Stage.Physics.At(Camera.Main!.ToWorld(strip.Center)));
    }

    [Fact]
    public void The_big_button_of_the_menu_stands_above_it()
    {
        Begin("MainMenu");
        Rect strip = AdsManager.bannerView!.RectInPixels;
        Area play = _game.Find("Start/Play").Get<Area>()!;
        // Y grows upwards, so the lower edge of the button must not be below the upper edge of the
        // strip.
        Assert.True(play.ScreenBounds.Min.Y >= strip.Max.Y, $"{play.ScreenBounds} {strip}");
        float high = play.ScreenBounds.Min.Y;
        AdsManager.HideSmallBanner();
        _game.Run(0.1f);
        Assert.True(play.ScreenBounds.Min.Y < high);
    }

    /// <summary>
    /// The area is inactive while the strip goes and can't follow it then. It has to catch up on
    /// waking, and at once: no frame runs between the activation and the check.
    /// </summary>
    [Fact]
    public void What_was_away_when_it_went_takes_its_room_back()
    {
        Begin("AdvertisingGallery");
        SceneObject clear = _game.Find("Clear of strips");
        clear.Active = false;
        _game.Tap("Hide");
        clear.Active = true;
        Assert.Equal(0, clear.Get<Area>()!.LowerOffset().Y);
        _game.Tap("BottomCenter");
        Assert.Equal(75, clear.Get<Area>()!.LowerOffset().Y);
    }

    [Fact]
    public void One_object_brings_it_and_another_never_lets_it_stay()
    {
        Begin("AdvertisingGallery");
        _game.Tap("Switch strip above");
        Assert.Equal((true, BannerPosition.TopCenter), (AdsManager.GetBannerVisible(), AdsManager.GetAdPos()));
        _game.Tap("Switch no strips");
        // Asks for the strip again while the forbidding object is active; a tenth of a second
        // later it must be gone.
        _game.Tap("BottomLeft");
        _game.Run(0.1f);
        Assert.False(AdsManager.GetBannerVisible());
    }

    [Fact]
    public void A_panel_hides_it_and_offers_coins_when_it_closes()
    {
        Begin("AdvertisingGallery");
        _game.Tap("Show aside");
        _game.Run(1);
        Assert.False(AdsManager.GetBannerVisible());
        _game.Tap("Aside/Close");
        _game.Run(1);
        Assert.True(AdsManager.GetBannerVisible());
        // Closing the panel brings the strip back, yet the game stays paused because the offer is
        // now open and holds it.
        Assert.True(Pause.IsHeld);

        _game.Tap("Offer/Watch");
        _game.Run(6);
        Assert.Equal(10, CoinsDataStore.LoadCoins());
        Assert.False(Pause.IsHeld);
        Assert.False(_game.Find<UIPanelBase>("Offer").IsShown);

        // Whoever closes the offer gets nothing for the next film.
        _game.Tap("Show aside");
        _game.Run(1);
        _game.Tap("Aside/Close");
        _game.Run(1);
        _game.Tap("Offer/Close");
        // Without callbacks only a listener left behind by the closed offer could add coins, so
        // the sum must stay at the 10 from the first film.
        AdsManager.ShowRewardedAd(null, null);
        _game.Run(6);
        Assert.Equal(10, CoinsDataStore.LoadCoins());
    }

    /// <summary>
    /// The template has to be among the resources before the scene opens, because
    /// AdvertisingGallery is opened by name. The 5.5 seconds cover the time until the first strip
    /// is loaded.
    /// </summary>
    private void Begin(string scene)
    {
        Advertisers.Allow(AdTypeFlags.Everything).Interval = 1000;
        Resources.Add(AdvertisingGallery.Template);
        _game.Open(scene);
        _game.Run(5.5f);
    }

    private void Go(Scenes scene)
    {
        SceneLoader.SwitchToScene(scene);
        _game.Until(() => _game.Stage.Scene.Name == $"{scene}" && !SceneLoaderBase.IsLoadingLevel());
        _game.Run(1);
    }
}

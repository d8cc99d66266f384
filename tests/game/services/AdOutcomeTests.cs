/*
 * Writes down in words what callers and listeners hear about an advertisement and compares the
 * whole sentence, so order and number are checked together. Callbacks given to AdsManager and the
 * handlers that Begin attaches to the static events add to the same list, _told. Begin installs
 * the service, lets ads load in the main menu and only then sets the answer under test and starts
 * listening, so the list is empty when a test asks for its first advertisement.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>Whoever asks for an advertisement hears once how it ended, and whoever covered the screen for it is never left waiting.</summary>
public sealed class AdOutcomeTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each case, so neither the game nor the list carries anything
    /// over from one row to the next.
    /// </summary>
    private readonly GameRun _game = new();
    private readonly List<string> _told = [];

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// After a full showing the cover is lifted last, after "closed"; when a showing fails it is
    /// lifted before the caller hears "unpaid". With nothing loaded there is a "hidden" without a
    /// "visible", which frees a caller that had covered the screen in advance.
    /// </summary>
    [Theory]
    [InlineData(AdAnswer.Shows, true, "visible shown paid complete closed hidden")]
    [InlineData(AdAnswer.Shows, false, "visible shown unpaid closed hidden")]
    [InlineData(AdAnswer.Refuses, true, "visible shown hidden unpaid closed")]
    [InlineData(AdAnswer.BreaksOff, true, "visible shown hidden unpaid closed")]
    [InlineData(AdAnswer.NothingLoaded, true, "hidden unpaid closed")]
    public void One_that_pays_ends_in_one_of_two_ways(AdAnswer answer, bool isWatched, string expected)
    {
        Begin(answer);
        bool isShown = AdsManager.TryShowRewardedVideoAd(() => _told.Add("paid"), () => _told.Add("unpaid"), false, false);
        // The result only says that there was something to show. A refusal or a break-off still
        // returns true, and the caller learns of it through the unpaid callback.
        Assert.Equal(answer != AdAnswer.NothingLoaded, isShown);
        _game.Run(1);
        // After one second the film is still running, so closing it now forfeits the reward.
        if (!isWatched)
            _game.Tap("Advertisement/Close");
        _game.Run(5);
        Assert.Equal(expected, string.Join(' ', _told));
    }

    /// <summary>
    /// "after" comes in every row, even when nothing was loaded, because callers go on from it. Its
    /// place relative to "hidden" differs: before it after a full showing or with nothing loaded,
    /// behind it when the showing fails.
    /// </summary>
    [Theory]
    [InlineData(AdAnswer.Shows, "visible inter after hidden")]
    [InlineData(AdAnswer.Refuses, "visible inter hidden after")]
    [InlineData(AdAnswer.BreaksOff, "visible inter hidden after")]
    [InlineData(AdAnswer.NothingLoaded, "after hidden")]
    public void One_that_pays_nothing_is_always_told_to_be_over(AdAnswer answer, string expected)
    {
        Begin(answer);
        AdsManager.ShowInterstitial();
        _game.Run(6);
        Assert.Equal(expected, string.Join(' ', _told));
    }

    [Fact]
    public void Nobody_earns_by_somebody_elses_advertisement()
    {
        Begin(AdAnswer.Shows);
        // The message has to be announced before the call that logs it.
        _game.Expect("Fullscreen Ad already visible");
        AdsManager.ShowInterstitial();
        _game.Run(1);
        Assert.False(AdsManager.TryShowRewardedVideoAd(() => _told.Add("paid"), () => _told.Add("unpaid"), false, false));
        _game.Run(0.1f);
        Assert.Equal("visible inter unpaid", string.Join(' ', _told)); // and the screen still counts as covered
        _game.Run(5);
        // Nobody asks for a reward here, so a "paid" could only come from the callback that was
        // turned away above and wrongly kept. The check compares whole entries, so "unpaid"
        // doesn't count as "paid".
        AdsManager.ShowRewardedAd(null, null);
        _game.Run(6);
        Assert.DoesNotContain("paid", _told);

        // Nor by asking for one that offers itself only where there is one.
        _game.Expect("Fullscreen Ad already visible");
        _game.Stage.Scene.Children.Add(new SceneObject("Offers") { Components = { new AdsHandler() } });
        _game.Run(0.1f);
        AdsManager.ShowInterstitial();
        _game.Run(1);
        // Asked while the interstitial still covers the screen, so this callback must be dropped
        // as well and not wait for the next rewarded film.
        AdsHandler.Instance!.TryToShowAds(() => _told.Add("paid"));
        _game.Run(5);
        AdsManager.ShowRewardedAd(null, null);
        _game.Run(6);
        Assert.DoesNotContain("paid", _told);
    }

    /// <summary>
    /// No frame passes between the three requests, so the two refusals are still to be told when
    /// the third film starts. They arrive as "after" and "first unpaid" behind "shown", and they
    /// must not bring a "hidden" or "closed" that would end the running film for its listeners.
    /// </summary>
    [Fact]
    public void A_refusal_of_the_frame_before_leaves_the_next_one_alone()
    {
        LocalMediation service = Begin(AdAnswer.NothingLoaded);
        AdsManager.ShowInterstitial();
        AdsManager.ShowRewardedAd(null, () => _told.Add("first unpaid"));
        service.Answer = AdAnswer.Shows;
        AdsManager.ShowRewardedAd(() => _told.Add("paid"), () => _told.Add("unpaid"));
        _game.Run(0.5f);
        Assert.True(AdsInterop.isFullscreenAdVisible);
        _game.Run(5);
        Assert.Equal("visible shown after first unpaid paid complete closed hidden", string.Join(' ', _told));
    }

    /// <summary>
    /// Both callers are paid from one film, so "complete" and "closed" appear once. The second call
    /// returns true although it started nothing of its own.
    /// </summary>
    [Fact]
    public void A_second_wish_joins_the_one_that_runs()
    {
        Begin(AdAnswer.Shows);
        AdsManager.ShowRewardedAd(() => _told.Add("paid"), null);
        _game.Run(1);
        Assert.True(AdsManager.TryShowRewardedVideoAd(() => _told.Add("paid too"), () => _told.Add("unpaid"), false, false));
        _game.Run(5);
        Assert.Equal("visible shown paid paid too complete closed hidden", string.Join(' ', _told));
    }

    [Fact]
    public void Who_asks_again_when_nothing_was_paid_is_answered_and_the_next_one_pays_once()
    {
        Begin(AdAnswer.Shows);
        // The second request is made from inside the unpaid callback of the first, while that one
        // is still being wound up.
        AdsManager.ShowRewardedAd(null, () => AdsManager.ShowRewardedAd(() => _told.Add("paid again"), () => _told.Add("unpaid")));
        _game.Run(1);
        _game.Tap("Advertisement/Close");
        _game.Run(1);
        // "unpaid" and "paid" both end this way, but "paid again" doesn't; the single match is the
        // answer to the nested request, which must not stay open.
        Assert.Equal("unpaid", Assert.Single(_told, static told => told.EndsWith("paid")));
        AdsManager.ShowRewardedAd(() => _told.Add("paid"), null);
        _game.Run(5);
        // Counts "paid" and "paid again" together, so a callback left over from the nested request
        // would make two and fail.
        Assert.Single(_told, static told => told.StartsWith("paid"));
    }

    /// <summary>
    /// The answer is replaced only after 5.5 seconds, when the first ads have loaded under the
    /// default one. Listening starts last, so nothing from the opening gets into _told.
    /// </summary>
    private LocalMediation Begin(AdAnswer answer)
    {
        LocalMediation service = Advertisers.Allow(AdTypeFlags.Everything);
        service.Interval = 0;
        _game.Open("MainMenu");
        _game.Run(5.5f);
        service.Answer = answer;
        AdsInterop.OnFullscreenAdVisibilityChanged += isVisible => _told.Add(isVisible ? "visible" : "hidden");
        AdsManager.OnInterstitialShown += () => _told.Add("inter");
        AdsManager.OnInterstitialClosed += () => _told.Add("after");
        AdsManager.OnRewardedShown += () => _told.Add("shown");
        AdsManager.OnRewardedComplete += () => _told.Add("complete");
        AdsManager.OnRewardedClosed += () => _told.Add("closed");
        return service;
    }
}

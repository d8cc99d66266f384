using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>What the phone's store does for the game: it asks for a review and brings new versions.</summary>
public sealed class ReviewTests
{
    [Fact]
    public void A_review_ends_with_its_button_and_the_game_goes_on()
    {
        using GameRun game = new();
        game.Open("MainMenu");
        int ended = 0;
        InAppReview.Launch(() => ended++);
        game.Run(1);
        Assert.Equal((0, 2), (ended, Boxes(game)));

        game.Tap("WarningPanel/Yes");
        WaitFor(game, () => ended == 1 && Boxes(game) == 0);
        game.Tap("Settings button");
        game.Run(1);
        Assert.Equal(1, ended);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)] // the plugin is there, but can't
    public void Without_a_review_the_store_opens_instead(bool isMissing)
    {
        using GameRun game = new();
        game.Open("MainMenu");
        AndroidBridge.FindClass = _ => isMissing ? null : static (_, args) => Task.Run(((IAppReviewListener)args[0]).onFailed);
        if (isMissing)
            game.Expect("Launch In-App review failed");
        int ended = 0;
        InAppReview.Launch(() => ended++);

        WaitFor(game, () => ended == 1 && Boxes(game) == 0);
        Assert.Contains(game.Lines, static line => line.EndsWith("market://details?id=house.leaflock&referrer=utm_source%3DOpenSelf%26utm_medium%3Dkelmo_referral"));
    }

    private static int Boxes(GameRun game) => game.Stage.FindAll<WarningPanel>().Count;

    /// <summary>Plugins answer from threads of their own.</summary>
    private static void WaitFor(GameRun game, Func<bool> isSo) => game.Until(() =>
    {
        Thread.Sleep(1);
        return isSo();
    });
}

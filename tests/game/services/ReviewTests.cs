/*
 * Plays the part of the store plugin against the game's review and update code. Where a test needs
 * a missing or failing plugin or an update, it replaces AndroidBridge.FindClass with a function
 * that yields no class or a fake one, whose calls receive the game's listener. Answers then go
 * through that listener, partly from other threads. WaitFor runs frames until such an answer has
 * taken effect, and Boxes counts the warning panels that are open.
 */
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
        // The menu must take taps again, and a further second must not bring a second call of the
        // callback.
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
        // The fake reports its failure from a pool thread, outside the game's own loop.
        AndroidBridge.FindClass = _ => isMissing ? null : static (_, args) => Task.Run(((IAppReviewListener)args[0]).onFailed);
        if (isMissing)
            game.Expect("Launch In-App review failed");
        int ended = 0;
        InAppReview.Launch(() => ended++);

        WaitFor(game, () => ended == 1 && Boxes(game) == 0);
        // %3D and %26 are an escaped = and &, so the referrer stays one parameter.
        Assert.Contains(game.Lines, static line => line.EndsWith("market://details?id=house.leaflock&referrer=utm_source%3DOpenSelf%26utm_medium%3Dkelmo_referral"));
    }

    /// <summary>
    /// 50 of 200 bytes make 0.25. With a total of 0 the progress has to be 0, not the outcome of a
    /// division by zero.
    /// </summary>
    [Theory]
    [InlineData(50, 200, 0.25f, "50/200 b")]
    [InlineData(50, 0, 0, "50/0 b")]
    public void A_new_version_lets_the_first_scene_wait_and_shows_how_far_it_is(long loaded, long total, float progress, string shown)
    {
        IAppUpdateListener? store = null;
        using GameRun game = new();
        // Set before the menu opens, so that the listener is caught when the game hands it over.
        AndroidBridge.FindClass = _ => (_, args) => store = args[0] as IAppUpdateListener;
        game.Open("MainMenu");
        InAppUpdateLoadable update = SceneLoaderBase.FindLoadable<InAppUpdateLoadable>()!;
        SceneLoader.SwitchToScene(Scenes.CutScene);
        game.Run(3);
        Thread plugin = new(() =>
        {
            store!.onBeginLoadAppUpdate(total);
            store.onLoadProgressAppUpdated(loaded);
        });
        plugin.Start();
        // Both reports are in before the frames run that have to show them.
        plugin.Join();
        game.Run(1);
        // The switch was asked for four seconds of game time earlier, yet the menu is still open.
        // The update holds it up until the listener hears that it was skipped.
        Assert.Equal((progress, shown, "MainMenu"), (update.progress, update.GetProgressBytesString(), game.Stage.Scene.Name));

        store!.onSkippedAppUpdate();
        game.Until(() => game.Stage.Scene.Name == "CutScene", 4);
    }

    [Fact]
    public void Nobody_waits_for_a_store_that_isn_t_there()
    {
        using GameRun game = new();
        // Without a class nobody can ever answer, so the switch has to go through by itself.
        AndroidBridge.FindClass = static _ => null;
        game.Expect("Check app version");
        game.Open("MainMenu");
        SceneLoader.SwitchToScene(Scenes.CutScene);
        game.Until(() => game.Stage.Scene.Name == "CutScene", 2);
    }

    private static int Boxes(GameRun game) => game.Stage.FindAll<WarningPanel>().Count;

    /// <summary>Plugins answer from threads of their own.</summary>
    private static void WaitFor(GameRun game, Func<bool> isSo) => game.Until(() =>
    {
        Thread.Sleep(1);
        return isSo();
    });
}

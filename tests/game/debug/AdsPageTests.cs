/*
 * Works through the advertisements page by pressing its controls by their labels and reading the
 * texts, log lines and ad state that follow. Advertising is allowed before Open in the tests that
 * need it, because the page shows what is available when it appears; one test leaves it off. Open
 * walks from the menu to the page, and Press lets a few frames pass after each control.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>The hidden menu's page of advertisements.</summary>
public sealed class AdsPageTests : IDisposable
{
    private readonly GameRun _run = new();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Interstitials_follow_one_another_only_while_the_page_is_open()
    {
        LocalMediation service = Advertisers.Allow(AdTypeFlags.Everything);
        Open();
        Assert.DoesNotContain("Not loaded", _run.Texts);
        // Starts the waiting time between interstitials, which would hold back the next one; with
        // the page open, two in a row must still show.
        service.RestartInterval();
        for (int i = 0; i < 2; i++)
        {
            Press("Interstitial");
            Assert.NotNull(_run.Stage.Find<AdCard>());
            // Long enough for the card to play to its end and report back.
            _run.Run(6);
            Assert.Contains("Completed", _run.Texts);
        }

        Assert.Contains("Last Interstitial: Leaflock", _run.Texts);
        Press("Close");
        // Closing the page puts the usual interval of 60 back, so no interstitial is ready so soon
        // after the last.
        Assert.Equal(60, service.Interval);
        Assert.False(AdsManager.IsAdReady(AdKind.Interstitial));
        _run.Run(5);
    }

    [Theory]
    [InlineData(AdAnswer.Shows, "Reward received")]
    [InlineData(AdAnswer.BreaksOff, "Show failed: Broken off")]
    [InlineData(AdAnswer.Refuses, "Show failed: Refused")]
    public void How_a_rewarded_one_ended_is_told(AdAnswer answer, string told)
    {
        LocalMediation service = Advertisers.Allow(AdTypeFlags.Everything);
        Open();
        // Set after the page is open but before the press, so it decides how the ad about to be
        // shown ends.
        service.Answer = answer;
        Press("Rewarded");
        _run.Run(6);
        Assert.Contains(told, _run.Texts);
    }

    [Fact]
    public void The_strip_moves_and_the_list_makes_room_for_it()
    {
        Advertisers.Allow(AdTypeFlags.Everything);
        Open();
        Area list = _run.Find("RectView").Get<Area>()!;
        // The strip sits at the bottom, so the list leaves the lowest 0.17 of the height free.
        // Moved to the top, it takes 1 - 0.17 = 0.83 as the list's upper edge instead.
        Assert.Equal((0.17f, 1), (list.AnchorMin.Y, list.AnchorMax.Y));
        Press("Ad Left");
        Assert.Equal(BannerPosition.BottomLeft, AdsManager.GetAdPos());
        // Changes only the height and keeps the side: bottom left becomes top left.
        Press("Ad Bot|Top");
        Assert.Equal((0, 0.83f, BannerPosition.TopLeft), (list.AnchorMin.Y, list.AnchorMax.Y, AdsManager.GetAdPos()));
        Press("Ad Right");
        Assert.Equal(BannerPosition.TopRight, AdsManager.GetAdPos());
        // Read first because the strip may be on or off at this point; the button has to turn it
        // round either way.
        bool isVisible = AdsManager.GetBannerVisible();
        Press("Banner");
        Assert.Equal(!isVisible, AdsManager.GetBannerVisible());
    }

    [Fact]
    public void Without_advertising_the_page_says_so_and_every_button_answers()
    {
        Open();
        Assert.Equal(3, _run.Texts.Count(static text => text == "Switched off"));
        foreach ((string button, string line) in new[]
        {
            ("Interstitial", "no Interstitial"), ("Rewarded", "no Rewarded"), ("Banner", "no Banner"), ("Open Debugger 0", "no debugger"), ("ValidateAd", "not ready"),
        })
        {
            // Only lines written after the press count, so an answer to an earlier button cannot
            // pass for this one.
            int before = _run.Lines.Count();
            Press(button);
            Assert.Contains(_run.Lines.Skip(before), text => text.Contains(line, StringComparison.Ordinal));
        }

        Assert.Contains("Nothing to show", _run.Texts);
        Press("Close");
        _run.Run(5);
        Assert.Equal("MainMenu", _run.Stage.Scene.Name);
    }

    private void Open()
    {
        _run.Open("MainMenu");
        _run.Run(6);
        HiddenInformation.ShowAccessWindow();
        // The access window has to be shown before the menu's own hidden page can be opened.
        HiddenInformation.ShowWindow("MainMenu");
        _run.Run(0.5f);
    }

    /// <summary>Also what lies farther down the list.</summary>
    private void Press(string label)
    {
        // Finds the control through its label, as the label's parent, and works it directly
        // instead of tapping a screen point. A missing label throws here, and of several equal
        // ones the first is taken.
        SceneObject control = _run.Stage.FindAll<Label>().First(text => text.Text == label).Owner.Parent!;
        // Toggles are flipped by value, so pressing one twice restores it; the rest must carry a
        // Button.
        if (control.Get<Toggle>() is { } toggle)
            toggle.IsOn = !toggle.IsOn;
        else
            control.Get<Button>()!.OnPointerClick(new Pointer());
        _run.Run(0.1f);
    }
}

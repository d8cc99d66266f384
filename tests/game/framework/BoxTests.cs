/*
 * Tests how windows and pauses give way to each other. Views lie in an order kept by
 * OrderedViewsManager, in which the newest is shown and the one below returns when it goes; the
 * tests use real WarningPanels and a bare View that notes what it is told. The last test does the
 * same for the two sources of a pause, the player's hand and the app in the background.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

public sealed class BoxTests
{
    [Fact]
    public void Only_the_newest_box_shows_and_the_one_below_comes_back()
    {
        using GameRun run = new();
        run.Open("MainMenu");
        WarningPanel first = WarningPanel.Show("first"), second = WarningPanel.Show("second");
        Assert.Equal((false, true), (first.Owner.Active, second.Owner.Active));

        int accepted = 0;
        second.OnAccept(() => accepted++);
        run.Run(0.6f);
        run.Tap("WarningPanel/Yes");
        run.Tap("WarningPanel/Yes"); // a child taps twice
        run.Run(0.6f);
        Assert.Equal(1, accepted);
        Assert.True(second.IsDestroyed);
        Assert.True(first.Owner.Active);

        // In real time, also while the game is paused.
        PauseManager.SetPause(true);
        first.HideMessage(1);
        run.Run(1.7f);
        Assert.True(first.IsDestroyed);
        Assert.False(WarningPanel.IsShown);
    }

    [Fact]
    public void A_view_that_went_without_a_word_doesn_t_hide_the_others()
    {
        using GameRun run = new();
        View low = new(), top = new();
        low.AddView(0);
        SceneObject owner = new("top") { Components = { top } };
        run.Stage.Scene.Children.Add(owner);
        top.AddView(0);
        Assert.Equal((false, true), (low.IsShown, top.IsShown));

        // The owner goes without a RemoveView, so the manager still has to find out: Refresh makes
        // it look again and show the view below.
        owner.Destroy();
        OrderedViewsManager.Refresh();
        Assert.True(low.IsShown);

        // Both changes are checked without a frame in between, so setting the flag must reach the
        // views at once. It is static and is set back for whatever runs next.
        AdsInterop.isFullscreenAdVisible = true;
        Assert.False(low.IsShown);
        AdsInterop.isFullscreenAdVisible = false;
        Assert.True(low.IsShown);
    }

    [Fact]
    public void Views_may_leave_while_they_are_told_and_take_others_along()
    {
        using GameRun run = new();
        View low = new(), middle = new(), top = new();
        low.AddView(0);
        middle.AddView(0);
        // Adding top hides middle, and this hook then takes out middle and low from within that
        // same call. The manager must bear its views changing while it is still telling them.
        middle.OnHidden = () =>
        {
            middle.RemoveView();
            low.RemoveView();
        };
        top.AddView(0);
        Assert.True(top.IsShown);

        top.RemoveView();
        Assert.False(OrderedViewsManager.IsVisibilityAny());
        Assert.Equal((false, false), (low.IsShown, middle.IsShown));
    }

    [Fact]
    public void A_pause_by_hand_outlives_the_background_and_stops_time()
    {
        using GameRun run = new();
        run.Open("MainMenu");
        int told = 0;
        PauseManager.OnPause += _ => told++;
        run.Stage.SetPaused(true);
        Assert.True(PauseManager.IsPaused);
        run.Stage.SetPaused(false);
        Assert.False(PauseManager.IsPaused);

        PauseManager.SetPause(true);
        PauseManager.SetPause(true);
        run.Stage.SetPaused(true);
        run.Stage.SetPaused(false);
        run.Stage.Clock.Scale = 0.5f;
        run.Run(0.2f);
        // Three calls: the background begins, the background ends, the first pause by hand.
        // Repeating it changes nothing, nor does the background on top of it. The scale of 0.5 set
        // from outside is pressed back to 0 while the pause lasts, and becomes 1 after it.
        Assert.Equal((true, 0f, 3), (PauseManager.IsPaused, run.Stage.Clock.Scale, told));

        PauseManager.TogglePause();
        Assert.Equal((false, 1f), (PauseManager.IsPaused, run.Stage.Clock.Scale));
    }

    private sealed class View : Component, IOrderedView
    {
        public bool IsShown { get; private set; }

        public Action? OnHidden { get; set; }

        public void OnVisibilityChanged(bool visible)
        {
            // Set before the hook runs, so that code called from OnHidden already sees the new
            // state.
            IsShown = visible;
            if (!visible)
                OnHidden?.Invoke();
        }
    }
}

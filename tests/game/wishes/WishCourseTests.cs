/*
 * Tests how a wish and its person start, end and let go of each other, using a bare wish whose own
 * steps do nothing. Each test starts _wish with Mama or Papa, runs the clock and looks at Busy,
 * CurrentWish, the timer or the list of wishes that go on by themselves. A person isn't freed in
 * the moment a wish ends but a little later, so many checks depend on how long the game ran in
 * between.
 */
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Start, abort and completion of any wish.</summary>
public sealed class WishCourseTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly LocationPerson _mama;
    private readonly LocationPerson _papa;
    private readonly Plain _wish = new();

    public WishCourseTests()
    {
        // A scene must be open before people are spawned into it, and the short run lets them and
        // the wish start up before a test touches them.
        _game.Open("MainMenu");
        _mama = People.Mama.Spawn();
        _papa = People.Papa.Spawn();
        _game.Stage.Scene.Children.Add(new SceneObject("Wish") { Components = { _wish } });
        _game.Run(0.1f);
    }

    /// <summary>
    /// Makes new parameters at each use, so no start shares them with an earlier one.
    /// </summary>
    private static WishCustomParam WithPerson => new(WishStartType.Regular, WishExecutionType.WithPerson);

    private static WishCustomParam Auto => new(WishStartType.Regular, WishExecutionType.Auto);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_wish_that_is_over_at_once_leaves_nobody_busy_also_when_somebody_else_starts_it()
    {
        // The wish now completes inside StartWishLogic, before StartWish has returned. Mama must
        // still be freed, and Papa's later start mustn't make her busy again.
        _wish.EndsAtOnce = true;
        _wish.StartWish(_mama, WithPerson);
        _game.Run(0.5f);
        Assert.False(_mama.Busy);

        _wish.EndsAtOnce = false;
        _wish.StartWish(_papa, WithPerson);
        Assert.False(_mama.Busy);
        Assert.True(_papa.Busy);
    }

    [Fact]
    public void A_late_release_frees_nobody_who_has_begun_something_new()
    {
        _wish.StartWish(_mama, WithPerson);
        _wish.SetAbortWish(_mama);
        // The release from the abort is still pending when she starts anew. After 0.6 seconds it
        // is past and must not have freed her, while the later completion does so within 0.5.
        _wish.StartWish(_mama, WithPerson);
        _game.Run(0.6f);
        Assert.True(_mama.Busy);

        _wish.SetCompleteWish();
        Assert.True(_mama.Busy);
        _game.Run(0.5f);
        Assert.False(_mama.Busy);
    }

    [Fact]
    public void What_goes_on_by_itself_leaves_its_person_free_and_can_only_be_completed()
    {
        _wish.WishExecutionType = WishExecutionType.Auto;
        _wish.StartWish(_mama, Auto);
        Assert.False(_mama.Busy);
        Assert.Contains(_wish, _mama.AutoExecutedWishes);

        // An abort, here from somebody who has no part in it, leaves an automatic wish running;
        // only completion takes it off Mama's list.
        _wish.SetAbortWish(_papa);
        Assert.True(_wish.IsInUseNow);
        _wish.SetCompleteWish();
        Assert.Empty(_mama.AutoExecutedWishes);

        // It still knows its person, but the next one does it next time.
        Assert.Same(_mama, _wish.LocationPerson);
        _wish.StartWish(_papa, Auto);
        Assert.Same(_papa, _wish.LocationPerson);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_goes_on_by_itself_ends_with_its_thing_and_disturbs_nobody_who_went_on(bool isAtIt)
    {
        Plain next = new();
        _game.Stage.Scene.Children.Add(new SceneObject("Next") { Components = { next } });
        _wish.WishExecutionType = WishExecutionType.Auto;
        _wish.StartWish(_mama, Auto);
        // Either Mama has just turned to the wish, imitated by Busy and a blocker under the wish's
        // object, or she is at another one. Switching the object off must free her in the first
        // case and leave her busy with "next" in the second.
        if (isAtIt)
        {
            _mama.Busy = true;
            _mama.AddBlocker(_wish.Owner, "begins it");
        }
        else
        {
            next.StartWish(_mama, WithPerson);
        }

        _wish.Owner.Active = false;
        _game.Run(0.5f);
        Assert.False(_wish.IsInUseNow);
        Assert.False(_mama.Blocked);
        Assert.Empty(_mama.AutoExecutedWishes);
        Assert.Equal(!isAtIt, _mama.Busy);
        Assert.Equal(isAtIt ? null : next, _mama.CurrentWish);
    }

    [Fact]
    public void Who_carries_what_could_go_on_by_itself_is_free_again_after_it()
    {
        _wish.WishExecutionType = WishExecutionType.Auto;
        // The execution type in the parameters wins over the wish's own Auto, so she is busy and
        // must be released like after any wish done in person.
        _wish.StartWish(_mama, new WishCustomParam(WishStartType.SilentAuto, WishExecutionType.WithPerson));
        Assert.True(_mama.Busy);
        _wish.SetCompleteWish();
        _game.Run(0.5f);
        Assert.False(_mama.Busy);
    }

    [Fact]
    public void Who_was_switched_off_while_it_rested_comes_to_an_end_with_it()
    {
        _wish.StartWish(_mama, WithPerson);
        _game.Run(5);
        // She is off from second 5 to 25, must still be resting when she returns and has to be
        // done 9 seconds later. The rest may neither be lost nor last forever.
        _mama.Disable();
        _game.Run(20);
        _mama.Enable();
        Assert.True(_mama.IsRestingNow);
        _game.Run(9);
        Assert.False(_mama.IsRestingNow);
    }

    [Fact]
    public void A_wish_without_start_parameters_can_be_aborted()
    {
        _wish.SetAbortWish(null);
        // Without parameters the timer doesn't finish, even after 26 seconds, where a regular wish
        // is through after 25. The abort before the start must do no harm, and the one after it
        // must end the wish.
        _wish.StartWish(_mama, null);
        _game.Run(26);
        Assert.False(_wish.IsTimerFinished);
        _wish.SetAbortWish(_mama);
        Assert.False(_wish.IsInUseNow);
    }

    [Fact]
    public void A_pause_doesnt_outlive_the_wish()
    {
        _wish.StartWish(_mama, WithPerson);
        _wish.TimerPause();
        _game.Run(1);
        // A second has passed, but the paused timer still shows its full 25. After the abort and a
        // new start it must run again and be finished within 26.
        Assert.Equal(25, _wish.GetLeftTime, 0.1f);

        _wish.SetAbortWish(_mama);
        _wish.StartWish(_mama, WithPerson);
        _game.Run(26);
        Assert.True(_wish.IsTimerFinished);
    }

    [Fact]
    public void In_the_variant_every_fourth_wish_makes_the_next_ones_longer()
    {
        Variant.Choose(ConfigKey.AB_time_increase, "2");
        _wish.StartWish(_mama, WithPerson);
        Assert.Equal(25, _wish.TimerMaxValue); // no such component yet
        _wish.SetCompleteWish();

        _game.Stage.Scene.Children.Add(new SceneObject("Variant") { Components = { new MissionsTimeTimersIncreaseABTest() } });
        List<float> durations = [];
        for (int i = 0; i < 5; i++)
        {
            _wish.StartWish(_mama, WithPerson);
            durations.Add(_wish.TimerMaxValue);
            _wish.SetCompleteWish();
        }

        // With the component each wish lasts 35 instead of 25, and after four completed ones the
        // fifth gets 3 more. The wish before the component was added doesn't count, or 38 would
        // come one place earlier.
        Assert.Equal([35, 35, 35, 35, 38], durations);
    }

    /// <summary>
    /// The smallest wish that can run. With EndsAtOnce it completes itself during its start, which
    /// tests the case where the end comes before StartWish is through.
    /// </summary>
    private sealed class Plain : WishBase
    {
        public bool EndsAtOnce { get; set; }

        protected override void StartWishLogic()
        {
            if (EndsAtOnce)
                SetCompleteWish();
        }

        protected override void EndWishLogic() { }

        protected override void UpdateLogic() { }

        protected override void AbortWishLogic(LocationPerson? aborter) { }
    }
}

/*
 * Plays a gallery of story steps on a bare stage, where a step waits until its mission is done and
 * then hands over to the next. Begin opens the gallery on a given store, and that store decides
 * which step comes first, because missions already passed are skipped. After prepares such a store
 * in a short game of its own, which lets a test begin in the middle. Now asks whether the step of
 * a given type is the active one.
 */
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Missions;

/// <summary>Plays the steps of a scene that wait for missions.</summary>
public sealed class MissionStepsTests
{
    [Fact]
    public void Each_step_leads_to_the_next_and_none_comes_twice()
    {
        PreferenceStore store = new();
        using (GameRun game = Begin(store))
        {
            TapStart(game);
            game.Tap("Box star");
            game.Run(0.1f);
            Assert.True(Now<LevelStateCompleteMissionWithPanel>(game));

            TapStart(game);
            game.Run(1);
            game.Tap("Ways/Way");
            game.Run(1);
            // Single throws unless exactly one box of this name lies below zero, so the tap can't
            // go to a namesake elsewhere.
            game.Tap(game.Player.PlaceOf(Boxes(game, "Box sun").Single(static box => box.Owner.Place.Y < 0).Owner));
            game.Run(0.1f);
            Assert.True(Now<LevelStateCompleteMissionWithPanelSimple>(game));

            // From the panel, which then makes room.
            game.Tap("Tasks/Mission");
            game.Run(1);
            Assert.False(UIMissionsPanel.Instance!.IsShown);
            game.Tap("Box sun");
            game.Run(0.1f);
            Assert.True(Now<LevelStateCompleteMissionAuto>(game));
        }

        // What was done before is passed over.
        using GameRun next = Begin(store);
        Assert.True(Now<LevelStateCompleteMissionAuto>(next));
    }

    [Fact]
    public void A_finished_task_flies_to_the_list_and_the_step_ends_once()
    {
        using GameRun game = Begin(After(9001, 9002, 9005));
        int ends = 0;
        game.Stage.Find<LevelStateCompleteMissionAuto>()!.OnStateCompleted += _ => ends++;
        game.Tap("Finish now");
        game.Run(0.1f);
        // A second tap on the same button, a tenth of a second later, must not complete the step
        // again: ends stays at 1 and the counter shows 1.
        game.Tap("Finish now");
        game.Run(1);
        // Compares heights only, with a tolerance of 30, so the task may still be off to the side.
        Assert.Equal(game.PlaceOf("Open to do").Y, game.PlaceOf("Mission").Y, 30f);
        game.Run(2);

        Assert.Equal(1, ends);
        Assert.True(Now<LevelStateMultipleMissions>(game));
        Assert.Equal("1", game.Text("Task counter/Number"));
    }

    [Fact]
    public void Several_jobs_go_on_where_the_last_game_ended()
    {
        using GameRun game = Begin(After(9001, 9002, 9005, 9006, 9007));
        Assert.True(Now<LevelStateMultipleMissions>(game));
        // A job passed in the earlier game doesn't lay out its box again.
        Assert.DoesNotContain(game.Stage.FindAll<TapBox>(), static box => box.Owner.Name == "Box ball");

        // Two more jobs, 9006 and 9007, were passed beforehand, so a single tap is enough to
        // complete the step.
        game.Tap("Finish now");
        Assert.True(Now<STUBState>(game));
        game.Run(1);
        Assert.Empty(UIMissionsPanel.Instance!.UIMissionsPanelItemBases);
    }

    private static GameRun Begin(PreferenceStore store)
    {
        GameRun game = new(preferences: store);
        game.Open("BareStage");
        game.Player.Open(MissionGallery.Template);
        game.Run(1.5f);
        return game;
    }

    /// <summary>A save in which these are done.</summary>
    private static PreferenceStore After(params int[] missions)
    {
        // SetPassed is given no store; the pass lands in this one because the game opened on it is
        // running. That game is disposed on return, before the caller opens its own on the same
        // store.
        PreferenceStore store = new();
        using GameRun game = new(preferences: store);
        foreach (int id in missions)
            Job.Describe(id).SetPassed();
        return store;
    }

    /// <summary>
    /// The first second gives the button time to grow. The scale tells the button on show from
    /// those that are shrunk, and Single throws if none or several are large enough.
    /// </summary>
    private static void TapStart(GameRun game)
    {
        game.Run(1);
        game.Tap(game.Player.PlaceOf(game.Stage.FindAll<MissionStartButton>().Single(static button => button.Owner.LocalScale.X > 0.5f).Owner));
        game.Run(0.5f);
    }

    /// <summary>
    /// The step must exist on the stage even when it isn't active, otherwise this throws instead of
    /// returning false.
    /// </summary>
    private static bool Now<T>(GameRun game) where T : LevelStateBase => game.Stage.Find<T>()!.IsActiveNow;

    private static IEnumerable<TapBox> Boxes(GameRun game, string name) => game.Stage.FindAll<TapBox>().Where(box => box.Owner.Name == name);
}

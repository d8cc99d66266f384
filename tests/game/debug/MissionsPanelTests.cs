/*
 * Opens the house in debug mode and works the panel that lists the scene's missions. Open prepares
 * the story or the jobs left after it, and Begin enters the house, switches the debug mode on and
 * opens the panel. The tests then read the panel through its static Instance, which needs Begin to
 * have run, and force missions by tapping the button in a row. Two games sharing one
 * PreferenceStore show what the panel remembers.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Buffer = Leaflock.Game.Buffer;

namespace Leaflock.Tests.Debugging;

/// <summary>Testers see a scene's missions and can have them done.</summary>
public sealed class MissionsPanelTests
{
    private const string Frame = "Missions and steps";

    private static UIPanelDebug Panel => UIPanelDebug.Instance!;

    /// <summary>
    /// A new list at each call, so Rows[0] may be another row a frame later. Tests that follow one
    /// row keep it in a variable.
    /// </summary>
    private static List<DebugItemMission> Rows => [.. Panel._debugItems.OfType<DebugItemMission>()];

    [Fact]
    public void The_whole_story_can_be_forced_from_a_panel_that_comes_in_its_middle()
    {
        using GameRun game = Open(fromBeginning: true, before: 3);
        while (!Prefs.Has(GameLoopBehaviour.GameLoopKey))
        {
            // Waits until the story is over or the first row can be forced. Both ends are needed:
            // after the last mission no row may be left to wait for.
            game.Until(static () => Prefs.Has(GameLoopBehaviour.GameLoopKey) || Rows is [{ _debugButtonExecute.Button.Interactable: true }, ..]);
            if (Rows is [{ } row, ..])
                Force(game, row);
        }

        game.Run(10);
        Assert.Equal(12, CoinsDataStore.LoadCoins()); // for four pieces of furniture
    }

    [Fact]
    public void In_free_play_a_forced_job_is_done_pays_once_and_leaves_the_list()
    {
        using GameRun game = Open(withJobs: true);
        game.Until(static () => Rows.Count == Jobs.All.Length);
        DebugItemMission row = Rows[0];
        Force(game, row);
        // Calls the handler directly, past the button that is resting after the tap. The mission
        // is thus forced again while the first force is still at work.
        row._debugButtonExecute.ButtonPressed();
        game.Run(12);

        Assert.DoesNotContain(row, Rows);
        Assert.Equal(Jobs.All.Length - 1, Rows.Count);
        // Passed once and paid 3 coins; a second payment would make it 6.
        Assert.Equal((1, 3), (row.MissionBase!.MissionSO!.GetPassedCount(), CoinsDataStore.LoadCoins()));
    }

    [Fact]
    public void The_force_button_rests_for_3_seconds_also_while_another_page_is_open()
    {
        using GameRun game = Open(fromBeginning: true, before: 1);
        game.Until(static () => Rows.Count > 0);
        Button button = Rows[0]._debugButtonExecute.Button;
        Force(game, Rows[0]);
        game.Run(2);
        game.Tap(Frame + "/Steps");
        game.Run(0.5f);
        game.Tap(Frame + "/Missions");
        // So far 2 + 0.5 + 0.3 = 2.8 seconds have been run, and the button still rests. Another
        // 0.5 makes 3.3. Had the rest stood still while the steps were open, it would be at 2.8
        // and the last check would fail.
        game.Run(0.3f);
        Assert.False(button.Interactable);
        game.Run(0.5f);
        Assert.True(button.Interactable);
    }

    [Fact]
    public void Rows_are_named_after_their_mission_and_go_one_by_one_the_oldest_first()
    {
        using GameRun game = Open();
        int before = Rows.Count;
        SceneObject thing = new("Mission_Sweep") { Active = false };
        game.Stage.Scene.Children.Add(thing);
        GameLoopMission mission = thing.Add(new GameLoopMission());

        // Takes away a row the mission may already have got on entering the scene, so that the
        // first of the two added below is its oldest.
        Panel.RemoveItem(mission);
        DebugItem? first = UIPanelDebug.TryAdd(mission), second = UIPanelDebug.TryAdd(mission);
        game.Run(0.05f);
        Assert.Equal(("Mission: Sweep", "___. Game Loop is Active"), (((DebugItemMission)second!)._mainText.Text, ((DebugItemMission)second)._textStatus.Text));

        Panel.RemoveItem(mission);
        // Both rows belong to the same mission. Each call removes one of them, the older first,
        // until the count is back where it began.
        Assert.False(first.IsAlive());
        Assert.True(second.IsAlive());
        Panel.RemoveItem(mission);
        Assert.Equal(before, Rows.Count);
    }

    [Fact]
    public void Page_and_size_are_found_as_they_were_left()
    {
        PreferenceStore kept = new();
        using (GameRun game = new(preferences: kept))
        {
            Begin(game, 0);
            Assert.Empty(game.Stage.FindAll<UIDebugPanelPage>()); // none was ever chosen
            game.Tap(Frame + "/Steps");
            game.Tap(Frame + "/Zoom");
        }

        using GameRun next = new(preferences: kept);
        Begin(next, 0);
        Assert.IsType<UIDebugPanelPageStates>(Assert.Single(next.Stage.FindAll<UIDebugPanelPage>()));
        Assert.Equal(1.5f, next.Find(Frame).LocalScale.X);

        // The last step is free play.
        UIDebugPanelPageStatesItem last = next.Stage.FindAll<UIDebugPanelPageStatesItem>()[^1];
        Assert.Equal(("9_GameLoopBehaviour", "Free choice for player", last._colActive), (last._textName.Text, last._textState.Text, last._imageBG.Tint));
    }

    [Fact]
    public void In_a_tall_window_the_large_panel_still_has_its_buttons()
    {
        using GameRun game = new();
        game.Stage.Device.Screen = new Vector2(700, 1280);
        Begin(game, 1);
        game.Tap(Frame + "/Zoom");
        // The upper limit is the width of the window. The lower one keeps a panel that was shrunk
        // or pushed aside from passing.
        Assert.InRange(game.Find(Frame).Get<Area>()!.ScreenBounds.Max.X, 400, 700);
    }

    [Fact]
    public void Fingers_and_wheel_on_the_panel_leave_the_house_alone()
    {
        using GameRun game = Open(withJobs: true);
        game.Until(static () => Rows.Count == Jobs.All.Length);
        game.Run(3);
        (Vector2, float) view = (Camera.Main!.Owner.Place, Camera.Main.Size);
        float rows = Panel._parent.Place.Y;
        Vector2 middle = game.PlaceOf(Frame);
        game.Drag(middle, middle + new Vector2(0, 60));
        game.Run(1);
        game.Stage.Input.PutWheel(middle, -1);
        game.Run(1);
        Assert.NotEqual(rows, Panel._parent.Place.Y);
        Assert.Equal(view, (Camera.Main.Owner.Place, Camera.Main.Size));
    }

    /// <summary>
    /// The caller disposes the run. Jobs and the unguided variant are set after the game is made
    /// but before the house opens, so that the scene starts with them. The last parameter is the
    /// number of seconds the house runs before the debug mode begins.
    /// </summary>
    private static GameRun Open(bool fromBeginning = false, bool withJobs = false, float before = 1)
    {
        GameRun game = new(fromBeginning: fromBeginning);
        if (withJobs)
            AfterStory.LeaveJobs();
        Variant.BeginUnguided(); // clean rooms would pay as well
        Begin(game, before);
        game.Tap(Frame + "/Missions");
        return game;
    }

    private static void Begin(GameRun game, float before)
    {
        game.Open("HouseInside");
        game.Run(before);
        Buffer.EnableDebug();
        game.Run(0.1f);
        game.Tap("Missions panel");
        game.Run(0.5f);
    }

    /// <summary>
    /// Taps the place of the button on the screen instead of calling its handler, so a button that
    /// is covered or resting isn't forced.
    /// </summary>
    private static void Force(GameRun game, DebugItemMission row) => game.Tap(game.Player.PlaceOf(row._debugButtonExecute.Owner));
}

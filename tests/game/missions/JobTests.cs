/*
 * Plays the waiting jobs of the house in simulated games and checks what they leave behind:
 * passes, coins, dirt, blocks and garbage. Each test calls AfterStory.LeaveJobs before it opens
 * the house, so that the scene loads with the jobs in place. Three of the tests then go through
 * Open, which blocks wishes, missions and dragging of the view, so that the test's own input
 * decides what happens. The garbage test opens the scene itself and removes two controllers
 * instead.
 */
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests.Missions;

/// <summary>The jobs that wait in the house.</summary>
public sealed class JobTests
{
    [Fact]
    public void Each_job_can_be_done_once_is_paid_and_stays_done()
    {
        // This store outlives the first game; the second game at the end is built on it and so
        // shows what was saved.
        PreferenceStore kept = new();
        List<string> faults = [];
        using (GameRun game = new(preferences: kept))
        {
            AfterStory.LeaveJobs();
            Variant.BeginUnguided(); // clean rooms would pay as well
            Open(game);
            string[] people = ["Papa", "Mama", "Welma", "Tavi", "Oskolan"];
            // Faults are gathered instead of asserted, so that one run names each job that fails.
            // The people take turns through the remainder: jobs 0 and 5 both go to Papa.
            for (int i = 0; i < Jobs.All.Length; i++)
            {
                MissionSO job = Jobs.All[i];
                // Read anew for each job, so that the 3 expected below is the gain of this job
                // alone.
                int coins = CoinsDataStore.LoadCoins();
                game.Bring(people[i % people.Length], job.Name);
                game.Until(() => WishOf(game, job).IsInUseNow, 1);
                game.Run(10);
                // The timer can only be cut short once the wish is in use, hence the wait above.
                // The 15 seconds that follow cover the 3 left and the coin's own delay.
                WishOf(game, job).OverrideTimerLeft(3);
                game.Run(15); // the coin waits for a tap before it comes by itself
                if (!job.IsPassedOnce())
                    faults.Add($"{job.Name} isn't done");
                if (CoinsDataStore.LoadCoins() - coins != 3)
                    faults.Add($"{job.Name} brought {CoinsDataStore.LoadCoins() - coins} coins");
                if (game.Find(job.Name).GetAllBelow<Dirt>().Exists(static dirt => !dirt.Done))
                    faults.Add($"{job.Name} leaves something");
            }
        }

        Assert.Empty(faults);
        using GameRun next = new(preferences: kept);
        Open(next);
        // Inactive dirt is searched too, so a finished job that merely hides its dirt in the next
        // game fails here.
        Assert.Empty(next.Stage.FindAll<Dirt>(alsoInactive: true));
    }

    [Fact]
    public void What_is_covered_or_broken_can_neither_be_used_nor_moved()
    {
        using GameRun game = new();
        AfterStory.LeaveJobs();
        Open(game);
        foreach (string thing in (string[])["BigBedSky", "NightstandWood", "CotMint", "ShowerCabin", "WashingMachine"])
        {
            ProductGO piece = game.Find<ProductGO>(thing);
            Assert.True(piece.MouseDrag!.Blocked && piece.ProductEditor!.Blocked, thing);
            Assert.All(piece.WishDragZones, static zone => Assert.True(zone.Blocked && zone.Wish!.Blocked));
        }
    }

    [Fact]
    public void Nothing_of_a_job_goes_by_a_tap()
    {
        using GameRun game = new();
        AfterStory.LeaveJobs();
        Open(game);
        // Switched off before the loop, which places the camera on each piece of dirt by hand so
        // that the tap lands on it.
        CameraObserve.Instance!.Enabled = false;
        foreach (Dirt dirt in Jobs.All.SelectMany(job => game.Find(job.Value.Name).GetAllBelow<Dirt>()))
        {
            Camera.Main!.Owner.Place = dirt.Owner.Place;
            game.Tap(game.Player.PlaceOf(dirt.Owner));
            Assert.False(dirt.Done, dirt.Owner.Name);
        }
    }

    [Fact]
    public void Jobs_that_wait_leave_no_garbage()
    {
        using GameRun game = new();
        AfterStory.LeaveJobs();
        CoinsDataStore.AddCoins(1); // nobody needs to be shown how to begin
        game.Open("HouseInside");
        game.Stage.Find<WishController>()!.Destroy();
        game.Stage.Find<MissionsController>()!.Destroy(); // it goes on asking what the baby might want
        game.Run(12); // everything has been used once
        Assert.Equal(0, game.GarbageOf(600));
    }

    /// <summary>
    /// Relies on the scene object of a job bearing the same name as its mission.
    /// </summary>
    private static WishBase WishOf(GameRun game, MissionSO job) => game.Find<WishBase>(job.Name);

    /// <summary>
    /// The blockers go onto controllers that live in the scene, so it has to be open and running
    /// first. They are added without an owner, and no test takes them away again.
    /// </summary>
    private static void Open(GameRun game)
    {
        game.Open("HouseInside");
        game.Run(0.5f);
        WishController.Instance!.AddBlocker(null, "nobody walks away from the finger");
        MissionsController.Instance!.AddBlocker(null, "or has other ideas");
        game.Stage.Find<CameraObserveMouseDrag>()!.AddBlocker(null, "nor does the house");
        Camera.Main!.Size = 12;
    }
}

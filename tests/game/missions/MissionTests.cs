/*
 * Tests how a mission starts, ends, is counted and is held back, on a bare stage without the
 * house. Passes are kept for each MissionSO, so missions made from the same one share a count,
 * while _clean and _repair stay apart. CanBeStarted weighs that count, the added rules and the
 * blockers, and gives its reason through the out parameter. Each test has a game of its own, since
 * xUnit creates the class anew.
 */
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Missions;

public sealed class MissionTests : IDisposable
{
    /// <summary>
    /// Stands above the missions because field initializers run in the order they are written: the
    /// game exists before Job.Describe is called.
    /// </summary>
    private readonly GameRun _game = new(fromBeginning: true);
    private readonly MissionSO _clean = Job.Describe(21), _repair = Job.Describe(23);

    public MissionTests() => _game.Open("BareStage");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_mission_of_a_kind_counts_one_pass_and_tells_which_it_was()
    {
        MissionBase first = _clean.Instantiate(null), second = _clean.Instantiate(null);
        List<string> told = [];
        _clean.OnSetPassed += (_, mission) => told.Add(mission == first ? "first" : "second");
        first.OnMissionEnd += _ => told.Add($"ends after {_clean.GetPassedCount()}");

        first.StartMission();
        first.EndMission();
        second.EndMission(); // never started: it counts all the same
        first.EndMission();

        // The pass is counted before the end is announced, so the handler already reads 1. Ending
        // second adds a pass, but only first has an end handler. Ending first again announces the
        // end once more without a new pass, so the count stays at 2.
        Assert.Equal(["first", "ends after 1", "second", "ends after 2"], told);
        Assert.Equal([(1, 21, 2)], MissionCollection.GetParams().savableParams.Select(static x => (x.index, x.indexIdSO, x.passedCount)));
        Assert.Equal((false, 0), (_repair.IsPassedOnce(), _repair.GetPassedCount()));
    }

    [Fact]
    public void A_job_done_is_on_the_disk_a_moment_later()
    {
        string file = Path.Combine(Directory.CreateTempSubdirectory("leaflock-").FullName, "preferences.json");
        using GameRun game = new(preferences: new PreferenceStore(file));
        game.Open("BareStage");
        _clean.Instantiate(null).EndMission();
        // Game time and real time both have to move on for the file to appear. After 50 rounds the
        // loop gives up and leaves the verdict to the assertion. Existence is asked first because
        // reading a missing file throws.
        for (int i = 0; i < 50 && !(File.Exists(file) && File.ReadAllText(file).Contains("passedCount")); i++)
        {
            game.Run(0.02f);
            Thread.Sleep(10); // the disk has a clock of its own
        }

        Assert.Contains("passedCount", File.ReadAllText(file));
    }

    [Fact]
    public void A_running_mission_starts_only_once()
    {
        Job job = Job.Make(_clean);
        job.StartMission();
        job.StartMission();
        Assert.Equal(1, job.Starts);
        job.EndMission();
        job.StartMission();
        // The mission is running for the second time and hasn't ended again, yet it still counts
        // as complete from the first time.
        Assert.Equal((2, true), (job.Starts, job.IsCompleteMission));
    }

    [Fact]
    public void A_template_is_asked_in_the_name_of_its_mission()
    {
        // Both are made of the same template.
        _clean.SetPassed();
        Assert.False(_clean.MissionBase!.CanBeStarted(out string reason));
        // The reason is Russian for "already passed once".
        Assert.Equal("Уже прошли один раз", reason);
        Assert.True(_repair.MissionBase!.CanBeStarted(out _));
    }

    [Theory]
    [InlineData("1", "Finish Clear Dirt and Clear Box missions first Job 23")]
    [InlineData("2", "OK")] // in that variant nobody waits for clean rooms
    public void Other_jobs_may_come_first(string variant, string expected)
    {
        Variant.Choose(ConfigKey.AB_furniture_target, variant);
        Job job = Job.Make(Job.Describe(9));
        job._canBeStartedRules = [job.Owner.Add(new ClearAllDirtCanBeStartedRule { _missionSOs = [_clean, _repair] })];
        _clean.SetPassed();

        // Only _clean is passed here. In variant 1 the rule still waits for _repair and names it
        // as Job 23; in variant 2 it lets the job start.
        Assert.Equal(variant == "2", job.CanBeStarted(out string reason));
        Assert.Equal(expected, reason);
        // A blocker holds the job back in both variants, even where the rule allows it. At the end
        // both obstacles are gone: _repair is passed and the blocker removed.
        job.AddBlocker(_game.Stage.Scene, "busy");
        Assert.False(job.CanBeStarted(out _));
        _repair.SetPassed();
        job.RemoveBlocker(_game.Stage.Scene);
        Assert.True(job.CanBeStarted(out _));
    }
}

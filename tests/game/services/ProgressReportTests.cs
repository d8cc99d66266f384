/*
 * Checks the lines that the second event log receives about a player's progress. One test reads
 * what the house reports by itself from a fresh beginning; the other builds a step by hand, with
 * five missions and its own timer, and passes one of them. Both search the log for parts of lines,
 * so other entries don't disturb them.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>What the local log learns about how far players get.</summary>
public sealed class ProgressReportTests
{
    [Fact]
    public void The_house_tells_each_step_and_who_is_carried()
    {
        using GameRun game = new(fromBeginning: true);
        game.Open("HouseInside");
        game.Run(2);
        string[] names = [.. game.Stage.FindAll<LevelStateAnalytics>().Select(static sender => $"{sender.index} {sender._sceneMessage}")];
        Assert.Equal("1 HouseInside_State_1", names[0]);
        Assert.Equal("2 HouseInside_State_2_HouseArrival", names[1]);
        Assert.Equal(10, names.Length);

        Assert.Contains(Screens, static screen => screen.Contains("HouseInside_State_"));
        // Exactly one line may name the installer, so it isn't repeated with each step.
        Assert.Single(Screens, static screen => screen.Contains("InstallerName") && screen.Contains("local"));
    }

    [Fact]
    public void Missions_are_counted_as_they_are_done()
    {
        using GameRun game = new();
        game.Open("HouseInside");
        // Five of the scene's own missions, so the totals in the messages end in 5.
        MissionSO[] missions = [.. game.Stage.Find<TimeAnalytics>()!._missions.Take(5)];
        STUBState step = new();
        game.Stage.Scene.Children.Add(new SceneObject("Step")
        {
            Components =
            {
                step, new MissionPassManyMissions { _missionSOs = [.. missions] },
                new TimeAnalytics { _missions = [.. missions], _delay = 60 },
            },
        });
        SceneObject owner = step.Owner;
        // Added afterwards because it needs the finished MissionPassManyMissions, which is fetched
        // from the owner.
        owner.Add(new AnalyticEventOnStateStart_PassMany { index = 3, _levelStateBase = step, _customString = "Repair", _mpmm = owner.Get<MissionPassManyMissions>()! });
        // Counted before the step starts, as some missions may already be passed. With 2 done, the
        // log must show 2/5 at the start, 3/5 after the pass and "3 / 5" once the minute is over.
        int done = missions.Count(static mission => mission.IsPassedOnce());
        step.StartState();
        missions.First(static mission => !mission.IsPassedOnce()).SetPassed();
        // One second more than the timer's delay of 60.
        game.Run(61);

        Assert.Contains(Screens, screen => screen.Contains($"HouseInside_State_3_Repair_compl_{done}/5"));
        Assert.Contains(Screens, screen => screen.Contains($"HouseInside_State_3_Repair_compl_{done + 1}/5"));
        Assert.Contains(Screens, screen => screen.Contains($"Scene: HouseInside : 1 minutes passed {done + 1} / 5"));
    }

    /// <summary>
    /// Reads the log anew on each use, so it also holds lines written after the test began.
    /// </summary>
    private static IReadOnlyList<string> Screens => ((EventLog)EventServices.Second).Lines;
}

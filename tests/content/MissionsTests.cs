/*
 * Goes through the MissionSO assets in Resources while a GameRun is alive, and gathers faults in
 * their numbers and starting rules.
 */
using Leaflock.Game;
using Leaflock.Game.Missions;
using Leaflock.Host;

namespace Leaflock.Tests;

/// <summary>What is saved under a mission's number, and what would keep a mission from ever being offered.</summary>
public sealed class MissionsTests
{
    [Fact]
    public void Every_mission_has_its_own_number_and_can_come_about()
    {
        using GameRun run = new();
        MissionSO[] all = [.. Resources.All.OfType<Asset<MissionSO>>().Select(static asset => asset.Value)];
        // Two missions with number 7 give one line with both names. A negative number is a fault
        // even when only one mission has it.
        List<string> faults = [.. all.GroupBy(static mission => mission.IndexIdSO).Where(static same => same.Count() > 1 || same.Key < 0)
            .Select(static same => $"number {same.Key}: {string.Join(", ", same.Select(static mission => mission.Name))}")];
        foreach (MissionSO mission in all)
        {
            // The rules are read from the mission's template, so a mission without one is reported
            // and its rules are skipped.
            if (mission.MissionBase is not { } template)
                faults.Add($"{mission.Name} has no mission");
            else if (template._canBeStartedRules.Exists(static rule => rule is OneAtATimeRule))
                faults.Add($"{mission.Name} asks for the others in the scene, but is asked before it is there");
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }
}

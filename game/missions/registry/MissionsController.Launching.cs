using System.Collections;

namespace Leaflock.Game;

// Free play: every few seconds the family is offered something to do.
public sealed partial class MissionsController
{
    private const int FindTask = 2;
    private const float Settling = 3;
    private const int DirtMissionsAtATime = 2;
    private readonly Wait _waitTime = Wait.Seconds(4);

    /// <summary>People who want to clean up. They are offered by a loop of their own.</summary>
    private List<MissionBase> _cloudMissions = [];

    /// <summary>Once in a scene.</summary>
    public IEnumerator IELaunch()
    {
        GetCloudMissionsForDirtRemoval();
        DeleteAllMissionInstallFromPanelIfPassedOnce();
        yield return Wait.Seconds(Settling);

        if (GameRemoteConfig.GetValue(ConfigKey.AB_find_task) != FindTask)
        {
            Run(IEUpdateLaunchDirtRemovalMissions());
            Run(IEUpdateLaunchRandomMissions());
        }
        else if (SceneLoader.GetCurrentScene() == Scenes.HouseInside)
        {
            Run(IEUpdateLaunchMissions());
        }
    }

    public void GetCloudMissionsForDirtRemoval()
    {
        _cloudMissions = [.. _missions.OfType<MisForCharClearDirt>()];
        foreach (MissionBase mission in _cloudMissions)
            RemoveMission(mission);
    }

    public void DeleteAllMissionInstallFromPanelIfPassedOnce()
    {
        if (!LevelStateInstallShopMisForBoysRoom.IsPassed)
            return;

        foreach (MissionInstallFromPanel mission in _missions.OfType<MissionInstallFromPanel>().ToArray())
            RemoveMission(mission);
    }

    /// <summary>The first that is open: one whose furniture isn't there yet would wait for ever.</summary>
    public void LaunchInstallShopMission()
    {
        foreach (MissionInstallFromPanel mission in _missions.OfType<MissionInstallFromPanel>())
        {
            if (!mission.Busy && !mission.CanBeStarted(out _))
                continue;

            mission.StartMission();
            return;
        }
    }

    public IEnumerator IEUpdateLaunchRandomMissions()
    {
        while (true)
        {
            if (!Blocked)
                PickByPriority(_missions, static mission => mission.CanBeStarted(out _))?.StartMission();
            yield return _waitTime;
        }
    }

    public IEnumerator IEUpdateLaunchDirtRemovalMissions()
    {
        while (true)
        {
            if (_cloudMissions.Count > 0 && !Blocked)
            {
                yield return Wait.Seconds(Dice.Range(1f, 3f));

                // Asked first: nobody wants a broom when all is clean.
                List<MissionBase> open = _cloudMissions.FindAll(static mission => mission.CanBeStarted(out _));
                foreach (MissionBase mission in open.GetRandomElements(DirtMissionsAtATime))
                    mission.StartMission();
            }

            yield return Wait.Seconds(Dice.Range(5f, 8f));
        }
    }

    /// <summary>By chance among those that matter most; none below 0.</summary>
    private static T? PickByPriority<T>(List<T> missions, Func<T, bool> mayStart) where T : MissionBase => missions
        .Where(static mission => mission.Priority >= 0)
        .GroupBy(static mission => mission.Priority)
        .OrderByDescending(static level => level.Key)
        .Select(level => Utils.Shuffle([.. level]).FirstOrDefault(mayStart))
        .FirstOrDefault(static mission => mission is not null);
}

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
    private readonly List<MissionBase> _openCloudMissions = [];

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
                // Counted here, as a wait for each pause would leave garbage in a quiet house.
                for (float left = Dice.Range(1f, 3f); left > 0; left -= Clock.Delta)
                    yield return null;
                LaunchDirtRemoval();
            }

            for (float left = Dice.Range(5f, 8f); left > 0; left -= Clock.Delta)
                yield return null;
        }
    }

    /// <summary>Each is asked first: nobody wants a broom when all is clean.</summary>
    private void LaunchDirtRemoval()
    {
        _openCloudMissions.Clear();
        foreach (MissionBase mission in _cloudMissions)
            if (mission.CanBeStarted(out _))
                _openCloudMissions.Add(mission);

        for (int i = 0; i < DirtMissionsAtATime && _openCloudMissions.Count > 0; i++)
        {
            int chosen = Dice.Range(0, _openCloudMissions.Count);
            MissionBase mission = _openCloudMissions[chosen];
            _openCloudMissions.RemoveAt(chosen);
            mission.StartMission();
        }
    }

    /// <summary>By chance among those that matter most; none below 0.</summary>
    private static T? PickByPriority<T>(List<T> missions, Func<T, bool> mayStart) where T : MissionBase
    {
        T? best = null;
        int equals = 0;
        foreach (T mission in missions)
        {
            int least = best?.Priority ?? 0;
            if (mission.Priority < least || !mayStart(mission))
                continue;

            equals = mission.Priority > least ? 1 : equals + 1;
            if (Dice.Range(0, equals) == 0)
                best = mission;
        }

        return best;
    }
}

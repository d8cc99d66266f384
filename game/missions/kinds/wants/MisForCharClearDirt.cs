using System.Numerics;

namespace Leaflock.Game;

/// <summary>Somebody wants to clean up, walks towards the dirt, and is done when it has cleaned there.</summary>
public sealed class MisForCharClearDirt : CloudMission
{
    private const int FindTask = 2;
    private const float Settling = 1;
    private const float Surroundings = 2.5f;
    private const float Pace = 1.5f;
    private const int Tries = 8;

    internal List<MissionSO> _missonSOs = [];

    /// <summary>What the cloud shows.</summary>
    internal ITemplate<SceneObject> _itemInCloud = null!;

    /// <summary>For whoever fills the list: configurations whose names hold it.</summary>
    internal string _editorSearchString = "ClearOneDirt";
    private readonly List<MissionBase> _missionsActiveInScene = [];
    private MissionBase? _currentMissionInScene;
    private MissionBase? currentMission;

    /// <summary>The jobs of the scene to which it may lead.</summary>
    public IReadOnlyList<MissionBase> MissionsActiveInScene => _missionsActiveInScene;

    private static bool IsFindTask => GameRemoteConfig.GetValue(ConfigKey.AB_find_task) == FindTask;

    /// <summary>What is clean stays clean.</summary>
    public void RemoveCompletedMissions()
    {
        for (int i = _missionsActiveInScene.Count - 1; i >= 0; i--)
        {
            if (_missionsActiveInScene[i] is not MissionWithWishOnlyOnce { WishBase.IsComplete: true } done)
                continue;

            _missionsActiveInScene.RemoveAt(i);
            foreach (MissionSO config in _missonSOs.FindAll(config => config.IndexIdSO == done.MissionSO?.IndexIdSO))
            {
                config.OnSetPassed -= Item_OnSetPassed;
                _missonSOs.Remove(config);
            }
        }
    }

    public bool IsAllPassed(out string reason)
    {
        MissionSO? open = FindOpen();
        reason = open is null ? "All Passed" : "OK. Can Start = " + open.Name;
        return open is null;
    }

    public override bool CanLoadNotActivePreload(out string reason)
    {
        reason = "ForMultipleUse";
        return true;
    }

    public override void AbortMission()
    {
        StopListening();
        ReleasePerson(isFulfilled: false);
    }

    public override void ForceExecute() { }

    protected override void OnFirstFrame() => this.DelayedCall(Settling, FindJobs);

    protected override void OnDestroyed() => StopListening();

    protected override bool CanBeStartedLogic(out string reason)
    {
        if (IsAllPassed(out reason))
            reason = "All Passed " + reason;
        else if (Busy)
            reason = "Busy";
        else if (!LocPersonsHolder.GetFreeOrBusyAuto(out _))
            reason = "Нет свободного персонажа";
        else
            return true;
        return false;
    }

    protected override void StartMissionLogic()
    {
        AbortMission();
        MarkRunning();
        if (!LocPersonsHolder.GetFreeOrBusyAuto(out _locationPerson))
        {
            LocPersonsHolder.Instance.Alive()?.ResetAllCharacterCloudMissions();
            Busy = false;
            return;
        }

        if (IsFindTask)
            LeadToJob();
        else
            ThinkOfJob();
        WalkToDirt();
        foreach (MissionSO config in _missonSOs)
            config.OnSetPassed += Item_OnSetPassed;
    }

    protected override void EndMissionLogic()
    {
        StopListening();
        ReleasePerson(isFulfilled: true);
    }

    private protected override bool CanBeFulfilled() => FindOpen() is not null;

    private protected override void StopListening()
    {
        foreach (MissionSO config in _missonSOs)
            config.OnSetPassed -= Item_OnSetPassed;
    }

    private static bool IsOpen(MissionSO config) => config.MissionBase?.CanBeStarted(out _) == true;

    private MissionSO? FindOpen() => _missonSOs.Find(IsOpen);

    private void FindJobs()
    {
        _missionsActiveInScene.Clear();
        foreach (MissionSO config in _missonSOs)
            foreach (MissionBase mission in MissionsController.Instance.Alive()?.Missions ?? [])
                if (mission.MissionSO?.IndexIdSO == config.IndexIdSO)
                    _missionsActiveInScene.Add(mission);
    }

    private void LeadToJob()
    {
        currentMission = _missionsActiveInScene.FindAll(static job => job is MissionWithWishOnlyOnce { WishBase.IsInUseNow: false }).PickRandomSingle();
        if (currentMission is null || Cloud is not { } cloud)
            return;

        _currentMissionInScene = MissionsController.Instance.Alive()?.Missions
            .FirstOrDefault(mission => mission.MissionSO?.IndexIdSO == currentMission.MissionSO?.IndexIdSO);
        cloud.SetMission(currentMission);
        if (cloud.IsHaveMission)
            Think();
    }

    private void ThinkOfJob()
    {
        // A clean floor would be a strange thing to clean.
        currentMission = _missonSOs.FindAll(IsOpen).PickRandomSingle()?.MissionBase;
        Think();
    }

    private void Think()
    {
        TakePerson();
        Show(_itemInCloud.Spawn());
    }

    private void WalkToDirt()
    {
        if (currentMission?.MissionSO?.DragZonePosition is not { } place || place.LengthSquared() < 1e-10f)
            return;

        LocationPerson person = _locationPerson!;
        person.Movement.StopMovement();
        person.Character.CharacterAnimations.ResetToIdleImmediate();

        // Furniture may stand in the doorway: then nobody goes, or only as far as the near side of the wall.
        for (int i = 0; i < Tries; i++)
            if (person.TryStroll(SomewhereNear(place), Pace))
                return;
    }

    private static Vector2 SomewhereNear(Vector3 place)
    {
        Vector3 aside;
        do
            aside = new Vector3(Dice.Range(-1f, 1f), Dice.Range(-1f, 1f), Dice.Range(-1f, 1f));
        while (aside.LengthSquared() > 1);

        Vector3 target = place + aside * Surroundings;
        return new Vector2(target.X, target.Y);
    }

    /// <summary>Done when this very person has cleaned, or when nothing is left to clean.</summary>
    private void Item_OnSetPassed(MissionSO config, MissionBase? mission)
    {
        if (IsAllPassed(out _) || mission is ILocationPersonHolder { LocationPerson: { } cleaner } && cleaner == _locationPerson)
            EndMission();
    }
}

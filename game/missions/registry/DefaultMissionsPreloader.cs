/*
 * Sorts a scene's missions in Init: those that can start are launched, the others are parked with
 * the controller, and an entry without a mission is logged and passed over. OnConfigure has to run
 * first, as it finds the controller.
 */
namespace Leaflock.Game;

/// <summary>Brings a scene's own missions into it: those that can start at once, the others as soon as they can.</summary>
public sealed class DefaultMissionsPreloader : Component
{
    internal List<MissionSO> _missionSOs = [];
    internal MissionsController _missionsController = null!;

    protected override void OnConfigure()
    {
        _missionsController ??= Owner.Get<MissionsController>()!;
        // A mission listed twice is launched or parked once.
        _missionSOs = [.. _missionSOs.Distinct()];
    }

    public void Init()
    {
        foreach (MissionSO config in _missionSOs)
        {
            if (config.MissionBase is not { } mission)
                Log.Error($"{config.Name} has no mission", this);
            else if (mission.CanBeStarted(out _))
                _missionsController.Launch(config, Owner);
            else
                Park(config, mission);
        }
    }

    private void Park(MissionSO config, MissionBase mission)
    {
        // Registered before the preload check, so a mission without a preload is still known to
        // the controller.
        _missionsController.AddCantBeStartedMission(config);
        if (!mission.CanLoadNotActivePreload(out string reason))
            return;

        Log.Write(":: CanLoadNotActivePreload :: " + reason, this);
        // The preload gets an object of its own, named after the mission.
        SceneObject root = new(config.Name);
        Owner.Children.Add(root);
        config.CreateNotActivePreload(out _, root);
    }
}

/*
 * Lets a mission start once all listed missions have been passed, otherwise naming the first open
 * one; an empty list holds nothing back.
 */
namespace Leaflock.Game;

/// <summary>Other jobs come first.</summary>
public class ClearAllDirtCanBeStartedRule : Missions.CanBeStartedRule
{
    internal List<MissionSO> _missionSOs = [];

    public override bool CanBeStarted(out string reason)
    {
        MissionSO? open = _missionSOs?.Find(static mission => !mission.IsPassedOnce());
        reason = open is null ? "OK" : "Finish Clear Dirt and Clear Box missions first " + open.Name;
        return open is null;
    }
}

namespace Leaflock.Game;

/// <summary>The missions that were made for a piece of furniture when it was put up.</summary>
public sealed class ProductMissionsHolder : Component
{
    internal List<MissionBase> _missions = [];

    public IReadOnlyList<MissionBase> MissionBases => _missions;

    public void SetHoldMission(MissionBase missionBase)
    {
        if (!_missions.Contains(missionBase))
            _missions.Add(missionBase);
    }
}

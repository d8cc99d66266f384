namespace Leaflock.Game;

/// <summary>The missions of a room, in the order in which the player meets them.</summary>
public sealed class MissionsSequenceSO
{
    internal RoomType _roomType;
    internal List<MissionSO> _missionsSequence = [];

    public IReadOnlyList<MissionSO> MissionsSequence => _missionsSequence;

    /// <summary>For authors: takes them over from the scene's states.</summary>
    public void TestParceFromScene()
    {
        foreach (LevelStateBase state in Stage.Current.Find<InitState>()?.LevelStates ?? [])
            if (state is LevelStateCompleteMissionWithPanel { MissionBase.MissionSO: { } shown })
                _missionsSequence.Add(shown);
            else if (state is LevelStateCompleteMissionAuto { MissionSO: { } own })
                _missionsSequence.Add(own);
    }
}

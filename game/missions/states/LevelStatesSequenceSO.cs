namespace Leaflock.Game;

/// <summary>The steps of a room, for authors.</summary>
public sealed class LevelStatesSequenceSO
{
    internal RoomType _roomType;
    internal List<LevelStateBase> _missionsSequence = [];
}

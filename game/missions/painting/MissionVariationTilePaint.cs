/*
 * Paints one room in one colour and then ends. Started normally, it waits 0.1 s, plays its effect,
 * paints, and ends 0.5 s later. ForceExecute stops that routine and paints and ends at once,
 * without the effect.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>One of the colours between which the player may choose.</summary>
public sealed class MissionVariationTilePaint : MissionBase
{
    private const float StartDelay = 0.1f;
    private const float EndDelay = 0.5f;

    internal List<RoomTilemapSO> _tilemaps = [];
    internal RoomType _roomType;
    internal Particles? _pfx;

    public override void AbortMission() { }

    public override void ForceExecute()
    {
        // Else a routine under way would paint and end the mission again.
        StopAll();
        PaintTiles();
        EndMission();
    }

    public void PaintTiles()
    {
        // A room that isn't found only leaves a warning: the mission still ends.
        if (_roomType.FindTiles() is { } room)
            room.SetAnimated(_tilemaps, null);
        else
            Log.Warn($"PaintTiles - комната : {_roomType} : не найдена : ", this);
    }

    protected override bool CanBeStartedLogic(out string reason)
    {
        // Filled in although the answer is yes, because an out parameter must be set.
        reason = "start from button";
        return true;
    }

    protected override void StartMissionLogic() => Run(IeMissionLogick());

    protected override void EndMissionLogic() { }

    private IEnumerator IeMissionLogick()
    {
        yield return Wait.Seconds(StartDelay);
        _pfx?.Play();
        PaintTiles();
        yield return Wait.Seconds(EndDelay);
        EndMission();
    }
}

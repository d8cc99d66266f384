using System.Collections;

namespace Leaflock.Game;

/// <summary>Mama goes to a wall, and a moment later it has its new paint. With several colours to choose from the player decides.</summary>
public sealed class MissionPaintWalls : MissionBase
{
    internal List<RoomTilemapSO> _tilemaps = [];
    internal RoomType _roomType;
    internal SceneObject _momPosToClearWall = null!;
    internal Particles?[] _pFXsOnClear = [];
    internal float _particleTime = 1;
    internal float _timeToShowButtons = 3;

    /// <summary>For authors.</summary>
    internal MissionPaintButton[] _missionsButtons = [];

    public List<RoomTilemapSO> Tilemaps => _tilemaps;
    public RoomType roomType => _roomType;
    public Particles?[] PFXsOnClear => _pFXsOnClear;

    public override void InitPreloads(List<SceneObject>? preloads)
    {
        base.InitPreloads(preloads);
        this.LayOldLook(preloads, _roomType);
    }

    public override void AbortMission() => StopAll();

    public override void ForceExecute()
    {
        // Else the paint would come once more, and the end too.
        StopAll();
        _roomType.FindTiles()?.Set(_tilemaps);
        PlayPFX();
        EndMission();
    }

    public void StartPaintTiles()
    {
        _roomType.FindTiles()?.SetAnimated(_tilemaps, null);
        PlayPFX();
        this.Wait(_particleTime, EndMission);
    }

    public void PlayPFX() => _pFXsOnClear.PlayAll();

    protected override bool CanBeStartedLogic(out string reason) => IsNotPassed(out reason);

    protected override void StartMissionLogic() => Run(IeMissionProcess());

    protected override void EndMissionLogic() { }

    private IEnumerator IeMissionProcess()
    {
        LocPersonsHolder.Get(CharacterType.Mama)?.Movement.MoveToBySpeedByNavmesh(_momPosToClearWall.Place);
        yield return Wait.Seconds(_timeToShowButtons);

        if (MissionSO is not { Variants.Count: > 0 })
            StartPaintTiles();
    }
}

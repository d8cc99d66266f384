namespace Leaflock.Game;

/// <summary>Boxes stand all over the room. The view draws back so that all of them can be seen.</summary>
public sealed class MissionClearRoomBoxes : MissionClearRoomItems
{
    private const float ViewSize = 12;

    internal List<Dirt> _boxes = [];

    private protected override List<Dirt> Items => _boxes;

    public override void InitPreloads(List<SceneObject>? preloads)
    {
        base.InitPreloads(preloads);
        _boxes = preloads.FindLast<PreloadMissionClearRoomBoxes>()?.Boxes ?? _boxes;
    }

    protected override void StartMissionLogic()
    {
        Base.CameraController.Instance.Alive()?.Size(ViewSize, 1);
        base.StartMissionLogic();
    }
}

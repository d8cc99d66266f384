/*
 * Supplies the boxes as the Items that the base class lets the player tap away, and frames them
 * first. The camera is sized and sent towards their average place before the base starts the
 * mission.
 */
using System.Numerics;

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
        Base.CameraController? view = Base.CameraController.Instance.Alive();
        view?.Size(ViewSize, 1);
        // Middle divides by the count, so an empty list must not get there.
        if (_boxes.Count > 0 && CameraObserve.Instance.Alive() is { } garden)
            view?.MoveTo(garden.FindRest(Middle(), ViewSize), 1);
        // Comes last, since it ends the mission at once when all boxes are already gone.
        base.StartMissionLogic();
    }

    private Vector2 Middle()
    {
        Vector2 sum = default;
        foreach (Dirt box in _boxes)
            sum += box.Owner.Place;
        return sum / _boxes.Count;
    }
}

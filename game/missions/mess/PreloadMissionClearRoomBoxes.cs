/*
 * Gathers every Dirt beneath its owner on validation, untappable from then on, for
 * MissionClearRoomBoxes to take over.
 */
namespace Leaflock.Game;

/// <summary>Holds the boxes of one job.</summary>
public sealed class PreloadMissionClearRoomBoxes : MissionPreloadBase
{
    internal List<Dirt> _boxes = [];

    public List<Dirt> Boxes => _boxes;

    protected override void OnValidate()
    {
        base.OnValidate();
        _boxes = Owner.CollectMess();
    }
}

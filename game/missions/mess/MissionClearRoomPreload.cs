/*
 * Gathers every Dirt beneath its owner on validation, untappable from then on, for
 * MissionClearRoom to take over.
 */
namespace Leaflock.Game;

/// <summary>Holds the dirt of one job.</summary>
public sealed class MissionClearRoomPreload : MissionPreloadBase
{
    internal List<Dirt> _dirts = [];

    public List<Dirt> Dirts => _dirts;

    protected override void OnValidate()
    {
        base.OnValidate();
        _dirts = Owner.CollectMess();
    }
}

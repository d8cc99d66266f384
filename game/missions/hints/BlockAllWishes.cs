/*
 * Blocks wishes, other missions and the wish zones when the mission starts, and frees them when it
 * ends or this component is disabled. The zone found through InitPreloads is spared. Blockers are
 * added and removed under the same Owner, which ties the two halves together.
 */
namespace Leaflock.Game;

/// <summary>As long as a mission runs there is nothing else to do: only its own circle takes people.</summary>
public sealed class BlockAllWishes : Component, IInitMissionPreload
{
    internal MissionBase _missionBase = null!;
    private WishDragZoneHolder? _wishDragZoneHolder;

    private static IEnumerable<WishDragZone> Zones => WishDragController.Instance.Alive()?.WishDragZones ?? [];

    protected override void OnConfigure()
    {
        // A mission that is already set is kept; only otherwise is one looked for on the same
        // object.
        _missionBase ??= Owner.Get<MissionBase>()!;
        if (_missionBase is null)
            Log.Write("<color=black>ERROR!! No MissionBase on this GO</color>", this);
    }

    protected override void OnEnabled()
    {
        _missionBase.OnMissionStart += Block;
        _missionBase.OnMissionEnd += Unblock;
    }

    protected override void OnDisabled()
    {
        _missionBase.OnMissionStart -= Block;
        _missionBase.OnMissionEnd -= Unblock;

        // Nobody would hear the end any more, and the house would stay dead.
        Unblock(_missionBase);
    }

    /// <summary>
    /// Has to come before the mission starts: with no holder the comparison in Block spares no
    /// zone, not even the mission's own.
    /// </summary>
    public void InitPreloads(List<SceneObject>? preloads) => _wishDragZoneHolder = MissionPlace.In(preloads).Holder;

    private void Block(MissionBase mission)
    {
        string reason = "Block mission " + mission.Owner.Name;
        WishController.Instance.Alive()?.AddBlocker(Owner, reason);
        MissionsController.Instance.Alive()?.AddBlocker(Owner, reason);
        foreach (WishDragZone zone in Zones)
            if (zone != _wishDragZoneHolder?.WishDragZone)
                zone.AddBlocker(Owner, reason);
    }

    private void Unblock(MissionBase mission)
    {
        // Goes through the spared zone too, so it need not be known which ones were blocked.
        foreach (WishDragZone zone in Zones)
            zone.RemoveBlocker(Owner);
        WishController.Instance.Alive()?.RemoveBlocker(Owner);
        MissionsController.Instance.Alive()?.RemoveBlocker(Owner);
    }
}

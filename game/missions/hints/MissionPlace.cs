namespace Leaflock.Game;

/// <summary>What lies in the room for a mission: the activity that fulfils it, and the circle in which it begins.</summary>
public readonly record struct MissionPlace(WishBase? Wish, WishDragZoneHolder? Holder)
{
    public WishDragZone? Zone => Holder.Alive()?.WishDragZone.Alive();

    /// <summary>Of several things the last one counts.</summary>
    public static MissionPlace In(List<SceneObject>? preloads)
    {
        MissionPlace place = default;
        foreach (SceneObject thing in preloads ?? [])
            place = new MissionPlace(thing.Get<WishBase>() ?? place.Wish, thing.Get<WishDragZoneHolder>() ?? place.Holder);
        return place;
    }
}

using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Crumbs lie in the kitchen, and small hands left their marks, until somebody takes the broom.</summary>
internal static class KitchenCrumbs
{
    public static readonly Asset<MissionSO> Mission = Jobs.Describe(21, nameof(KitchenCrumbs), RoomType.Kitchen, "crumbs-1", "tool-broom", (11, 7.6f), static site =>
    {
        site.Hold(new MissionClearRoomPreload(), Mess.Lying("crumbs-1", 9, 5.6f), Mess.Lying("crumbs-2", 10.4f, 6.4f), Mess.Lying("crumbs-3", 8.6f, 7));
        site.Root.Add(new DirtyRoom { _types = [CleaningSpriteTypeInRoom.wall, CleaningSpriteTypeInRoom.floor, CleaningSpriteTypeInRoom.bar] });
        return site.Sweep();
    });
}

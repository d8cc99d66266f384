using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The bathroom is wet, and somebody walked through it with muddy feet.</summary>
internal static class BathroomPuddles
{
    public static readonly Asset<MissionSO> Mission = Jobs.Describe(22, nameof(BathroomPuddles), RoomType.Bathroom, "puddle-1", "tool-broom", (7, 13.2f), static site =>
    {
        site.Hold(new MissionClearRoomPreload(), Mess.Lying("puddle-1", 5, 13), Mess.Lying("puddle-2", 6, 14.6f), Mess.Lying("puddle-1", 3.4f, 14.4f));
        site.Root.Add(new DirtyRoom { _types = [CleaningSpriteTypeInRoom.floor] });
        return site.Sweep();
    });
}

/*
 * Describes the hallway job: three boxes are put down, and the wish to unpack them is returned.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Boxes stand in the hallway until somebody unpacks them.</summary>
internal static class HallwayBoxes
{
    public static readonly Asset<MissionSO> Mission = Jobs.Describe(27, nameof(HallwayBoxes), RoomType.Hallway, "box-large", "tool-broom", (27.4f, 5), static site =>
    {
        // Each box brings its own obstacle, so the pile blocks the way.
        site.Hold(new PreloadMissionClearRoomBoxes(), Mess.Box("box-large", 25, 3), Mess.Box("box", 26, 3.4f), Mess.Box("box-small", 25.4f, 4.3f));
        return site.Unpack(26, 4);
    });
}

/*
 * Describes the same kind of job for the hobby room, with three boxes.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>So do some in the hobby room.</summary>
internal static class HobbyBoxes
{
    public static readonly Asset<MissionSO> Mission = Jobs.Describe(28, nameof(HobbyBoxes), RoomType.DraffRoom, "box-open", "tool-broom", (37.6f, 7.2f), static site =>
    {
        // Unpack gets the middle of this pile, so move both together.
        site.Hold(new PreloadMissionClearRoomBoxes(), Mess.Box("box-large", 37, 4), Mess.Box("box", 36.6f, 5.2f), Mess.Box("box-small", 38, 5));
        return site.Unpack(37.4f, 5);
    });
}

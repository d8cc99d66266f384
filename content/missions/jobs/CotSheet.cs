/*
 * Describes the job of pulling the dust sheet off the cot.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>A dust sheet lies over the cot.</summary>
internal static class CotSheet
{
    public static readonly Asset<MissionSO> Mission = Jobs.Describe(26, nameof(CotSheet), RoomType.YelvaBedroom, "cover-cot", "tool-broom", (4.6f, 30), static site =>
    {
        // The sheet is placed from the cot, not from the room, so it follows the furniture.
        site.Hold(new PreloadMissionClearRoomCover(), Mess.Over(Thing.CotMint, "cover-cot", 0, 3.1f, new Cover { _slide = new Vector2(0.6f, -0.3f) }));
        return site.PullSheets(1.5f, 30);
    });
}

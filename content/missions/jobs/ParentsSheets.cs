/*
 * Describes one broom job for two dust sheets, each a Cover laid over its own piece of furniture.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Dust sheets lie over the parents' bed and the little table beside it.</summary>
internal static class ParentsSheets
{
    public static readonly Asset<MissionSO> Mission = Jobs.Describe(25, nameof(ParentsSheets), RoomType.BedroomParents, "cover-big-bed", "tool-broom", (5.8f, 22), static site =>
    {
        // The bed's sheet slides twice as far as the nightstand's: (0.8, -0.4) against (0.4,
        // -0.2).
        site.Hold(
            new PreloadMissionClearRoomCover(),
            Mess.Over(Thing.BigBedSky, "cover-big-bed", 0, 3.8f, new Cover { _slide = new Vector2(0.8f, -0.4f) }),
            Mess.Over(Thing.NightstandWood, "cover-nightstand", 0, 1.2f, new Cover { _slide = new Vector2(0.4f, -0.2f) }));
        return site.PullSheets(2, 22);
    });
}

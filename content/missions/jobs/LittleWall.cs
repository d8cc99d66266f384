/*
 * Describes the job that repaints the little ones' wall, handing Paint the old and the fresh
 * tilemap, the paint pot and the painter's spot.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The little ones' faded wall gets clouds.</summary>
internal static class LittleWall
{
    public static readonly Asset<MissionSO> Mission = Jobs.Describe(30, nameof(LittleWall), RoomType.YelvaBedroom, "paint-clouds", "tool-brush", (5.6f, 34.6f), static site =>
        site.Paint(RoomType.YelvaBedroom, PaintedWalls.LittleFaded, PaintedWalls.LittleClouds, new PlanPiece("paint-clouds", 2.6f, 34.6f, 2, 1), (0.8f, 33)));
}

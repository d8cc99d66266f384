/*
 * Describes the job that repaints the parents' wall: Paint gets the same room as the mission, with
 * the old and the fresh tilemap.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The parents' faded wall gets hearts.</summary>
internal static class ParentsWall
{
    public static readonly Asset<MissionSO> Mission = Jobs.Describe(29, nameof(ParentsWall), RoomType.BedroomParents, "paint-hearts", "tool-brush", (5, 25.4f), static site =>
        site.Paint(RoomType.BedroomParents, PaintedWalls.ParentsFaded, PaintedWalls.ParentsHearts, new PlanPiece("paint-hearts", 2.6f, 26.5f, 2, 1), (0.8f, 24.9f)));
}

using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;
using UIPanelsHolder = Leaflock.Game.Scripts.AB_FurnitureTarget.UIPanelsHolder;

namespace Leaflock.Content;

/// <summary>The lines round the rooms, and the walls that go pale.</summary>
internal static class RoomMarks
{
    /// <summary>Over everything that stands, below what hangs over people.</summary>
    private const int Order = -10;

    public static SceneObject Outlines(UIPanelsHolder panels)
    {
        OutlineRoomsController all = new() { uiPanelsHolder = panels };
        SceneObject outlines = new("Outlines") { Components = { all } };
        foreach (PlanPiece floor in HousePlan.Floors)
        {
            RoomType room = HouseRooms.At(floor.X, floor.Y);
            Sprite line = new() { SortingLayer = "Effects", Order = Order };
            SceneObject look = new("Line") { Active = false, Components = { line } };
            OutlineRoom outline = new() { roomType = room, outlineGO = look, _art = "outline-" + HouseRooms.WordOf(room), outlineSprites = [line] };
            all.outlineRooms.Add(outline);
            outlines.Children.Add(new SceneObject($"Outline {room}", floor.Pivot.X, floor.Pivot.Y) { Components = { outline }, Children = { look } });
        }

        return outlines;
    }

    /// <param name="scene">With its walls.</param>
    public static WallTransparencyController Walls(SceneObject scene)
    {
        WallTransparencyController all = new();
        foreach (IGrouping<RoomType, PlanPiece> walls in HousePlan.Walls.GroupBy(static wall => HouseRooms.At(wall.X, wall.Y)))
            all.wallRooms.Add(new WallTransparencyController.WallRoom
            {
                roomType = walls.Key,
                wallsTileMap = [.. scene.GetAllBelow<TilemapChanger>().Where(wall => wall.RoomType == walls.Key).Select(static wall => wall.Owner.Get<TileMap>()!)],
                _wholeWalls = [.. walls.Select(wall => scene.Find(wall.Art)?.Get<Sprite>()).OfType<Sprite>()],
            });
        return all;
    }
}

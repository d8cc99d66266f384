/*
 * Makes the marks by which a room stands out: outlines along floors and partitions, and the lists
 * of walls that can turn pale, with plain walls behind them. Rooms are found by asking
 * HouseRooms.At about a point of the plan. Outlines also hangs lines on partitions already in the
 * scene, and Walls searches the scene for its walls, so both need the house to be built first.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Game.Scripts.AB_FurnitureTarget;
using Leaflock.Host;
using UIPanelsHolder = Leaflock.Game.Scripts.AB_FurnitureTarget.UIPanelsHolder;

namespace Leaflock.Content;

/// <summary>The lines round the rooms, and the walls that go pale.</summary>
internal static class RoomMarks
{
    /// <summary>Over all that hangs on the walls. People and furniture stand before it.</summary>
    private const int Order = 100;

    /// <param name="scene">With its partitions: they cover the line, and so have a piece of it on their tops.</param>
    public static SceneObject Outlines(SceneObject scene, UIPanelsHolder panels)
    {
        OutlineRoomsController all = new() { uiPanelsHolder = panels };
        SceneObject outlines = new("Outlines") { Components = { all } };
        foreach (PlanPiece floor in HousePlan.Floors)
        {
            RoomType room = HouseRooms.At(floor.X, floor.Y);
            SceneObject line = Line(room, HouseRooms.WordOf(room), new Sprite { SortingLayer = nameof(PlanLayer.Wall), Order = Order });
            // The line shares the floor's pivot, so the two pictures lie over each other.
            line.Place = floor.Pivot;
            outlines.Children.Add(line);
        }

        // A partition is recognised by its picture and its exact place together. It gets a line
        // for the room on either side, found half a cell away across its thin direction. With Wide
        // 0 at X 5, Y 3, the points asked are (4.5, 3.5) and (5.5, 3.5). The front door gets none.
        foreach (SceneObject wall in scene.Children)
            if (HousePlan.Partitions.FirstOrDefault(piece => piece.Art == wall.Name && piece.Pivot == wall.Place) is { Art: not "front-door" } partition)
                foreach (float side in new[] { -0.5f, 0.5f })
                    wall.Children.Add(Line(HouseRooms.At(partition.X + (partition.Wide == 0 ? side : 0.5f), partition.Y + (partition.Deep == 0 ? side : 0.5f)), partition.Art, new Sprite()));
        return outlines;

        // Adds each outline to the shared controller, so a room can have several entries: its
        // floor and its partitions. Only the inner object starts inactive; the OutlineRoom sits on
        // the parent and keeps a reference to it.
        SceneObject Line(RoomType room, string art, Sprite line)
        {
            SceneObject look = new("Line") { Active = false, Components = { line } };
            OutlineRoom outline = new() { roomType = room, outlineGO = look, _art = "outline-" + art, outlineSprites = [line] };
            all.outlineRooms.Add(outline);
            return new SceneObject($"Outline {room}") { Components = { outline }, Children = { look } };
        }
    }

    /// <summary>Behind the tall walls. Else the lawn would be seen through those that go pale, as if the house had a hole.</summary>
    public static SceneObject PlainWalls()
    {
        TileMap right = new() { SortingLayer = nameof(PlanLayer.Wall), Order = -1 }, left = new() { SortingLayer = nameof(PlanLayer.Wall), Order = -1 };
        // Fills whole cells up to the farthest end of a wall: an end at 20 gives cells 0 to 19.
        // Max throws on an empty sequence, so the plan needs at least one wall.
        for (int x = 0; x < HousePlan.Walls.Max(static wall => wall.X + wall.Wide); x++)
            right[x, 0] = Pictures.Get("wall-plain");
        for (int y = 0; y < HousePlan.Walls.Max(static wall => wall.Y + wall.Deep); y++)
            left[0, y] = Pictures.Get("wall-plain-left");
        return new SceneObject("Plain walls")
        {
            Children =
            {
                new("Right") { Place = HousePlan.ToWorld(0.5f, 0), Components = { right } },
                new("Left") { Place = HousePlan.ToWorld(0, 0.5f), Components = { left } },
            },
        };
    }

    /// <param name="scene">With its walls.</param>
    public static WallTransparencyController Walls(SceneObject scene)
    {
        // Each room's walls come from two sources: tile maps whose TilemapChanger names the room,
        // and single sprites found by the picture name of the plan piece. OfType drops the pieces
        // that have no object or no sprite in the scene.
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

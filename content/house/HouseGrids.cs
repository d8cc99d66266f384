using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where furniture can stand and hang in the house. The surfaces' names are saved with every piece: they never change.</summary>
public static class HouseGrids
{
    private const float WallReach = 1.7f;

    private static readonly Dictionary<RoomType, (RoomGridType Floor, RoomGridType Wall)> _types = new()
    {
        [RoomType.Kitchen] = (RoomGridType.Kitchen, RoomGridType.WallKitchen),
        [RoomType.QXRoom] = (RoomGridType.Bedroom, RoomGridType.WallQX),
        [RoomType.Hallway] = (RoomGridType.Hallway, RoomGridType.WallRoomInner),
        [RoomType.DraffRoom] = (RoomGridType.Bedroom, RoomGridType.WallRoomInner),
        [RoomType.Hall] = (RoomGridType.Hall, RoomGridType.None),
        [RoomType.Bathroom] = (RoomGridType.Bathroom, RoomGridType.WallBathroomLeft),
        [RoomType.BedroomParents] = (RoomGridType.Bedroom, RoomGridType.WallRoomOuter),
        [RoomType.YelvaBedroom] = (RoomGridType.Bedroom, RoomGridType.WallRoomOuter),
    };

    /// <summary>The openings between the rooms: cells on both sides of a low wall's gap, the front door and the garden steps.</summary>
    public static readonly List<Vector2> Doorways =
    [
        .. AlongX(9, 10, 13), .. AlongX(9, 16, 19), .. AlongX(9, 23, 26), .. AlongX(9, 27, 29), .. AlongX(28, 4, 7), .. AlongX(21, 11, 14), .. AlongX(1, 12, 14),
        .. AlongY(9, 12, 15), .. AlongY(9, 18, 21), .. AlongY(30, 5, 8),
    ];

    public static SceneObject Build()
    {
        SceneObject grids = new("Grids") { Components = { new GridAreas { _doorways = Doorways }, new RoomToWalk() } };
        foreach (PlanPiece floor in HousePlan.Floors)
            grids.Children.Add(Floor(floor, HouseRooms.At(floor.X, floor.Y)));

        // The kitchen's left wall has room for its window only.
        foreach (PlanPiece wall in HousePlan.Walls.Where(static wall => wall.Art != "wall-kitchen-left"))
            grids.Children.Add(Wall(wall, HouseRooms.At(wall.X, wall.Y)));
        return grids;
    }

    /// <summary>Cells over a part of a floor, or of a roof above it. The name is saved with every piece that stands there.</summary>
    public static SceneObject Floor(string name, GridArea grid, float x, float y, int wide, int deep, float height = 0)
    {
        grid._cellSize = HousePlan.CellWidth;
        for (int row = 0; row < deep; row++)
            for (int column = 0; column < wide; column++)
                AddCell(grid, row, column, HousePlan.ToWorld(x + column + 0.5f, y + row + 0.5f, height));
        return Surface(name, grid, HousePlan.ToWorld(x, y, height), HousePlan.ToWorld(x + wide, y, height),
            HousePlan.ToWorld(x + wide, y + deep, height), HousePlan.ToWorld(x, y + deep, height));
    }

    private static SceneObject Floor(PlanPiece floor, RoomType room) =>
        Floor($"Floor {room}", new GridArea { _roomType = room, _roomGridType = _types[room].Floor }, floor.X, floor.Y, (int)floor.Wide, (int)floor.Deep);

    /// <summary>One row at the height of the eyes. What hangs there fits every wall of the same side.</summary>
    private static SceneObject Wall(PlanPiece wall, RoomType room)
    {
        bool isLeft = wall.Wide == 0;
        GridArea grid = new()
        {
            _roomType = room, _roomGridType = _types[room].Wall, _poolName = isLeft ? CellMarkers.OnLeftWall : CellMarkers.OnWall,

            // Twice as wide as on the floor: a child's finger doesn't keep to a line.
            _cellSize = 2 * HousePlan.CellWidth,
            _surfaceTypes = isLeft
                ? [RoomGridType.WallBathroomLeft, RoomGridType.WallRoomOuter]
                : [RoomGridType.WallKitchen, RoomGridType.WallQX, RoomGridType.WallRoomInner],
        };
        for (int i = 0; i < wall.Wide + wall.Deep; i++)
            AddCell(grid, isLeft ? i : 0, isLeft ? 0 : i, At(i + 0.5f, Footprint.WallHeight));
        float length = wall.Wide + wall.Deep, low = Footprint.WallHeight - WallReach, high = Footprint.WallHeight + WallReach;
        return Surface($"Wall {room}", grid, At(0, low), At(length, low), At(length, high), At(0, high));

        Vector2 At(float along, float height) => HousePlan.ToWorld(wall.X + (isLeft ? 0 : along), wall.Y + (isLeft ? along : 0), height);
    }

    private static void AddCell(GridArea grid, int row, int column, Vector2 place) => grid._cells.Add(new Cell(row, column, place, place));

    /// <summary>Behind everything: a tap is meant for the floor that one sees.</summary>
    private static SceneObject Surface(string name, GridArea grid, params Vector2[] outline) => new(name)
    {
        Layer = GridArea.Layer,
        LocalPosition = new Vector3(0, 0, 1),
        Components = { grid, new PolygonCollider { IsTrigger = true, Outline = outline } },
    };

    private static IEnumerable<Vector2> AlongX(int y, int from, int to) =>
        Enumerable.Range(from, to - from).SelectMany(x => new[] { HousePlan.ToWorld(x + 0.5f, y - 0.5f), HousePlan.ToWorld(x + 0.5f, y + 0.5f) });

    private static IEnumerable<Vector2> AlongY(int x, int from, int to) =>
        Enumerable.Range(from, to - from).SelectMany(y => new[] { HousePlan.ToWorld(x - 0.5f, y + 0.5f), HousePlan.ToWorld(x + 0.5f, y + 0.5f) });
}

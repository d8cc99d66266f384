using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>
/// Walls that are painted while one looks on. Each cell has a drawing of its own, so that new paint runs along the wall. The
/// paths of their looks are in the players' saved games: they never change.
/// </summary>
public static class PaintedWalls
{
    public static readonly Asset<RoomTilemapSO> ParentsFaded = Look("wall-parents-faded", 10), ParentsHearts = Look("wall-parents-hearts", 10);
    public static readonly Asset<RoomTilemapSO> LittleFaded = Look("wall-little-faded", 9), LittleClouds = Look("wall-little-clouds", 9);

    /// <summary>Where somebody stands who paints it, in cells from the wall's far end; and its look when the family moves in.</summary>
    private static readonly Dictionary<string, (RoomType Room, float Painter, Asset<RoomTilemapSO> First)> _walls = new()
    {
        ["wall-parents"] = (RoomType.BedroomParents, 7, ParentsFaded),
        ["wall-little"] = (RoomType.YelvaBedroom, 5, LittleFaded),
    };

    public static Resource[] All => [ParentsFaded, ParentsHearts, LittleFaded, LittleClouds];

    public static bool Has(PlanPiece piece) => _walls.ContainsKey(piece.Art);

    /// <summary>In place of the drawing of the whole wall.</summary>
    public static SceneObject Build(PlanPiece wall)
    {
        (RoomType room, float painter, _) = _walls[wall.Art];
        Vector2 first = HousePlan.ToWorld(wall.X, wall.Y + 0.5f);
        Particles fresh = Fresh();
        return new SceneObject("", first.X, first.Y)
        {
            Components =
            {
                new TileMap { SortingLayer = nameof(PlanLayer.Wall) },
                new TilemapChanger
                {
                    _roomType = room, _roomGridType = RoomGridType.WallRoomOuter, _roomTileType = RoomTileType.WallOuterBigLeft, _fresh = fresh,
                    _tilePositionIds = [.. Enumerable.Range(0, (int)wall.Deep).OrderBy(cell => Math.Abs(cell + 0.5f - painter)).Select(static cell => (0, cell))],
                },
            },
            Children = { new("Fresh") { Components = { fresh } } },
        };
    }

    public static List<RoomTilemapSO> FirstLook(RoomType room) => [.. _walls.Values.Where(wall => wall.Room == room).Select(static wall => wall.First.Value)];

    /// <summary>Gives the rooms of a scene their walls.</summary>
    public static void Join(SceneObject scene)
    {
        List<TilemapChanger> walls = scene.GetAllBelow<TilemapChanger>();
        foreach (RoomObject room in scene.GetAllBelow<RoomObject>())
            if (walls.FindAll(wall => wall.RoomType == room.Owner.Get<RoomSetController>()!.RoomType) is { Count: > 0 } own)
                room.Owner.Add(new RoomTilemap { _tilemapChanger = own });
    }

    public static Asset<RoomTilemapSO> Look(string art, int cells) => new("Walls/" + art, () => new RoomTilemapSO
    {
        _pieces = [.. Enumerable.Range(0, cells).Select(cell => Pictures.Get($"{art}-{cell}"))],
        _roomTileType = RoomTileType.WallOuterBigLeft, _roomGridType = RoomGridType.WallRoomOuter, _pathToLoad = "Walls/" + art,
    });

    private static Particles Fresh() => new()
    {
        SortingLayer = nameof(PlanLayer.Wall), Order = 1, PlayOnEnable = false, Pictures = Effects.Drawings("sparkle"), Burst = 3, Duration = 0,
        Life = (0.5f, 1.1f), Speed = (0, 0.1f), Size = (0.4f, 0.8f), Start = new Vector2(0, 1.3f), From = new Vector2(0.2f, 1.1f), Turn = (0, 30),
        SizeOverLife = Effects.Pop(), ColorOverLife = Effects.FadeOut(Color.White),
    };
}

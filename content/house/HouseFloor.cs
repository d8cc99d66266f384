using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>Where the family can walk: all rooms and the garden steps, less the low walls and what stands about.</summary>
public static class HouseFloor
{
    private const float LowWall = 0.15f;
    private static readonly string[] _tiled = ["floor-kitchen", "floor-hallway", "floor-bathroom"];

    public static SceneObject Rooms()
    {
        SceneObject floor = new("Walkable floor") { Layer = "Ground" };
        foreach (PlanPiece room in HousePlan.Floors)
            AddPart(floor, Corners(room.X, room.Y, room.Wide, room.Deep), Array.IndexOf(_tiled, room.Art) < 0 ? "board" : "tile");
        AddPart(floor, Corners(11, 20.5f, 3, 3.5f), "stone"); // the garden steps
        foreach (PlanPiece wall in HousePlan.Partitions)
            floor.Components.Add(new FloorBlock { Outline = Corners(wall.X, wall.Y, Math.Max(wall.Wide, LowWall), Math.Max(wall.Deep, LowWall)) });
        return floor;
    }

    /// <summary>The lawn between house and fence, with the soft ground and the terrace on it.</summary>
    public static SceneObject Garden()
    {
        Vector2[] lawn = Corners(0.4f, 0.5f, 33.6f, 21);
        SceneObject floor = new("Walkable floor")
        {
            Layer = "Ground",
            Components = { new FloorArea { Outline = lawn }, new PolygonCollider { IsTrigger = true, Outline = lawn } },
        };
        AddKind(floor, lawn, "grass");
        AddKind(floor, Corners(0.5f, 2, 11, 13), "rug");
        AddKind(floor, Corners(12, 1, 9, 15), "stone");
        return floor;
    }

    /// <summary>For the piece's own object, so that the floor changes when it is moved.</summary>
    public static FloorBlock Under(PlanPiece piece) =>
        new() { Outline = [.. Corners(piece.X, piece.Y, piece.Wide, piece.Deep).Select(corner => corner - piece.Pivot)] };

    /// <summary>So that steps on it sound of what it is made of.</summary>
    public static void Carpet(SceneObject carpet, PlanPiece piece) =>
        AddKind(carpet, [.. Corners(piece.X, piece.Y, piece.Wide, piece.Deep).Select(corner => corner - piece.Pivot)], "rug");

    private static void AddPart(SceneObject floor, Vector2[] outline, string kind)
    {
        floor.Components.Add(new FloorArea { Outline = outline });

        // Feels the taps that send somebody there.
        PolygonCollider area = new() { IsTrigger = true, Outline = outline };
        floor.Components.Add(area);
        floor.Components.Add(new FloorKind { _area = area, _kind = kind });
    }

    private static void AddKind(SceneObject floor, Vector2[] outline, string kind)
    {
        // Off, it only measures: no finger feels it.
        PolygonCollider area = new() { IsTrigger = true, Outline = outline, Enabled = false };
        floor.Components.Add(area);
        floor.Components.Add(new FloorKind { _area = area, _kind = kind });
    }

    private static Vector2[] Corners(float x, float y, float wide, float deep) =>
        [HousePlan.ToWorld(x, y), HousePlan.ToWorld(x + wide, y), HousePlan.ToWorld(x + wide, y + deep), HousePlan.ToWorld(x, y + deep)];
}

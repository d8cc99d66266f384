using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Content;

/// <summary>The white, red and green tiles that show where furniture may stand.</summary>
internal static class CellMarkers
{
    public const string OnFloor = "GridCell";
    public const string OnWall = "GridCellWall";
    public const string OnLeftWall = "GridCellWallLeft";

    /// <summary>On carpets, and below the circles for people.</summary>
    private const int Order = 4;

    public static readonly Template<SceneObject> Floor = Marker("Effects/FloorCell", "cell-floor", "Floor");
    public static readonly Template<SceneObject> Wall = Marker("Effects/WallCell", "cell-wall", "Wall", -HousePlan.CellUp);
    public static readonly Template<SceneObject> LeftWall = Marker("Effects/LeftWallCell", "cell-wall-left", "Wall", -HousePlan.CellUp);

    public static Resource[] All => [Floor, Wall, LeftWall];

    public static IEnumerable<Pool> Pools =>
    [
        new() { name = OnFloor, objectToPool = Floor, poolSize = 24 },
        new() { name = OnWall, objectToPool = Wall, poolSize = 4 },
        new() { name = OnLeftWall, objectToPool = LeftWall, poolSize = 4 },
    ];

    /// <param name="foot">Where the drawing begins, from the cell's middle.</param>
    private static Template<SceneObject> Marker(string path, string art, string layer, float foot = 0) => new(path, () => new SceneObject("Cell")
    {
        Components = { new CellGO() },
        Children = { new SceneObject("Picture", 0, foot) { Components = { new Sprite(art) { SortingLayer = layer, Order = Order } } } },
    });
}

/*
 * Tests how TilemapChanger lays a new floor, once as a sweep over time and once by the kind of
 * each tile. Floor builds a single row of cells laid with _old, and Count tells how many of them
 * show a given picture, so each test can compare numbers before and after.
 */
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.View;

public sealed class TilesTests
{
    private static readonly Picture _old = Pictures.Get("box")!, _new = Pictures.Get("sink")!, _edge = Pictures.Get("stove")!;

    [Fact]
    public void A_sweep_reaches_all_its_cells_and_then_tells()
    {
        using GameRun game = new();
        TilemapChanger floor = Floor(game, 100);
        bool done = false;
        floor.SetTilemapAnimated(new RoomTilemapSO { _tilemap = _new }, 1, () => done = true);
        game.Run(0.08f);
        // After 0.08 seconds some of the hundred cells must be changed, but far from all: the
        // floor is swept and not swapped at once.
        Assert.InRange(Count(floor, _new), 6, 60);
        game.Run(0.3f);
        Assert.Equal((100, true), (Count(floor, _new), done));
    }

    [Fact]
    public void A_pattern_changes_only_where_its_piece_lies()
    {
        using GameRun game = new();
        TilemapChanger floor = Floor(game, 10);
        // One cell of ten becomes an edge, so a piece for floorA may touch only the other nine.
        floor.tilemap[0, 0] = _edge;
        floor._tileVariants = [new(_old, RoomTileVariationType.floorA), new(_edge, RoomTileVariationType.floorEdgeA)];

        floor.SetTilemap([new() { _tilemap = _new, _roomTileVariationType = RoomTileVariationType.floorA }, new() { _roomTileVariationType = RoomTileVariationType.floorB }]);
        Assert.Equal((9, 1), (Count(floor, _new), Count(floor, _edge)));
        // The nine cells must be found again although they now show _new, which isn't among the
        // variants given above.
        floor.SetTilemap([new() { _tilemap = _old, _roomTileVariationType = RoomTileVariationType.floorA }]);
        Assert.Equal((9, 1), (Count(floor, _old), Count(floor, _edge)));
        // The piece for floorB found no cell to lie on, but is kept. The new floorA replaces the
        // old one and stands last.
        Assert.Equal([RoomTileVariationType.floorB, RoomTileVariationType.floorA], floor.RoomTilemapSO!.Select(static tiles => tiles.RoomTileVariationType)); // all of it is saved
    }

    private static int Count(TilemapChanger floor, Picture tile) => floor._tilePositionIds.Count(cell => floor.tilemap[cell.X, cell.Y] == tile);

    private static TilemapChanger Floor(GameRun game, int cells)
    {
        TilemapChanger floor = new() { _tilePositionIds = [.. Enumerable.Range(0, cells).Select(static i => (i, 0))] };
        game.Stage.Scene.Children.Add(new SceneObject { Components = { new TileMap(), floor } });
        // Lays _old on each cell, so the counts start from a full floor.
        floor.SetTilemap(floor.tilemap, _old);
        return floor;
    }
}

/*
 * Shows two ways of changing a tiled floor at run time. Floor puts a TileMap and its
 * TilemapChanger on an outer object and a painter on a child, and the painter reaches the changer
 * through GetAbove. Sweeper lays whole floors in an endless chain of callbacks, while PatternLayer
 * lays a checkerboard and then swaps one kind of tile at a time from a coroutine.
 */
using System.Collections;
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Demo;

/// <summary>A kitchen that gets one new floor after the other, each in a sweep, and beside it a pattern whose tiles change kind by kind.</summary>
internal static class NewFloors
{
    private const int Wide = 13;
    private const int Deep = 9;

    /// <summary>
    /// Read through Tile, which wraps the number round, so the painters may count on without end:
    /// number 7 gives tile-mint again.
    /// </summary>
    private static readonly string[] _tiles = ["tile-cream", "tile-mint", "tile-oak", "tile-stars", "tile-sky", "tile-flowers"];

    public static readonly Template<SceneObject> Template = new("Scenes/NewFloors", static () => new SceneObject("New floors")
    {
        Children =
        {
            new("Camera", 0, -6) { Components = { new Camera { Size = 6.5f } } },
            Floor("Kitchen", HousePlan.ToWorld(0.5f, 0.5f), new Sweeper()),
            Floor("Bathroom", HousePlan.ToWorld(0.5f, Deep + 1.5f), new PatternLayer()),
        },
    });

    /// <summary>In the order of a broom that goes from the far corner to the near one.</summary>
    private static IEnumerable<(int X, int Y)> Cells =>
        Enumerable.Range(0, Wide * Deep).Select(static i => (X: i % Wide, Y: i / Wide)).OrderBy(static cell => cell.X + cell.Y);

    /// <summary>
    /// The cells are copied into the changer in their sorted order: (0, 0), then (1, 0) and (0, 1),
    /// and so on up to (12, 8).
    /// </summary>
    private static SceneObject Floor(string name, Vector2 place, Component painter) => new("", place.X, place.Y)
    {
        Components = { new TileMap { SortingLayer = "Floor" }, new TilemapChanger { _tilePositionIds = [.. Cells] } },
        Children = { new SceneObject(name) { Components = { painter } } },
    };

    private static RoomTilemapSO Tile(int number, RoomTileVariationType type = RoomTileVariationType.None) =>
        new() { _tilemap = Pictures.Get(_tiles[number % _tiles.Length]), _roomTileVariationType = type };

    private sealed class Sweeper : Component
    {
        /// <summary>
        /// Starts at 1 because tile 0 is laid at once on the first frame.
        /// </summary>
        private int _next = 1;

        protected internal override void OnFirstFrame()
        {
            Owner.GetAbove<TilemapChanger>()!.SetTilemap(Tile(0));
            Sweep();
        }

        /// <summary>
        /// Passes itself as the callback, so the end of one sweep starts the next with the
        /// following tile.
        /// </summary>
        private void Sweep() => Owner.GetAbove<TilemapChanger>()!.SetTilemapAnimated(Tile(_next++), 1, Sweep);
    }

    private sealed class PatternLayer : Component
    {
        protected internal override void OnFirstFrame()
        {
            TilemapChanger floor = Owner.GetAbove<TilemapChanger>()!;
            floor.SetTilemap(Tile(0));
            // Cells with an odd sum get tile 1 and the others keep tile 0, which makes the
            // checkerboard.
            foreach ((int x, int y) in floor._tilePositionIds)
                if ((x + y) % 2 == 1)
                    floor.tilemap[x, y] = Tile(1).Tilemap;
            // Must agree with the cells just laid: tile 0 is noted as floorA, tile 1 as floorB.
            floor._tileVariants = [new(Tile(0).Tilemap, RoomTileVariationType.floorA), new(Tile(1).Tilemap, RoomTileVariationType.floorB)];
            Run(IeChange(floor));
        }

        private static IEnumerator IeChange(TilemapChanger floor)
        {
            // Counts on from the two tiles already laid. Even numbers change floorA and odd ones
            // floorB, so at half a second a step each kind changes once a second: 2 puts tile-oak
            // on floorA, 3 puts tile-stars on floorB.
            for (int i = 2; ; i++)
            {
                yield return Wait.Seconds(0.5);
                floor.SetTilemap([Tile(i, i % 2 == 0 ? RoomTileVariationType.floorA : RoomTileVariationType.floorB)]);
            }
        }
    }
}

/*
 * Tests GridArea against small footprints built by hand. Row makes a line of cells one unit apart,
 * and Footprint makes a ProductGrid whose children are the points that need a cell. Asking whether
 * a footprint fits already takes cells for it, so the order of calls matters: ClearFor has to
 * follow a failed try before those cells count as free again.
 */
using System.Numerics;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

/// <summary>Cells and footprints: who fits where.</summary>
public sealed class GridTests : IDisposable
{
    private readonly GameRun _game = new();

    public GridTests() => _game.Open("MainMenu");

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The cells lie at 0, 1, 2 and 3, so each reaches half a unit to either side. 3.6 is 0.6 past
    /// the last one and finds none, which the test turns into -1.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0)] // between two cells the first counts
    [InlineData(0.51f, 1)]
    [InlineData(-0.5f, 0)] // just within reach
    [InlineData(-0.51f, -1)]
    [InlineData(3.6f, -1)]
    public void A_point_belongs_to_the_nearest_cell_within_half_of_it(float x, int column) =>
        Assert.Equal(column, Row(4).NearestTo(new Vector2(x, 0))?.Col ?? -1);

    [Fact]
    public void A_footprint_takes_its_cells_once()
    {
        GridArea grid = Row(4);
        // The points are offsets: the table needs cells 1 and 2, the other one 3 and 4, and there
        // is no cell 4.
        ProductGrid table = Footprint(1, 0, 1), other = Footprint(3, 0, 1);
        Assert.True(grid.CanBePlaced(table, out Cell? target));
        Assert.Equal(1, target!.Col);
        Assert.False(grid.CanBePlaced(table, out _)); // not cleared in between

        Assert.False(grid.CanBePlaced(other, out _)); // it hangs over the edge, and keeps what it got
        Assert.Equal(other.Owner, grid.Cells[3].BusyFor);
        Assert.False(grid.CanBePlacedSomewhere(other));
        grid.ClearFor(other);

        grid.SetOnGrid(table);
        Assert.True(grid.IsAllCellsBusyBy(grid.GetCells(table), table));
        // The table holds 1 and 2, so 0 and 3 are free but not next to each other, and the other
        // footprint needs two in a row.
        Assert.False(grid.GetRandomCells(other, out GridArea.CellsParams free));
        Assert.Empty(free.allCells);
        // Destroying the table gives its cells back with no call to ClearFor. The first pair that
        // fits is then 0 and 1.
        table.Owner.Destroy();
        Assert.True(grid.GetRandomCells(other, out free));
        Assert.Equal([0, 1], free.allCells.Select(static cell => cell.Col));
    }

    /// <summary>
    /// Points at 1 and 1.2 both have cell 1 as their nearest, and one cell cannot serve both.
    /// </summary>
    [Fact]
    public void Two_points_on_one_cell_never_fit() => Assert.False(Row(4).CanBePlaced(Footprint(1, 0, 0.2f), out _));

    /// <summary>
    /// A null type stands for a product that lists no grid types. It is refused by the first kind
    /// of surface in the row tried here and accepted by the second, even in another room.
    /// </summary>
    [Theory]
    [InlineData(true, RoomGridType.Hall, RoomType.None, RoomGridType.Kitchen, true)] // any floor takes floor things
    [InlineData(true, RoomGridType.Hall, RoomType.None, RoomGridType.WallKitchen, false)]
    [InlineData(true, RoomGridType.IncorrectForALL, RoomType.None, null, false)]
    [InlineData(false, RoomGridType.Hall, RoomType.Hall, RoomGridType.Hall, true)]
    [InlineData(false, RoomGridType.Hall, RoomType.Kitchen, RoomGridType.Hall, false)] // another room
    [InlineData(false, RoomGridType.Hall, RoomType.Kitchen, null, true)]
    public void A_surface_takes_what_belongs_there(bool byType, RoomGridType surface, RoomType room, RoomGridType? type, bool isWelcome)
    {
        GridArea grid = new() { _placeBySurfaceType = byType, _roomGridType = surface, _roomType = room };
        // The product belongs to the hall in every row, so the room of the surface is what makes
        // the difference.
        ProductGO product = new() { _productSO = new ProductSO { _roomGridTypes = type is { } one ? [one] : [], _roomTypes = [RoomType.Hall] } };
        Assert.Equal(isWelcome, grid.IsGridTypeCorrect(product, grid));
    }

    private GridArea Row(int length)
    {
        GridArea grid = new() { _cellSize = 1, _cells = [.. Enumerable.Range(0, length).Select(static x => new Cell(0, x, new Vector2(x, 0), default))] };
        _game.Stage.Scene.Children.Add(new SceneObject("Row") { Components = { grid } });
        return grid;
    }

    private ProductGrid Footprint(float x, params float[] points)
    {
        SceneObject footprint = new("Footprint", x) { Components = { new ProductGrid() } };
        // The points are named by row and column, here row 0 and column i, and placed relative to
        // the footprint.
        for (int i = 0; i < points.Length; i++)
            footprint.Children.Add(new SceneObject($"[0, {i}]", points[i]));
        _game.Stage.Scene.Children.Add(footprint);
        return footprint.Get<ProductGrid>()!;
    }
}

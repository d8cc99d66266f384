/*
 * Checks the ghost that marks where the sofa belongs: it takes no cells itself, and it draws the
 * sofa to its place from wherever the finger lets go. The constructor opens the house, spawns the
 * sofa, shows the ghost at plan point (12, 15) and only then ties the two together. The tests drop
 * the sofa with DropAt, let time run, and compare the count of completions, the sofa's place and
 * the cells of the hall.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Rooms;

/// <summary>A ghost shows where a piece belongs, and draws it there.</summary>
public sealed class GhostTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly ProductGO _sofa;
    private readonly HelperProductGO _ghost;
    private int _completed;

    public GhostTests()
    {
        _game.Open("MainMenu");
        _game.Player.Open(HouseInside.Scene);
        _game.Run(0.1f);
        _sofa = MovingDay.Sofa.Spawn();
        _ghost = MovingDay.ShowGhost(MovingDay.Sofa, 12, 15);
        // Counted rather than noted as a flag, so that a second report for one flight would show.
        _ghost.OnCompleted += (_, _) => _completed++;
        _ghost.InitProductGO(_sofa);
        _game.Run(0.1f);
    }

    private static GridArea Hall => GridAreas.Instance!._grids.Find(static grid => grid.RoomType == RoomType.Hall)!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_ghost_is_nothing_but_looks()
    {
        Assert.True(_game.Stage.Floor.Contains(_ghost.Owner.Place));
        Assert.Equal(0, CellsOf(_ghost.Owner));
        Assert.DoesNotContain(_ghost.Owner.GetAllBelow<Collider>(), static collider => collider.IsRunning);
        // One marker for each of the eight cells that the sofa covers once it stands.
        Assert.Equal(8, _ghost._createCellDuplicates.Count(static marker => marker.IsRunning));
    }

    [Theory]
    [InlineData(20, 24)] // the lawn
    [InlineData(16.3f, 28)] // the bin
    [InlineData(14, 18)] // where it would also fit
    [InlineData(12, 15)]
    public void Wherever_the_piece_is_let_go_it_flies_onto_its_ghost(float x, float y)
    {
        bool binned = false;
        Trash.OnDelete += _ => binned = true;
        DropAt(x, y);
        // After 0.4 s the sofa is still on its way; after 1.1 s in all it must have arrived and
        // been reported once.
        _game.Run(0.4f);
        Assert.Equal(0, _completed);

        _game.Run(0.7f);
        Assert.Equal(1, _completed);
        Assert.False(binned);
        Assert.Equal(HousePlan.ToWorld(12, 15), _sofa.Owner.Place, static (a, b) => Vector2.Distance(a, b) < 0.01f);
        Assert.Equal("Floor Hall", _sofa.ProductParamSE.gridAreaName);
        Assert.Equal(8, CellsOf(_sofa.Owner));
        Assert.False(_ghost.Owner.IsActive);
    }

    [Fact]
    public void Where_something_else_has_come_to_stand_nothing_is_reported_done()
    {
        // Takes one cell under the ghost for Mama, so the sofa cannot land there although it was
        // let go at a spot that otherwise works.
        Hall.NearestTo(HousePlan.ToWorld(12.5f, 15.5f))!.MarkBusy(_game.Find("Mama"));
        DropAt(14, 18);
        _game.Run(1.5f);
        Assert.Equal(0, _completed);
        Assert.True(_ghost.Owner.IsActive);
        Assert.NotEqual(HousePlan.ToWorld(12, 15), _sofa.Owner.Place);
    }

    /// <summary>
    /// A cell is held by a footprint, which hangs below its piece, so it is counted by descent and
    /// not by equality. Free cells fail the pattern.
    /// </summary>
    private static int CellsOf(SceneObject piece) => Hall.Cells.Count(cell => cell.BusyFor is { } footprint && footprint.IsBelow(piece));

    private void DropAt(float x, float y)
    {
        Camera camera = Camera.Main!;
        // Shifts the finger by the screen distance between the sofa's origin and the goal, since
        // it may hold the sofa beside that origin.
        Vector2 from = _game.Player.PlaceOf(_sofa.Owner), to = from + camera.ToScreen(HousePlan.ToWorld(x, y)) - camera.ToScreen(_sofa.Owner.Place);
        _game.Player.Carry(from, to);
        _game.Player.LetGo(to);
    }
}

/*
 * Carries furniture with real finger input and checks where it lands, which cells it occupies and
 * how the family gets out of its way. The constructor brings the game to the moving-day scene and
 * clears away what would disturb; xUnit builds a new instance for each test, so tests share no
 * run. Way works out the finger's path, Carry follows it and leaves the finger down, and MoveTo
 * also lets go and waits. AssertHolds then reads from the cells whether a piece has claimed its
 * place.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests.Rooms;

/// <summary>A finger rests on a piece of furniture and carries it through the house.</summary>
public sealed class MovingTests : IDisposable
{
    private readonly GameRun _game = new();

    public MovingTests()
    {
        CoinsDataStore.AddCoins(1); // nobody needs to be shown how to begin
        Variant.BeginUnguided(); // else it goes to the last place that fitted
        _game.Open("MainMenu");
        _game.Player.Open(MovingDay.Template);
        _game.Stage.Find<WishController>()!.Destroy(); // it would give the family ideas
        _game.Find<CameraZoom>("Camera").AddBlocker(null, "only carrying is tried");
        _game.Run(0.3f);

        // Out of the finger's way.
        foreach ((LocationPerson person, int place) in LocPersonsHolder.GetAll().Select(static (person, i) => (person, i)))
            person.Owner.Place = HousePlan.ToWorld(3 + 1.5f * place, 7.8f);
    }

    /// <summary>
    /// Walks the grids anew at each use, so it shows the cells as they are at that moment.
    /// </summary>
    private static IEnumerable<Cell> AllCells => GridAreas.Instance!._grids.SelectMany(static grid => grid.Cells);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_sofa_comes_along_over_its_cells_and_snaps_in()
    {
        ProductGO sofa = Piece("SofaBerry");
        // The view is noted after the carrying and compared after the drop, so it must not slip
        // while the sofa snaps in.
        Vector2 goal = Carry("SofaBerry", 12.2f, 15.3f), view = Camera.Main!.Owner.Place;
        _game.Run(0.6f);
        Assert.Equal(1.1f, sofa.Owner.Find("_visualSprite")!.Place.Y - sofa.Owner.Place.Y, 0.01f);
        Assert.False(sofa.Owner.Get<FloorBlock>()!.IsRunning); // it hangs in the air
        // The eight cells under the sofa are lit while it hangs there, as many as it holds once it
        // stands.
        Assert.Equal(8, AllCells.Count(static cell => cell._cellGO is { IsRunning: true }));

        _game.Player.LetGo(goal);
        _game.Run(0.6f);
        // Let go at 12.2 and 15.3, it settles on the whole cells 12 and 15.
        Assert.Equal(HousePlan.ToWorld(12, 15), sofa.Owner.Place, Near);
        Assert.Equal(view, Camera.Main.Owner.Place);
        Assert.True(sofa.Owner.Find("MainImg")!.IsActive);
        // The floor is closed again under the sofa, so people walk round it. While it hung in the
        // air its block was switched off.
        Assert.False(_game.Stage.Floor.Contains(sofa.Owner.Place));
        Assert.Equal(("Floor Hall", RoomGridType.Hall, RoomType.Hall), (sofa.ProductParamSE.gridAreaName, sofa.ProductParamSE.roomGridType, sofa.ProductParamSE.roomType));
        Assert.Equal(sofa.Owner.Place, sofa.ProductParamSE.position);
        AssertHolds(sofa, 8);
    }

    /// <summary>Wherever the finger is within a cell.</summary>
    [Fact]
    public void Along_a_low_wall_a_piece_that_fits_shows_no_cell_of_the_next_room()
    {
        ProductGO pouf = Piece("PoufBerry");
        Vector2 finger = Carry("PoufBerry", 14.5f, 9.5f);
        List<string> shown = [];
        // Nine steps across and eight down give 72 places of the finger, all within about half a
        // cell of the first.
        for (float x = -0.5f; x <= 0.5f; x += 0.125f)
            for (float y = -0.4f; y <= 0.5f; y += 0.125f)
            {
                _game.Stage.Input.PutFinger(0, TouchPhase.Moved, finger + Camera.Main!.ToScreen(HousePlan.ToWorld(x, y)) - Camera.Main.ToScreen(Vector2.Zero));
                _game.Player.Frames(1);
                // Places where the pouf does not fit are left out. Cells of two rooms lit at once
                // would be joined by "and" into one name, which then differs from "Floor Hall".
                if (pouf.ProductGridPlacer!.canBePlaced)
                    shown.Add(string.Join(" and ", AllCells.Where(static cell => cell._cellGO is { IsRunning: true }).Select(static cell => cell.Grid!.Owner.Name).Distinct()));
            }

        // Needed because Assert.All is content with an empty list.
        Assert.NotEmpty(shown);
        Assert.All(shown, static rooms => Assert.Equal("Floor Hall", rooms));
    }

    [Theory]
    [InlineData("SofaBerry", 8, 15.5f, 19.5f)] // the pouf stands there
    [InlineData("SofaBerry", 8, 20, 24)] // the lawn
    [InlineData("SofaBerry", 8, 26.3f, 15)] // half over the edge
    [InlineData("LowShelf", 2, 12.4f, 20.8f)] // the same, and beyond the edge its end still finds a free cell
    public void Where_it_does_not_fit_it_glides_home_and_leaves_no_trace(string name, int cells, float x, float y)
    {
        ProductGO piece = Piece(name);
        // Only the first case runs into the pouf; in the others it merely stands by.
        MoveTo("PoufBerry", 16.5f, 19.5f);
        MoveTo(name, 12, 15);
        Vector2 home = piece.Owner.Place;

        _game.Player.LetGo(Carry(name, x, y));
        // After a tenth of a second the piece is still gliding, and its old cells must already be,
        // or still be, claimed for it.
        _game.Run(0.1f);
        AssertHolds(piece, cells); // nobody takes its place while it is on its way
        _game.Run(0.6f);
        Assert.Equal(home, piece.Owner.Place, Near);
        AssertHolds(piece, cells);
    }

    [Fact]
    public void Somebody_in_the_way_hops_aside_and_walks_round_it_from_then_on()
    {
        SceneObject welma = _game.Find("Welma");
        welma.Place = HousePlan.ToWorld(12.5f, 14.5f);
        MoveTo("SofaBerry", 12, 15);
        _game.Run(0.6f);
        // She must stand on open floor, to within 0.01, and not under the sofa. The distance below
        // shows that she did move, but no farther than two units.
        Assert.True(_game.Stage.Floor.Nearest(welma.Place, 0.01f, out _));
        Assert.InRange(Vector2.Distance(welma.Place, HousePlan.ToWorld(12.5f, 14.5f)), 0.2f, 2);
    }

    [Fact]
    public void Who_sits_on_a_sofa_gets_up_before_it_is_carried_off()
    {
        ProductGO sofa = Piece("SofaBerry");
        LocationPerson tavi = _game.Find("Tavi").Get<LocationPerson>()!;
        tavi.ChangeParentToActivityTransform(sofa.Owner);
        // The finger stays down, so he must be on his feet by the time the sofa is in the air, not
        // just after it lands.
        Carry("SofaBerry", 12, 15);
        Assert.False(tavi.Owner.IsBelow(sofa.Owner));
        Assert.True(_game.Stage.Floor.Contains(tavi.Owner.Place));
    }

    [Fact]
    public void Who_is_taken_from_a_chair_leaves_it_where_it_stands()
    {
        WishSitOnChair chair = _game.Find<WishSitOnChair>("ChairOak");
        Vector2 place = chair._productGO.Owner.Place;
        chair.StartWith(_game.Find("Tavi").Get<LocationPerson>()!);
        // Waits until he really sits on the chair; a drag before that would prove nothing about
        // the chair.
        _game.Until(() => _game.Find("Tavi").IsBelow(chair._productGO.Owner));
        _game.Run(1);

        _game.Drag(_game.PlaceOf("Tavi"), Camera.Main!.ToScreen(HousePlan.ToWorld(12, 15)));
        _game.Run(0.6f);
        Assert.Equal(place, chair._productGO.Owner.Place);
    }

    [Fact]
    public void Only_two_windows_are_out_of_reach_when_the_family_moves_in()
    {
        // One behind the sink, one behind the bed.
        Assert.Equal(["KitchenWindow", "ParentsWindow"], WishDragController.Instance!.WishDragZones.Where(static zone => zone.Blocked).Select(static zone => zone.Owner.Parent!.Name));
    }

    [Fact]
    public void A_covered_circle_waits_until_it_is_free_again()
    {
        WishDragZone circle = _game.Find<WishDragZone>("SofaLagoon");
        Assert.False(circle.Blocked);
        MoveTo("PoufBerry", 21.2f, 11.6f);
        Assert.True(circle.Blocked);
        // Being covered must also keep the wish from starting, not just mark the circle.
        Assert.False(circle.Wish!.CanBeStarted(_game.Find("Tavi").Get<LocationPerson>()!, out _));

        MoveTo("PoufBerry", 15.5f, 19.5f);
        Assert.False(circle.Blocked);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_is_shut_in_stays_as_long_as_there_is_anything_to_do_and_else_hops_over_what_shuts_him_in(bool isAnythingThere)
    {
        // The only way into the last bedroom.
        SceneObject welma = _game.Find("Welma");
        welma.Place = HousePlan.ToWorld(5, 34);
        if (!isAnythingThere)
            _game.TakeActivitiesAway(butFor: "CotMint"); // to which nobody goes by himself
        Camera.Main!.Owner.Place = new Vector2(-8, -8);
        MoveTo("SofaBerry", 6, 29);
        // Makes sure that the sofa really closes the way; otherwise she could simply walk out.
        Assert.False(_game.Stage.Floor.Contains(HousePlan.ToWorld(5.5f, 28.4f)));

        Vector2 last = welma.Place, middle = default;
        float longest = 0;
        // Keeps the longest step of any frame and the point halfway along it. Walking makes short
        // steps, so a hop stands out as the longest one.
        _game.Player.AfterFrame = () =>
        {
            if (Vector2.Distance(last, welma.Place) is var step && step > longest)
                (longest, middle) = (step, (last + welma.Place) / 2);
            last = welma.Place;
        };
        _game.Run(60);
        // Staying means that she is still on her side of row 29, where the sofa stands.
        Assert.Equal(isAnythingThere, welma.Place.Y < HousePlan.ToWorld(5, 29).Y);
        Assert.InRange(longest, 0, 2.5f);
        // Without anything to do, the middle of her longest step lies within 1.2 units of the
        // sofa, so she went over the sofa itself. Otherwise no such hop may show there.
        Assert.Equal(isAnythingThere, Vector2.Distance(middle, HousePlan.ToWorld(6, 29)) > 1.2f); // not through the low wall beside it
    }

    [Fact]
    public void A_quick_finger_pushes_the_house_even_if_it_pauses_on_a_sofa()
    {
        Vector2 sofa = _game.PlaceOf("SofaBerry"), place = Piece("SofaBerry").Owner.Place, view = Camera.Main!.Owner.Place;
        // The finger moves on before it has rested, so the stroke belongs to the view. The pause
        // of half a second above the house must not turn it into a grip.
        _game.Player.Hold(sofa, sofa + new Vector2(120, 0));
        _game.Run(0.5f);
        _game.Player.Hold(sofa + new Vector2(120, 0), sofa + new Vector2(200, 0));
        Assert.Equal(place, Piece("SofaBerry").Owner.Place);
        // The finger went right, so the view has gone left.
        Assert.True(Camera.Main.Owner.Place.X < view.X - 1);
    }

    [Fact]
    public void Of_two_fingers_the_last_one_on_a_sofa_has_it_and_carries_nothing_else()
    {
        Vector2 goal = Carry("SofaBerry", 12, 15), place = Piece("SofaBerry").Owner.Place;
        Second("PoufBerry", 15.5f, 17.5f);
        // The pouf is where it stood from the start: while the sofa is in hand, the second finger
        // cannot take another piece.
        Assert.Equal(HousePlan.ToWorld(15.5f, 19.5f), Piece("PoufBerry").Owner.Place, Near);
        Assert.Equal(place, Piece("SofaBerry").Owner.Place, Near);

        Second("SofaBerry", 13, 15);
        // The first finger has lost the sofa to the second, so lifting it at x = 12 must not pull
        // the sofa back from 13.
        _game.Player.LetGo(goal);
        _game.Run(0.6f);
        Assert.Equal(HousePlan.ToWorld(13, 15), Piece("SofaBerry").Owner.Place, Near);
        Assert.False(ProductUIGODragManager.IsDragNow);

        // Finger 1 goes down, moves and lifts, with 0.4 seconds after each, so that it rests long
        // enough to grip. The way is worked out at the call, from where the piece is then, even in
        // mid-air.
        void Second(string name, float x, float y)
        {
            (Vector2 from, Vector2 to) = Way(name, x, y);
            foreach ((TouchPhase phase, Vector2 at) in new[] { (TouchPhase.Began, from), (TouchPhase.Moved, to), (TouchPhase.Ended, to) })
            {
                _game.Stage.Input.PutFinger(1, phase, at);
                _game.Run(0.4f);
            }
        }
    }

    [Fact]
    public void A_finger_that_slides_off_the_window_puts_the_sofa_down()
    {
        Vector2 goal = Carry("SofaBerry", 12, 15);
        _game.Stage.Input.PutFinger(0, TouchPhase.Canceled, goal);
        _game.Run(0.6f);
        // Only asks that the sofa stands somewhere with its eight cells and that the drag is over,
        // not where it stands.
        AssertHolds(Piece("SofaBerry"), 8);
        Assert.False(ProductUIGODragManager.IsDragNow);
    }

    [Fact]
    public void What_hangs_in_the_air_when_the_scene_changes_hinders_nobody_in_the_next()
    {
        Carry("SofaBerry", 12, 15);
        _game.Player.Open(MovingDay.Template);
        Assert.False(ProductUIGODragManager.IsDragNow);
        // The finger is still down from the old scene and has to be lifted before MoveTo can begin
        // a new touch.
        _game.Player.LetGo(default);
        MoveTo("SofaBerry", 12, 15);
        AssertHolds(Piece("SofaBerry"), 8);
    }

    [Fact]
    public void A_picture_hangs_on_every_wall_of_its_side_and_nowhere_else()
    {
        ProductGO picture = Piece("SeaPicture").SetSO(new ProductSO { _roomGridTypes = [RoomGridType.WallKitchen] });
        _game.Player.LetGo(Carry("SeaPicture", 18.4f, 0.2f));
        _game.Run(0.6f);
        Assert.Equal(HousePlan.ToWorld(18, 0), picture.Owner.Place, Near);
        Assert.Equal("Wall QXRoom", picture.ProductParamSE.gridAreaName);

        // This wall is not of the kind the picture now accepts, so it returns to 18, 0 and not to
        // where it hung at first.
        _game.Player.LetGo(Carry("SeaPicture", 0, 13));
        _game.Run(0.6f);
        Assert.Equal(HousePlan.ToWorld(18, 0), picture.Owner.Place, Near);
    }

    [Fact]
    public void Things_can_stand_on_a_carpet_and_a_carpet_can_be_pushed_under_them()
    {
        MoveTo("PoufBerry", 21.5f, 14.5f);
        AssertAt(21.5f, 14.5f, Piece("PoufBerry"));
        MoveTo("PoufBerry", 12.5f, 14.5f);
        // The order is turned round here: the pouf stands first and the rug comes under it.
        MoveTo("RugHeart", 12.5f, 14);
        AssertAt(12.5f, 14, Piece("RugHeart"));

        MoveTo("SofaBerry", 13, 15); // but nothing on the pouf that stands there
        // The sofa is back at 11, 19, where it stood before, because the pouf occupies part of the
        // goal.
        AssertAt(11, 19, Piece("SofaBerry"));
    }

    [Fact]
    public void A_sofa_on_its_way_through_the_house_leaves_no_garbage()
    {
        Carry("SofaBerry", 12, 15);
        Circle(600); // everything has been used once
        Assert.Equal(0, Garbage.Of(() => Circle(600)));
        // A sofa dropped on the way would leave no garbage either, so it must still be in hand at
        // the end.
        Assert.True(Piece("SofaBerry").MouseDrag!.IsDraggingNow);
    }

    private static bool Near(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.01f;

    private static void AssertAt(float x, float y, ProductGO piece) => Assert.Equal(HousePlan.ToWorld(x, y), piece.Owner.Place, Near);

    /// <summary>
    /// Counts over all grids and expects the exact number, so cells left claimed at an old place
    /// fail the test just as missing ones do.
    /// </summary>
    private static void AssertHolds(ProductGO piece, int cells)
    {
        SceneObject footprint = piece.ProductGridPlacer!.ProductGrid!.Owner;
        Assert.Equal(cells, AllCells.Count(cell => cell.BusyFor == footprint));
    }

    private ProductGO Piece(string name) => _game.Find<ProductGO>(name);

    /// <summary>
    /// The 0.6 seconds are enough for the piece to snap in or to glide home, so it is at rest when
    /// this returns.
    /// </summary>
    private void MoveTo(string name, float x, float y)
    {
        _game.Player.LetGo(Carry(name, x, y));
        _game.Run(0.6f);
    }

    /// <summary>Until its middle hangs over a place given in cells; tells where the finger then is.</summary>
    private Vector2 Carry(string name, float x, float y)
    {
        (Vector2 from, Vector2 to) = Way(name, x, y);
        _game.Player.Carry(from, to);
        return to;
    }

    /// <summary>
    /// The finger starts on the piece and goes as far on the screen as the piece's own place must
    /// go. Both screen places are taken with the camera as it is now, so a view that moves later
    /// makes the result stale.
    /// </summary>
    private (Vector2 From, Vector2 To) Way(string name, float x, float y)
    {
        Camera camera = Camera.Main!;
        Vector2 from = _game.PlaceOf(name);
        return (from, from + camera.ToScreen(HousePlan.ToWorld(x, y)) - camera.ToScreen(_game.Find(name).Place));
    }

    /// <summary>
    /// An ellipse round 640, 350 that spans 340 to 940 across and 200 to 500 down. At 1/40 radian a
    /// frame, 600 frames make 15 radians, nearly two and a half turns. SinCos gives the sine first,
    /// hence y before x.
    /// </summary>
    private void Circle(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            (float y, float x) = MathF.SinCos(i / 40f);
            _game.Stage.Input.PutFinger(0, TouchPhase.Moved, new Vector2(640 + 300 * x, 350 + 150 * y));
            _game.Stage.Frame(1 / 60.0);
        }
    }
}

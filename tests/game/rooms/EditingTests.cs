/*
 * Taps, carries and bins furniture in an opened house and checks the two buttons, the cells a
 * piece takes and what is kept when the house opens again. The constructor opens the house for
 * each test through OpenHouse(), which also keeps the family out of the way, and collects in
 * _binned the names of what the bin takes. A first tap selects a piece and brings the buttons, and
 * only then can they be tapped, so the tests let time pass between the two. Pieces belong to the
 * opened scene and are looked up again by name after each opening.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests.Rooms;

/// <summary>The player taps furniture, turns it and puts it away.</summary>
public sealed class EditingTests : IDisposable
{
    private readonly GameRun _game = new();
    private readonly List<string> _binned = [];

    public EditingTests()
    {
        CoinsDataStore.AddCoins(1); // nobody needs to be shown how to begin
        OpenHouse();
        Trash.OnDelete += product => _binned.Add(product.Owner.Name);
    }

    private static Vector2 BinPlace => Trash.Instance!.Owner.Place;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_tap_offers_to_turn_a_piece_or_put_it_away_until_one_taps_elsewhere()
    {
        _game.Tap("ArmchairCoral");
        _game.Run(0.6f);
        // The widths are in pixels of the window: with a camera size of 5 and a height of 800, one
        // unit of the world is 80 pixels wide. At least 72 keeps a button large enough for a
        // finger.
        Assert.All(Buttons(), static width => Assert.True(width >= 72));

        _game.Tap("LowShelf");
        _game.Run(0.6f);
        Assert.Same(Piece("LowShelf"), ProductSelectionService.Instance!._currentSelectedProduct);
        Assert.All(Buttons(), static width => Assert.True(width >= 72));

        _game.Tap(ScreenOf(HousePlan.ToWorld(17, 24))); // the lawn
        _game.Run(0.6f);
        // Hidden buttons aren't removed but shrunk, so a width of 0 is what tells that nothing is
        // offered.
        Assert.All(Buttons(), static width => Assert.Equal(0, width));
    }

    /// <summary>The television is pushed half out of the picture, and touched as near to its edge as a finger gets.</summary>
    [Theory]
    [InlineData(1280, 800)]
    [InlineData(800, 1280)]
    [InlineData(1920, 1080)]
    [InlineData(2560, 1080)]
    public void At_no_edge_of_the_picture_a_second_tap_turns_a_piece_or_puts_it_away(float wide, float high)
    {
        _game.Stage.Device.Screen = new Vector2(wide, high);
        UIProductCollectionPanel.Instance!.Show();
        _game.Run(1);
        Camera camera = Camera.Main!;
        // Otherwise the camera would follow its own rules and leave the place that is set for each
        // edge.
        camera.Owner.Get<CameraObserve>()!.Enabled = false;
        ProductGO television = Piece("TvWood");
        foreach (Vector2 edge in new Vector2[] { new(-1, 0), new(-1, 1), new(0, 1), new(1, 1), new(1, 0), new(1, -1), new(0, -1), new(-1, -1) })
        {
            // Moves the camera and not the piece: for the edge 1, 0 it goes half a view to the
            // left, which leaves the middle of the television on the right border.
            camera.Owner.Place = television.Owner.Get<Collider>()!.Center - edge * camera.View.Size / 2;
            _game.Run(1.5f); // the panel of another room slides in
            // Where no part of it can be touched, there is nothing to test at this edge.
            if (Outermost(television) is not { } place)
                continue;

            _game.Tap(place);
            _game.Run(0.6f);
            Assert.All(["Bin button", "Turn button"], name => Assert.True(InterfacePlaces.IsInReach(_game.PlaceOf(name)), $"{name} at {edge}"));
            // The same point again. Had a button come to lie under the finger, this tap would
            // press it.
            _game.Tap(place);
            _game.Run(0.6f);
            // The same state is asked for at each edge, so a single turn on the way would show.
            Assert.True(television is { IsBeingDeleted: false, Owner.IsTurnedRound: true }, $"{edge}");
        }
    }

    /// <summary>Turned round it has another shape, and its buttons might find other places. A small finger taps near the edge of one.</summary>
    [Theory]
    [InlineData("Sink")]
    [InlineData("SofaLagoon")]
    public void Wherever_it_is_seen_who_taps_again_and_again_turns_a_piece_and_never_meets_the_bin(string name)
    {
        ProductGO piece = Piece(name);
        Camera camera = Camera.Main!;
        camera.Owner.Get<CameraObserve>()!.Enabled = false;
        // Parts of half the view, counted from its middle: -0.85 is close to the left border, 0 is
        // the middle and 1 would be the right border.
        foreach (Vector2 spot in new Vector2[] { new(-0.85f, 0.14f), new(-0.8f, 0.14f), new(-0.75f, 0.14f), new(-0.7f, 0.14f), new(-0.8f, -0.3f), new(0, 0.8f), new(0, -0.8f), new(0.6f, 0) })
        {
            camera.Owner.Place = piece.Owner.Get<Collider>()!.Center - spot * camera.View.Size / 2;
            _game.Run(1.5f); // the panel of another room slides in
            if (Outermost(piece) is not { } place)
                continue;

            _game.Tap(place);
            _game.Run(0.6f);
            // Measured once before the taps and 0.65 above the middle of the button. If the
            // buttons moved when the piece turns, a later tap would miss or meet the bin.
            Vector2 button = ScreenOf(_game.Find("Turn button").Place + new Vector2(0, 0.65f));
            for (int taps = 1; taps <= 4; taps++)
            {
                _game.Tap(button);
                _game.Run(0.5f);
                // Odd taps turn it round and even ones turn it back. After the fourth it is as at
                // the start, ready for the next spot.
                Assert.True(!piece.IsBeingDeleted && piece.Owner.IsTurnedRound == (taps % 2 == 1), $"Tap {taps} at {spot}");
            }
        }
    }

    [Fact]
    public void A_turned_sofa_takes_other_cells_stays_turned_and_is_sat_on_the_right_way()
    {
        ProductGO sofa = Piece("SofaLagoon");
        Vector2 before = sofa.Owner.Place;
        Cell[] cells = CellsOf(sofa);
        TurnRound("SofaLagoon");
        Assert.True(sofa.Owner.IsTurnedRound);
        Cell[] turned = CellsOf(sofa);
        // Eight cells in four rows and two columns: the long side now runs across the rows.
        Assert.Equal((8, 4, 2), (turned.Length, turned.Select(static cell => cell.Row).Distinct().Count(), turned.Select(static cell => cell.Col).Distinct().Count()));

        // Once more it is as it was, though it had to come away from the wall.
        _game.Tap("Turn button");
        _game.Run(1);
        // Compared exactly and not nearly, as small shifts would add up from turn to turn.
        Assert.Equal((before, false), (sofa.Owner.Place, sofa.Owner.IsTurnedRound));
        Assert.Equal(cells, CellsOf(sofa));

        _game.Tap("Turn button");
        _game.Run(1);
        OpenHouse();
        Assert.True(_game.Find("SofaLagoon").IsTurnedRound);
        // Compares the positions, since the opened house has other cells than the ones remembered
        // from before.
        Assert.Equal(turned.Select(static cell => cell.pos), CellsOf(Piece("SofaLagoon")).Select(static cell => cell.pos));
        LocationPerson tavi = _game.Find("Tavi").Get<LocationPerson>()!;
        // Sends him to the sofa directly, because OpenHouse() has removed what would hand out
        // wishes.
        _game.Find<WishSitOnSofa>("SofaLagoon").StartWith(tavi);
        _game.Until(() => tavi.Owner.IsBelow(_game.Find("SofaLagoon")));
        _game.Run(1);
        Assert.True(_game.Find("SofaLagoon").ToLocal(tavi.Owner.Place).X is > -1.5f and < 1.5f);
    }

    [Fact]
    public void Without_room_to_turn_a_piece_stays_as_it_is()
    {
        ProductGO sofa = Piece("SofaLagoon");
        Cell[] cells = CellsOf(sofa);
        // Marks the rest of the grid as taken by Mama, so that the sofa has just its own cells,
        // which don't suffice for its turned shape.
        foreach (Cell cell in cells[0].Grid!.Cells.Except(cells))
            cell.MarkBusy(_game.Find("Mama"));
        TurnRound("SofaLagoon");
        Assert.False(sofa.Owner.IsTurnedRound);
        Assert.Equal(cells, CellsOf(sofa));
    }

    /// <summary>
    /// The two distances lie on either side of the bin's reach, which thus ends between 2.9 and
    /// 3.05.
    /// </summary>
    [Theory]
    [InlineData(2.9f, true)]
    [InlineData(3.05f, false)]
    public void The_bin_takes_what_is_let_go_near_it_once(float distance, bool takes)
    {
        ProductGO sofa = Piece("SofaLagoon");
        LocationPerson tavi = _game.Find("Tavi").Get<LocationPerson>()!;
        // The finger doesn't hold the sofa at its own place. The offset between both is added to
        // the goal, so that it is the sofa, not the finger, that ends at the given distance from
        // the bin.
        Vector2 grip = _game.PlaceOf("SofaLagoon"), offset = grip - ScreenOf(sofa.Owner.Place), aside = new(500, 300);
        _game.Tap(grip);
        _game.Run(0.6f);
        // He sits on the sofa while it is carried, and must be on the floor afterwards instead of
        // vanishing with it.
        tavi.ChangeParentToActivityTransform(sofa.Owner);
        _game.Player.Carry(grip, aside);
        _game.Run(2); // the bin has come out
        Vector2 goal = ScreenOf(BinPlace + new Vector2(0, distance)) + offset;
        _game.Player.Hold(aside, goal);
        Assert.Equal(takes, _game.Find("Bin/Open").Active);

        _game.Player.LetGo(goal);
        // If the sofa was taken, this is a second request for the same piece and mustn't be
        // counted again. Otherwise the lamp goes, which shows that the bin still works.
        Trash.Instance!.DeleteItem(takes ? sofa : Piece("LampHoney")); // again, by whoever
        _game.Run(1);
        Assert.Equal([takes ? "SofaLagoon" : "LampHoney"], _binned);
        Assert.Equal(!takes, sofa.IsAlive());
        Assert.Equal(takes ? ProductParamState.NotPlaced : ProductParamState.Placed, sofa.ProductParamSE.productState);
        Assert.True(_game.Stage.Floor.Contains(tavi.Owner.Place));

        // The next one can be put away by its button.
        _game.Tap("ArmchairCoral");
        _game.Run(0.6f);
        _game.Tap("Bin button");
        Assert.Equal("ArmchairCoral", _binned[^1]);

        OpenHouse();
        // Looks in the newly opened house, so being binned must also have been stored.
        Assert.Equal(!takes, RoomDecorController.Instance!.ProductGOs.Any(static product => product.Owner.Name == "SofaLagoon"));
    }

    [Fact]
    public void The_bin_button_also_works_after_a_piece_had_to_glide_home()
    {
        Vector2 sofa = _game.PlaceOf("SofaLagoon"), lawn = ScreenOf(HousePlan.ToWorld(20, 24));
        _game.Tap("SofaLagoon");
        _game.Run(0.6f);
        _game.Player.Carry(sofa, lawn);
        _game.Run(0.5f);
        // No buttons while it is carried; they come back once it has glided home, which the next
        // tap relies on.
        Assert.All(Buttons(), static width => Assert.Equal(0, width));
        _game.Player.LetGo(lawn);
        _game.Run(1.5f);

        _game.Tap("Bin button");
        Assert.Equal(["SofaLagoon"], _binned);
        _game.Run(1);
        Assert.All(Buttons(), static width => Assert.Equal(0, width));
    }

    [Theory]
    [InlineData("KitchenWindow", "open", false)]
    [InlineData("WallCupboard", "open", true)]
    [InlineData("BigMirror", "light", true)]
    public void Things_answer_a_tap_themselves_and_what_is_built_in_stays(string thing, string shown, bool isOffered)
    {
        // Brings the things into the picture, since a tap is given by its place in the window.
        Camera.Main!.Owner.Place = new Vector2(4, -4);
        _game.Run(0.1f);
        _game.Tap(thing);
        _game.Run(1);
        Assert.True(_game.Find($"{thing}/{shown}").Active);
        // A piece is offered for turning or binning when the pointer has grown from 0. The window
        // is built in, so it opens but brings no pointer.
        Assert.Equal(isOffered, ProductSelectionService.Instance!._pointer.LocalScale.X > 0);

        _game.Tap(thing);
        _game.Run(1);
        Assert.False(_game.Find($"{thing}/{shown}").Active);
    }

    private static Vector2 ScreenOf(Vector2 place) => Camera.Main!.ToScreen(place);

    /// <summary>Of all places of the window where a finger meets the piece.</summary>
    private Vector2? Outermost(ProductGO piece)
    {
        // Tries 20 by 20 points of the bounds, borders included: i = 0 is the lowest corner and i
        // = 399 gives 19 / 19 both ways, the opposite one.
        Rect shape = piece.Owner.Get<Collider>()!.Bounds;
        // Keeps points where the piece itself is hit and not something before it. The cast to a
        // nullable makes an empty search end in null, where a plain vector would give 0, 0, a
        // place like any other.
        return Enumerable.Range(0, 400).Select(i => shape.Min + shape.Size * new Vector2(i % 20, i / 20) / 19)
            .Where(place => _game.Stage.Physics.At(place)?.Owner.IsBelow(piece.Owner) == true && InterfacePlaces.IsInReach(ScreenOf(place)))
            .OrderByDescending(static place => Vector2.Distance(place, Camera.Main!.Owner.Place)).Select(static place => (Vector2?)ScreenOf(place)).FirstOrDefault();
    }

    /// <summary>
    /// Goes through the cells of all grids and asks who keeps them busy, so it reports what the
    /// floor has noted and not what the shape of the piece suggests.
    /// </summary>
    private static Cell[] CellsOf(ProductGO product) =>
        [.. GridAreas.Instance!._grids.SelectMany(static grid => grid.Cells).Where(cell => cell.BusyFor == product.ProductGridPlacer!.ProductGrid!.Owner)];

    private void OpenHouse()
    {
        _game.Open("HouseInside");
        _game.Stage.Find<WishController>()!.Destroy(); // it would give the family ideas
        _game.Run(0.3f);

        // Out of the finger's way.
        foreach ((LocationPerson person, int place) in LocPersonsHolder.GetAll().Select(static (person, i) => (person, i)))
            person.Owner.Place = HousePlan.ToWorld(14 + 1.5f * place, 7.8f);
    }

    private ProductGO Piece(string name) => _game.Find<ProductGO>(name);

    private void TurnRound(string name)
    {
        // Selects the piece first, and 0.6 later the button is there to be tapped. The piece stays
        // selected, so a caller can tap the turn button again at once.
        _game.Tap(name);
        _game.Run(0.6f);
        _game.Tap("Turn button");
        _game.Run(1);
    }

    /// <summary>How wide both buttons are in the window.</summary>
    private float[] Buttons() =>
        [.. new[] { "Bin button", "Turn button" }.Select(name => _game.Find<Sprite>(name).Bounds.Width * Device.Screen.Y / (2 * Camera.Main!.Size))];
}

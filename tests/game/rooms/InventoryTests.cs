/*
 * Pulls pieces out of the inventory panel, drops them in good and bad places, bins them and
 * restarts the game, and checks that none vanishes or exists twice. A test first puts records into
 * the collection with Own, then calls Open, which shows the panel with icons for them, and then
 * moves fingers from the place that IconOf gives. Standing tells whether a record has a living
 * piece in the house, and AssertNothingIsLost compares that with the panel. Fingers need frames to
 * take effect, so the tests let the game run before they check.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;
using Leaflock.Tests.Wishes;

namespace Leaflock.Tests.Rooms;

/// <summary>At each moment every piece that the family owns is either in the house or in the inventory, whatever fingers do.</summary>
public sealed class InventoryTests
{
    /// <summary>
    /// Kept as world places and turned into screen places only at the moment of use, since the
    /// camera decides where they show.
    /// </summary>
    private static readonly Vector2 _boysRoom = HousePlan.ToWorld(18, 5), _lawn = HousePlan.ToWorld(20, 24);

    /// <summary>
    /// What disturbs the drag: another finger on a second picture, the panel hiding, the run ending
    /// with the piece still in hand, or a release over the panel or the lawn. The last three must
    /// leave the chair in the inventory.
    /// </summary>
    public enum Mishap { None, SecondFinger, PanelCloses, GameIsKilled, BackOntoPanel, OntoLawn }

    [Theory]
    [InlineData(Mishap.None, true)]
    [InlineData(Mishap.SecondFinger, true)]
    [InlineData(Mishap.PanelCloses, true)]
    [InlineData(Mishap.BackOntoPanel, false)]
    [InlineData(Mishap.OntoLawn, false)]
    [InlineData(Mishap.GameIsKilled, false)]
    public void A_picture_becomes_the_piece_under_the_finger(Mishap mishap, bool stands)
    {
        PreferenceStore kept = new();
        ProductParamSE chair;
        GameRun game = new(preferences: kept);
        try
        {
            chair = Own(Thing.ArmchairHoney);
            (chair.productState, chair.gridAreaName, chair.roomGridType) = (ProductParamState.NotPlaced, "Floor Hall", RoomGridType.Hall); // it has stood there before
            ProductParamSE lamp = Own(Thing.MoonLamp);
            Open(game);
            Vector2 picture = IconOf(game, chair), other = IconOf(game, lamp), goal = GoalOf(mishap, picture);
            // The second finger is down before the first one pulls, so the checks below show that
            // the chair belongs to finger 0 and that the lamp has not come out as well.
            if (mishap == Mishap.SecondFinger)
                game.Stage.Input.PutFinger(1, TouchPhase.Began, other);
            game.Player.Hold(picture, picture + new Vector2(-300, 0));
            ProductGO piece = Standing(chair)!;
            Assert.Equal(0, piece.MouseDrag!.TouchId);
            Assert.Null(Standing(lamp));

            if (mishap == Mishap.PanelCloses)
                UIProductCollectionPanel.Instance!.Hide();
            // For GameIsKilled the finger is never lifted: the run is disposed of in mid-drag, and
            // only the next run tells what became of the chair.
            if (mishap != Mishap.GameIsKilled)
            {
                game.Stage.Input.PutFinger(0, TouchPhase.Moved, goal);
                game.Player.Frames(2);
                game.Player.LetGo(goal);
                if (mishap == Mishap.SecondFinger)
                    game.Stage.Input.PutFinger(1, TouchPhase.Ended, other);
                game.Run(2);
                AssertNothingIsLost();
                Assert.Equal(stands, Standing(chair) is not null);
            }
        }
        finally
        {
            game.Dispose();
        }

        using GameRun next = new(preferences: kept);
        Open(next);
        AssertNothingIsLost();
        // The record comes from the first run, but Standing compares by index, so it finds the
        // piece that the second run has built.
        Assert.Equal(stands, Standing(chair) is not null);
    }

    [Theory]
    [InlineData(Thing.SeaPicture, 19, 0, Footprint.WallHeight, "1")]
    [InlineData(Thing.SunPicture, 0, 26, Footprint.WallHeight, "1")]
    [InlineData(Thing.SunPicture, 0, 36.5f, Footprint.WallHeight, "2")] // at the wall's very end
    [InlineData(Thing.WardrobeRocket, 19, 1, 0, "1")]
    [InlineData(Thing.WardrobeRocket, 19, 1, 2, "2")] // where its middle will be
    public void A_piece_comes_to_where_the_finger_points(Thing thing, float x, float y, float height, string staysNearby)
    {
        using GameRun game = new();
        ProductParamSE record = Own(thing);
        Open(game);
        Variant.Choose(ConfigKey.AB_furniture_move, staysNearby);
        Vector2 place = HousePlan.ToWorld(x, y, height);
        // Moves the view so that the place is near its middle but not quite in it.
        Camera.Main!.Owner.Place = place + new Vector2(1, -2);
        game.Run(0.1f);

        game.Player.Hold(IconOf(game, record), Camera.Main.ToScreen(place));
        game.Run(0.5f); // near the edge the finger pushes the view
        // The screen place is worked out anew here and at the release, because the view may have
        // moved in the half second before and the first result would then point elsewhere.
        game.Stage.Input.PutFinger(0, TouchPhase.Moved, Camera.Main.ToScreen(place));
        game.Player.Frames(2);
        game.Player.LetGo(Camera.Main.ToScreen(place));
        game.Run(1);

        // Measured from the foot of the place, without the height that the finger aimed at, and
        // with 1.5 units to spare for snapping into cells.
        Assert.InRange(Vector2.Distance(HousePlan.ToWorld(x, y), Standing(record)!.Owner.Place), 0, 1.5f);
    }

    [Theory]
    [InlineData("1", 0, false, false)] // there is no place on the bed
    [InlineData("2", 0, true, true)] // beside it there is
    [InlineData("2", -0.6f, true, true)] // the ball hangs to the left of the finger: beside her
    [InlineData("2", 0.9f, true, true)] // and here over her
    [InlineData("2", 2.5f, true, false)]
    public void A_toy_is_played_with_by_whom_it_is_given_if_it_stays_in_the_room(string staysNearby, float beside, bool stays, bool isGiven)
    {
        using GameRun game = new();
        ProductParamSE ball = Own(Thing.CuddleBall);
        Open(game);
        Variant.Choose(ConfigKey.AB_furniture_move, staysNearby);
        WishController.Instance!.AddBlocker(null, "nobody else plays");
        WishBase sleeps = game.Use("Mama", "BigBedSky");
        game.Run(5);

        // The offset is added in world units before the turn into screen places, so -0.6 puts the
        // finger left of her middle at whatever zoom.
        Vector2 mama = Camera.Main!.ToScreen(game.Person("Mama").Owner.Get<Collider>()!.Center + new Vector2(beside, 0));
        game.Player.Hold(IconOf(game, ball), mama);
        game.Player.Frames(2);
        game.Player.LetGo(mama);
        game.Run(1);
        // One comparison covers both outcomes: either she has taken up the ball and no longer
        // sleeps, or she sleeps on and has no ball.
        Assert.Equal((isGiven, !isGiven), (game.Person("Mama").CurrentWish is DragableWishHitBall, sleeps.IsInUseNow));
        Assert.Equal(stays, Standing(ball) is not null);
        AssertNothingIsLost();
    }

    [Fact]
    public void A_piece_that_was_held_for_long_goes_back_from_the_lawn_all_the_same()
    {
        using GameRun game = new();
        ProductParamSE chair = Own(Thing.ArmchairHoney);
        Open(game);
        Vector2 picture = IconOf(game, chair), lawn = Camera.Main!.ToScreen(_lawn);
        game.Player.Hold(picture, lawn);
        // Held for 2.4 seconds and watched for 1.5 after the release, so the three seconds run out
        // before the check and would show a chair put down on the lawn.
        game.Run(2.4f); // old pieces are put onto their cells after three seconds
        game.Player.LetGo(lawn);
        game.Run(1.5f);
        Assert.Null(Standing(chair));
        AssertNothingIsLost();
    }

    /// <summary>Wherever it would have fitted on the way, and however much of it hangs over the room.</summary>
    [Fact]
    public void What_is_let_go_over_the_inventory_goes_in_there()
    {
        using GameRun game = new();
        ProductParamSE chair = Own(Thing.ArmchairHoney), sofa = Find(Thing.SofaLagoon);
        Open(game);
        Variant.Choose(ConfigKey.AB_furniture_move, "2");
        Vector2 picture = IconOf(game, chair), room = Camera.Main!.ToScreen(_boysRoom);
        game.Player.Hold(picture, room);
        // The chair is out in the room by now and the same finger brings it back, so a place that
        // fitted on the way must not count. The sofa below makes the same trip from where it stood
        // in the house.
        game.Stage.Input.PutFinger(0, TouchPhase.Moved, picture);
        game.Player.Frames(2);
        game.Player.LetGo(picture);
        game.Run(1);
        Assert.Null(Standing(chair));

        game.Player.Carry(game.PlaceOf("SofaLagoon"), picture);
        game.Player.LetGo(picture);
        game.Run(1);
        Assert.Null(Standing(sofa));
        AssertNothingIsLost();
    }

    [Theory]
    [InlineData(12, false)]
    [InlineData(1, true)] // there is nothing to push: whoever drags straight down from a short column wants the piece
    public void A_long_stroke_along_the_column_pulls_out_only_what_fits_into_it(int chairs, bool isPulled)
    {
        using GameRun game = new();
        // ToArray makes Own run for the whole range. Select is lazy, so taking just the first
        // element would add a single chair and leave the column short.
        ProductParamSE chair = Enumerable.Range(0, chairs).Select(static _ => Own(Thing.ArmchairHoney)).ToArray()[0];
        Open(game);
        Vector2 picture = IconOf(game, chair), above = picture with { Y = game.PlaceOf("Btn_Hall").Y };

        game.Player.Hold(picture, above);
        Assert.Equal(isPulled, Standing(chair) is not null);

        // Leaving the column sideways brings the chair out in both cases, so the long column has
        // only delayed the pull, not forbidden it.
        game.Stage.Input.PutFinger(0, TouchPhase.Moved, above - new Vector2(300, 0));
        game.Player.Frames(2);
        Assert.NotNull(Standing(chair));
    }

    [Fact]
    public void A_house_is_cleared_into_the_panel_and_furnished_anew_after_a_restart()
    {
        PreferenceStore kept = new();
        using (GameRun first = new(preferences: kept))
        {
            Open(first);
            // Works on a copy, since deleting takes pieces out of the list that is being walked.
            foreach (ProductGO piece in RoomDecorController.Instance!.ProductGOs.ToArray())
                Trash.Instance!.DeleteItem(piece);
            // Checked before any time passes: the icons must be there at once, while the list of
            // pieces is only expected to be empty a second later.
            AssertNothingIsLost();
            first.Run(1);
            Assert.Empty(RoomDecorController.Instance.ProductGOs);
        }

        using GameRun second = new(preferences: kept);
        Open(second);
        AssertNothingIsLost();
        Assert.Empty(RoomDecorController.Instance!.ProductGOs);

        ProductParamSE chair = Find(Thing.ArmchairCoral);
        UIProductCollectionPanel panel = UIProductCollectionPanel.Instance!;
        second.Tap("Btn_Hall");
        second.Run(0.5f);
        Assert.All(panel.ProductUIGOs.Where(static icon => icon.Owner.Active), static icon => Assert.Contains(RoomType.Hall, icon.ProductSO!.RoomTypes));
        // The picture's place is read after the scrolling, because a place read earlier would no
        // longer be where the icon is.
        panel.ScrollToTop();
        Vector2 picture = IconOf(second, chair);
        second.Drag(picture, Camera.Main!.ToScreen(_boysRoom) + new Vector2(80, 0));
        second.Run(2);
        Assert.NotNull(Standing(chair));
        // A second tap on the same button lifts the choice of room. Without it the icons of other
        // rooms would be hidden, and AssertNothingIsLost takes a hidden icon for a missing one.
        second.Tap("Btn_Hall");
        AssertNothingIsLost();
    }

    [Fact]
    public void A_chosen_room_offers_its_set_and_takes_it_along_when_it_goes()
    {
        using GameRun game = new();
        foreach (Thing thing in (Thing[])[Thing.ArmchairHoney, Thing.Palm, Thing.ChairMint])
            Own(thing);
        Open(game);
        // The steps build on one another. The hall narrows three pieces to two and its set to the
        // palm alone; the kitchen then shows its chair, so the set has gone with the hall; a
        // second tap on the kitchen brings back all three.
        AssertShown("", "ArmchairHoney", "Palm", "ChairMint");
        AssertShown("Btn_Hall", "ArmchairHoney", "Palm");
        AssertShown("set-hall", "Palm");
        AssertShown("Btn_Kitchen", "ChairMint");
        AssertShown("Btn_Kitchen", "ArmchairHoney", "Palm", "ChairMint");

        // An empty name taps nothing and checks the panel as it is. The order of the icons counts
        // too, and it is the order in which the pieces were added.
        void AssertShown(string button, params string[] things)
        {
            if (button.Length > 0)
                game.Tap(button);
            game.Run(0.3f);
            Assert.Equal(things, UIProductCollectionPanel.Instance!.ProductUIGOs.Where(static icon => icon.Owner.Active).Select(static icon => icon.ProductSO!.Name));
        }
    }

    [Fact]
    public void A_piece_whose_icon_is_gone_is_still_there_and_the_others_too()
    {
        using GameRun game = new();
        game.Expect("There is no icon Products/Gone/InventoryIcon");
        ProductParamSE old = Own(Thing.HopFrog), gone = Own(Thing.MoonLamp);
        // Only the icon's path is wrong for the frog, while the lamp loses the path of its product
        // too. So the frog still gets an icon, and the lamp gets none but keeps its record.
        old.pathUIGODecor = "Products/OldFrog/InventoryIcon";
        (gone.pathUIGODecor, gone.pathSO) = ("Products/Gone/InventoryIcon", "Products/Gone");
        Open(game);

        Assert.NotNull(UIProductCollectionPanel.Instance!.GetItem(old));
        Assert.Null(UIProductCollectionPanel.Instance.GetItem(gone));
        Assert.Contains(gone, ProductCollection.GetParams().savableParams);
    }

    [Fact]
    public void A_binned_piece_gets_the_icon_it_has_lost_and_the_garden_keeps_its_own()
    {
        using GameRun game = new();
        ProductParamSE swing = Own(Thing.Swing), sofa;
        Open(game);
        UIProductCollectionPanel panel = UIProductCollectionPanel.Instance!;
        // Takes the icon away while the sofa still stands in the house, so binning the sofa has to
        // make a new one.
        panel.RemoveProductUIGO(sofa = Find(Thing.SofaLagoon));

        Trash.Instance!.DeleteItem(Standing(sofa));
        game.Run(1);

        AssertNothingIsLost();
        Assert.Null(panel.GetItem(swing));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Whatever_three_fingers_do_nothing_is_lost_or_doubled(int seed)
    {
        using GameRun game = new();
        foreach (Thing thing in (Thing[])[Thing.ArmchairHoney, Thing.LampHoney, Thing.Palm, Thing.CuddleBall, Thing.ChairMint, Thing.SeaPicture])
            Own(thing);
        Open(game);
        // A fixed seed gives the same strokes on each run, so a failure can be repeated.
        Random dice = new(seed);
        Vector2[] places = new Vector2[3];
        bool[] isDown = new bool[3];
        int stood = RoomDecorController.Instance!.ProductGOs.Count, mostMoved = 0;
        for (int i = 0; i < 4000; i++)
        {
            int finger = dice.Next(3);
            // In about one frame of 25 the chosen finger goes down or up, which makes some 160
            // changes in 4000 frames. A finger goes up where it last was and comes down at a new
            // place.
            if (dice.Next(25) == 0)
            {
                // On a picture as often as in a room; the buttons that lead elsewhere are left alone.
                places[finger] = isDown[finger] ? places[finger] : new Vector2(dice.Next(2) == 0 ? 1180 : dice.Next(150, 1000), dice.Next(20, 560));
                isDown[finger] = !isDown[finger];
                game.Stage.Input.PutFinger(finger, isDown[finger] ? TouchPhase.Began : TouchPhase.Ended, places[finger]);
            }
            else if (isDown[finger] && i % 120 > 40) // now and then all rest, as a finger that takes a sofa does
            {
                // Steps run from -90 to 69 across, about 10 to the left on average, so fingers
                // drift from the pictures into the rooms. Up and down they balance out.
                places[finger] = Vector2.Clamp(places[finger] + new Vector2(dice.Next(-90, 70), dice.Next(-60, 61)), new Vector2(150, 5), new Vector2(1270, 600));
                game.Stage.Input.PutFinger(finger, TouchPhase.Moved, places[finger]);
            }

            game.Player.Frames(1);
            mostMoved = Math.Max(mostMoved, Math.Abs(RoomDecorController.Instance.ProductGOs.Count - stood));
        }

        for (int finger = 0; finger < 3; finger++)
            game.Stage.Input.PutFinger(finger, TouchPhase.Ended, places[finger]);
        game.Run(3);
        // Without this the test would also pass if no stroke had ever gripped anything. At some
        // moment at least two pieces more or fewer than at the start must have stood in the house.
        Assert.True(mostMoved > 1, "They did nothing");
        // The random taps may have left a room chosen, and its hidden icons would look like lost
        // pieces.
        UIProductCollectionPanel.Instance!._roomTypeBtnsPanel!.ResetOtherButtons(null);
        UIProductCollectionPanel.Instance.SortProducts();
        AssertNothingIsLost();
        // Standing is content with the first match, so a doubled piece would slip past it.
        // Comparing the list with what is really on the stage catches such a piece.
        Assert.Equal(RoomDecorController.Instance.ProductGOs.Count, game.Stage.FindAll<ProductGO>().Count(static piece => piece.Owner.Get<ProductGridPlacer>() is not null));
    }

    /// <summary>
    /// Looks only at records used in this scene; others need no icon here. Being in both places
    /// fails just as being in neither does, because "is not null" binds tighter than "!=", so two
    /// truth values are compared. An inactive icon counts as absent, so lift any choice of room
    /// before calling this.
    /// </summary>
    private static void AssertNothingIsLost()
    {
        foreach (ProductParamSE record in ProductCollection.GetParams().savableParams.Where(static record => record.scenesUsedIn.Contains(Scenes.HouseInside)))
        {
            bool isInPanel = UIProductCollectionPanel.Instance!.GetItem(record) is { Owner.Active: true };
            Assert.True(isInPanel != Standing(record) is not null, $"{record.nameSO} is in the panel: {isInPanel}");
        }
    }

    /// <summary>
    /// Matches by index and not by reference, so that records from an earlier run work too. A
    /// destroyed piece may still be in the list for a while, hence IsAlive.
    /// </summary>
    private static ProductGO? Standing(ProductParamSE record) =>
        RoomDecorController.Instance!.ProductGOs.FirstOrDefault(piece => piece.IsAlive() && piece.ProductParamSE.index == record.index);

    /// <summary>
    /// To be called before Open, as the tests here do, so that the record is already there when the
    /// panel is filled.
    /// </summary>
    private static ProductParamSE Own(Thing thing)
    {
        ProductParamSE record = ((ProductSO)Products.Of(thing)).ParseProductSE();
        ProductCollection.Add(record);
        return record;
    }

    private static ProductParamSE Find(Thing thing) => ProductCollection.TryGetParam(Products.Of(thing), out ProductParamSE? record) ? record : throw new InvalidOperationException();

    /// <summary>
    /// Leaves only icons of owned pieces and gives the panel a second to come in, so that IconOf
    /// then finds them at rest. The icons to remove are copied first because removing changes the
    /// list.
    /// </summary>
    private static void Open(GameRun game)
    {
        Variant.BeginUnguided();
        game.Open("HouseInside");
        UIProductCollectionPanel panel = UIProductCollectionPanel.Instance!;

        // What the shop recommends would lead there.
        foreach (ProductUIGO recommended in panel.ProductUIGOs.Where(static icon => icon.IsNotPurchased).ToArray())
            panel.RemoveProductUIGO(recommended);
        panel.Show();
        game.Run(1);
    }

    /// <summary>
    /// Holds only for this moment, since scrolling or sorting moves the icon. Fails if the record
    /// has no icon.
    /// </summary>
    private static Vector2 IconOf(GameRun game, ProductParamSE record) => game.Player.PlaceOf(UIProductCollectionPanel.Instance!.GetItem(record)!.Owner);

    /// <summary>
    /// The mishaps that do not name a goal share the bedroom. The 50 added there make up for the
    /// piece hanging to the left of the finger.
    /// </summary>
    private static Vector2 GoalOf(Mishap mishap, Vector2 picture) => mishap switch
    {
        // The piece hangs at the finger by its right edge.
        Mishap.BackOntoPanel => picture + new Vector2(60, 200),
        Mishap.OntoLawn => Camera.Main!.ToScreen(_lawn),
        _ => Camera.Main!.ToScreen(_boysRoom) + new Vector2(50, 0),
    };
}

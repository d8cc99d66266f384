/*
 * Carries people about with simulated fingers and checks who starts what, where they land, and
 * what the circles show meanwhile. A test either uses the short ways of GameRun, such as Bring,
 * Carry and Drag, or places single finger phases and steps frame by frame where the exact order
 * matters. Fingers are given in screen points and people and circles in world places, so
 * Camera.ToScreen stands between the two. Wishes started with SilentAuto stand for what people
 * take up alone, which has to give way to the player's choice.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>People under the finger, and the circles that wait for them.</summary>
public sealed class CarryingTests : IDisposable
{
    private readonly GameRun _game = new();

    public CarryingTests()
    {
        _game.Open("HouseInside");
        _game.Run(0.2f);
    }

    private WishBase Sofa => _game.Find<WishSitOnSofa>("SofaLagoon");

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The two distances close in on the reach of a circle, which must end somewhere between 2.9
    /// and 3.05 from its middle.
    /// </summary>
    [Theory]
    [InlineData(2.9f, true)]
    [InlineData(3.05f, false)]
    public void Who_is_put_down_near_a_circle_takes_up_what_waits_there(float distance, bool begins)
    {
        Vector2 circle = Hand.CircleOf(_game, "SofaLagoon").Owner.Place;
        _game.Bring("Tavi", circle + new Vector2(distance, 0));
        Assert.Equal(begins, Sofa.IsInUseNow);
    }

    [Fact]
    public void Taken_from_the_sofa_somebody_is_busy_until_it_is_let_go()
    {
        _game.Bring("Tavi", "SofaLagoon");
        _game.Run(5);
        Assert.Equal("SofaLagoon", _game.Find("Tavi").Parent!.Name);

        Vector2 hall = HousePlan.ToWorld(14.5f, 20.5f);
        _game.TakeActivitiesAway("SofaLagoon");
        _game.Carry("Tavi", hall);
        _game.Run(1);
        // Two things end at different times: the sofa is free as soon as he is lifted, but he
        // himself stays busy until the finger lets him go.
        Assert.DoesNotContain(_game.Person("Tavi"), Sofa.LocationPersons); // somebody else may like it
        Assert.True(_game.Person("Tavi").Busy);

        _game.Player.LetGo(Camera.Main!.ToScreen(hall));
        Assert.False(_game.Person("Tavi").Busy);
        Assert.True(_game.Stage.Floor.Contains(_game.Find("Tavi").Place));
        _game.Run(1);
        // The circles are not switched off but shrunk, and a second after the drop each must have
        // reached scale zero.
        Assert.All(WishDragController.Instance!.WishDragZones, static zone => Assert.Equal(0, zone.Owner.LocalScale.X));
    }

    /// <summary>
    /// Welma loses the seat without being asked: she is idle and back on the floor once Tavi has
    /// it. The circle is then blocked, because now the player's own choice holds it.
    /// </summary>
    [Fact]
    public void The_players_choice_goes_before_what_somebody_took_up_alone()
    {
        Sofa.StartWish(_game.Person("Welma"), new WishCustomParam(WishStartType.SilentAuto, WishExecutionType.WithPerson));
        _game.Run(6);
        _game.Bring("Tavi", "SofaLagoon");
        _game.Run(1);

        Assert.Same(_game.Person("Tavi"), Sofa.LocationPerson);
        Assert.True(_game.Person("Tavi").Busy);
        Assert.False(_game.Person("Welma").Busy);
        Assert.True(_game.Stage.Floor.Contains(_game.Find("Welma").Place));
        Assert.True(Hand.CircleOf(_game, "SofaLagoon").Blocked);
    }

    [Fact]
    public void A_boy_who_makes_way_at_the_mirror_comes_down_from_its_step()
    {
        SceneObject mirror = HouseInside.Piece(FurniturePlan.Stand(Thing.StepMirror, 0, 12));
        _game.Stage.Scene.Children.Add(mirror);
        WishLookInSmallMirror wish = mirror.GetBelow<WishLookInSmallMirror>()!;
        // He starts on the way point itself, so no walk comes before and two seconds are enough to
        // get him onto the step, off the floor.
        _game.Find("Tavi").Place = wish._wayPoint.Place;
        wish.StartWish(_game.Person("Tavi"), new WishCustomParam(WishStartType.SilentAuto, WishExecutionType.WithPerson));
        _game.Run(2);
        Assert.False(_game.Stage.Floor.Contains(_game.Find("Tavi").Place));

        // The person passed is Mama, not the one at the mirror. Tavi still has to come down, and
        // at once, as no frame runs before the check.
        wish.SetAbortWish(_game.Person("Mama"));
        Assert.True(_game.Stage.Floor.Contains(_game.Find("Tavi").Place));
    }

    /// <summary>
    /// Being covered is watched all the time: the circle closes when the chest is added and opens
    /// when it is pushed two units aside. Each change needs the short run before it shows.
    /// </summary>
    [Fact]
    public void What_furniture_covers_is_closed_until_it_is_free_again()
    {
        WishDragZone circle = Hand.CircleOf(_game, "SofaLagoon");
        SceneObject chest = HouseInside.Piece(FurniturePlan.Stand(Thing.ShoeChest, 20, 11));
        _game.Stage.Scene.Children.Add(chest);
        _game.Run(0.1f);
        Assert.True(circle.Blocked);
        Assert.False(Sofa.CanBeStarted(_game.Person("Tavi"), out _));

        chest.Place += new Vector2(2, 0);
        _game.Run(0.1f);
        Assert.False(circle.Blocked);
        Assert.True(Sofa.CanBeStarted(_game.Person("Tavi"), out _));
    }

    [Fact]
    public void A_circle_without_anything_to_do_is_passed_over()
    {
        _game.Expect("Не выбрано Wish");
        Vector2 place = HousePlan.ToWorld(12, 19.5f);
        WishDragZone empty = new();
        _game.Stage.Scene.Children.Add(new SceneObject("Empty") { Place = place, Components = { empty, new WishDragZoneRegistrator() } });
        _game.Run(0.1f);
        // The zone carries no wish and lies just where Tavi is put down. The drop must not fail on
        // it, and afterwards it has to be gone from the list.
        WishDragController.Instance!.AddRegisterZone(empty);
        _game.Bring("Tavi", place);
        Assert.DoesNotContain(empty, WishDragController.Instance.WishDragZones);
    }

    [Theory]
    [InlineData("SofaLagoon", 0.05f)]
    [InlineData("BigBedSky", 0.05f)] // he steps out from under the finger, and the bed lies there
    [InlineData("Toilet", 0.5f)]
    [InlineData("Toilet", 0.05f)]
    public void A_tap_calls_somebody_from_a_seat_and_the_next_one_sends_it_away(string thing, float seconds)
    {
        WishController.Instance!.AddBlocker(null, "nobody does anything unasked");
        _game.Bring("Tavi", thing);
        _game.Run(5);
        // Papa is chosen first, so the tap on Tavi could be mistaken for a goal to send Papa to.
        // The later check that Papa's SentTo is null rules that out.
        _game.Tap("Papa");
        Camera.Main!.Owner.Place = _game.Find("Tavi").Place;
        Vector2 finger = _game.PlaceOf("Tavi");
        _game.Stage.Input.PutFinger(0, TouchPhase.Began, finger);
        _game.Run(seconds);
        // Even after half a second the finger must not have begun to hold something selectable,
        // such as the furniture Tavi sits on.
        Assert.Null(_game.Stage.Find<HoldSelectorController>()!._holdSelectable);
        _game.Player.LetGo(finger);
        _game.Run(1);
        Assert.True(_game.Stage.Floor.Contains(_game.Find("Tavi").Place));
        Assert.Equal(0, Hand.CircleOf(_game, thing).Owner.LocalScale.X);
        Assert.Equal((true, null), (_game.Person("Tavi").ActiveSelected, _game.Person("Papa").SentTo));
        // He gets up from under the finger and leaves the furniture there, so the same touch could
        // start moving it. No product may be in editing or show its move icon.
        Assert.DoesNotContain(_game.Stage.FindAll<ProductGO>(), static product =>
            product is { ProductEditor.IsEditNow: true } or { ProductGridPlacerMouseDrag._moveIcon.LocalScale.X: > 0 });

        // The camera goes along so that the goal is in the picture. The second tap must send Tavi,
        // who is now the chosen one, to that very point.
        Vector2 goal = Camera.Main.Owner.Place = HousePlan.ToWorld(20, 20.3f); // far from all circles
        _game.Tap(Camera.Main.ToScreen(goal));
        _game.Until(() => Vector2.Distance(goal, _game.Find("Tavi").Place) < 0.05f);
    }

    [Fact]
    public void Only_the_circle_in_which_somebody_would_land_is_lit_however_often()
    {
        // The sofa comes twice, so a circle that was lit once and then left must be able to light
        // up again.
        foreach (string thing in new[] { "SofaLagoon", "ArmchairCoral", "SofaLagoon" })
        {
            Vector2 place = Hand.CircleOf(_game, thing).Owner.Place;
            _game.Carry("Tavi", place);
            _game.Run(0.1f);
            // Exactly one free circle may show its closest sprite, and that one must have put out
            // its far sprite.
            WishDragZone lit = Assert.Single(WishDragController.Instance!.WishDragZones, static zone => !zone.Blocked && zone._spriteClothest!.Enabled);
            Assert.Same(Hand.CircleOf(_game, thing), lit);
            Assert.False(lit._spriteFar!.Enabled);
            _game.Player.LetGo(Camera.Main!.ToScreen(place));
            _game.Run(0.5f);
        }
    }

    /// <summary>
    /// Only a wish the player chose blocks its circle. After Tavi's is aborted that mark must not
    /// linger and pass to Welma, who sits down by herself.
    /// </summary>
    [Fact]
    public void What_somebody_takes_up_alone_after_an_abort_can_still_be_taken_over()
    {
        _game.Bring("Tavi", "SofaLagoon");
        Sofa.SetAbortWish(null);
        Sofa.StartWish(_game.Person("Welma"), new WishCustomParam(WishStartType.SilentAuto, WishExecutionType.WithPerson));
        _game.Run(0.5f);
        Assert.False(Hand.CircleOf(_game, "SofaLagoon").Blocked);
    }

    [Fact]
    public void A_circle_that_explains_itself_grows_while_somebody_is_carried()
    {
        WishDragZone circle = Hand.CircleOf(_game, "SofaLagoon");
        circle._tutorialMode = true;
        _game.Carry("Tavi", circle.Owner.Place);
        _game.Run(0.8f);
        Assert.Equal(1.1f, circle.Owner.LocalScale.X, 0.01f);
    }

    [Fact]
    public void Somebody_follows_the_finger_that_took_it_and_not_the_last_one()
    {
        Vector2 mama = _game.PlaceOf("Mama"), aside = mama + new Vector2(0, 120), lawn = new(640, 40);
        _game.Stage.Input.PutFinger(0, TouchPhase.Began, mama);
        _game.Player.Frames(1);
        _game.Stage.Input.PutFinger(1, TouchPhase.Began, lawn);
        _game.Player.Frames(1);
        // The finger that took Mama goes on in three steps, to 24, 72 and 120 points from the
        // start, while the second one rests on the lawn and must not draw her over.
        foreach (float way in new[] { 0.2f, 0.6f, 1 })
        {
            _game.Stage.Input.PutFinger(0, TouchPhase.Moved, Vector2.Lerp(mama, aside, way));
            _game.Player.Frames(1);
        }

        // Two fingers also zoom; then she comes after.
        _game.Run(1);
        Assert.InRange(Vector2.Distance(aside, _game.PlaceOf("Mama")), 0, 10);

        // Lifting the second finger must not end the carrying; only the one that picked her up may
        // do that.
        _game.Stage.Input.PutFinger(1, TouchPhase.Ended, lawn);
        _game.Player.Frames(2);
        Assert.True(_game.Person("Mama").MouseDrag!.IsDraggingNow);
        _game.Player.LetGo(aside);
        Assert.False(_game.Person("Mama").MouseDrag!.IsDraggingNow);
    }

    [Fact]
    public void Two_hands_bring_two_people_each_to_its_own_place()
    {
        // Two fingers down would also be read as a zoom, which would shift the screen points
        // worked out beforehand.
        _game.Find<CameraZoom>("Camera").AddBlocker(null, "only carrying is tried");
        (string Who, string Thing)[] hands = [("Tavi", "SofaLagoon"), ("Papa", "ArmchairCoral")];
        Vector2[] from = [.. hands.Select(hand => _game.PlaceOf(hand.Who))];
        // A finger does not take hold of somebody exactly at their place, so the goal keeps the
        // same offset. If it grips 50 points above the feet, it has to end 50 points above the
        // circle for the feet to land in the middle.
        Vector2[] to = [.. hands.Select((hand, i) => from[i] + Screen(Hand.CircleOf(_game, hand.Thing).Owner) - Screen(_game.Find(hand.Who)))];
        Put(TouchPhase.Began, from);
        // Ten steps from 0.1 to 1. The bound is 1.05 because adding 0.1f again and again need not
        // give exactly 1, and the last step must not be lost.
        for (float way = 0.1f; way < 1.05f; way += 0.1f)
            Put(TouchPhase.Moved, [.. from.Zip(to, (a, b) => Vector2.Lerp(a, b, way))]);
        // Only the first hand lets go here, while the second still holds Papa; Tavi must be seated
        // already.
        _game.Player.LetGo(to[0]);
        Assert.Same(_game.Person("Tavi"), Sofa.LocationPerson);

        Put(TouchPhase.Ended, to);
        _game.Player.Frames(1);
        Assert.Same(_game.Person("Papa"), _game.Find<WishSitInArmchair>("ArmchairCoral").LocationPerson);

        static Vector2 Screen(SceneObject thing) => Camera.Main!.ToScreen(thing.Place);

        // All fingers are set before the one frame runs, so the game sees both hands move at the
        // same moment.
        void Put(TouchPhase phase, Vector2[] places)
        {
            for (int finger = 0; finger < places.Length; finger++)
                _game.Stage.Input.PutFinger(finger, phase, places[finger]);
            _game.Player.Frames(1);
        }
    }

    /// <summary>
    /// No frame runs between the second finger's phase and the letting go, so both reach the game
    /// together. Whether that finger moves 30 points and lifts Papa or merely rests on him, Tavi
    /// has to land in his circle.
    /// </summary>
    [Theory]
    [InlineData(TouchPhase.Moved, 30)]
    [InlineData(TouchPhase.Still, 0)] // has only come to rest on somebody
    public void Who_is_let_go_just_when_a_second_hand_takes_somebody_up_lands_where_it_was_held(TouchPhase second, float way)
    {
        Vector2 circle = Hand.CircleOf(_game, "SofaLagoon").Owner.Place, papa = _game.PlaceOf("Papa");
        _game.Carry("Tavi", circle);
        _game.Stage.Input.PutFinger(1, TouchPhase.Began, papa);
        _game.Player.Frames(1);
        _game.Stage.Input.PutFinger(1, second, papa + new Vector2(0, way));
        _game.Player.LetGo(Camera.Main!.ToScreen(circle));
        Assert.Same(_game.Person("Tavi"), Sofa.LocationPerson);
    }

    /// <summary>
    /// What lay under the finger at the start decides: it goes down on the lawn and only ends over
    /// Mama. Her place in the world is compared, which stays the same even when the camera moves.
    /// </summary>
    [Fact]
    public void A_finger_that_pushes_the_house_picks_nobody_up()
    {
        Vector2 lawn = new(640, 40), mama = _game.PlaceOf("Mama");
        Vector2 before = _game.Find("Mama").Place;
        _game.Drag(lawn, mama);
        Assert.Equal(before, _game.Find("Mama").Place);
    }

    [Fact]
    public void Who_is_let_go_during_a_pause_stands_on_the_floor_after_it()
    {
        Vector2 lawn = HousePlan.ToWorld(20, 24);
        _game.Carry("Mama", lawn);
        // The finger is lifted while the game is paused. That release must not get lost, or she
        // would still hang in the air, busy, when the pause ends.
        PauseManager.SetPause(true);
        _game.Player.LetGo(Camera.Main!.ToScreen(lawn));
        _game.Run(1);
        PauseManager.SetPause(false);
        Assert.False(_game.Person("Mama").MouseDrag!.IsDraggingNow);
        Assert.False(_game.Person("Mama").Busy);
        Assert.True(_game.Stage.Floor.Contains(_game.Find("Mama").Place));
    }

    [Fact]
    public void Nobody_follows_a_finger_during_a_pause()
    {
        Vector2 before = _game.Find("Mama").Place, mama = _game.PlaceOf("Mama");
        // The pause is set from the hook and not before the drag, so it comes in while the finger
        // is already at work.
        _game.Player.AfterFrame = static () => PauseManager.SetPause(true);
        _game.Drag(mama, mama + new Vector2(0, -200));
        Assert.Equal(before, _game.Find("Mama").Place);
    }

    [Fact]
    public void Who_sits_down_under_a_resting_finger_gets_up_when_it_is_lifted()
    {
        _game.Bring("Tavi", "SofaLagoon");
        _game.Run(5);
        Vector2 seat = _game.PlaceOf("Tavi"), place = _game.Find("Tavi").Place;
        // Tavi is moved away by hand so that the finger goes down on an empty spot, and is put
        // back under it before it is lifted. Whom a tap concerns is thus settled when the finger
        // goes up.
        _game.Find("Tavi").Place = HousePlan.ToWorld(12, 19.5f);
        _game.Stage.Input.PutFinger(1, TouchPhase.Began, seat);
        _game.Player.Frames(2);
        _game.Find("Tavi").Place = place;
        _game.Stage.Input.PutFinger(1, TouchPhase.Ended, seat);
        _game.Run(0.1f);
        Assert.False(Sofa.IsInUseNow);
        Assert.True(_game.Stage.Floor.Contains(_game.Find("Tavi").Place));
    }

    /// <summary>
    /// The limit lies between 0.4 and 0.6 apart. Mama waits first: after 0.7 seconds she has not
    /// moved at all. Two seconds later she is between 0.69 and 1.31 away if she gave way, and
    /// within 0.31 of her place if not. Tavi never moves.
    /// </summary>
    [Theory]
    [InlineData(0.4f, true)]
    [InlineData(0.6f, false)]
    public void Of_two_who_stand_in_one_place_the_first_steps_aside(float apart, bool goes)
    {
        Vector2 place = HousePlan.ToWorld(12, 19.5f);
        SceneObject mama = _game.Find("Mama"), tavi = _game.Find("Tavi");
        (mama.Place, tavi.Place) = (place, place + new Vector2(apart, 0));
        _game.Run(0.7f);
        Assert.Equal(place, mama.Place);

        _game.Run(2);
        Assert.Equal(goes ? 1 : 0, Vector2.Distance(place, mama.Place), 0.31f);
        Assert.Equal(place + new Vector2(apart, 0), tavi.Place);
    }

    [Fact]
    public void Who_is_let_go_over_the_lawn_glides_back_into_the_house()
    {
        Vector2 lawn = HousePlan.ToWorld(20, 24);
        Figure figure = _game.Find<Figure>("Welma");
        _game.Bring("Welma", lawn);
        // Person and picture part for a moment: the person is on the floor at once, while the
        // figure still shows where the finger let go. It then glides until its offset from the
        // person is zero.
        Assert.Equal(0, Vector2.Distance(lawn, figure.Owner.Place), 0.5f);
        Assert.True(_game.Stage.Floor.Contains(_game.Find("Welma").Place));

        _game.Run(0.6f);
        Assert.Equal(default, figure.Owner.LocalPosition);
    }

    [Fact]
    public void At_the_edge_the_house_moves_on_over_that_edge_alone()
    {
        Vector2 before = Camera.Main!.Owner.Place, edge = new(1270, 450);
        _game.Player.Hold(_game.PlaceOf("Tavi"), edge);
        // The finger no longer moves, so only its resting near the edge can push the camera on.
        // The height must stay exactly the same, not just nearly.
        for (int i = 0; i < 60; i++)
        {
            _game.Stage.Input.PutFinger(0, TouchPhase.Still, edge);
            _game.Player.Frames(1);
        }

        Assert.True(Camera.Main!.Owner.Place.X > before.X + 2);
        Assert.Equal(before.Y, Camera.Main!.Owner.Place.Y);
    }

    [Fact]
    public void Who_sits_when_the_game_ends_stands_before_the_seat_next_time()
    {
        _game.Bring("Tavi", "SofaLagoon");
        _game.Run(5);
        // Saved while he still sits. After the house is opened again he must be in front of the
        // sofa, within half a unit of the circle's middle, and not on the seat.
        _game.Find<ScenePositionSaver>("Family").SaveAllRequiredData();
        _game.Open("HouseInside");
        _game.Run(0.2f);
        Assert.Equal(0, Vector2.Distance(Hand.CircleOf(_game, "SofaLagoon").Owner.Place, _game.Find("Tavi").Place), 0.5f);
    }

    [Fact]
    public void Where_somebody_was_put_is_kept_though_nobody_leaves_the_house()
    {
        Vector2 before = _game.Find("Mama").Place;
        _game.Drag(_game.PlaceOf("Mama"), _game.PlaceOf("Mama") + new Vector2(150, -130));
        // Nothing asks for saving here; the data must have been written by itself within this
        // second and a half.
        _game.Run(1.5f);
        ScenePositionData house = JsonData.Load<ScenePositionDataContainer>(ScenePositionSaver.DataKey).GetScenePositionData(SceneLoader.GetCurrentScene());
        Vector3 kept = house.CharacterPositionData.Dictionary[(int)CharacterType.Mama];
        Assert.Equal(_game.Person("Mama").StandingPlace, new Vector2(kept.X, kept.Y), static (a, b) => Vector2.Distance(a, b) < 0.3f);
        // Without this the test would also pass if she had not been moved and her old place had
        // been kept.
        Assert.True(Vector2.Distance(before, new Vector2(kept.X, kept.Y)) > 1);
    }
}

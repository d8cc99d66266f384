/*
 * Tests toys and a kettle that people play with, are given, drop or are called away from, and
 * checks that the thing can be used again afterwards. The constructor puts the furniture up and
 * opens the house; tests then bring a person to a toy with PlayWith or _game.Bring, or drop the
 * toy on a person with Give. CheckFree is the common end: the thing is visible, in nobody's hand
 * and within reach. Several tests go through the main menu and open the house again, to see where
 * the toy stands after a restart.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Toys that people pick up: whatever becomes of the game, they can be played with again.</summary>
public sealed class ToyTests : IDisposable
{
    private readonly GameRun _game = new();

    public ToyTests()
    {
        // This has to happen before Open, as the tests look these things up in the opened house.
        AfterStory.PutUp(
            FurniturePlan.Stand(Thing.PaperPlane, 12, 14), FurniturePlan.Stand(Thing.CuddleBall, 17, 16), FurniturePlan.Stand(Thing.RaceCar, 20, 14),
            FurniturePlan.Stand(Thing.Kettle, 5, 6));
        Open();
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("PaperPlane", "Mama")]
    [InlineData("PaperPlane", "Brann")]
    [InlineData("CuddleBall", "Papa")]
    [InlineData("CuddleBall", "Welma")]
    [InlineData("RaceCar", "Oskolan")]
    public void A_toy_is_there_for_the_next_one_and_after_a_restart(string toy, string who)
    {
        Vector2 home = _game.Find(toy).Place;
        PlayWith(toy, who);
        Vector2 after = _game.Find(toy).Place;
        CheckFree(toy);
        // A plane stays where it lands, up to 3.5 from its start, while the ball and the car have
        // to be back within 0.01.
        Assert.InRange(Vector2.Distance(home, after), 0, toy == "PaperPlane" ? 3.5f : 0.01f);
        PlayWith(toy, "Tavi");

        _game.Open("MainMenu");
        Open();
        // The restart brings the toy exactly to its first place, even if the plane had landed
        // elsewhere. Playing doesn't change the home; being given away does, as the next test
        // shows.
        Assert.Equal(home, _game.Find(toy).Place);
        CheckFree(toy);
    }

    /// <summary>
    /// A filled "leaves" names something the person is already doing when the toy arrives. With
    /// isForThem false, as for Mama and the car, the wish still starts and ends, but isn't paid.
    /// </summary>
    [Theory]
    [InlineData("PaperPlane", "Mama")]
    [InlineData("CuddleBall", "Welma")]
    [InlineData("CuddleBall", "Papa", "Toilet")] // he gets up for it
    [InlineData("CuddleBall", "Brann", "CotMint")]
    [InlineData("RaceCar", "Oskolan")]
    [InlineData("RaceCar", "Mama", "Stove", false)]
    [InlineData("Kettle", "Papa")]
    public void Whoever_is_given_a_toy_plays_with_it_and_there_it_lies(string toy, string who, string leaves = "", bool isForThem = true)
    {
        LocationPerson person = _game.Person(who);
        SceneObject thing = _game.Find(toy);
        WishDragZone circle = _game.Find<WishDragZone>(toy);
        // This blocker isn't taken away again in the test, so being given a toy has to work
        // although its circle is blocked.
        circle.AddBlocker(null, "nobody could stand there");
        if (leaves != "")
        {
            _game.Use(who, leaves);
            _game.Run(4);
        }

        Give(thing, person);
        // Give runs only 0.1 seconds after letting go, so the wish must have started practically
        // at once.
        Assert.Equal((circle.Wish, true, true), (person.CurrentWish, person.Busy, circle.IsBusy));
        Assert.True(thing.Find("MainImg")!.IsActive, "It is still falling out of the finger");
        // Whoever sat in or on a piece of furniture, such as Papa on the toilet, must have been
        // taken out of it.
        Assert.Null(person.Owner.GetAbove<ProductGO>());
        // The product's saved position is now the toy's new home. It is read here, before the play
        // moves anything, and compared after the play and after the restart.
        Vector2 given = thing.Get<ProductGO>()!.ProductParamSE.position;
        Assert.InRange(Math.Abs(person.Owner.Place.X - given.X), 0.4f, 1.2f); // beside, and not behind

        _game.Until(() => !circle.Wish!.IsInUseNow);
        _game.Run(1);
        Assert.Equal(isForThem, circle.Wish!.IsPaid);
        // The ball and the car come to rest exactly at the new home. The plane lands where it flew
        // and the kettle goes to the stove, so these two are compared only after the restart.
        if (toy is "CuddleBall" or "RaceCar")
            Assert.Equal(given, thing.Place);
        _game.Open("MainMenu");
        Open();
        Assert.Equal(given, _game.Find(toy).Place);
        CheckFree(toy);
    }

    [Fact]
    public void A_car_that_is_given_to_somebody_at_a_wall_doesnt_drive_him_away()
    {
        LocationPerson boy = _game.Person("Oskolan");
        // PlaceNavOnNearest moves him to the nearest point where he can stand, so the toy is given
        // to somebody with little room beside him.
        boy.Movement.PlaceNavOnNearest(HousePlan.ToWorld(12.5f, 0.5f));
        Give(_game.Find("RaceCar"), boy);
        Assert.IsType<DragableWishToyCar>(boy.CurrentWish);
    }

    [Fact]
    public void Whom_no_finger_can_take_is_not_called_away_by_a_toy_nor_does_anybody_behind_her_take_it()
    {
        LocationPerson mama = _game.Person("Mama"), papa = _game.Person("Papa");
        WishBase cooks = _game.Use("Mama", "Stove");
        _game.Run(4);
        // The blocker keeps Mama from being taken, while 0.05 higher puts Papa right behind her.
        // The drop hits both, and the ball must neither interrupt her cooking nor go to him.
        mama.AddBlocker(null, "almost done");
        papa.Owner.Place = mama.Owner.Place + new Vector2(0, 0.05f);
        Give(_game.Find("CuddleBall"), mama, papa);
        Assert.True(cooks.IsInUseNow);
        Assert.False(_game.Find<WishDragZone>("CuddleBall").Wish!.IsInUseNow);
    }

    /// <summary>
    /// The times cut the play off at different stages, from 0.02 seconds, when it has hardly begun,
    /// to 5.9 for a ball that is well under way.
    /// </summary>
    [Theory]
    [InlineData("PaperPlane", 0.02f)]
    [InlineData("PaperPlane", 0.5f)]
    [InlineData("PaperPlane", 2)]
    [InlineData("CuddleBall", 0.02f)]
    [InlineData("CuddleBall", 2)]
    [InlineData("CuddleBall", 5.9f)]
    [InlineData("RaceCar", 1)]
    public void Whoever_is_carried_off_leaves_the_toy_where_a_finger_finds_it(string toy, float after)
    {
        _game.Bring("Tavi", toy);
        _game.Run(after);
        Vector2 hall = HousePlan.ToWorld(15, 19);
        // Bringing Tavi to a mere place instead of a toy ends the play halfway. Two seconds later
        // the toy must be free, and another person must be able to play a whole round with it.
        _game.Bring("Tavi", hall);
        _game.Run(2);
        CheckFree(toy);
        PlayWith(toy, "Oskolan");
    }

    [Fact]
    public void A_ball_that_was_thrown_home_from_far_away_can_be_carried_off_at_once()
    {
        SceneObject ball = _game.Find("CuddleBall");
        LocationPerson papa = _game.Person("Papa");
        SendOthersAway(papa);
        // Four units to the left make it a long throw. The others were sent away first so that
        // none of them covers the ball.
        papa.Movement.PlaceNavOnNearest(ball.Place + new Vector2(-4, 0));
        DragableWishHitBall wish = _game.Find<DragableWishHitBall>("CuddleBall");
        wish.StartWith(papa);
        _game.Until(() => !wish.IsInUseNow);

        // The expected place is worked out before the drag: the ball's place plus the world
        // distance between the two finger points, 100 pixels apart. There is no Run between the
        // end of the wish and the grab, and no letting go, so the ball is compared while it still
        // follows the finger.
        Vector2 from = _game.Player.PlaceOf(ball), to = from + new Vector2(0, -100), there = ball.Place + Camera.Main!.ToWorld(to) - Camera.Main.ToWorld(from);
        _game.Player.Carry(from, to);
        Assert.InRange(Vector2.Distance(there, ball.Place), 0, 0.1f); // the view still moves a little
    }

    [Fact]
    public void Whoever_takes_a_second_toy_lets_go_of_the_first()
    {
        _game.Bring("Tavi", "CuddleBall");
        _game.Run(2);
        Assert.True(_game.Find("CuddleBall").IsBelow(_game.Find("Tavi")));

        _game.Bring("Tavi", "PaperPlane");
        _game.Run(0.5f);
        Assert.True(_game.Find("PaperPlane").IsBelow(_game.Find("Tavi")));
        // The ball must be free half a second after the second toy was taken, not only when the
        // plane is done with.
        CheckFree("CuddleBall");
    }

    [Theory]
    [InlineData(9.6f, 10, true)] // before the bathroom's wall
    [InlineData(25.4f, 10, false)] // before the end of the room
    public void A_plane_that_is_thrown_at_a_wall_lands_before_or_behind_it_on_the_floor(float x, float y, bool looksLeft)
    {
        SceneObject plane = _game.Find("PaperPlane");
        LocationPerson mama = _game.Person("Mama");
        plane.Place = HousePlan.ToWorld(x, y);
        // She stands 0.6 below the plane and is turned towards the wall, so that the throw goes
        // straight at it. RefreshRotationLookAt takes true for right, hence the negation.
        mama.Owner.Place = plane.Place + new Vector2(0, -0.6f);
        mama.Movement.RefreshRotationLookAt(!looksLeft);
        _game.Find<DragableWishAirplane>("PaperPlane").StartWith(mama);
        _game.Run(8);
        // CheckFree also asks for a complete path from Mama to the plane, so a plane stuck in a
        // wall or outside the house fails here.
        CheckFree("PaperPlane");
        PlayWith("PaperPlane", "Tavi");
    }

    [Fact]
    public void A_car_for_children_shows_grown_ups_that_it_isnt_for_them()
    {
        _game.Bring("Papa", "RaceCar");
        // Papa is still held up after two seconds and free after four, without having started to
        // play for good.
        _game.Run(2);
        Assert.True(_game.Person("Papa").Busy);
        _game.Run(2);
        Assert.False(_game.Person("Papa").Busy);
        CheckFree("RaceCar");
    }

    [Theory]
    [InlineData("Mama", true)]
    [InlineData("Tavi", false)]
    public void Grown_ups_boil_the_kettle_and_it_waits_on_the_stove_for_a_finger(string who, bool boils)
    {
        SceneObject kettle = _game.Find("Kettle"), steam = kettle.Find("Steam")!;
        WishCookFood stove = _game.Find<WishCookFood>("Stove");
        DragableWishKettle wish = _game.Find<DragableWishKettle>("Kettle");
        // Steam is off again when the wish ends, so the condition of Until notes at every call
        // whether it has been seen. For Tavi it must stay false, though he too leaves the kettle
        // on the stove.
        bool hasBoiled = false;
        _game.Bring(who, "Kettle");
        _game.Run(0.5f);
        Assert.True(stove.Blocked);
        _game.Until(() =>
        {
            hasBoiled |= steam.Active;
            return !wish.IsInUseNow;
        });
        Assert.Equal((boils, false, false), (hasBoiled, steam.Active, stove.Blocked));
        Assert.Equal(stove.KettlePlacePivot.Place, kettle.Place);

        _game.Run(9); // a coin may lie in front of it for a while
        Vector2 floor = HousePlan.ToWorld(8.5f, 5.5f);
        // The kettle is dragged from the stove to a spot on the floor. It may settle up to 1 away
        // from there, but has to be free afterwards.
        _game.Player.Carry(_game.Player.PlaceOf(kettle), Camera.Main!.ToScreen(floor));
        _game.Player.LetGo(Camera.Main!.ToScreen(floor));
        _game.Run(2);
        Assert.InRange(Vector2.Distance(floor, kettle.Place), 0, 1);
        CheckFree(kettle);
    }

    [Fact]
    public void A_kettle_survives_a_cook_who_is_called_away_and_a_stove_that_goes()
    {
        SceneObject kettle = _game.Find("Kettle");
        Vector2 home = kettle.Place;
        WishCookFood stove = _game.Find<WishCookFood>("Stove");
        _game.Bring("Papa", "Kettle");
        _game.Until(() => _game.Find("Steam").Active);
        _game.Bring("Papa", HousePlan.ToWorld(15, 19));
        _game.Run(0.1f);
        // Calling the cook away in the middle of boiling must turn the steam off and unblock the
        // stove within 0.1 seconds, with the kettle left on its pivot.
        Assert.Equal((false, false), (_game.Find("Steam").Active, stove.Blocked));
        Assert.Equal(stove.KettlePlacePivot.Place, kettle.Place);

        // A used kettle hangs below the stove's pivot, so it must get out before the stove is
        // destroyed with its children. It returns to the place it had at the start.
        _game.Find("Stove").Destroy();
        _game.Run(1);
        Assert.Equal(home, kettle.Place);
        CheckFree(kettle);

        // Without a stove there is nothing to do.
        _game.Bring("Mama", "Kettle");
        _game.Run(4);
        Assert.False(_game.Person("Mama").Busy);
        CheckFree(kettle);
    }

    [Fact]
    public void Two_kettles_stand_side_by_side_on_one_stove()
    {
        // The house has to be opened again before the added kettle stands in it beside the one
        // from the constructor.
        AfterStory.PutUp(FurniturePlan.Stand(Thing.Kettle, 8, 8, copy: 2));
        _game.Open("MainMenu");
        Open();
        DragableWishKettle[] kettles = [.. _game.Stage.FindAll<DragableWishKettle>()];
        // One after the other, because Mama can do only one at a time. The first kettle is still
        // on the stove when the second arrives and must leave room for it, 0.3 to 0.6 between the
        // two.
        foreach (DragableWishKettle kettle in kettles)
        {
            kettle.StartWith(_game.Person("Mama"));
            _game.Until(() => !kettle.IsInUseNow);
            _game.Run(1);
        }

        SceneObject plates = _game.Find<WishCookFood>("Stove").KettlePlacePivot;
        Assert.All(kettles, kettle => Assert.True(kettle.Owner.IsBelow(plates)));
        Assert.InRange(Vector2.Distance(kettles[0]._parentTr.Place, kettles[1]._parentTr.Place), 0.3f, 0.6f);
    }

    [Fact]
    public void A_house_that_is_left_with_a_ball_in_somebodys_hand_has_it_back_the_next_time()
    {
        Vector2 home = _game.Find("CuddleBall").Place;
        _game.Bring("Welma", "CuddleBall");
        // After two seconds the ball is in play, so leaving now shows that its place in somebody's
        // hand isn't what comes back.
        _game.Run(2);
        _game.Open("MainMenu");
        Open();
        Assert.Equal(home, _game.Find("CuddleBall").Place);
        CheckFree("CuddleBall");
    }

    private void Open()
    {
        _game.Open("HouseInside");
        // The controller belongs to the opened scene, so the blocker must be added anew after each
        // opening. Without it people would start wishes of their own and could take the toys or
        // the stove.
        WishController.Instance!.AddBlocker(null, "nobody else plays");
        _game.Run(1);
    }

    /// <summary>Nobody stands before what a finger wants.</summary>
    private static void SendOthersAway(params LocationPerson?[] people)
    {
        foreach (LocationPerson other in LocPersonsHolder.GetAll())
            if (!people.Contains(other))
                other.Owner.Active = false;
    }

    /// <summary>Carries it into the middle of somebody.</summary>
    private void Give(SceneObject toy, LocationPerson person, LocationPerson? behind = null)
    {
        SendOthersAway(person, behind);
        // The observer would move the camera by itself. With it off, the camera stays midway
        // between toy and person, and the screen points worked out below remain right.
        Camera.Main!.Owner.Get<CameraObserve>()!.Enabled = false;
        Camera.Main.Owner.Place = (toy.Place + person.Owner.Place) / 2;
        _game.Run(0.1f);
        // The finger keeps its distance from the toy's own place: if it grabs 5 pixels to the
        // right of it, it lets go 5 pixels to the right of the body, and the toy itself ends in
        // the middle.
        Vector2 from = _game.Player.PlaceOf(toy), to = from + Camera.Main.ToScreen(person.Body.Place) - Camera.Main.ToScreen(toy.Place);
        _game.Player.Carry(from, to);
        _game.Player.LetGo(to);
        _game.Run(0.1f);
    }

    /// <summary>
    /// Plays one whole round: the wish must have started when Bring returns, end within 10 seconds
    /// and leave the person free.
    /// </summary>
    private void PlayWith(string toy, string who)
    {
        WishBase wish = _game.Find<WishDragZone>(toy).Wish!;
        _game.Bring(who, toy);
        Assert.True(wish.IsInUseNow);
        _game.Until(() => !wish.IsInUseNow, longest: 10);
        _game.Run(9); // until no coin lies over anybody
        Assert.False(_game.Person(who).Busy);
    }

    private void CheckFree(string toy) => CheckFree(_game.Find(toy));

    /// <summary>Shown, in nobody's hand, and a person can get there.</summary>
    private void CheckFree(SceneObject thing)
    {
        Assert.True(thing.IsActive && thing.Get<Collider>()!.Enabled && thing.Find("MainImg")!.Get<Sprite>()!.IsRunning);
        Assert.Null(thing.GetAbove<LocationPerson>());
        // A hand may scale and turn what it holds, so the thing must be back at its full size and
        // upright.
        Assert.Equal((Vector3.One, 0), (thing.WorldScale, thing.WorldAngle));
        Assert.True(thing.Get<SortingGroup>()!.Enabled);
        // The thing itself may stand off the floor, so a point within 1 of it is looked up first,
        // and the path from Mama has to lead all the way there.
        Assert.True(_game.Stage.Floor.Nearest(thing.Place, 1, out Vector2 beside));
        FloorPath way = new();
        Assert.True(_game.Stage.Floor.Path(_game.Find("Mama").Place, beside, way) && way.IsComplete);
    }
}

/*
 * Checks the variants in which one tap on a circle calls a suitable person, and a tap on a cloud
 * moves the view to the thing thought of. Most tests start with a helper that chooses the variant,
 * opens the house, silences wishes and clouds that come by themselves, and waits for the circles.
 * They then tap and watch the person's marks of being on the way or busy, the state of the circle
 * and the coins. Two long tests tap free circles at random to see that the house doesn't come to a
 * standstill.
 */
using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>The variants in which a tap is enough: on a circle, which calls somebody, and on a cloud, which shows the place.</summary>
public sealed class TappedCircleTests : IDisposable
{
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Taps_alone_keep_the_whole_family_busy_and_earn_coins_again_and_again()
    {
        Open();
        for (int round = 1; round <= 2; round++)
        {
            // Collects everybody who has been at a wish during this round. They needn't all be
            // busy at the same moment.
            HashSet<LocationPerson> busy = [];
            _game.Until(() =>
            {
                // The condition itself does the tapping, so new people are called as long as the
                // waiting lasts.
                TapFreeCircle();
                busy.UnionWith(LocPersonsHolder.GetAll().Where(static person => person.CurrentWish is { IsInUseNow: true }));
                return busy.Count == LocPersonsHolder.GetAll().Count;
            }, longest: 90);
            // Nobody may be marked as on the way without having a wish.
            Assert.All(busy, static person => Assert.False(person.IsBusyMoving && person.CurrentWish is null));
            // Lets the wishes under way come to their end and pay before the coins are counted.
            _game.Run(40);

            // Two or three for each; somebody may still be at what the round before began.
            Assert.InRange(CoinsDataStore.LoadCoins(), 9 * round, 100);
        }
    }

    [Fact]
    public void The_nearest_who_can_do_it_comes_and_its_face_is_seen_on_the_circle()
    {
        Open();
        OnlyParents();
        DragZoneClickAutoMoveABTest circle = Tap("ChairOak");
        // While she is still walking the wish may have no person yet, and then the check lets it
        // pass. It fails only if somebody else has the chair.
        Assert.Same(_game.Person("Mama"), circle.wishDragZone.Wish!.LocationPerson ?? _game.Person("Mama"));
        Assert.True(_game.Person("Mama").IsBusyMoving);
        Assert.NotNull(circle.Owner.Find("Face")!.Find("Window")!.Find("Mama"));

        // A second tap on the same circle while Mama is coming mustn't call Papa as well.
        Tap("ChairOak"); // means it once
        Assert.False(_game.Person("Papa").IsBusyMoving);
        _game.Until(() => circle.wishDragZone.Wish!.LocationPerson == _game.Person("Mama"), 10);
        _game.Run(0.1f);
        // The face belongs to the waiting only and goes once she has arrived.
        Assert.Null(circle.Owner.Find("Face"));
    }

    [Fact]
    public void Whoever_pushes_the_house_by_a_circle_calls_nobody()
    {
        Open();
        // This is the screen place before the push. The later tap works out its own, as the circle
        // has moved on the screen by then.
        Vector2 circle = Camera.Main!.ToScreen(Hand.CircleOf(_game, "ChairOak").Owner.Place), view = Camera.Main.Owner.Place;
        _game.Drag(circle, circle + new Vector2(-120, -40));
        Assert.NotEqual(view, Camera.Main.Owner.Place);
        Assert.DoesNotContain(LocPersonsHolder.GetAll(), static person => person.IsBusyMoving);
        // Shows that the same circle does call somebody when it is tapped, so the silence before
        // was due to the drag.
        Tap("ChairOak");
        Assert.Contains(LocPersonsHolder.GetAll(), static person => person.IsBusyMoving);
    }

    /// <summary>Nothing that sending gave to the person or the circle may stay.</summary>
    [Theory]
    [InlineData("carried off")]
    [InlineData("somebody else put there")]
    [InlineData("thing carried away")]
    [InlineData("thing gone")]
    [InlineData("person gone")]
    [InlineData("a toy for her")]
    [InlineData("a shower where she is")]
    public void Whatever_comes_between_both_are_free_again(string what)
    {
        // The ball is put up in every case, though only one needs it, because it has to be there
        // before the house is opened.
        AfterStory.PutUp(FurniturePlan.Stand(Thing.CuddleBall, 10, 14));
        Open();
        OnlyParents();
        LocationPerson mama = _game.Person("Mama");
        DragZoneClickAutoMoveABTest circle = Tap("ChairOak");
        WishDragZone zone = circle.wishDragZone;
        Assert.True(mama.IsBusyMoving);
        // Mama has to be on her way when the disturbance comes, but not yet at the chair.
        _game.Run(0.3f);
        switch (what)
        {
            case "carried off":
                _game.Bring("Mama", new Vector2(-2.5f, -11));
                break;
            case "somebody else put there":
                _game.Bring("Papa", zone.Owner.Place);
                Assert.Same(_game.Person("Papa"), zone.Wish!.LocationPerson);
                break;
            case "thing carried away":
                // Dragging is switched on for this piece first, and then the press of a finger is
                // imitated.
                zone.ProductMouseDrag!.SetEnableDisableDrag(true);
                zone.ProductMouseDrag.SimulateMouseDown(0);
                break;
            case "thing gone":
                zone.Owner.Parent!.Active = false;
                break;
            case "a toy for her":
                _game.Player.Carry(_game.PlaceOf("CuddleBall"), Camera.Main!.ToScreen(mama.Body.Place));
                // Mama has walked on since the carrying began, so the finger is moved after her
                // and given one frame before it lets go.
                _game.Stage.Input.PutFinger(0, TouchPhase.Moved, Camera.Main.ToScreen(mama.Body.Place)); // she is on her way
                _game.Player.Frames(1);
                _game.Player.LetGo(Camera.Main.ToScreen(mama.Body.Place));
                _game.Run(0.1f);
                Assert.IsType<DragableWishHitBall>(mama.CurrentWish);
                // Her game with the ball has to be over, or the checks below would find her
                // rightly busy.
                _game.Until(() => mama.CurrentWish is null);
                break;
            case "a shower where she is":
                // Moves her to where the shower will want her gone. Papa's shower then gives her
                // the wish to leave, and the 4 seconds are for getting out.
                mama.Movement.PlaceNavOnNearest(HousePlan.ToWorld(6, 14));
                _game.Run(0.1f);
                _game.Use("Papa", "ShowerCabin");
                Assert.IsType<WishFastExitRoom>(mama.CurrentWish);
                _game.Run(4);
                break;
            default:
                mama.Owner.Active = false;
                _game.Run(1);
                // The circle is tapped again while Mama is away, so it has to accept somebody
                // else. Only then does she come back.
                _game.Tap(Camera.Main!.ToScreen(zone.Owner.Place));
                mama.Owner.Active = true;
                break;
        }

        _game.Run(1);
        Assert.Equal((false, false, null), (mama.IsBusyMoving, mama.Busy, mama.CurrentWish));
        // Sending her blocks her cloud and her pointer, and neither block may outlast the errand.
        Assert.False(mama.Character.CloudWish!.Blocked || mama.Character.CharacterPointer!.Blocked);
        // The circle stays busy in just two cases: Papa was put there by hand, or the second tap
        // called another person. In all others it has to be free.
        Assert.Equal(what is "somebody else put there" or "person gone", zone.IsBusy);
    }

    [Fact]
    public void When_everybody_is_busy_mama_says_so()
    {
        Open();
        SoundLog heard = new(_game.Stage);
        WishBase rug = Hand.CircleOf(_game, "RugSun").Wish!;
        // The marks are set by hand, with the rug's wish standing in for whatever each of them
        // might be doing.
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
            (person.Busy, person.CurrentWish) = (true, rug);
        Tap("ChairOak");
        // Both have to be heard, the signal and the spoken line.
        Assert.Contains(heard.Lines, static line => line.ToString().Contains("Signal_No"));
        Assert.Contains(heard.Lines, static line => line.ToString().Contains("qx_mt_mom-38"));
    }

    [Fact]
    public void Thrown_in_the_open_house_the_switch_brings_the_circles_and_takes_them_away()
    {
        // Opened directly and not through the helper, as the variant must still be off here.
        _game.Open("HouseInside");
        _game.Run(6);
        WishDragZone chair = Hand.CircleOf(_game, "ChairOak");
        Assert.Equal(0, chair.Owner.LocalScale.X);

        Variant.Choose(ConfigKey.AB_targets_click, "2");
        _game.Run(6);
        Assert.Equal(1, chair.Owner.LocalScale.X);
        Tap("ChairOak");
        // Exactly one person may have been called. None or two would make this throw.
        LocationPerson called = LocPersonsHolder.GetAll().Single(static person => person.IsBusyMoving);

        Variant.Choose(ConfigKey.AB_targets_click, "1");
        _game.Run(1);
        Assert.Equal(0, Hand.CircleOf(_game, "RugSun").Owner.LocalScale.X);
        Tap("RugSun");
        // Taking the circles away doesn't call anybody back: whoever was already sent still
        // arrives, while the tap on the rug has no effect.
        _game.Until(() => chair.Wish!.LocationPerson == called, 15);
        Assert.DoesNotContain(LocPersonsHolder.GetAll(), static person => person.IsBusyMoving);
    }

    [Fact]
    public void From_near_only_the_room_in_view_shows_its_circles()
    {
        Open();
        // At size 6 only the room under the camera shows its circles, and at size 7 the others do
        // too. The limit lies somewhere between.
        Camera.Main!.Size = 6;
        Camera.Main.Owner.Place = _game.Find("Middle of Kitchen").Place;
        _game.Run(2);
        Assert.Equal((1, 0), (Hand.CircleOf(_game, "ChairOak").Owner.LocalScale.X, Hand.CircleOf(_game, "SofaLagoon").Owner.LocalScale.X));
        Camera.Main.Owner.Place = _game.Find("Middle of Hall").Place;
        _game.Run(2);
        Assert.Equal((0, 1), (Hand.CircleOf(_game, "ChairOak").Owner.LocalScale.X, Hand.CircleOf(_game, "SofaLagoon").Owner.LocalScale.X));
        Camera.Main.Size = 7;
        _game.Run(2);
        // The camera is still over the hall, so the kitchen's circle is back because of the wider
        // view alone.
        Assert.Equal(1, Hand.CircleOf(_game, "ChairOak").Owner.LocalScale.X);
    }

    [Fact]
    public void A_tap_on_a_cloud_shows_the_place_and_its_circle_calls_whoever_thinks_of_it()
    {
        Variant.Choose(ConfigKey.AB_find_task, "2");
        Open();

        // The first of the three windows is behind the sink.
        MissionsController.Instance!.Missions.OfType<ItemActivityMissionBase>().First(static mission => mission.ProductSO!.Name == "KitchenWindow").StartMission();
        // The helper has blocked the missions, so the one started by hand gives the only active
        // cloud. A second one would make this throw.
        CloudWish cloud = LocPersonsHolder.GetAll().Select(static person => person.Character.CloudWish!).Single(static one => one.IsActive);
        LocationPerson thinker = cloud.LocationPerson!;
        WishDragZone zone = cloud.WishDragZoneInScene!;
        cloud.ClickOnCloud();
        _game.Run(1);
        // The view can't always be centred on the thing, so the expected place is the one the
        // camera itself allows for it.
        Assert.Equal(CameraObserve.Instance!.GetClampCameraPosition(cloud.ProductGO!.Owner.Place), Camera.Main!.Owner.Place, static (a, b) => Vector2.Distance(a, b) < 0.1f);

        // The circle is touched directly, so it doesn't matter what else lies over that place on
        // the screen.
        Assert.True(zone.Owner.Get<DragZoneClickAutoMoveABTest>()!.Touch(zone.Owner.Place));
        Assert.True(thinker.IsBusyMoving);
        int coins = CoinsDataStore.LoadCoins();
        // The coins are read after the call, so the 2 or more that are added come from what
        // follows it.
        _game.Until(() => CoinsDataStore.LoadCoins() >= coins + 2, 80);
    }

    /// <summary>
    /// Alone, and with all other variants. Then the player taps a circle now and then, as nobody begins anything unasked. Not
    /// the cot: nobody here would lift the baby out.
    /// </summary>
    [Theory]
    [InlineData("1")]
    [InlineData("2")]
    public void With_the_newer_clouds_the_house_lives_for_an_hour(string tapped)
    {
        const int Hour = 3600, Quarter = Hour / 4;
        Variant.Choose(ConfigKey.AB_find_task, "2");
        foreach (ConfigKey other in new[] { ConfigKey.AB_targets_click, ConfigKey.AB_furniture_target, ConfigKey.AB_Furniture_fix })
            Variant.Choose(other, tapped);
        _game.Open("HouseInside");
        _game.Stage.Clock.Scale = 10;
        Dictionary<string, int> begun = LocPersonsHolder.GetAll().ToDictionary(static person => person.Owner.Name, static _ => 0);
        int wanted = 0;
        foreach (LocationPerson person in LocPersonsHolder.GetAll())
        {
            // Only what begins after 2700 of the 3600 seconds is counted. A house that got stuck
            // earlier would show up as too few, even if it started well.
            person.OnWishStarted += (who, _) => begun[who.Owner.Name] += _game.Stage.Clock.Now > Hour - Quarter ? 1 : 0;
            person.Character.CloudWish!.OnShowCloud += () => wanted += _game.Stage.Clock.Now > Hour - Quarter ? 1 : 0;
        }

        for (int frame = 0; _game.Stage.Clock.Now < Hour; frame++)
        {
            // Only the variant with tapped circles needs the player, who taps on every tenth
            // frame.
            if (tapped == "2" && frame % 10 == 0)
                TapFreeCircle();
            _game.Stage.Frame(0.1);
        }

        // Each person has to begin 3 to 60 wishes in the last quarter, so one who is stuck fails
        // the test even if the others are lively.
        Assert.All(begun, static person => Assert.InRange(person.Value, 3, 60));
        Assert.InRange(wanted, 10, 200);
    }

    /// <summary>
    /// The variant is chosen before the house opens. The 6 seconds let the circles reach full size,
    /// which the search for free ones asks for.
    /// </summary>
    private void Open()
    {
        Variant.Choose(ConfigKey.AB_targets_click, "2");
        _game.Open("HouseInside");
        WishController.Instance!.AddBlocker(null, "nobody strolls about");
        MissionsController.Instance!.AddBlocker(null, "no cloud hides a circle");
        _game.Run(6);
    }

    /// <summary>
    /// Returns the circle's component whether or not the tap called anybody, so the caller has to
    /// check that.
    /// </summary>
    private DragZoneClickAutoMoveABTest Tap(string thing)
    {
        WishDragZone circle = Hand.CircleOf(_game, thing);
        _game.Tap(Camera.Main!.ToScreen(circle.Owner.Place));
        return circle.Owner.Get<DragZoneClickAutoMoveABTest>()!;
    }

    /// <summary>Mama has the shorter way to the chair, and nobody else has time.</summary>
    private void OnlyParents()
    {
        Vector2 chair = Hand.CircleOf(_game, "ChairOak").Owner.Place;
        foreach (LocationPerson person in LocPersonsHolder.GetAll().Where(static person => !person.IsParent))
            person.AddBlocker(null, "plays elsewhere");
        // Mama is placed about 3 below the chair and Papa about 6, each on the nearest spot where
        // one can walk.
        _game.Person("Mama").Movement.PlaceNavOnNearest(chair - new Vector2(0, 3));
        _game.Person("Papa").Movement.PlaceNavOnNearest(chair - new Vector2(0, 6));
        _game.Run(0.1f);
    }

    /// <summary>
    /// Taps one of the free circles at random and does nothing if there is none. A circle that is
    /// still growing or shrinking doesn't count, as its scale has to be exactly 1.
    /// </summary>
    private void TapFreeCircle()
    {
        WishDragZone[] free = [.. WishDragController.Instance!.WishDragZones.Where(zone => zone is { Blocked: false, IsBusy: false, Owner.LocalScale.X: 1, Wish: not WishBabyOnBed } && IsOnTop(zone))];
        if (free.Length > 0)
            _game.Tap(Camera.Main!.ToScreen(Utils.GetRandomElement(free).Owner.Place));
    }

    /// <summary>
    /// A tap reaches the circle only if it is what the physics finds at its middle and no part of
    /// the interface covers it. Where nothing is found the answer is no.
    /// </summary>
    private bool IsOnTop(WishDragZone zone) =>
        _game.Stage.Physics.At(zone.Owner.Place)?.Owner == zone.Owner && !_game.Stage.Input.IsOverInterface(Camera.Main!.ToScreen(zone.Owner.Place));
}

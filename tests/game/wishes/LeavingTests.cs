using System.Numerics;
using Leaflock.Content;
using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Ways out: of a room, of the house.</summary>
public sealed class LeavingTests : IDisposable
{
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Who_has_to_leave_a_room_hurries_and_is_free_on_arrival()
    {
        _game.Open("HouseInside");
        WishController.Instance!.AddBlocker(null, "only one thing at a time is tried");
        LocationPerson papa = _game.Person("Papa");
        SceneObject spot = new("Out") { Place = papa.Owner.Place + new Vector2(-3, 0) };
        WishFastExitRoom wish = new() { _outPos = spot };
        spot.Add(wish);
        _game.Stage.Scene.Children.Add(spot);
        _game.Run(0.1f);
        Vector2 goal = papa.Movement.FindClosestPointOnNavMesh(spot.Place);

        float usual = TimeOf(() => papa.Movement.MoveToBySpeedByNavmesh(goal), () => !papa.Movement.IsWalking);
        papa.Movement.PlaceNavOnNearest(goal + new Vector2(3, 0));
        float hurried = TimeOf(() => wish.StartWish(papa, new WishCustomParam(WishStartType.SilentAuto, WishExecutionType.WithPerson)), () => !wish.IsInUseNow);

        Assert.Equal(usual / 2.5f, hurried, 0.4f);
        Assert.Equal(0, Vector2.Distance(goal, papa.Owner.Place), 0.2f);
        Assert.Null(papa.CurrentWish);

        papa.Movement.PlaceNavOnNearest(goal + new Vector2(3, 0));
        wish.StartWish(papa, null);
        _game.Run(0.2f);
        _game.Tap("Papa"); // stops him
        _game.Run(1);
        Assert.Equal((false, false), (wish.IsInUseNow, papa.Busy));
    }

    [Theory]
    [InlineData(12.5f, 23, true)]
    [InlineData(13, 21.6f, true)]
    [InlineData(12.5f, 20.6f, false)] // looks out from the top of the steps
    [InlineData(15, 20, false)]
    public void Whoever_is_put_onto_the_garden_steps_is_in_the_garden(float x, float y, bool leaves)
    {
        _game.Open("HouseInside");
        _game.Run(0.5f);
        _game.Person("Papa").Movement.PlaceNavOnNearest(HousePlan.ToWorld(12.5f, 21.8f)); // whoever is put down beside him makes room
        _game.Bring("Tavi", HousePlan.ToWorld(x, y));
        _game.Run(4);
        Assert.Equal(leaves ? "OutDoors" : "HouseInside", _game.Stage.Scene.Name);
    }

    /// <summary>Below them is no floor for the feet.</summary>
    [Fact]
    public void Whoever_is_held_by_the_head_over_the_garden_steps_is_in_the_garden()
    {
        _game.Open("HouseInside");
        _game.Run(0.5f);
        _game.Drag(Camera.Main!.ToScreen(HeadOf("Papa")), Camera.Main.ToScreen(HousePlan.ToWorld(12, 23.2f)));
        _game.Until(() => _game.Stage.Scene.Name == "OutDoors");
    }

    [Theory]
    [InlineData("Tavi", 12.2f, 0.2f)]
    [InlineData("Mama", 13, 2)]
    [InlineData("Brann", 13.8f, 3.6f)]
    public void Over_the_drawn_house_door_no_flower_bed_lights_up_and_whoever_is_let_go_there_is_at_home(string who, float x, float z)
    {
        _game.Open("OutDoors");
        _game.Run(0.5f);

        // Held by the head he is still on the terrace.
        _game.Drag(Camera.Main!.ToScreen(HeadOf("Papa")), Camera.Main.ToScreen(HousePlan.ToWorld(13, 0, 0.5f)));
        _game.Run(2);
        Assert.Equal("OutDoors", _game.Stage.Scene.Name);

        Vector2 door = Camera.Main!.ToScreen(HousePlan.ToWorld(x, 0, z));
        _game.Player.Hold(_game.PlaceOf(who), door);
        Assert.DoesNotContain(WishDragController.Instance!.WishDragZones, static circle => circle is { Blocked: false, IsDragZoneNotPurpleSprite: true });
        _game.Player.LetGo(door);
        Assert.Null(_game.Person(who).CurrentWish);
        _game.Until(() => _game.Stage.Scene.Name == "HouseInside");
    }

    [Theory]
    [InlineData("HouseInside", 12.5f, 23, 12.5f, 20, "OutDoors")]
    [InlineData("OutDoors", 13, 0.8f, 13, 4, "HouseInside")]
    [InlineData("OutDoors", 15.5f, 0.7f, 10.5f, 0.7f, "OutDoors")] // only past the house door
    public void Who_is_sent_onto_a_way_out_takes_it(string scene, float x, float y, float fromX, float fromY, string next)
    {
        _game.Open(scene);
        _game.Run(0.5f);
        _game.TakeActivitiesAway();
        foreach (LocationPerson other in LocPersonsHolder.GetAll())
            other.Owner.Active = other.Owner.Name == "Tavi";
        LocationPerson tavi = _game.Person("Tavi");
        tavi.Movement.PlaceNavOnNearest(HousePlan.ToWorld(fromX, fromY));
        _game.Run(0.6f);
        _game.Tap("Tavi");
        _game.Run(0.6f);
        _game.Tap(Camera.Main!.ToScreen(HousePlan.ToWorld(x, y)));
        _game.Run(8);
        Assert.Equal(next, _game.Stage.Scene.Name);
        if (next == scene)
            Assert.Equal(0, Vector2.Distance(HousePlan.ToWorld(x, y), tavi.Owner.Place), 0.3f);
    }

    [Fact]
    public void Who_strolls_onto_the_steps_stays_in_the_house_until_the_player_puts_him_there()
    {
        _game.Open("HouseInside");
        _game.Run(0.5f);
        WishController.Instance!.AddBlocker(null, "nobody finds anything else to do there");
        LocationPerson tavi = _game.Person("Tavi");
        tavi.Movement.MoveToBySpeedByNavmesh(HousePlan.ToWorld(12.5f, 23));
        _game.Until(() => !tavi.Movement.IsWalking);
        _game.Run(1);
        Assert.True(WishExit.LeadsOut(tavi.Owner.Place));
        Assert.Equal("HouseInside", _game.Stage.Scene.Name);

        _game.Bring("Tavi", HousePlan.ToWorld(12, 23.2f));
        _game.Until(() => _game.Stage.Scene.Name == "OutDoors");
    }

    /// <summary>Taken along from there he would be in the garden.</summary>
    [Fact]
    public void Who_is_called_over_doesnt_wait_on_the_steps()
    {
        _game.Open("HouseInside");
        _game.Run(0.5f);
        WishController.Instance!.AddBlocker(null, "nobody finds anything else to do");
        LocationPerson papa = _game.Person("Papa");
        papa.Movement.PlaceNavOnNearest(HousePlan.ToWorld(12.5f, 20));
        Vector2 thing = Camera.Main!.Owner.Place = HousePlan.ToWorld(7.5f, 22.5f);
        new[] { papa }.CallTo(thing);
        _game.Until(() => !papa.Movement.IsWalking);
        Assert.Equal(3, Vector2.Distance(thing, papa.Owner.Place), 0.1f);
        Assert.False(WishExit.LeadsOut(papa.Owner.Place));
    }

    [Fact]
    public void When_a_bed_stands_in_the_doorway_to_their_jobs_nobody_goes_out_instead()
    {
        _game.Open("MainMenu");
        AfterStory.LeaveJobs();
        AfterStory.PutUp(FurniturePlan.Stand(Thing.BigBedBerry, 5, 18));
        _game.Open("HouseInside");
        _game.Player.AfterFrame = static () => Assert.DoesNotContain(LocPersonsHolder.GetAll(), static person => WishExit.LeadsOut(person.Owner.Place));
        _game.Run(60);
        Assert.Equal("HouseInside", _game.Stage.Scene.Name);
    }

    /// <summary>A tap leads home, on the door as on the mat before it.</summary>
    [Theory]
    [InlineData(13, 0, 2)]
    [InlineData(13.9f, 0, 0.2f)]
    [InlineData(12.4f, 0.8f, 0)]
    public void Who_comes_back_finds_everybody_where_he_left_them_and_himself_beside_the_steps(float x, float y, float z)
    {
        _game.Open("HouseInside");
        _game.Run(0.5f);
        Vector2 papa = _game.Find("Papa").Place, door = HousePlan.ToWorld(x, y, z);
        _game.Carry("Tavi", HousePlan.ToWorld(12.5f, 23));
        Vector2 finger = _game.Stage.Input.MousePlace;
        _game.Until(() => _game.Stage.Scene.Name == "OutDoors");

        // The finger that brought him is still down. What lies under it now isn't meant.
        CameraObserve.Instance!.Enabled = false;
        Camera.Main!.Owner.Place += door - Camera.Main.ToWorld(finger);
        _game.Run(1);
        _game.Player.LetGo(finger);
        _game.Run(2);
        Assert.Equal("OutDoors", _game.Stage.Scene.Name);

        LocationPerson mama = _game.Person("Mama");
        WishController.Instance!.AddBlocker(null, "nobody finds anything else to do");
        _game.Person("Papa").Movement.PlaceNavOnNearest(HousePlan.ToWorld(16, 11));
        mama.Owner.Place = door - new Vector2(0, 0.8f);
        _game.Run(0.1f);
        _game.Tap(finger);
        _game.Run(1);
        Assert.Equal((true, "OutDoors"), (mama.ActiveSelected, _game.Stage.Scene.Name));

        mama.Movement.PlaceNavOnNearest(HousePlan.ToWorld(13, 9));
        _game.Run(0.1f);
        Vector2 place = mama.Owner.Place;
        _game.Tap(finger);
        Assert.Contains(_game.Stage.FindAll<SoundSource>(), static source => source.IsPlaying && source.Clip!.Name.Contains("SFX_front_door_open"));
        _game.Until(() => _game.Stage.Scene.Name == "HouseInside");
        _game.Run(0.2f);
        Assert.Equal(0, Vector2.Distance(papa, _game.Find("Papa").Place), 0.3f);
        _game.Run(4);
        Assert.Equal("HouseInside", _game.Stage.Scene.Name);
        Assert.True(_game.Find("Tavi").Place.Y > HousePlan.ToWorld(12.5f, 22.5f).Y);

        _game.Open("OutDoors");
        _game.Run(0.2f);
        Assert.Equal(0, Vector2.Distance(place, _game.Find("Mama").Place), 0.3f);
    }

    [Fact]
    public void Who_is_carried_across_the_steps_to_another_room_stays_in_the_house()
    {
        _game.Open("HouseInside");
        _game.Run(0.5f);
        _game.Bring("Tavi", HousePlan.ToWorld(6, 26));
        _game.Run(3);
        Assert.Equal("HouseInside", _game.Stage.Scene.Name);
    }

    [Fact]
    public void A_way_is_walked_to_its_end_and_no_further_than_somebody_lets_it()
    {
        _game.Open("HouseInside");
        WishController.Instance!.AddBlocker(null, "only one thing at a time is tried");
        LocationPerson mama = _game.Person("Mama");
        Vector2[] corners = [HousePlan.ToWorld(12, 12), HousePlan.ToWorld(12, 17), HousePlan.ToWorld(17, 17)];
        SceneObject way = new("Way");
        foreach (Vector2 corner in corners)
            way.Children.Add(new SceneObject("Corner", corner.X, corner.Y) { Components = { new WayPathPoint() } });
        WishWalkByWay wish = new() { _wayPath = way.Add(new WayPath()), _immediateMoveOnStart = true };
        way.Add(wish);
        _game.Stage.Scene.Children.Add(way);
        _game.Run(0.1f);

        wish.StartWish(mama, new WishCustomParam(WishStartType.SilentAuto, WishExecutionType.WithPerson));
        Assert.Equal(corners[0], mama.Owner.Place);
        wish.OverrideTimerLeft(0); // the way counts, not the time
        _game.Run(1);
        Assert.True(wish.IsInUseNow);
        _game.Until(() => !wish.IsInUseNow);
        Assert.Equal(0, Vector2.Distance(corners[2], mama.Owner.Place), 0.05f);

        wish.StartWish(mama, new WishCustomParam(WishStartType.SilentAuto, WishExecutionType.WithPerson));
        _game.Run(0.5f);
        wish.SetAbortWish(mama);
        Vector2 place = mama.Owner.Place;
        _game.Run(1);
        Assert.Equal(place, mama.Owner.Place);
    }

    private Vector2 HeadOf(string who) => _game.Person(who).Character.BoneFollowerHolder!.HeadBoneFollower.Owner.Place + new Vector2(0, 0.5f);

    private float TimeOf(Action begin, Func<bool> isOver)
    {
        double start = _game.Stage.Clock.RealNow;
        begin();
        _game.Until(isOver);
        return (float)(_game.Stage.Clock.RealNow - start);
    }
}

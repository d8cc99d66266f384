using Leaflock.Demo;
using Leaflock.Game;
using Leaflock.Game.Kelmo_Tutorials;
using Leaflock.Host;

namespace Leaflock.Tests.Wishes;

/// <summary>Jobs that go on by themselves, activities that can be done in several ways, and what explains a mission.</summary>
public sealed class JobTests : IDisposable
{
    private readonly GameRun _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)] // the ring only wobbles
    public void A_job_goes_on_without_its_person_under_a_ring_that_takes_boosters(int boosters, bool isDone)
    {
        Open(JobGallery.Template);
        RewardedBooster.Add(boosters);
        LocationPerson mama = _game.Person("Mama");
        SortToys job = _game.Stage.FindAll<SortToys>().Single(static x => x.WishExecutionType == WishExecutionType.Auto);
        _game.Bring("Mama", job.Spot.Place);
        _game.Until(() => job.GetLeftTime < job.TimerMaxValue - 1);
        Assert.True(mama is { Busy: true, Blocked: true });

        _game.Run(4);
        Assert.True(mama is { Busy: false, Blocked: false, CurrentWish: null });
        Assert.True(job.IsInUseNow);

        AutoWishView ring = _game.Stage.Find<AutoWishView>()!;
        for (int i = 0; i < 2; i++) // the second tap costs nothing
            _game.Tap(Camera.Main!.ToScreen(ring.Owner.Place));
        _game.Run(1.5f);
        Assert.Equal(isDone, !job.IsInUseNow);
        Assert.Equal(isDone, !ring.IsAlive());
        Assert.Equal(0, RewardedBooster.GetCount());
    }

    [Fact]
    public void A_job_whose_thing_goes_lets_its_person_go_and_takes_the_ring_along()
    {
        Open(JobGallery.Template);
        SortToys job = _game.Stage.FindAll<SortToys>().Single(static x => x.WishExecutionType == WishExecutionType.Auto);
        _game.Bring("Mama", job.Spot.Place);
        _game.Until(() => _game.Stage.Find<AutoWishView>() is not null);
        job.Thing.Destroy();
        _game.Run(3);
        Assert.Null(_game.Stage.Find<AutoWishView>());
        Assert.True(_game.Person("Mama") is { Busy: false, Blocked: false });
    }

    [Fact]
    public void Whoever_watches_television_borrows_a_seat_and_gives_it_back()
    {
        Open(JobGallery.Template);
        LocationPerson mama = _game.Person("Mama");
        WishBase watch = Hand.CircleOf(_game, "TvWood").Wish!;
        for (int i = 0; i < 2; i++)
        {
            _game.Bring("Mama", "TvWood");
            _game.Until(() => mama.Owner.Parent!.Get<ProductGO>() is not null, 15);
            WishBase seat = mama.Owner.Parent!.GetBelow<WishSeat>()!;
            Assert.False(seat.CanBeStarted(mama, out _));

            if (i == 0)
                watch.OverrideTimerLeft(0);
            else
                mama.Owner.Parent.LetPeopleGo(); // somebody takes the seat away
            _game.Run(3);
            Assert.True(seat.CanBeStarted(mama, out _));
            Assert.True(mama is { Busy: false, CurrentWish: null });
            Assert.True(_game.Stage.Floor.Nearest(mama.Owner.Place, 0.02f, out _));
        }
    }

    [Fact]
    public void Both_ways_to_use_a_sunbed_leave_people_beside_it()
    {
        Open(JobGallery.Template);
        WishBase sunbed = Hand.CircleOf(_game, "Sunbed").Wish!;
        HashSet<float> heights = [];
        for (int i = 0; i < 8; i++)
        {
            LocationPerson person = _game.Person(i % 2 == 0 ? "Papa" : "Tavi");
            WishDragController.Instance!.LaunchWish(Hand.CircleOf(_game, "Sunbed"), person);
            _game.Until(() => person.Owner.Parent!.Name == "Sunbed", 15);
            _game.Run(i % 3 == 0 ? 0.1f : 1);
            heights.Add(MathF.Round(person.Owner.LocalPlace.Y, 1));
            if (i % 4 < 2)
                sunbed.SetAbortWish(null);
            else
                sunbed.OverrideTimerLeft(0);
            _game.Run(1.5f);
            Assert.False(sunbed.IsInUseNow);
            Assert.True(_game.Stage.Floor.Nearest(person.Owner.Place, 0.02f, out _));
        }

        Assert.True(heights.Count > 2);
    }

    [Fact]
    public void A_mission_is_explained_until_somebody_begins_and_then_the_house_is_free_again()
    {
        Open(MissionHints.Template);
        _game.Until(() => WishController.Instance!.Blocked, 10);
        _game.Until(() => _game.Stage.Find<Finger>() is not null, 1);
        WishDragZone circle = _game.Find<WishDragZone>("Toys");
        Assert.Equal(1, OpenCircles());
        Assert.False(circle.Blocked);
        Assert.False(LocPersonsHolder.Get(CharacterType.Brann)!.Owner.IsActive);
        _game.Run(2);
        Assert.True(circle.Owner.LocalScale.X > 0.9f);

        _game.Bring("Papa", circle.Owner.Place);
        _game.Run(1);
        Assert.Null(_game.Stage.Find<Finger>());
        Assert.Equal(0, circle.Owner.LocalScale.X);
        circle.Wish!.OverrideTimerLeft(0);
        _game.Run(3);
        Assert.True(OpenCircles() > 10);
        Assert.False(WishController.Instance!.Blocked);
    }

    [Fact]
    public void Nothing_explains_a_mission_that_was_done_in_another_way()
    {
        Prefs.SetInt("FirstDragDone", 1); // or a hand shows that
        Open(MissionHints.Template);
        _game.Until(() => _game.Stage.Find<Finger>() is not null, 10);
        _game.Run(2);
        MissionsController.Instance!.Missions.Single(static mission => mission.Busy).ForceExecute();
        _game.Run(1);
        Assert.Equal(0, _game.Find<WishDragZone>("Toys").Owner.LocalScale.X);
        for (int i = 0; i < 8; i++, _game.Run(1))
            Assert.Null(_game.Stage.Find<Finger>());
    }

    private static int OpenCircles() => WishDragController.Instance!.WishDragZones.Count(static zone => !zone.Blocked);

    private void Open(Template<SceneObject> scene)
    {
        _game.Open("MainMenu");
        _game.Player.Open(scene);
        if (scene == JobGallery.Template)
            WishController.Instance!.AddBlocker(null, "nobody does anything unasked");
        _game.Run(0.5f);
    }
}
